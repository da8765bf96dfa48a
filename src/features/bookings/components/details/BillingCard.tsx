import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { ringgit } from '@/core/utils/money';
import type { ServiceBooking } from '../../types';
import { cardStyles } from './cardStyles';

export function BillingCard({ booking }: { booking: ServiceBooking }) {
  const { orderPrice, priceByRedeemedPoints, pointsUsedByOrder, totalPayable, paymentTypeName } = booking;
  const usesPoints = pointsUsedByOrder > 0;
  return (
    <View style={cardStyles.card}>
      <CustomText role="heading" style={cardStyles.title}>
        Billing Details
      </CustomText>
      <BillingRow label="Subtotal" value={ringgit(orderPrice)} />
      {usesPoints && (
        <BillingRow label="Zavito Points Discount" value={`- ${ringgit(priceByRedeemedPoints)}`} />
      )}
      <View style={cardStyles.line} />
      <BillingRow label="Total amount to pay" value={ringgit(totalPayable)} isTotal />
      <BillingRow label="Payment Method" value={paymentTypeName?.toUpperCase()} />
      {usesPoints && <BillingRow label="Points Used" value={`${pointsUsedByOrder} pts`} />}
    </View>
  );
}

function BillingRow({ label, value, isTotal }: { label: string; value?: string; isTotal?: boolean }) {
  return (
    <View style={styles.row}>
      <CustomText style={[styles.label, isTotal && styles.total]}>{label}</CustomText>
      <CustomText style={[styles.value, isTotal && styles.total]}>{value}</CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  label: { flexShrink: 1, color: colors.textMuted, fontSize: fontSizes.base },
  value: { color: colors.textMain, fontSize: fontSizes.base },
  total: { color: colors.textMain, fontFamily: fonts.semiBold },
});
