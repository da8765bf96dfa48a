import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from './CustomText';

type Props = {
  label: string;
  /** Small text after the label. */
  detail?: string;
  value: string | null | undefined;
  /** `colors.positive` for a discount. */
  color?: string;
  /** Emphasised, as a sum. */
  isTotal?: boolean;
};

/** A label and its value, such as a charge. */
export function ValueRow({ label, detail, value, color = colors.textMain, isTotal = false }: Props) {
  return (
    <View style={styles.row}>
      <CustomText style={[styles.label, isTotal && styles.total]}>
        {label}
        {detail && <CustomText style={styles.detail}> {detail}</CustomText>}
      </CustomText>
      <CustomText style={[styles.value, { color }, isTotal && styles.total]}>{value}</CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  label: { flexShrink: 1, color: colors.textMuted, fontSize: fontSizes.base },
  total: { color: colors.textMain, fontFamily: fonts.semiBold },
  detail: { fontSize: fontSizes.sm },
  // Without a limit, a long number without blanks would not wrap.
  value: {
    maxWidth: '75%',
    flexShrink: 1,
    fontFamily: fonts.medium,
    fontSize: fontSizes.base,
    textAlign: 'right',
  },
});
