import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { ringgit, roundToSen } from '@/core/utils/money';
import type { MarketplaceOrder } from '../../types';
import { SectionCard } from './SectionCard';

export function OrderTotals({ order: { items, total, estimatedDelivery } }: { order: MarketplaceOrder }) {
  const subtotal = roundToSen(items.reduce((sum, { price }) => sum + price, 0));
  const delivery = roundToSen(total - subtotal);
  const isFree = delivery <= 0.01;
  return (
    <SectionCard title="Order Summary">
      <RowItem label="Subtotal" value={ringgit(subtotal)} />
      <RowItem
        label="Delivery Fee"
        value={isFree ? 'FREE' : ringgit(delivery)}
        valueColor={isFree ? colors.success : undefined}
      />
      {estimatedDelivery && (
        <RowItem label="Est. Delivery" value={estimatedDelivery} valueColor={colors.primary} />
      )}
      <RowItem label="Payment" value="Zavito Wallet" />
      <View style={styles.total}>
        <CustomText style={styles.totalLabel}>Total Paid</CustomText>
        <CustomText style={styles.amount}>{ringgit(total)}</CustomText>
      </View>
    </SectionCard>
  );
}

type RowProps = { label: string; value: string; valueColor?: string };

function RowItem({ label, value, valueColor = colors.textMain }: RowProps) {
  return (
    <View style={styles.row}>
      <CustomText style={styles.label}>{label}</CustomText>
      <CustomText style={[styles.value, { color: valueColor }]}>{value}</CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    paddingBottom: 10,
    flexDirection: 'row',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderColor: colors.surface,
  },
  label: { color: colors.textMuted, fontSize: fontSizes.sm },
  value: { fontSize: fontSizes.sm },
  total: {
    paddingTop: 2,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  totalLabel: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  amount: { color: colors.primary, fontFamily: fonts.bold, fontSize: fontSizes.lg },
});
