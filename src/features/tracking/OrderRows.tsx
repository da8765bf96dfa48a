import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';

type Props = {
  rows: {
    label: string;
    /** Small text after the label. */
    detail?: string;
    value: string;
  }[];
};

/** Rows of label and value, such as charges. */
export function OrderRows({ rows }: Props) {
  return rows.map(({ label, detail, value }) => (
    <View key={label} style={styles.row}>
      <CustomText style={styles.label}>
        {label}
        {detail && <CustomText style={styles.detail}> {detail}</CustomText>}
      </CustomText>
      <CustomText style={styles.value}>{value}</CustomText>
    </View>
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  label: { flexShrink: 1, color: colors.textMuted, fontSize: fontSizes.base },
  detail: { fontSize: fontSizes.sm },
  value: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base, textAlign: 'right' },
});
