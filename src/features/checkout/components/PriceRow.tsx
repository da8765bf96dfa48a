import { StyleSheet, View } from 'react-native';
import { colors, fontSizes } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';

type Props = { label: string; hint?: string; value: string; isDiscount?: boolean };

export function PriceRow({ label, hint, value, isDiscount }: Props) {
  return (
    <View style={styles.row}>
      <CustomText style={styles.label}>
        {label}
        {hint && <CustomText style={styles.hint}>{` ${hint}`}</CustomText>}
      </CustomText>
      <CustomText style={[styles.value, isDiscount && styles.discount]}>{value}</CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { flex: 1, color: colors.muted, fontSize: fontSizes.base },
  hint: { color: colors.textMuted, fontSize: fontSizes.sm },
  value: { color: colors.textMain, fontSize: fontSizes.base },
  discount: { color: colors.positive },
});
