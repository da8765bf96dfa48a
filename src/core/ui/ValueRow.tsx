import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from './CustomText';

type Props = {
  label: string;
  /** Small text after the label. */
  detail?: string;
  value: string | undefined;
  /** `colors.positive` for a discount. */
  color?: string;
};

/** A label and its value, such as a charge. */
export function ValueRow({ label, detail, value, color = colors.textMain }: Props) {
  return (
    <View style={styles.row}>
      <CustomText style={styles.label}>
        {label}
        {detail && <CustomText style={styles.detail}> {detail}</CustomText>}
      </CustomText>
      <CustomText style={[styles.value, { color }]}>{value}</CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  label: { flexShrink: 1, color: colors.textMuted, fontSize: fontSizes.base },
  detail: { fontSize: fontSizes.sm },
  value: { flexShrink: 1, fontFamily: fonts.medium, fontSize: fontSizes.base, textAlign: 'right' },
});
