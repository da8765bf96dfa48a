/*
 * Moves orders through their statuses and carries out what a status brings with it. otherSide.next
 * names the changes that the restaurant or rider makes next, and otherSide.after compares an order
 * with its earlier state and tells the app what differs. takeStep does the bookkeeping for a new
 * status: it stores the fields from afterStep, then gives points or refunds. Cancelling by the
 * customer calls takeStep directly, while a sold-out dish changes lines and total without touching
 * the status.
 */
import { roundToSen } from '@/core/utils/money';
import { formatDate } from '@/core/utils/times';
import { command } from '../../core/controlDoor';
import { push } from '../../core/pushes';
import { receive, tell } from '../../core/realtime';
import { HttpError, refuse } from '../../core/refusals';
import { changePoints } from '../rewards/points';
import { riders } from '../riders';
import { setLastOrderRating } from '../settings';
import { refundOrder } from '../wallet/payments';
import { priceOfLine } from './lines';
import { type FoodOrder, orders } from './orders';
import { aboutOrder, refundDish } from './payments';
import { placeOnWay, ride } from './ride';

orders.otherSide = {
  next({ status, orderType, showCancelButton, isReady }) {
    switch (status) {
      case 'waiting_for_approval':
        // Approval takes two turns: the first shows the cancel button, the second accepts the
        // order.
        return showCancelButton ? { status: 'accepted' } : { showCancelButton: 1 };
      case 'scheduled':
        return { status: 'accepted' };
      case 'accepted':
        if (orderType === 'delivery') return { status: 'rider_accepted' };
        // A pickup has no rider and takes two turns from here, ready first and then delivered.
        return isReady ? { status: 'delivered' } : { isReady: 1 };
      case 'rider_accepted':
        return { status: 'rider_picked' };
      case 'rider_picked':
        return { status: 'delivered' };
      default:
        return undefined;
    }
  },

  after(order, before) {
    const { id, userId, status, cancelReason } = order;
    if (order.showCancelButton && !before.showCancelButton) {
      tell(userId, { event_name: 'ORDER_SHOW_CANCEL_BUTTON', userId, orderId: id });
    }
    if (order.isReady && !before.isReady) {
      tell(userId, { event_name: 'ORDER_UPDATE', order_id: id, status: 'reminder_self_pickup_user' });
    }
    const { lat, lng } = order.riderInfo ?? {};
    // A rider who has just been assigned has not moved, hence the check that there was one before.
    if (before.riderInfo && (lat !== before.riderInfo.lat || lng !== before.riderInfo.lng)) {
      tell(userId, { event_name: 'RIDER_LOCATION_UPDATE', order_id: id, lat, lng });
    }
    if (status === before.status) return;
    // The bookkeeping comes before the messages, so the time log, rider and points are stored when
    // the app hears of the step.
    takeStep(order);
    tell(
      userId,
      status === 'cancelled' && !cancelReason
        ? { event_name: 'AUTO_CANCEL_ENTIRE_ORDER_AFTER_INACTIVITY', userId, order_id: id }
        : { event_name: 'ORDER_UPDATE', order_id: id, status, cancel_reason: cancelReason },
    );
    push(userId, { type: 'order_update', orderId: id, status });
    if (status === 'rider_accepted' || status === 'rider_picked') ride(order);
  },
};

/** The app only gets the acknowledgement, no event. */
receive<{ order_id: number }>('CANCELLED_BY_USER', (userId, { order_id }) => {
  const { id, showCancelButton } = orders.get(order_id, userId);
  // The button is on from the restaurant's first turn until the next status, when afterStep sets
  // it back to 0.
  if (!showCancelButton) refuse('This order can no longer be cancelled.');
  takeStep(orders.change(id, { status: 'cancelled', cancelReason: 'cancelled by user' }));
});

/** The restaurant removes a dish that has run out. */
command<{ menuId: number }>('POST /orders/:id/soldOut', ({ params, body: { menuId } }) => {
  const order = orders.find(Number(params.id));
  if (!order) throw new HttpError(404, `There is no order ${params.id}.`);
  const { id, userId, lines, deletedLines } = order;
  const soldOut = lines.filter((line) => line.menuId === menuId);
  const value = soldOut.reduce((sum, line) => sum + priceOfLine(line, userId), 0);
  // The total stops at 0, and the refund is what the total really fell by. With 10.00 payable
  // after a discount and a dish of 13.90, the total becomes 0 and 10.00 is refunded.
  const totalPayable = Math.max(0, roundToSen(order.totalPayable - value));
  refundDish(order, roundToSen(order.totalPayable - totalPayable));
  tell(userId, { event_name: 'ORDER_CANCEL_RESOLUTION_UPDATE', userId, orderId: id, totalPayable });
  return orders.change(id, {
    lines: lines.filter((line) => !soldOut.includes(line)),
    deletedLines: [...deletedLines, ...soldOut],
    totalMenuItem: roundToSen(order.totalMenuItem - value),
    totalPayable,
  });
});

function takeStep(order: FoodOrder): void {
  const { id, userId, status, totalPayable, pointsUsedByOrder } = order;
  orders.change(id, afterStep(order, new Date().toISOString()));
  if (status === 'delivered') {
    setLastOrderRating(userId, id);
    // Points follow the whole part of the amount: 17.40 payable gives 17.
    changePoints(userId, Math.floor(totalPayable), aboutOrder(order));
  }
  if (status === 'cancelled') {
    refundOrder(order, totalPayable, aboutOrder(order));
    changePoints(userId, pointsUsedByOrder, aboutOrder(order));
  }
}

/** The fields that change with a new status. */
export function afterStep(order: FoodOrder, date: string): Partial<FoodOrder> {
  // The order must already have its new status. Nothing is stored here; the caller passes the
  // result to orders.change.
  const { status, timeLogs } = order;
  return {
    showCancelButton: 0,
    timeLogs: [...timeLogs, { id: timeLogs.length + 1, status, time: formatDate(date, 'h:mm a') }],
    ...riderOf(order),
    ...(status === 'rider_picked' && { estimatedDeliveredTime: 12 }),
    ...(status === 'delivered' && {
      deliveredAt: date,
      canRequestEinvoice: 1,
      proofImages: [{ status, imageUrl: '/pictures/photos/food-at-the-door.webp' }],
    }),
  };
}

/** The rider stays the same from the first step to the last. */
function riderOf(order: FoodOrder): Pick<FoodOrder, 'riderId' | 'riderInfo'> | undefined {
  const isTaken = ['rider_accepted', 'rider_picked', 'delivered'].includes(order.status);
  // An order that already has a rider gets undefined, which spreads to nothing, so later steps
  // keep the first one.
  if (!isTaken || order.orderType === 'pickup' || order.riderInfo) return undefined;
  // The remainder plus one runs from 1 to the number of riders, so rider ids must start at 1
  // without gaps. With five riders, order 12 gets rider 3.
  const { id: riderId, ...rider } = riders.get((order.id % riders.all().length) + 1);
  return {
    riderId,
    riderInfo: { ...rider, ...placeOnWay(order), pickedOrderCount: 1, pendingChatReadCount: 0 },
  };
}
