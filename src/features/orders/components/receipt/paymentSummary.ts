import { ringgit } from '@/core/utils/money';
import { getDiscountTitle } from '@/features/checkout/discountTitle';
import type { FoodOrder } from '@/features/checkout/types';
import type { ParcelOrder } from '../../types';
import { html, type Markup } from './html';
import { row } from './parts';

type Row = [label: string, amount: number | undefined];

/** The charges of an order and its total. Charges of 0 are left out. */
export function generatePaymentSummaryHTML(order: FoodOrder | ParcelOrder): Markup {
  const discount = 'restaurantInfo' in order ? order.appliedDiscount : null;
  const [first, ...charges] = 'restaurantInfo' in order ? foodCharges(order) : parcelCharges(order);
  const { voucherDiscountPrice = 0, priceByRedeemedPoints = 0 } = order;
  const pointsUsed = order.pointsUsedByOrder ?? 0;
  const saved = order.appliedDiscount?.savedPrice || voucherDiscountPrice;
  return html`
    ${[first, ...charges.filter(([, amount = 0]) => amount > 0)].map(([label, amount]) =>
      row(label, ringgit(amount)),
    )}
    ${discount && row('Applied Discount', getDiscountTitle(discount) || 'Discount Applied', 'deduction')}
    ${saved > 0 && row('restaurantInfo' in order ? 'Discount' : 'Voucher Discount', `-${ringgit(saved)}`, 'deduction')}
    ${priceByRedeemedPoints > 0 && row('Points Redeemed', `-${ringgit(priceByRedeemedPoints)}`, 'deduction')}
    ${pointsUsed > 0 && row(`Points Used: ${pointsUsed} pts`, '', 'note')}
    <div class="row total">
      <span>TOTAL PAID</span><span>${ringgit('restaurantInfo' in order ? order.totalPayable : order.totalPrice)}</span>
    </div>`;
}

function foodCharges(order: FoodOrder): Row[] {
  return [
    [`Subtotal (${order.menuData.length} items)`, order.totalMenuItem],
    ['Delivery Charges', order.deliveryCharges],
    ['Cutlery Charges', order.cutleryPrice],
    ['Min Cart Difference', order.minCartDiff],
    ['Rider Tip', order.riderTip],
  ];
}

function parcelCharges(parcel: ParcelOrder): Row[] {
  return [
    ['Base Price', parcel.basePrice],
    ['Distance Charges', parcel.distancePrice],
    ['Extra Distance', parcel.extraDistancePrice],
    ['Express Delivery', parcel.expressDeliveryPrice],
    ['Rider Tip', parcel.riderTip],
  ];
}
