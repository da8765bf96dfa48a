/*
 * Lists the parts of a price and, under a line, the total. The amounts arrive already worked out
 * and are only formatted, so the caller must see to it that they add up.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { ValueRow } from '@/core/ui/ValueRow';
import { ringgit } from '@/core/utils/money';
import type { MarketplaceCheckoutParams } from '../types';
import { Card } from './Card';

type Props = {
  title: string;
  /**
   * `discount` is a positive amount; the minus sign is added when it is drawn. At 0 the voucher
   * row is left out.
   */
  totals: Omit<MarketplaceCheckoutParams, 'items'>;
  labels: { subtotal: string; delivery: string };
};

export function SummaryCard({ title, totals, labels }: Props) {
  const { subtotal, delivery, discount, total } = totals;
  return (
    <Card title={title}>
      <ValueRow label={labels.subtotal} value={ringgit(subtotal)} />
      <ValueRow
        label={labels.delivery}
        value={feeText(delivery)}
        color={delivery === 0 ? colors.success : undefined}
      />
      {discount > 0 && <ValueRow label="Voucher" value={`− ${ringgit(discount)}`} color={colors.success} />}
      <View style={styles.last}>
        <CustomText style={styles.totalLabel}>Total</CustomText>
        <CustomText style={styles.total}>{ringgit(total)}</CustomText>
      </View>
    </Card>
  );
}

/**
 * Only exactly 0 reads as free, the same test that colours the delivery row. Exported so that
 * other places can word the fee alike.
 */
export const feeText = (delivery: number) => (delivery === 0 ? 'FREE' : ringgit(delivery));

const styles = StyleSheet.create({
  last: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 12,
    borderTopWidth: 1,
    borderColor: colors.surfaceDark,
  },
  totalLabel: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  total: { color: colors.primary, fontFamily: fonts.bold, fontSize: fontSizes.xl },
});
