import { translate } from '@/core/i18n/translate';
import { isPushAllowed } from '@/core/platform/push';
import { isSignedIn } from '@/core/store/currentUser';
import { GUEST_ID } from '@/core/store/records';
import { confirmNews, isConfirmed } from '@/core/utils/confirmedNews';
import { type AlertRequest, alertEmitter } from '@/core/utils/emitters';
import { ringgit } from '@/core/utils/money';
import { formatDate } from '@/core/utils/times';
import { fetchRuvoTandleOrder } from '@/features/assisted-shopping/ordersApi';
import { isPaymentPending, isTurnedDown } from '@/features/assisted-shopping/status';
import { isCalledOff } from '@/features/bookings/bookingRules';
import { fetchBookedServices, fetchBookingDetails } from '@/features/bookings/bookingsApi';
import type { ServiceBooking } from '@/features/bookings/types';
import { fetchOrderDetails } from '@/features/checkout/orderDetailsApi';
import { fetchParcelDetails } from '@/features/express/parcelOrdersApi';
import { fetchCustomerOrders } from '@/features/orders/ordersApi';
import { whenPaymentTells } from '@/features/payments/whenPaymentTells';
import { cancelledAlert } from '@/features/tracking/cancelledAlert';
import { closeTracking } from '@/features/tracking/closeTracking';
import { newTotal, removedDishesAlert } from '@/features/tracking/removedDishesAlert';
import { isBillRefund, isPartialRefund } from '@/features/wallet/transactionsApi';
import type { WalletTransaction } from '@/features/wallet/walletApi';
import { navigationRef } from '../navigation/navigationRef';

// What costs the customer money unless they hear of it. Realtime and push messages may both bring the same news, or get
// lost, and only name the record. So it is read, and this phone remembers what the customer has confirmed.

type News = Pick<AlertRequest, 'title' | 'message' | 'onOk'> & { topic: string };

const DAY_MS = 24 * 60 * 60 * 1000;

/** `known` is what the customer may have read already, if the topic alone does not say it. */
async function tellOnce(userId: number, news: News, known = news.topic): Promise<void> {
  if ((await isConfirmed(known)) || !isSignedIn(userId)) return;
  alertEmitter.emit('showAlert', { type: 'error', onOk: () => confirmNews(news.topic), ...news });
}

const visitTopic = (bookingId: number) => `called off visit ${bookingId}`;

async function tellIfCalledOff(userId: number, booking: ServiceBooking): Promise<void> {
  if (!isCalledOff(booking)) return;
  const { id, status, providerName, bookingTime } = booking;
  const provider = providerName ? ` with ${providerName}` : '';
  const time = bookingTime ? ` on ${formatDate(bookingTime, 'dd MMM yyyy, h:mm a')}` : '';
  const message = `We’re sorry, but your booking${provider}${time} has been ${status}`;
  await tellOnce(userId, { topic: visitTopic(id), title: 'ZAVITO', message });
}

/** For a booking that has changed. */
export async function tellOfVisit(userId: number, bookingId: number): Promise<void> {
  const booking = await fetchBookingDetails(bookingId).catch(() => null);
  if (booking) await tellIfCalledOff(userId, booking);
}

async function tellOfVisits(userId: number): Promise<void> {
  const past = await fetchBookedServices({ user_id: userId, bookingType: 'past' }, 1).catch(() => null);
  for (const booking of past?.data?.records ?? []) {
    // The customer may still be waiting for one of today, whatever their time zone.
    if (Date.parse(booking.bookingTime ?? '') > Date.now() - DAY_MS) await tellIfCalledOff(userId, booking);
  }
}

/** For a customer who has read it in a notification. */
export const confirmCalledOff = (bookingId: number) => confirmNews(visitTopic(bookingId));

const cancelledOrder = (id: number) => cancelledAlert(id, () => closeTracking(id, navigationRef));

/** For an order that may have been cancelled. */
export async function tellOfOrder(userId: number, orderId: number): Promise<void> {
  const order = await fetchOrderDetails(orderId).catch(() => null);
  if (order?.status === 'cancelled') await tellOnce(userId, cancelledOrder(orderId));
}

/** The same for a parcel. */
export async function tellOfParcel(userId: number, parcelId: number): Promise<void> {
  const parcel = (await fetchParcelDetails(parcelId).catch(() => null))?.parcel;
  if (parcel?.status === 'cancelled') await tellOnce(userId, cancelledAlert(parcel.trackingNumber));
}

async function tellOfOrders(userId: number): Promise<void> {
  // A day more on both sides, whatever the time zone of the backend's dates.
  const [startDate, endDate] = [-DAY_MS, DAY_MS].map((ms) => formatDate(Date.now() + ms, 'yyyy-MM-dd'));
  const search = { customerId: userId, orderStatus: 'history_food_parcel', startDate, endDate } as const;
  const ended = await fetchCustomerOrders(search, 1).catch(() => null);
  for (const order of ended?.data?.records ?? []) {
    if (order.status !== 'cancelled') continue;
    const isParcel = order.typeOfOrder === 'parcel';
    await tellOnce(userId, isParcel ? cancelledAlert(order.trackingNumber) : cancelledOrder(order.id));
  }
}

/** For messages that may have been lost: nobody must wait in vain. */
export async function tellOfLosses(userId: number): Promise<void> {
  if (userId !== GUEST_ID) await Promise.all([tellOfVisits(userId), tellOfOrders(userId)]);
}

/** For a start of the app. What has happened before was in the notifications, if they are allowed. */
export async function tellWithoutNotifications(userId: number): Promise<void> {
  if (!(await isPushAllowed())) await tellOfLosses(userId);
}

/** A parcel that waits for its payment costs more each day, and one that was turned down never comes. */
export async function tellOfShoppingOrder(userId: number, orderId: number): Promise<void> {
  const order = await fetchRuvoTandleOrder(orderId).catch(() => null);
  if (!order) return;
  const { status, trackingId, cancelReason } = order.parcel;
  const title = trackingId ? `${translate('ruvoTandle.card.trackingId')} ${trackingId}` : 'ZAVITO';
  const payment = `payment of shopping order ${orderId}`;
  if (isPaymentPending(status)) {
    const message = translate('ruvoTandle.details.noticePaymentPending');
    await tellOnce(userId, { topic: payment, title, message });
  }
  if (isTurnedDown(status)) {
    alertEmitter.emit('closeAlert', payment);
    const message = [translate('ruvoTandle.status.cancelled'), cancelReason].filter(Boolean).join(': ');
    await tellOnce(userId, { topic: `cancellation of shopping order ${orderId}`, title, message });
  }
}

/** For what only the wallet shows, although the customer has read of a success before. */
export async function tellOfRefunds(userId: number, movements: WalletTransaction[]): Promise<void> {
  const recent = movements.filter(({ dateAdded }) => Date.parse(dateAdded) > Date.now() - 7 * DAY_MS);
  for (const bill of recent.filter(isBillRefund)) await tellOfBill(userId, bill);
  const orderIds = recent.filter(isPartialRefund).map(({ orderId }) => Number(orderId));
  for (const orderId of new Set(orderIds)) await tellOfRemovedDishes(userId, orderId);
}

async function tellOfBill(userId: number, { id, amount, dateAdded }: WalletTransaction): Promise<void> {
  const topic = `refunded bill ${id}`;
  const told = await whenPaymentTells(userId, 'bill', Number(amount));
  if (told === 'already') confirmNews(topic);
  if (told !== 'never') return;
  const time = formatDate(dateAdded, 'dd MMM yyyy, h:mm a');
  const message = `We’re sorry, but a bill or top-up could not be paid. ${ringgit(amount)} came back to your wallet on ${time}.`;
  await tellOnce(userId, { topic, title: 'ZAVITO', message });
}

async function tellOfRemovedDishes(userId: number, orderId: number): Promise<void> {
  const order = await fetchOrderDetails(orderId).catch(() => null);
  if (!order?.deletedMenuData.length || order.status === 'cancelled') return;
  const alert = removedDishesAlert(orderId, order.totalPayable);
  const message = `${alert.message}, and the difference is back in your wallet`;
  await tellOnce(userId, { ...alert, message }, newTotal(orderId, order.totalPayable));
}
