import { Keyboard, StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { CustomTextInput } from '@/core/ui/CustomTextInput';

type Props = { text: string; fault: string | null; onChangeText: (text: string) => void };

export function AmountField({ text, fault, onChangeText }: Props) {
  const t = useTranslate();
  return (
    <View style={styles.block}>
      <CustomTextInput
        label={t('topup.amount')}
        value={text}
        onChangeText={onChangeText}
        placeholder="0.00"
        keyboardType="decimal-pad"
        returnKeyType="done"
        onSubmitEditing={Keyboard.dismiss}
        leftIcon={<CustomText style={styles.currency}>RM</CustomText>}
        error={fault}
        textStyle={[styles.amount, fault !== null && { color: colors.danger }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: 16 },
  currency: { color: colors.muted, fontFamily: fonts.semiBold, fontSize: fontSizes.xl },
  amount: { fontFamily: fonts.bold, fontSize: fontSizes['2xl'] },
});
