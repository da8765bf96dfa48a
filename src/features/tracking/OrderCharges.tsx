import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { ValueRow } from '@/core/ui/ValueRow';
import { ringgit } from '@/core/utils/money';

type Props = {
  rows: ComponentProps<typeof ValueRow>[];
  total: number | undefined;
  totalLabel?: string;
};

/** The charges of an order and their total. */
export function OrderCharges({ rows, total, totalLabel }: Props) {
  return (
    <View style={styles.charges}>
      {rows.map((row) => (
        <ValueRow key={row.label} {...row} />
      ))}
      <View style={styles.end}>
        <CustomText style={styles.label}>{totalLabel}</CustomText>
        <CustomText style={styles.total}>{ringgit(total)}</CustomText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  charges: {
    gap: 8,
    marginHorizontal: 16,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderColor: colors.mutedBorder,
  },
  end: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  label: {
    flexShrink: 1,
    color: colors.textMain,
    fontFamily: fonts.semiBold,
    fontSize: fontSizes.base,
  },
  total: {
    color: colors.primary,
    fontFamily: fonts.bold,
    fontSize: fontSizes['3xl'],
  },
});
