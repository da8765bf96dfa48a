/*
 * Works out what a basket costs and whether a voucher may lower that price. The sum runs in a
 * fixed order: dishes and charges first, then the voucher, then points on what is left. Voucher
 * checks look at the user's stored orders, so the same basket can cost more once a voucher is used
 * up. Amounts are rounded at each stage, so later stages start from whole sen.
 */
import { formatCurrency, roundToSen } from '@/core/utils/money';
import type { LocalOrderMenuItem } from '@/features/restaurant/types';
import { restaurants } from '../restaurants/restaurants';
import { payWithPoints } from '../rewards/points';
import { currentVouchers, hasExpired, type Voucher, vouchers } from '../vouchers/vouchers';
import { checkLine, priceOfLine } from './lines';
import { orders } from './orders';

/** Everything that decides the price of an order. */
export type Basket = {
  restaurantId: number;
  menuData: LocalOrderMenuItem[];
  orderType: string;
  extraDistInKM?: number | null;
  riderTip?: number;
  voucherCodeId?: number | null;
  isRedeemedPoint?: boolean;
};

/**
 * Derived from the return value, so a field added to the result of `priceFood` becomes part of
 * this type too.
 */
export type FoodPrice = ReturnType<typeof priceFood>;

const RM_PER_EXTRA_KM = 1;

/** The price of an order, the same for cart, checkout and placement. */
export function priceFood(basket: Basket, userId: number) {
  const {
    id,
    minimumOrder,
    cutleryPrice,
    deliveryCharges: fee,
  } = restaurants.get(basket.restaurantId, userId);
  // Lines are checked before any of them is priced, so a bad line stops the whole calculation.
  for (const line of basket.menuData) checkLine(line, id, userId);
  const totalMenuItem = sumOf(basket.menuData.map((line) => priceOfLine(line, userId)));
  // A basket below the restaurant's minimum is charged the difference: 20 - 6.5 adds 13.5. Above
  // the minimum it is 0.
  const minCartDiff = Math.max(0, roundToSen(minimumOrder - totalMenuItem));

  const isDelivered = basket.orderType !== 'pickup';
  // A missing or negative distance counts as 0. With a fee of 3.5, 2.25 extra km give 5.75.
  const extraKm = Math.max(0, basket.extraDistInKM ?? 0);
  const deliveryCharges = isDelivered ? roundToSen(fee + extraKm * RM_PER_EXTRA_KM) : 0;
  const riderTip = isDelivered ? Math.max(0, basket.riderTip ?? 0) : 0;
  const charges = sumOf([totalMenuItem, minCartDiff, cutleryPrice, deliveryCharges, riderTip]);

  const voucher = basket.voucherCodeId ? vouchers.get(basket.voucherCodeId, userId) : undefined;
  // A voucher that does not fit is left out of the price instead of being refused, so the basket
  // still gets a total.
  const isFitting = voucher && !voucherProblem(voucher, id, charges, userId);
  const savedPrice = isFitting ? savingOf(voucher, { totalMenuItem, deliveryCharges, charges }) : 0;
  const rest = roundToSen(charges - savedPrice);
  // Points are applied to the rest after the voucher, so they cannot pay for what the voucher
  // already covers.
  const points = basket.isRedeemedPoint
    ? payWithPoints(userId, rest)
    : { priceByRedeemedPoints: 0, pointsUsedByOrder: 0 };
  return {
    totalMenuItem,
    deliveryCharges,
    minCartDiff,
    cutleryPrice,
    riderTip,
    voucherDiscountPrice: savedPrice,
    maxDiscountPrice: savedPrice,
    appliedDiscount: isFitting ? appliedDiscount(voucher, savedPrice) : null,
    ...points,
    totalPayable: roundToSen(rest - points.priceByRedeemedPoints),
  };
}

/**
 * Why a voucher cannot be used, as a text for the customer. `charges` is the sum before voucher and points.
 */
export function voucherProblem(
  voucher: Voucher,
  restaurantId: number,
  charges: number,
  userId: number,
): string | undefined {
  const { minCartValue, maxRedeemPerUser } = voucher;
  if (hasExpired(voucher)) return 'This voucher has expired.';
  // A voucher without a restaurant can be used at any of them.
  if (voucher.restaurantId && voucher.restaurantId !== restaurantId) {
    return 'This voucher belongs to another restaurant.';
  }
  if (minCartValue && charges < minCartValue) {
    return `This voucher requires a minimum order of RM ${formatCurrency(minCartValue)}.`;
  }
  // Carts and cancelled orders do not count as uses. Otherwise a voucher saved in a cart would
  // block its own checkout. Without a limit of its own, a voucher works once.
  const uses = orders
    .all(userId)
    .filter(({ status, appliedDiscount }) => appliedDiscount?.id === voucher.id && !isUnused(status));
  return uses.length >= (maxRedeemPerUser ?? 1) ? 'You have used this voucher already.' : undefined;
}

function isUnused(status: string): boolean {
  return status === 'local' || status === 'cancelled';
}

export function countFittingVouchers(restaurantId: number, charges: number, userId: number): number {
  return currentVouchers(userId).filter((voucher) => !voucherProblem(voucher, restaurantId, charges, userId))
    .length;
}

type Charges = { totalMenuItem: number; deliveryCharges: number; charges: number };

/**
 * `discount` is a percentage or an amount, depending on the type. The saving stays within both the
 * cap and the charges, so a total cannot fall below zero: 10% of 125.1 is 12.51, and a cap of 8
 * makes it 8.
 */
function savingOf({ type, discount, maxCapped }: Voucher, price: Charges): number {
  const percentage = (price.totalMenuItem * discount) / 100;
  const saving = {
    discount: percentage,
    menu_discount: percentage,
    price_off: discount,
    free_delivery: price.deliveryCharges,
  }[type];
  return roundToSen(Math.min(saving, maxCapped ?? saving, price.charges));
}

function appliedDiscount({ id, type, discount, title, maxCapped }: Voucher, savedPrice: number) {
  return { id, type, discount, title, maxCapped, savedPrice };
}

/**
 * Rounds once, after adding, so that floating-point remainders do not reach the price. An empty
 * list gives 0.
 */
function sumOf(amounts: number[]): number {
  return roundToSen(amounts.reduce((sum, amount) => sum + amount, 0));
}
