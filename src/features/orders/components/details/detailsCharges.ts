import type { Translate } from '@/core/i18n/useTranslate';
import { ringgit } from '@/core/utils/money';
import { getDiscountTitle } from '@/features/checkout/discountTitle';
import type { FoodOrder } from '@/features/checkout/types';

type Charge = { label: string; detail?: string; value: string };

/** All charges of an order, and how it was paid. */
export function detailsCharges(order: FoodOrder, t: Translate): Charge[] {
  const { appliedDiscount: discount, menuData, minCartDiff, riderTip, priceByRedeemedPoints } = order;
  const pointsUsed = order.pointsUsedByOrder ?? 0;
  const saved = discount?.savedPrice ?? 0;
  const cap = discount?.maxCapped ?? 0;
  const count = `(${menuData.length} ${t('foodOrderDetails.items')})`;
  const points = `-${pointsUsed} ${t('foodOrderDetails.points')}`;

  const rows: [label: string, value: string, isShown: boolean][] = [
    [t('foodOrderDetails.shippingFee'), ringgit(order.deliveryCharges), true],
    [t('foodOrderDetails.minCartDiff'), ringgit(minCartDiff), minCartDiff > 0],
    [t('foodOrderDetails.cutleryCharges'), ringgit(order.cutleryPrice), true],
    [t('foodOrderDetails.riderTip'), ringgit(riderTip), riderTip > 0],
    ['Applied Discount', discount ? getDiscountTitle(discount) : '', Boolean(discount)],
    [t('foodOrderDetails.discount'), `-${ringgit(saved)}`, saved > 0],
    ['Max Capped', ringgit(cap), cap > 0],
    [t('foodOrderDetails.pointsUsed'), points, pointsUsed > 0],
    [t('foodOrderDetails.pointsDiscount'), `-${ringgit(priceByRedeemedPoints)}`, priceByRedeemedPoints > 0],
    [t('foodOrderDetails.paymentMethod'), order.paymentMethodName.toUpperCase(), true],
  ];
  return [
    { label: t('foodOrderDetails.subtotal'), detail: count, value: ringgit(order.totalMenuItem) },
    ...rows.filter(([, , isShown]) => isShown).map(([label, value]) => ({ label, value })),
  ];
}
