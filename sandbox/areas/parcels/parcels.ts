/*
 * Keeps the parcels and the rules by which they move from one status to the next. A new status is
 * stored first; then takeStep adds what follows from it, using afterStep for the log, the courier
 * and the proof, and gives points or refunds. Steps from the other side run through the same
 * function and also send the customer an event and a push message. The number of ongoing parcels
 * is added to the figures of the account.
 */
import { formatDate } from '@/core/utils/times';
import type { ParcelStatus } from '@/features/orders/types';
import { addFigures } from '../../core/accounts';
import { push } from '../../core/pushes';
import { tell } from '../../core/realtime';
import { type Item, Records } from '../../core/records';
import { changePoints } from '../rewards/points';
import { riders } from '../riders';
import { refundOrder } from '../wallet/payments';
import type { ParcelPrice } from './prices';

export type Parcel = Item &
  ParcelPrice & {
    userId: number;
    /** Its number among all orders. */
    orderId: number;
    trackingNumber: string;
    status: ParcelStatus;
    dateAdded: string;
    /** When it got its status. */
    changedAt: string;
    pin: string;
    packageType: string;
    paymentTypeName: string;
    senderName: string;
    senderPhone: string;
    senderAddress: string;
    senderLat: number;
    senderLng: number;
    recipientName: string;
    recipientPhone: string;
    recipientAddress: string;
    recipientLat: number;
    recipientLng: number;
    deliveryInstructions: string;
    riderId: number | null;
    pendingChatReadCount: number;
    timeLogs: { id: number; status: ParcelStatus; time: string }[];
    deliveryProofUrl: string;
    isRated: number;
    canRequestEinvoice: number;
  };

export const parcels = new Records<Parcel>('parcels');

/**
 * The order counts: the next status, the assignment of a courier and the courier's position are
 * all worked out from the index. 'cancelled' is missing, so its index is -1.
 */
export const STEPS: ParcelStatus[] = [
  'pending',
  'pickup_assigned',
  'rider_accepted',
  'picked_up',
  'in_transit',
  'out_for_delivery',
  'delivered',
];

export function isOngoing({ status }: Parcel): boolean {
  return status !== 'delivered' && status !== 'cancelled';
}

parcels.otherSide = {
  next(parcel) {
    // Delivered and cancelled parcels have no next step. For the others the index stays in range:
    // 'out_for_delivery' at 5 leads to 'delivered' at 6.
    return isOngoing(parcel) ? { status: STEPS[STEPS.indexOf(parcel.status) + 1] } : undefined;
  },
  after(parcel, before) {
    const { id, userId, orderId, trackingNumber, status } = parcel;
    // A change to another field, such as the count of unread messages, must not log a step or give
    // points again.
    if (status === before.status) return;
    takeStep(parcel);
    const event_name = status === 'pickup_assigned' ? 'PARCEL_RIDER_ASSIGNED' : 'PARCEL_STATUS_UPDATE';
    tell(userId, { event_name, parcel_id: id, order_id: orderId, status, user_id: userId });
    // Here orderId carries the tracking number, unlike in the event above, where order_id is the
    // order's number.
    push(userId, { type: 'parcel_status_update', orderId: trackingNumber, parcelId: id, status });
  },
};

/** What follows from a new status, whoever has changed it. */
export function takeStep(parcel: Parcel): void {
  // Expects a parcel that already has its new status. Call it once for each new status, since
  // every run adds a log entry and may move points or money.
  const { id, userId, status, totalPrice, pointsUsedByOrder } = parcel;
  parcels.change(id, afterStep(parcel, new Date().toISOString()));
  // One point for each full ringgit: a total of 17.90 gives 17 points.
  if (status === 'delivered') changePoints(userId, Math.floor(totalPrice), aboutParcel(parcel));
  if (status === 'cancelled') {
    refundOrder(parcel, totalPrice, aboutParcel(parcel));
    changePoints(userId, pointsUsedByOrder, aboutParcel(parcel));
  }
}

/** The fields that change with a new status. */
export function afterStep({ id, status, timeLogs, riderId }: Parcel, date: string): Partial<Parcel> {
  // True from 'pickup_assigned' on, but false for 'cancelled' with its index of -1. A taken parcel
  // keeps its courier or gets one by its id: with three riders, parcel 7 gets rider 7 % 3 + 1 = 2.
  // This relies on rider ids that run from 1 without gaps.
  const isTaken = STEPS.indexOf(status) > 0;
  return {
    changedAt: date,
    timeLogs: [...timeLogs, { id: timeLogs.length + 1, status, time: formatDate(date, 'h:mm a') }],
    riderId: isTaken ? (riderId ?? (id % riders.all().length) + 1) : riderId,
    ...(status === 'delivered' && {
      deliveryProofUrl: '/pictures/photos/parcel-at-the-door.webp',
      canRequestEinvoice: 1,
    }),
  };
}

/** Describes the parcel in wallet and points history. */
export function aboutParcel({ id, orderId }: Pick<Parcel, 'id' | 'orderId'>) {
  return { orderType: 'parcel', orderId, parcelId: id, restaurantName: 'Zavito Express' } as const;
}

addFigures({
  read(userId) {
    // Counted anew at each reading, so no counter has to follow the changes of status.
    const onGoingOrdersCount = parcels.all(userId).filter(isOngoing).length;
    return { onGoingOrdersCount, basketCount: onGoingOrdersCount };
  },
});
