import { StyleSheet, View } from 'react-native';
import coins from '@/assets/visuals/coins.png';
import { colors, fontSizes, SCREEN_HEIGHT } from '@/core/config/theme';
import { Button } from '@/core/ui/Button';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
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
      snapPoints: [`${Math.ceil(((question.canPayAgain ? 420 : 360) / SCREEN_HEIGHT) * 100)}%`],
      onClose: () => resolve(null),
    });
  });
}

type ContentProps = Question & { onAnswer: (answer: Answer) => void };

function PaidQuestionContent({ amount, words, isCertain, canPayAgain, onAnswer }: ContentProps) {
  const paid = isCertain ? 'You have already paid' : 'You may have already paid';
  return (
    <View style={styles.content}>
      <Picture source={coins} fit="contain" style={styles.picture} />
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
});
