import { StyleSheet, View } from 'react-native';
import coins from '@/assets/visuals/coins.png';
import { colors, fontSizes, SCREEN_HEIGHT } from '@/core/config/theme';
import { Button } from '@/core/ui/Button';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { SheetHeader } from '@/core/ui/SheetHeader';
import { BottomSheetUtils } from '@/core/utils/bottomSheet';
import { useIsReadable } from './useIsReadable';

type Question<Answer extends string> = {
  title: string;
  text: string;
  /** Label of each button. The first one stands out. */
  answers: { [Each in Answer]?: string };
  /** Explains the buttons, below them. */
  note?: string;
};

/** At least. The letters grow with the screen. */
const LETTERS_PER_LINE = 48;
const WIDE_LETTERS = /[\u3000-\uffff]/g;

/** Asks something about a payment in the bottom sheet. Resolves with null when the customer just closes it. */
export function askCustomer<Answer extends string>(question: Question<Answer>): Promise<Answer | null> {
  const blocks = Object.keys(question.answers).length + (question.note ? 1 : 0);
  // Chinese ones take the room of two.
  const letters = question.text.replace(WIDE_LETTERS, '  ').length;
  const textHeight = Math.ceil(letters / LETTERS_PER_LINE) * styles.text.lineHeight;
  const height = Math.ceil(((195 + textHeight + 60 * blocks) / SCREEN_HEIGHT) * 100);
  return new Promise((resolve) => {
    function answer(chosen: Answer) {
      resolve(chosen);
      BottomSheetUtils.hide();
    }
    BottomSheetUtils.show({
      header: <SheetHeader title={question.title} />,
      content: <QuestionContent {...question} onAnswer={answer} />,
      snapPoints: [`${Math.min(height, 90)}%`],
      onClose: () => resolve(null),
    });
  });
}

type ContentProps<Answer extends string> = Question<Answer> & { onAnswer: (answer: Answer) => void };

function QuestionContent<Answer extends string>({ text, answers, note, onAnswer }: ContentProps<Answer>) {
  const isReadable = useIsReadable();
  const buttons = Object.entries(answers) as [Answer, string][];
  return (
    <View style={styles.content}>
      <Picture source={coins} fit="contain" style={styles.picture} />
      <CustomText style={styles.text}>{text}</CustomText>
      {buttons.map(([answer, label], index) => (
        <Button
          key={answer}
          label={label}
          disabled={!isReadable}
          onPress={() => onAnswer(answer)}
          buttonStyle={index > 0 && styles.second}
          textStyle={index > 0 && styles.secondLabel}
        />
      ))}
      {note && <CustomText style={styles.note}>{note}</CustomText>}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingVertical: 16, paddingHorizontal: 24, gap: 12 },
  picture: { width: 72, height: 72, alignSelf: 'center' },
  text: {
    marginBottom: 8,
    color: colors.textMain,
    fontSize: fontSizes.lg,
    lineHeight: 24,
    textAlign: 'center',
  },
  second: { backgroundColor: colors.white, borderWidth: 1, borderColor: colors.line },
  secondLabel: { color: colors.textMain },
  note: { color: colors.textMuted, fontSize: fontSizes.base, lineHeight: 20, textAlign: 'center' },
});
