import type { TimeSlot } from '@/core/store/records';
import { roundToSen } from '@/core/utils/money';
import { toMenuItem } from '@/features/restaurant/cartLines';
import type { OrderMenuLine } from '@/features/restaurant/types';
import type { FoodCostRequest, FoodOrderPayload } from './types';

/** All that the customer has decided about an order and that changes its price. */
export type FoodBasket = {
  /** The cart; null for an order that is placed again. */
  orderId: number | null;
  restaurantId: number;
  userId: number;
  lines: OrderMenuLine[];
  voucherId: number | null;
  usePoints: boolean;
  isSelfPickup: boolean;
  /** For a delivery whose address is known. `allowedRange` is how far the usual fee goes. */
  way?: { distance: number; allowedRange: number } | null;
  riderTip?: number;
};

export function toCostRequest(basket: FoodBasket): FoodCostRequest {
  const { orderId, restaurantId, userId, lines, voucherId, usePoints, isSelfPickup, riderTip = 0 } = basket;
  const way = isSelfPickup ? null : basket.way;
  return {
    orderId,
    restaurantId,
    userId,
    menuData: lines.map((line) => ({ ...toMenuItem(line), ordersMenuId: line.id })),
    voucherCodeId: voucherId,
    scheduledRemainingMinutes: 0,
    isRedeemedPoint: usePoints,
    orderType: isSelfPickup ? 'pickup' : 'delivery',
    distance: way ? way.distance : null,
    extraDistInKM: way ? Number(Math.max(0, way.distance - way.allowedRange).toFixed(2)) : null,
    riderTip: isSelfPickup ? 0 : riderTip,
  };
}

/** What an order has that does not change its price. */
type Placing = Pick<
  FoodOrderPayload,
  'addressId' | 'paymentTypeId' | 'paymentTypeName' | 'razorPayOrderId'
> & {
  slot: TimeSlot | null;
};

/** The order that has been priced: everything that decides the price comes from the request for it. */
export function toOrderPayload(
  priced: FoodCostRequest,
  { slot, addressId, ...payment }: Placing,
): FoodOrderPayload {
  const { scheduledRemainingMinutes, menuData, orderType, ...decided } = priced;
  const isScheduled = isLater(slot);
  return {
    ...decided,
    ...payment,
    status: isScheduled ? 'scheduled' : 'waiting_for_approval',
    scheduledTime: isScheduled ? (slot.fullDate ?? slot.slotISODate ?? '') : 'now',
    orderType,
    addressId: orderType === 'pickup' ? null : addressId,
    menuData: menuData.map(({ ordersMenuId, ...menuItem }) => menuItem),
  };
}

export const NOW = 'Now';

/** Whether an order waits for its time. Without a chosen time it is for now. */
export function isLater(slot: TimeSlot | null): slot is TimeSlot {
  return slot !== null && slot.timeSlot !== NOW;
}

/** The line's own amount follows at once, before the backend has priced the order. */
export function withQuantity(line: OrderMenuLine, quantity: number): OrderMenuLine {
  const unitPrice = line.commissionedPrice / (line.quantity || 1);
  return { ...line, quantity, commissionedPrice: roundToSen(unitPrice * quantity) };
}
