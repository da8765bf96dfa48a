import type { TimeSlot } from '@/core/store/records';
import { amountIn, roundToSen } from '@/core/utils/money';
import { clockTime } from '@/core/utils/times';
import { toMenuItem } from '@/features/restaurant/cartLines';
import type { OrderMenuLine } from '@/features/restaurant/types';
import type { FoodCostReply, FoodCostRequest, FoodCosts, FoodOrder, OrderType } from './types';

export type Discounted = Pick<FoodCostReply, 'totalPayable' | 'maxDiscountPrice' | 'priceByRedeemedPoints'>;

/** Everything that decides the price of an order. */
export type FoodBasket = {
  /** The cart, or null when an earlier order is placed again. */
  orderId: number | null;
  restaurantId: number;
  userId: number;
  lines: OrderMenuLine[];
  voucherId: number | null;
  usePoints: boolean;
  isSelfPickup: boolean;
  /** Set for a delivery once the address is known. Beyond `allowedRange` kilometres there is an extra fee. */
  route?: { distance: number; allowedRange: number } | null;
  riderTip?: number;
};

export function toCostRequest(basket: FoodBasket): FoodCostRequest {
  const { orderId, restaurantId, userId, lines, voucherId, usePoints, isSelfPickup, riderTip = 0 } = basket;
  const route = isSelfPickup ? null : basket.route;
  return {
    orderId,
    restaurantId,
    userId,
    menuData: lines.map((line) => ({ ...toMenuItem(line), ordersMenuId: line.id })),
    voucherCodeId: voucherId,
    scheduledRemainingMinutes: 0,
    isRedeemedPoint: usePoints,
    orderType: isSelfPickup ? 'pickup' : 'delivery',
    distance: route ? route.distance : null,
    extraDistInKM: route ? Number(Math.max(0, route.distance - route.allowedRange).toFixed(2)) : null,
    riderTip: isSelfPickup ? 0 : riderTip,
  };
}

/** The parts of an order that do not change its price. */
type Placing = { slot: TimeSlot | null; addressId: number | null };

/** Turns the request that was priced into the order, so that the two cannot differ. */
export function toOrderPayload(priced: FoodCostRequest, { slot, addressId }: Placing) {
  const { scheduledRemainingMinutes, menuData, orderType, ...decided } = priced;
  return {
    ...decided,
    status: isLater(slot) ? ('scheduled' as const) : ('waiting_for_approval' as const),
    scheduledTime: timeOfSlot(slot),
    orderType,
    addressId: orderType === 'pickup' ? null : addressId,
    menuData: menuData.map(({ ordersMenuId, ...menuItem }) => menuItem),
  };
}

/** As orders name their time. */
export const timeOfSlot = (slot: TimeSlot | null) =>
  isLater(slot) ? (slot.fullDate ?? slot.slotISODate ?? '') : 'now';

/** "now" gives NaN, which only equals itself here. */
export const isForTime = ({ scheduledTime }: Pick<FoodOrder, 'scheduledTime'>, time: string) =>
  Object.is(clockTime(scheduledTime), clockTime(time));

export const goesTo = (
  { orderType, userInfo }: Pick<FoodOrder, 'orderType' | 'userInfo'>,
  type: OrderType,
  address?: string,
) => orderType === type && (type === 'pickup' || userInfo.address === address);

/** Amounts may come as text, and charges and discounts that do not apply may be missing. An order has a total. */
export const toFoodPrice = (costs: FoodCosts): FoodCostReply => ({
  totalMenuItem: amountIn(costs.totalMenuItem) ?? 0,
  deliveryCharges: amountIn(costs.deliveryCharges) ?? 0,
  riderTip: amountIn(costs.riderTip) ?? 0,
  minCartDiff: amountIn(costs.minCartDiff) ?? 0,
  cutleryPrice: amountIn(costs.cutleryPrice) ?? 0,
  voucherDiscountPrice: amountIn(costs.voucherDiscountPrice) ?? 0,
  maxDiscountPrice: amountIn(costs.maxDiscountPrice) ?? 0,
  priceByRedeemedPoints: amountIn(costs.priceByRedeemedPoints) ?? 0,
  totalPayable: amountIn(costs.totalPayable) ?? Number.NaN,
});

/** What vouchers are measured by: neither they nor points count against their minimum. */
export const beforeDiscounts = (price: Discounted) =>
  roundToSen(price.totalPayable + price.maxDiscountPrice + price.priceByRedeemedPoints);

export const NOW = 'Now';

/** Whether an order is for later. Without a time it is for now. */
export function isLater(slot: TimeSlot | null): slot is TimeSlot {
  return slot !== null && slot.timeSlot !== NOW;
}

/** Also adjusts the line's amount, until the backend has sent a new price. */
export function withQuantity(line: OrderMenuLine, quantity: number): OrderMenuLine {
  const unitPrice = line.commissionedPrice / (line.quantity || 1);
  return { ...line, quantity, commissionedPrice: roundToSen(unitPrice * quantity) };
}
