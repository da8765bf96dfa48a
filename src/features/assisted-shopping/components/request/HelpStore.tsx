import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { type TextKey, useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';

/** How many items each section has. */
const SECTIONS = [4, 3, 4, 3, 5, 4, 2, 3, 2, 2];

/** The terms of the service, whose texts carry their own numbers. */
export function HelpStore() {
  const t = useTranslate();
  const term = (name: string) => t(`ruvoTandle.terms.${name}` as TextKey);
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <CustomText role="heading" style={styles.heading}>
        {term('heading')}
      </CustomText>
      <CustomText style={styles.text}>{term('welcome')}</CustomText>
      {SECTIONS.map((items, index) => {
        const section = `section${index + 1}`;
        return (
          <View key={section} style={styles.section}>
            <CustomText role="heading" style={styles.title}>
              {term(`${section}Title`)}
            </CustomText>
            {Array.from({ length: items }, (_, item) => `${section}_${item + 1}`).map((name) => (
              <View key={name} style={styles.item}>
                <CustomText style={styles.itemTitle}>{term(`${name}Title`)}</CustomText>
                <CustomText style={styles.text}>{term(`${name}Text`)}</CustomText>
              </View>
            ))}
          </View>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { padding: 20, gap: 16 },
  heading: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.xl },
  section: { gap: 12 },
  title: { color: colors.primary, fontFamily: fonts.semiBold, fontSize: fontSizes.lg },
  item: { gap: 4 },
  itemTitle: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  text: { color: colors.textMuted, fontSize: fontSizes.base, lineHeight: 20 },
});
