import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';

type Props = {
  rows: {
    label: string;
    /** In small type after the label. */
    detail?: string;
    value: string;
  }[];
};

/** What is to be said about an order in labels and values, such as its charges. */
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
