import type { Translate } from '@/core/i18n/useTranslate';
import { ringgit } from '@/core/utils/money';
import type { ParcelOrder } from '@/features/orders/types';

/** What a parcel has cost, without charges that do not apply. */
export function chargesOf(parcel: ParcelOrder, t: Translate): { label: string; value: string }[] {
  const { pointsUsedByOrder: points } = parcel;
  const charges: [label: string, amount: number][] = [
    [t('parcel.details.deliveryCharges'), parcel.distancePrice],
    [t('parcel.details.extraDistancePrice'), parcel.extraDistancePrice],
    [t('parcel.details.expressPrice'), parcel.expressDeliveryPrice],
    [t('parcel.details.riderTip'), parcel.riderTip],
  ];
  const savings: [label: string, amount: number][] = [
    [t('parcel.details.redeemedPoints'), parcel.priceByRedeemedPoints],
    [t('parcel.details.voucherDiscount'), parcel.voucherDiscountPrice],
  ];
  const applies = ([, amount]: [string, number]) => amount > 0;
  return [
    { label: t('parcel.details.subtotal'), value: ringgit(parcel.basePrice) },
    ...(points > 0
      ? [{ label: t('parcel.details.pointsUsed'), value: `-${points} ${t('parcel.details.points')}` }]
      : []),
    ...savings.filter(applies).map(([label, amount]) => ({ label, value: `- ${ringgit(amount)}` })),
    ...charges.filter(applies).map(([label, amount]) => ({ label, value: ringgit(amount) })),
  ];
}
