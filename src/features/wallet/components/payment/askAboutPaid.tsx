import { StyleSheet, View } from 'react-native';
import { colors, fontSizes } from '@/core/config/theme';
import { Button } from '@/core/ui/Button';
import { CustomText } from '@/core/ui/CustomText';
import { SheetHeader } from '@/core/ui/SheetHeader';
import { BottomSheetUtils } from '@/core/utils/bottomSheet';
import { ringgit } from '@/core/utils/money';
import type { Answer, Question as PaidQuestion } from './settlePurchases';

type Question = PaidQuestion & { canPayAgain: boolean };

/** Asks whether to finish a purchase that is paid already. */
export function askAboutPaid(question: Question): Promise<Answer> {
  return new Promise((resolve) => {
    function answer(chosen: Answer) {
      resolve(chosen);
      BottomSheetUtils.hide();
    }
    BottomSheetUtils.show({
      header: <SheetHeader title="Unfinished Payment" />,
      content: <PaidQuestionContent {...question} onAnswer={answer} />,
      snapPoints: ['50%'],
      onClose: () => resolve(null),
    });
  });
}

type ContentProps = Question & { onAnswer: (answer: Answer) => void };

function PaidQuestionContent({ amount, words, isCertain, canPayAgain, onAnswer }: ContentProps) {
  const paid = isCertain ? 'You have already paid' : 'You may have already paid';
  return (
    <View style={styles.content}>
      <CustomText style={styles.text}>
        {paid} {ringgit(amount)} for {words}, but the purchase was not confirmed.
      </CustomText>
      <Button label="FINISH IT" onPress={() => onAnswer('finish')} />
      {canPayAgain && (
        <Button
          label="PAY AGAIN"
          onPress={() => onAnswer('payAgain')}
          buttonStyle={styles.second}
          textStyle={styles.secondLabel}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { padding: 24, gap: 12 },
  text: {
    marginBottom: 8,
    color: colors.textMain,
    fontSize: fontSizes.base,
    lineHeight: 22,
    textAlign: 'center',
  },
  second: { backgroundColor: colors.white, borderWidth: 1, borderColor: colors.line },
  secondLabel: { color: colors.textMain },
});
