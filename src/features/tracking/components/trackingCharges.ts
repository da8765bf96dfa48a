import type { Translate } from '@/core/i18n/useTranslate';
import { ringgit } from '@/core/utils/money';
import { getDiscountTitle } from '@/features/checkout/discountTitle';
import type { FoodOrder } from '@/features/checkout/types';

type Charge = { label: string; value: string };

/** All charges of an order, and how it was paid. */
export function trackingCharges(order: FoodOrder, t: Translate): Charge[] {
  const { appliedDiscount: discount, menuData } = order;
  const { minCartDiff, cutleryPrice, priceByRedeemedPoints, riderTip } = order;
  const isDelivered = order.orderType === 'delivery';
  const saved = discount?.savedPrice ?? 0;
  const cap = discount?.maxCapped ?? 0;
  const count = t('trackOrder.items_plural', { count: menuData.length });

  const rows: [label: string, value: string, isShown: boolean][] = [
    [`${t('trackOrder.subtotal')} (${count})`, ringgit(order.totalMenuItem), true],
    [t('trackOrder.shippingFee'), ringgit(order.deliveryCharges), isDelivered],
    [t('trackOrder.minCartDiff'), ringgit(minCartDiff), minCartDiff > 0],
    [t('trackOrder.cutleryCharges'), ringgit(cutleryPrice), cutleryPrice > 0],
    ['Applied Discount', discount ? getDiscountTitle(discount) : '', Boolean(discount)],
    [t('trackOrder.discount'), `-${ringgit(saved)}`, saved > 0],
    ['Max Capped', ringgit(cap), cap > 0],
    [t('trackOrder.zavitoPointDiscount'), `-${ringgit(priceByRedeemedPoints)}`, priceByRedeemedPoints > 0],
    [t('trackOrder.tippedForCourier'), ringgit(riderTip), isDelivered && riderTip > 0],
    [t('trackOrder.paymentMethod'), order.paymentMethodName.toUpperCase(), true],
  ];
  return rows.filter(([, , isShown]) => isShown).map(([label, value]) => ({ label, value }));
}
