/*
 * Lists what an order cost. The order carries no delivery fee of its own here: the fee is worked
 * out backwards, as the total less the sum of the item prices.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { ValueRow } from '@/core/ui/ValueRow';
import { ringgit, roundToSen } from '@/core/utils/money';
import type { MarketplaceOrder } from '../../types';
import { SectionCard } from './SectionCard';

export function OrderTotals({ order: { items, total, estimatedDelivery } }: { order: MarketplaceOrder }) {
  // Each price enters the sum once, whatever the item's `qty`. Rounding removes binary residue,
  // such as 0.1 + 0.2 giving 0.30000000000000004, before the subtraction.
  const subtotal = roundToSen(items.reduce((sum, { price }) => sum + price, 0));
  // Items of 19.90 and 5.10 with a total of 30.00 leave a fee of 5.00.
  const delivery = roundToSen(total - subtotal);
  // A difference of one sen or less counts as free, and so does a negative one, so a discounted
  // total never shows a fee below zero.
  const isFree = delivery <= 0.01;
  return (
    <SectionCard title="Order Summary">
      <ValueRow label="Subtotal" value={ringgit(subtotal)} />
      <View style={styles.divider} />
      <ValueRow
        label="Delivery Fee"
        value={isFree ? 'FREE' : ringgit(delivery)}
        color={isFree ? colors.success : undefined}
      />
      <View style={styles.divider} />
      {estimatedDelivery && (
        <>
          <ValueRow label="Est. Delivery" value={estimatedDelivery} color={colors.primary} />
          <View style={styles.divider} />
        </>
      )}
      <ValueRow label="Payment" value="Zavito Wallet" />
      <View style={styles.total}>
        <CustomText style={styles.totalLabel}>Total Paid</CustomText>
        <CustomText style={styles.amount}>{ringgit(total)}</CustomText>
      </View>
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  divider: { height: 1, backgroundColor: colors.surface },
  total: {
    paddingTop: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderTopWidth: 1,
    borderColor: colors.surfaceDark,
  },
  totalLabel: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  amount: { color: colors.primary, fontFamily: fonts.bold, fontSize: fontSizes.lg },
});
