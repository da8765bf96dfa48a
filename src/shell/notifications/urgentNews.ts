import { translate } from '@/core/i18n/translate';
import { makeQueue } from '@/core/platform/makeQueue';
import { storage } from '@/core/platform/storage';
import { isSignedIn } from '@/core/store/currentUser';
import { GUEST_ID } from '@/core/store/records';
import { alertEmitter } from '@/core/utils/emitters';
import { formatDate } from '@/core/utils/times';
import { fetchRuvoTandleOrder } from '@/features/assisted-shopping/ordersApi';
import { isPaymentPending } from '@/features/assisted-shopping/status';
import { isCalledOff } from '@/features/bookings/bookingRules';
import { fetchBookedServices, fetchBookingDetails } from '@/features/bookings/bookingsApi';
import type { ServiceBooking } from '@/features/bookings/types';

// What costs the customer money unless they hear of it. Realtime and push messages may both bring the same news, or get
// lost, and only name the record. So it is read, and this phone remembers what the customer has confirmed.

type News = { topic: string; title: string; message: string };

const KEY = 'confirmedNews';
const MOST = 100;
const DAY_MS = 24 * 60 * 60 * 1000;

const inTurn = makeQueue();

const confirmed = async () => (await storage.getValue<string[]>(KEY).catch(() => null)) ?? [];

const confirm = (topic: string) =>
  inTurn(async () => storage.keepValue(KEY, [...new Set([...(await confirmed()), topic])].slice(-MOST)));

async function tellOnce(userId: number, news: News): Promise<void> {
  const isKnown = (await inTurn(confirmed)).includes(news.topic);
  if (isKnown || !isSignedIn(userId)) return;
  alertEmitter.emit('showAlert', { ...news, type: 'error', onOk: () => confirm(news.topic) });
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

/** For messages that may have been lost: nobody must wait for a visit in vain. */
export async function tellOfVisits(userId: number): Promise<void> {
  if (userId === GUEST_ID) return;
  const past = await fetchBookedServices({ user_id: userId, bookingType: 'past' }, 1).catch(() => null);
  for (const booking of past?.data?.records ?? []) {
    // The customer may still be waiting for one of today, whatever their time zone.
    if (Date.parse(booking.bookingTime ?? '') > Date.now() - DAY_MS) await tellIfCalledOff(userId, booking);
  }
}

/** For a customer who has read it in a notification. */
export const confirmCalledOff = (bookingId: number) => confirm(visitTopic(bookingId));

/** A parcel that waits for its payment costs more each day. */
export async function tellOfShoppingOrder(userId: number, orderId: number): Promise<void> {
  const order = await fetchRuvoTandleOrder(orderId).catch(() => null);
  if (!order || !isPaymentPending(order.parcel.status)) return;
  const { trackingId } = order.parcel;
  await tellOnce(userId, {
    topic: `payment of shopping order ${orderId}`,
    title: trackingId ? `${translate('ruvoTandle.card.trackingId')} ${trackingId}` : 'ZAVITO',
    message: translate('ruvoTandle.details.noticePaymentPending'),
  });
}
