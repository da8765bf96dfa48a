/*
 * Prints a service's questions with their answers, in the order in which they are given.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { SectionTitle } from '@/core/ui/SectionTitle';
import type { ServiceFaq } from './types';

export function QuestionsAndAnswers({ faqs }: { faqs: ServiceFaq[] }) {
  // Without this, a service that has no questions would still show the title and the thick line
  // above it.
  if (faqs.length === 0) return null;
  // A question or answer may be missing. It then becomes an empty text, so the line reads "A: "
  // and not "A: null".
  return (
    <View style={styles.section}>
      <SectionTitle title="QUESTIONS & ANSWERS" />
      {faqs.map(({ id, question, answer }) => (
        <View key={id} style={styles.pair}>
          <CustomText style={styles.question}>{`Q: ${question ?? ''}`}</CustomText>
          <CustomText style={styles.answer}>{`A: ${answer ?? ''}`}</CustomText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: 16, paddingBottom: 16, borderTopWidth: 4, borderColor: colors.card },
  pair: { gap: 4, marginBottom: 16 },
  question: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.base },
  answer: { color: colors.muted, fontSize: fontSizes.base, lineHeight: fontSizes.base * 1.5 },
});
