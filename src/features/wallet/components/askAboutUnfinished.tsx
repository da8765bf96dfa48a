import { StyleSheet, View } from 'react-native';
import { colors, fontSizes } from '@/core/config/theme';
import { Button } from '@/core/ui/Button';
import { CustomText } from '@/core/ui/CustomText';
import { SheetHeader } from '@/core/ui/SheetHeader';
import { BottomSheetUtils } from '@/core/utils/bottomSheet';
import { ringgit } from '@/core/utils/money';

type Answers = { onFinish(): void; onPayAgain(): void };

/**
 * Asks whether to finish a paid purchase or to pay again. When the sheet is just closed, nothing happens, and
 * the next payment asks again.
 */
export function askAboutUnfinished(amount: number, answers: Answers): void {
  BottomSheetUtils.show({
    header: <SheetHeader title="Unfinished Payment" />,
    content: <Question amount={amount} {...answers} />,
    snapPoints: ['50%'],
  });
}

function Question({ amount, onFinish, onPayAgain }: Answers & { amount: number }) {
  const answer = (goOn: () => void) => () => {
    BottomSheetUtils.hide();
    goOn();
  };
  return (
    <View style={styles.content}>
      <CustomText style={styles.text}>
        You have already paid {ringgit(amount)}, but the purchase was not confirmed.
      </CustomText>
      <Button label="FINISH IT" onPress={answer(onFinish)} />
      <Button
        label="PAY AGAIN"
        onPress={answer(onPayAgain)}
        buttonStyle={styles.second}
        textStyle={styles.secondLabel}
      />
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
