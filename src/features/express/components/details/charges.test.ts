import type { Translate } from '@/core/i18n/useTranslate';
import type { ParcelOrder } from '@/features/orders/types';
import { chargesOf } from './charges';

const none = {
  basePrice: 6,
  distancePrice: 0,
  extraDistancePrice: 0,
  expressDeliveryPrice: 0,
  riderTip: 0,
  voucherDiscountPrice: 0,
  priceByRedeemedPoints: 0,
  pointsUsedByOrder: 0,
};

test.each<[Partial<ParcelOrder>, string[]]>([
  [{}, ['subtotal RM 6.00']],
  [
    { distancePrice: 2.5, pointsUsedByOrder: 120, priceByRedeemedPoints: 0.12 },
    ['subtotal RM 6.00', 'pointsUsed -120 points', 'redeemedPoints - RM 0.12', 'deliveryCharges RM 2.50'],
  ],
])('charges that do not apply are left out: %j', (amounts, rows) => {
  const t = ((key: string) => key.split('.').at(-1)) as Translate;
  const charges = chargesOf({ ...none, ...amounts } as ParcelOrder, t);
  expect(charges.map(({ label, value }) => `${label} ${value}`)).toEqual(rows);
});
