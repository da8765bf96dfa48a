/*
 * Lists a booking's price, points discount, total and payment method as rows of one card. The
 * amounts come ready from the booking; nothing is added up or subtracted here.
 */
import { View } from 'react-native';
import { CustomText } from '@/core/ui/CustomText';
import { ValueRow } from '@/core/ui/ValueRow';
import { ringgit } from '@/core/utils/money';
import type { ServiceBooking } from '../../types';
import { cardStyles } from './cardStyles';

export function BillingCard({ booking }: { booking: ServiceBooking }) {
  const { orderPrice, priceByRedeemedPoints, pointsUsedByOrder, totalPayable, paymentTypeName } = booking;
  // Switches both points rows together, so the discount doesn't show without the points spent on
  // it. With 0 points used, both are left out.
  const usesPoints = pointsUsedByOrder > 0;
  return (
    <View style={cardStyles.card}>
      <CustomText role="heading" style={cardStyles.title}>
        Billing Details
      </CustomText>
      <ValueRow label="Subtotal" value={ringgit(orderPrice)} />
      {usesPoints && (
        <ValueRow label="Zavito Points Discount" value={`- ${ringgit(priceByRedeemedPoints)}`} />
      )}
      <View style={cardStyles.line} />
      <ValueRow label="Total amount to pay" value={ringgit(totalPayable)} isTotal />
      <ValueRow label="Payment Method" value={paymentTypeName?.toUpperCase()} />
      {usesPoints && <ValueRow label="Points Used" value={`${pointsUsedByOrder} pts`} />}
    </View>
  );
}
