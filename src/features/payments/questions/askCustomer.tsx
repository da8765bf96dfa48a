/*
 * Puts a question with labelled buttons into the bottom sheet and turns the customer's reaction
 * into a promise. The height of the sheet is estimated from the text and the number of buttons
 * before anything is drawn. The buttons stay disabled until the content counts as readable, and
 * only then is the caller told that an answer was possible. Closing the sheet gives the same null
 * as "NOT NOW".
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import coins from '@/assets/visuals/coins.png';
import { colors, fontSizes, normalizeHeight, SCREEN_HEIGHT } from '@/core/config/theme';
import { translate } from '@/core/i18n/translate';
import { Button } from '@/core/ui/Button';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { SheetHeader } from '@/core/ui/SheetHeader';
import { useIsReadable } from '@/core/ui/useIsReadable';
import { BottomSheetUtils } from '@/core/utils/bottomSheet';
import { WIDE_LETTERS } from '@/core/utils/words';

/**
 * The keys of the answers are what the promise resolves with, so callers compare keys and never
 * the translated labels.
 */
type Question<Answer extends string> = {
  title: string;
  text: string;
  /** Label of each button. The first one stands out. "NOT NOW" follows. */
  answers: { [Each in Answer]?: string };
  /** Whether "NOT NOW" stands out instead, because an answer may buy something twice. */
  isRisky?: boolean;
  /** Explains the buttons, below them. */
  note?: string;
  /** Called once the customer can answer. */
  onReadable?(): void;
};

/** At least. The letters grow with the screen. */
const LETTERS_PER_LINE = 48;

/** Asks something about a payment in the bottom sheet. Resolves with null when the customer just closes it. */
export function askCustomer<Answer extends string>(question: Question<Answer>): Promise<Answer | null> {
  // One more for "NOT NOW", which is not among the answers.
  const buttons = Object.keys(question.answers).length + 1;
  // What WIDE_LETTERS matches is replaced by two spaces, so that it counts as two letters.
  const letters = question.text.replace(WIDE_LETTERS, '  ').length;
  // Rounded up to whole lines: 100 letters need 3 lines of 24, which makes 72.
  const textHeight = Math.ceil(letters / LETTERS_PER_LINE) * styles.text.lineHeight;
  const content = 210 + textHeight + (normalizeHeight(44) + 12) * buttons + (question.note ? 72 : 0);
  const height = Math.ceil((content / SCREEN_HEIGHT) * 100);
  return new Promise((resolve) => {
    function answer(chosen: Answer | null) {
      // This must come before hiding. A promise settles only once, so the null from onClose can no
      // longer replace the chosen answer.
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

type ContentProps<Answer extends string> = Question<Answer> & { onAnswer: (answer: Answer | null) => void };

function QuestionContent<Answer extends string>({ onAnswer, onReadable, ...question }: ContentProps<Answer>) {
  const { text, answers, isRisky, note } = question;
  const isReadable = useIsReadable();
  // As an effect event it calls the latest onReadable, while a new callback from the caller does
  // not run the effect again.
  const noteReadable = useEffectEvent(() => onReadable?.());
  useEffect(() => {
    if (isReadable) noteReadable();
  }, [isReadable]);

  const chances = Object.entries(answers) as [Answer, string][];
  const notNow = [null, translate('payments.notNow')] as const;
  // The button at index 0 keeps the prominent style, so the order alone decides which one stands
  // out.
  const buttons = isRisky ? [notNow, ...chances] : [...chances, notNow];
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
