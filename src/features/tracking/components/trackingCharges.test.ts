import { t } from 'i18next';
import '@/core/i18n/engine';
import type { FoodOrder } from '@/features/checkout/types';
import { trackingCharges } from './trackingCharges';

const plain = {
  orderType: 'delivery',
  menuData: [{}],
  totalMenuItem: 20,
  deliveryCharges: 3.5,
  minCartDiff: 0,
  cutleryPrice: 0,
  riderTip: 0,
  priceByRedeemedPoints: 0,
  appliedDiscount: null,
  paymentMethodName: 'wallet',
};
const rich = {
  minCartDiff: 1,
  cutleryPrice: 0.5,
  riderTip: 2,
  priceByRedeemedPoints: 2.5,
  appliedDiscount: { type: 'discount', discount: 20, title: '', savedPrice: 4, maxCapped: 5 },
};

test.each([
  [plain, ['Subtotal (1 items) RM 20.00', 'Shipping Fee RM 3.50', 'Payment Method WALLET']],
  [
    { ...plain, ...rich },
    [
      'Subtotal (1 items) RM 20.00',
      'Shipping Fee RM 3.50',
      'Min Cart Difference RM 1.00',
      'Cutlery Charges RM 0.50',
      'Applied Discount 20% OFF',
      'Discount -RM 4.00',
      'Max Capped RM 5.00',
      'Zavito Point Discounts -RM 2.50',
      'Tipped for Courier RM 2.00',
      'Payment Method WALLET',
    ],
  ],
  [{ ...plain, orderType: 'pickup', riderTip: 2 }, ['Subtotal (1 items) RM 20.00', 'Payment Method WALLET']],
])('the total of %j is explained', (order, rows) => {
  const charges = trackingCharges(order as unknown as FoodOrder, t);
  expect(charges.map(({ label, value }) => `${label} ${value}`)).toEqual(rows);
});
