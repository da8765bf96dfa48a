/*
 * Stores the messages between customers and riders, and hides from the chat whether it is about a
 * food order or a parcel. chatAbout turns either of them into one common form, with its own way to
 * save the unread count. writeAsRider takes that form, stores the message, raises the count, and
 * then tells the app by an event and a push.
 */
import type { OrderChatMessage } from '@/features/chat/types';
import { push } from '../../core/pushes';
import { tell } from '../../core/realtime';
import { type Item, Records } from '../../core/records';
import { refuse } from '../../core/refusals';
import { isOngoing as isFoodOngoing, orders } from '../foodOrders/orders';
import { isOngoing as isParcelOngoing, parcels } from '../parcels/parcels';
import { restaurants } from '../restaurants/restaurants';

export type Message = Item &
  Pick<OrderChatMessage, 'message' | 'type' | 'dateAdded'> & {
    userId: number;
    /** Food orders and parcels share one sequence of ids. */
    orderId: number;
    isFromRider: boolean;
  };

export const messages = new Records<Message>('riderMessages');

/** What the chat needs to know about its order or parcel. */
type Chat = {
  userId: number;
  orderId: number;
  orderType: 'food' | 'parcel';
  riderId: number;
  isOngoing: boolean;
  restName: string;
  /**
   * The count at the time the chat was looked up. setUnread doesn't renew it, so look the chat up
   * again before each rider message: two messages on one chat with 3 unread would both save 4.
   */
  unread: number;
  setUnread(count: number): void;
  /** For events to the app. */
  parcel?: { parcelId: number; trackingNumber: string };
};

export function chatAbout(orderId: number, userId: number): Chat {
  // Parcels are tried first, by orderId, since a parcel also has an id of its own. As the ids are
  // shared with food orders, a number can't fit both.
  const parcel = parcels.all(userId).find((one) => one.orderId === orderId);
  if (parcel) {
    const { id: parcelId, trackingNumber } = parcel;
    return {
      userId,
      orderId,
      orderType: 'parcel',
      riderId: parcel.riderId ?? refuse(NO_RIDER),
      isOngoing: isParcelOngoing(parcel),
      restName: '',
      unread: parcel.pendingChatReadCount,
      setUnread: (pendingChatReadCount) => parcels.change(parcelId, { pendingChatReadCount }),
      parcel: { parcelId, trackingNumber },
    };
  }
  // Reached only if no parcel fits.
  const order = orders.get(orderId, userId);
  const riderInfo = order.riderInfo ?? refuse(NO_RIDER);
  return {
    userId,
    orderId,
    orderType: 'food',
    riderId: order.riderId ?? refuse(NO_RIDER),
    isOngoing: isFoodOngoing(order),
    restName: restaurants.get(order.restaurantId, userId).name,
    unread: riderInfo.pendingChatReadCount ?? 0,
    // riderInfo is replaced as a whole, so its other fields have to be copied along.
    setUnread: (pendingChatReadCount) =>
      orders.change(orderId, { riderInfo: { ...riderInfo, pendingChatReadCount } }),
  };
}

const NO_RIDER = 'No rider has taken this order yet.';

/** Also sends it to the app. */
export function writeAsRider(
  { userId, orderId, orderType, riderId, unread, setUnread, parcel }: Chat,
  { message, type }: Pick<OrderChatMessage, 'message' | 'type'>,
): Message {
  const written = messages.add({
    userId,
    orderId,
    isFromRider: true,
    message,
    type,
    dateAdded: new Date().toISOString(),
  });
  // Saved before the event goes out, so an app that reloads on it finds the new count.
  setUnread(unread + 1);
  tell(userId, {
    event_name: 'NEW_MESSAGE',
    receiverId: userId,
    receiverType: 'user',
    senderId: riderId,
    orderType,
    orderId,
    message,
    type,
    ...parcel,
  });
  // Has no text of the message, only what is needed to find the chat. For a food order parcel is
  // undefined and its spread adds nothing.
  push(userId, { type: 'new_message', orderType, orderId, ...parcel });
  return written;
}
