import { Refusal } from '@/core/api/Refusal';
import {
  refreshBooking,
  refreshOrder,
  refreshParcel,
  refreshParcelLists,
  refreshRestaurant,
  refreshShoppingOrder,
} from '@/core/api/refresh';
import { get } from '@/core/api/requests';
import type { PushMessage } from '@/core/platform/types';
import { GUEST_ID } from '@/core/store/records';
import { store } from '@/core/store/store';
import { confirmNews } from '@/core/utils/confirmedNews';
import { path } from '@/core/utils/path';
import { print } from '@/core/utils/print';
import { restaurantRoute } from '@/features/food/restaurantRoute';
import { parcelEnds } from '@/features/orders/parcelEnds';
import { cancellationOf } from '@/features/tracking/orderTopics';
import { navigate, type Target } from '../navigation/navigationRef';
import {
  confirmCalledOff,
  confirmShoppingStatus,
  tellOfOrder,
  tellOfParcel,
  tellOfShoppingOrder,
  tellOfVisit,
} from './urgentNews';

type Data = NonNullable<PushMessage['data']>;

let latest: PushMessage;

/** Opens the screen that a notification points to, unless another one has been tapped by the time it is known. */
export async function handleNotification(message: PushMessage): Promise<void> {
  const { data } = message;
  print('Notification data', JSON.stringify(data, null, 2));
  latest = message;
  const target = data && (await targetOf(data));
  if (target && latest === message) navigate(target);
}

/** While the app is open, the system shows no notification. Here is what the customer must hear of all the same. */
export function receiveNotification({ data }: PushMessage): void {
  const userId = store.getState().auth.user?.id;
  if (!data || userId === undefined) return;
  switch (data.type) {
    case 'order_update': {
      const id = integer(data.orderId);
      if (!id || !isCancelled(data.status)) return;
      refreshOrder(id, userId);
      return void tellOfOrder(userId, id);
    }
    case 'parcel_status_update': {
      const id = integer(data.parcelId);
      if (!id || !isCancelled(data.status)) return;
      refreshParcel(id);
      refreshParcelLists(userId);
      return void tellOfParcel(userId, id);
    }
    case 'booking_rejected':
    case 'service_booking_rejected': {
      const id = integer(data.bookingId);
      if (!id) return;
      refreshBooking(id, userId);
      return void tellOfVisit(userId, id);
    }
    case 'ruvo_tandle_status_update': {
      const id = shoppingOrderIn(data);
      if (!id) return;
      refreshShoppingOrder(id);
      return void tellOfShoppingOrder(userId, id);
    }
  }
}

export async function targetOf(data: Data): Promise<Target | null> {
  switch (data.type) {
    case 'new_message':
      return data.orderType === 'provider' ? providerChat(data) : riderChat(data);
    case 'order_update':
      return orderScreen(data);
    case 'restaurant_open':
    case 'specific_restaurant':
      return restaurantScreen(data);
    case 'parcel_status_update':
      return parcelScreen(data);
    case 'booking_accepted':
    case 'service_booking_accepted':
    case 'booking_rejected':
    case 'service_booking_rejected':
    case 'booking_completed':
    case 'service_booking_completed':
      return bookingScreen(data);
    case 'ruvo_tandle_status_update': {
      const id = shoppingOrderIn(data);
      if (!id) return null;
      confirmShoppingStatus(id, data.status);
      // Its screen may be open already. No event tells it about the new status.
      refreshShoppingOrder(id);
      return { name: 'RuvoTandleOrderDetails', params: { id } };
    }
    default:
      return null;
  }
}

/** Parcels have two words for it. */
const isCancelled = (status: string | undefined) => status === 'cancelled' || status === 'parcel_cancelled';

const isRejection = (type: string | undefined) =>
  type === 'booking_rejected' || type === 'service_booking_rejected';

const shoppingOrderIn = ({ parcelId, orderId }: Data) => integer(parcelId || orderId);

function bookingScreen({ type, bookingId }: Data): Target | null {
  const id = integer(bookingId);
  if (id === undefined) return null;
  if (isRejection(type)) confirmCalledOff(id);
  return { name: 'ServicesStack', params: { screen: 'BookingDetails', params: { item: { id } } } };
}

function providerChat({ senderId, senderName, senderProfile }: Data): Target | null {
  const receiverId = integer(senderId);
  if (!receiverId) return null;
  const params = {
    receiverId,
    receiverType: 'provider',
    receiverName: senderName || 'Provider',
    receiverProfile: senderProfile,
  };
  return { name: 'ServicesStack', params: { screen: 'ServiceChat', params } };
}

function riderChat({ orderId, orderType, parcelId, trackingNumber }: Data): Target | null {
  const id = integer(orderId);
  if (id === undefined) return null;
  const parcel = integer(parcelId) || undefined;
  const params = { orderId: id, parcelId: parcel, isParcel: orderType !== 'food', trackingNumber };
  return { name: 'OrderChat', params };
}

/** Longer than this, the customer is doing something else already. */
const PATIENCE_MS = 2000;

/**
 * The order may have moved on since the notification was sent, so its current status decides, if it comes soon
 * enough.
 */
async function orderScreen({ orderId, status }: Data): Promise<Target | null> {
  const id = integer(orderId);
  if (!id) return null;
  if (isCancelled(status)) confirmNews(cancellationOf(id));
  const hasEnded = (state: string | undefined) => state === 'cancelled' || state === 'delivered';
  const screen = (state: string | undefined): Target => ({
    name: hasEnded(state) ? 'OrderDetails' : 'TrackOrder',
    params: { id },
  });
  const current = get<{ status: string }>(path`/orders/getOrderByOrderId/${id}`).then(
    ({ data: order }) => order && screen(order.status),
    // Whose order is refused has no business with it.
    (failure) => (failure instanceof Refusal || hasEnded(status) ? null : screen(status)),
  );
  const patience = new Promise<Target>((resolve) => setTimeout(() => resolve(screen(status)), PATIENCE_MS));
  return Promise.race([current, patience]);
}

function restaurantScreen({ restaurantId, headerImage }: Data): Target | null {
  const id = integer(restaurantId);
  if (!id) return null;
  // Its page may be open already.
  refreshRestaurant(id, store.getState().auth.user?.id ?? GUEST_ID);
  return { name: restaurantRoute, params: { openingTime: null, isOpen: null, id, headerImage } };
}

/** For parcels, `orderId` is the tracking number. */
function parcelScreen({ orderId, parcelId, status }: Data): Target | null {
  if (orderId && isCancelled(status)) confirmNews(cancellationOf(orderId));
  const id = integer(parcelId);
  // Its screen may be open already, and the connection for messages was down in the background.
  if (id) refreshParcel(id);
  const hasEnded = parcelEnds.some((end) => status === end || status === `parcel_${end}`);
  if (!hasEnded) return { name: 'LiveTracking', params: { id: orderId } };
  return id ? { name: 'OnDemandParcelDetails', params: { id } } : null;
}

/** Reads the number at the start of a text. */
function integer(value: string | undefined): number | undefined {
  const number = Number.parseInt(value ?? '', 10);
  return Number.isNaN(number) ? undefined : number;
}
