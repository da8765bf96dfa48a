import { cacheKeys } from '@/core/api/cacheKeys';
import { queryClient } from '@/core/api/queryClient';
import { translate } from '@/core/i18n/translate';
import { isPushAllowed } from '@/core/platform/push';
import { isSignedIn } from '@/core/store/currentUser';
import { GUEST_ID } from '@/core/store/records';
import { confirmNews, isConfirmed } from '@/core/utils/confirmedNews';
import { type AlertRequest, alertEmitter } from '@/core/utils/emitters';
import { ringgit } from '@/core/utils/money';
import { newKey } from '@/core/utils/newKey';
import { formatDate } from '@/core/utils/times';
import { fetchRuvoTandleOrder, fetchRuvoTandleOrders } from '@/features/assisted-shopping/ordersApi';
import { isPaymentPending, isTurnedDown } from '@/features/assisted-shopping/status';
import type { RuvoTandleParcel } from '@/features/assisted-shopping/types';
import { fetchBillingAndTopupHistory } from '@/features/bills/billsApi';
import { totalOf } from '@/features/bills/totalOf';
import { isCalledOff } from '@/features/bookings/bookingRules';
import { fetchBookedServices, fetchBookingDetails } from '@/features/bookings/bookingsApi';
import type { ServiceBooking } from '@/features/bookings/types';
import { fetchOrderDetails } from '@/features/checkout/orderDetailsApi';
import { fetchParcelDetails } from '@/features/express/parcelOrdersApi';
import { fetchCustomerOrders } from '@/features/orders/ordersApi';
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

const isWithin = (days: number, date: string | null | undefined) =>
  Date.parse(date ?? '') > Date.now() - days * DAY_MS;

/**
 * Here nobody can press "Retry", so a request that fails is sent again, if need be once the phone is online. It has a
 * key of its own: the answer to an earlier one may be older than the news.
 */
const load = <Data>(queryFn: () => Promise<Data>): Promise<Data | null> =>
  queryClient
    .fetchQuery({ queryKey: cacheKeys.news(newKey()), queryFn, networkMode: 'offlineFirst', gcTime: 0 })
    .catch(() => null);

/** `known` is what the customer may have read already, if the topic alone does not say it. */
async function tellOnce(userId: number, news: News, known = news.topic): Promise<void> {
  if ((await isConfirmed(known)) || !isSignedIn(userId)) return;
  alertEmitter.emit('showAlert', { type: 'error', onOk: () => confirmNews(news.topic), ...news });
}

const visitTopic = (bookingId: number) => `called off visit ${bookingId}`;

async function tellIfCalledOff(userId: number, booking: ServiceBooking): Promise<void> {
  if (!isCalledOff(booking)) return;
  const { id, status, providerName, bookingTime, address } = booking;
  const provider = providerName ? ` with ${providerName}` : '';
  const time = bookingTime ? ` on ${formatDate(bookingTime, 'dd MMM yyyy, h:mm a')}` : '';
  const place = address ? ` at ${address}` : '';
  const message = `We’re sorry, but your booking${provider}${time}${place} has been ${status}`;
  await tellOnce(userId, { topic: visitTopic(id), title: 'ZAVITO', message });
}

/** For a booking that has changed. */
export async function tellOfVisit(userId: number, bookingId: number): Promise<void> {
  const booking = await load(() => fetchBookingDetails(bookingId));
  if (booking) await tellIfCalledOff(userId, booking);
}

async function tellOfVisits(userId: number): Promise<void> {
  const past = await load(() => fetchBookedServices({ user_id: userId, bookingType: 'past' }, 1));
  for (const booking of past?.data?.records ?? []) {
    // The customer may still be waiting for one of today, whatever their time zone.
    if (isWithin(1, booking.bookingTime)) await tellIfCalledOff(userId, booking);
  }
}

/** For a customer who has read it in a notification. */
export const confirmCalledOff = (bookingId: number) => confirmNews(visitTopic(bookingId));

const cancelledOrder = (id: number) => cancelledAlert(id, () => closeTracking(id, navigationRef));

/** For an order that may have been cancelled. */
export async function tellOfOrder(userId: number, orderId: number): Promise<void> {
  const order = await load(() => fetchOrderDetails(orderId));
  if (order?.status === 'cancelled') await tellOnce(userId, cancelledOrder(orderId));
}

/** The same for a parcel. */
export async function tellOfParcel(userId: number, parcelId: number): Promise<void> {
  const parcel = (await load(() => fetchParcelDetails(parcelId)))?.parcel;
  if (parcel?.status === 'cancelled') await tellOnce(userId, cancelledAlert(parcel.trackingNumber));
}

async function tellOfOrders(userId: number): Promise<void> {
  // A day more on both sides, whatever the time zone of the backend's dates.
  const [startDate, endDate] = [-DAY_MS, DAY_MS].map((ms) => formatDate(Date.now() + ms, 'yyyy-MM-dd'));
  const search = { customerId: userId, orderStatus: 'history_food_parcel', startDate, endDate } as const;
  const ended = await load(() => fetchCustomerOrders(search, 1));
  for (const order of ended?.data?.records ?? []) {
    if (order.status !== 'cancelled') continue;
    const isParcel = order.typeOfOrder === 'parcel';
    await tellOnce(userId, isParcel ? cancelledAlert(order.trackingNumber) : cancelledOrder(order.id));
  }
}

/** For messages that may have been lost: nobody must wait in vain. */
export async function tellOfLosses(userId: number): Promise<void> {
  if (userId === GUEST_ID) return;
  await Promise.all([tellOfVisits(userId), tellOfOrders(userId), tellOfShoppingOrders(userId)]);
}

/** For a start of the app. What has happened before was in the notifications, if they are allowed. */
export async function tellWithoutNotifications(userId: number): Promise<void> {
  if (!(await isPushAllowed())) await tellOfLosses(userId);
}

type ShoppingStatus = RuvoTandleParcel['status'];

const shoppingTopic = (orderId: number, status: ShoppingStatus) =>
  `shopping order ${orderId} ${status?.toLowerCase()}`;

/** A parcel that waits for its payment costs more each day, and one that was turned down never comes. */
const isUrgent = (status: ShoppingStatus) => isPaymentPending(status) || isTurnedDown(status);

async function tellIfUrgent(userId: number, parcel: RuvoTandleParcel): Promise<void> {
  const { id, status, trackingId, cancelReason } = parcel;
  if (!isPaymentPending(status)) alertEmitter.emit('closeAlert', shoppingTopic(id, 'payment_pending'));
  if (!isUrgent(status)) return;
  const title = trackingId ? `${translate('ruvoTandle.card.trackingId')} ${trackingId}` : 'ZAVITO';
  const message = isPaymentPending(status)
    ? translate('ruvoTandle.details.noticePaymentPending')
    : [translate('ruvoTandle.status.cancelled'), cancelReason].filter(Boolean).join(': ');
  await tellOnce(userId, { topic: shoppingTopic(id, status), title, message });
}

/** For an order from the shopping helper that has changed. */
export async function tellOfShoppingOrder(userId: number, orderId: number): Promise<void> {
  const order = await load(() => fetchRuvoTandleOrder(orderId));
  if (order) await tellIfUrgent(userId, order.parcel);
}

async function tellOfShoppingOrders(userId: number): Promise<void> {
  const groups = ['on-going', 'history'] as const;
  const lists = await Promise.all(groups.map((group) => load(() => fetchRuvoTandleOrders(group))));
  const orders = lists.flatMap((list) => list?.data?.records ?? []);
  for (const { id } of orders.filter(({ status }) => isUrgent(status))) {
    const order = await load(() => fetchRuvoTandleOrder(id));
    // Such an order takes weeks, and only its log tells what is new.
    const isNew = order?.timeLogs?.some(({ dateAdded }) => isWithin(1, dateAdded));
    if (order && isNew) await tellIfUrgent(userId, order.parcel);
  }
}

/** For a customer who has read it in a notification. */
export function confirmShoppingStatus(orderId: number, status: ShoppingStatus): void {
  if (isUrgent(status)) confirmNews(shoppingTopic(orderId, status));
}

/** For what only the wallet shows, although the customer has read of a success before. */
export async function tellOfRefunds(userId: number, movements: WalletTransaction[]): Promise<void> {
  const recent = movements.filter(({ dateAdded }) => isWithin(7, dateAdded));
  if (recent.some(isBillRefund)) await tellOfBills(userId);
  const orderIds = recent.filter(isPartialRefund).map(({ orderId }) => Number(orderId));
  for (const orderId of new Set(orderIds)) await tellOfRemovedDishes(userId, orderId);
}

/** Only the history says which of them came back. What was refused at once has never been in it. */
async function tellOfBills(userId: number): Promise<void> {
  const history = await load(() => fetchBillingAndTopupHistory(userId, 1, 50));
  for (const bill of history?.data?.records ?? []) {
    const { id, status, name, phoneNumber, dateAdded } = bill;
    if (status !== 'REFUNDED' || !isWithin(7, dateAdded)) continue;
    const receiver = phoneNumber ? `${name} (${phoneNumber})` : name;
    const time = formatDate(dateAdded, 'dd MMM yyyy, h:mm a');
    const message = `We’re sorry, but your payment of ${ringgit(totalOf(bill))} for ${receiver} on ${time} has failed, and the money is back in your wallet`;
    await tellOnce(userId, { topic: `refunded bill ${id}`, title: 'ZAVITO', message });
  }
}

async function tellOfRemovedDishes(userId: number, orderId: number): Promise<void> {
  const order = await load(() => fetchOrderDetails(orderId));
  if (!order?.deletedMenuData.length || order.status === 'cancelled') return;
  const alert = removedDishesAlert(orderId, order.totalPayable);
  const message = `${alert.message}, and the difference is back in your wallet`;
  await tellOnce(userId, { ...alert, message }, newTotal(orderId, order.totalPayable));
}
