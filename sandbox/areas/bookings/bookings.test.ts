/** @jest-environment node */
import type { PagedRecords } from '@/core/api/types';
import type { User } from '@/core/store/records';
import type { ServiceBookingRequest } from '@/features/bookings/placingApi';
import type { BookingGroup, ServiceBooking } from '@/features/bookings/types';
import type { ServiceChatMessage } from '@/features/chat/offers';
import { openTestClient } from '../../testClient';

let client: Awaited<ReturnType<typeof openTestClient>>;
beforeAll(async () => {
  client = await openTestClient();
});
afterAll(() => client.close());

const RAJAN = 31;
const inDays = (days: number) =>
  new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 19).replace('T', ' ');

/** Books plan 12 of service 1, for RM 108, from a wallet with RM 200. */
async function newCustomer(fields: object = {}) {
  const { id: userId, 'auth-token': token } = await client.newCustomer({ walletBalance: 200, ...fields });
  const call = (route: string, body?: object) => client.call(route, body, token);
  const request: ServiceBookingRequest = {
    providerId: RAJAN,
    providerServiceId: 1,
    pricePlanId: 12,
    userId,
    bookingTime: inDays(2),
    lat: 3.139,
    lng: 101.6869,
    address: 'Home',
    issueDetails: 'It drips',
    paymentTypeId: 3,
    paymentTypeName: 'wallet',
    paymentKey: null,
    isRedeemedPoint: false,
    note: '',
    tip: 0,
  };
  /** Newest first. */
  async function list(bookingType: BookingGroup) {
    const body = { user_id: userId, bookingType };
    const { data } = await call('POST /service/provider/bookings/getAllByCustomerId/10/1', body);
    return (data as PagedRecords<ServiceBooking>).records.map(({ id }) => id);
  }
  return {
    userId,
    call,
    list,
    async book(changes: Partial<ServiceBookingRequest> = {}) {
      const reply = await call('POST /service/provider/bookings/create', { ...request, ...changes });
      const [id] = await list('pending');
      return { ...reply, id };
    },
    cancel: (id: number) => call(`POST /service/provider/bookings/update/${id}`, { status: 'cancelled' }),
    details: async (id: number) =>
      (await call(`GET /service/provider/bookings/getById/${id}`)).data as ServiceBooking,
    async purse() {
      const { walletBalance, rewardPoints } = (await call(`GET /customer/${userId}`)).data as User;
      return { walletBalance, rewardPoints };
    },
    async chat() {
      const body = { p_user_id: userId, p_provider_id: RAJAN };
      const { data } = await call('POST /service/provider/chat/getAll/20/1', body);
      return (data as PagedRecords<ServiceChatMessage>).records;
    },
  };
}

test('a booking is paid, followed to its end, rated and disputed, each once', async () => {
  const me = await newCustomer();
  const { id } = await me.book();
  expect(await me.purse()).toMatchObject({ walletBalance: 92 });
  expect([await me.list('pending'), await me.list('ongoing'), await me.list('past')]).toEqual([[id], [], []]);

  await client.command(`POST /bookings/${id}`, { status: 'accepted' });
  expect(await me.details(id)).toMatchObject({ status: 'accepted', pin: expect.stringMatching(/^\d{4}$/) });
  expect(await me.list('ongoing')).toEqual([id]);
  expect(await me.cancel(id)).toMatchObject({ status: 'ERROR' });

  const review = { providerId: RAJAN, bookingId: id, serviceId: 1, userId: me.userId, rating: 5, review: '' };
  const rate = () => me.call('POST /service/provider/reviews/create', review);
  const dispute = () =>
    me.call('POST /service/provider/booking/dispute', { bookingId: id, reason: 'Poor', details: 'It drips' });
  expect([await rate(), await dispute()]).toMatchObject([{ status: 'ERROR' }, { status: 'ERROR' }]);
  await client.command(`POST /bookings/${id}`, { status: 'completed' });
  expect(await me.purse()).toMatchObject({ rewardPoints: 108 });
  expect([await rate(), await rate()]).toMatchObject([{ status: 'OK' }, { status: 'ERROR' }]);
  expect([await dispute(), await dispute()]).toMatchObject([{ status: 'OK' }, { status: 'ERROR' }]);
  expect(await me.details(id)).toMatchObject({ isRated: 1, canDispute: 0 });
});

test('money and points come back when a booking is cancelled or rejected', async () => {
  const me = await newCustomer({ rewardPoints: 5000, rewardAmount: 5 });
  const before = await me.purse();
  const first = await me.book({ isRedeemedPoint: true });
  expect(await me.purse()).toEqual({ walletBalance: 97, rewardPoints: 0 });
  await me.cancel(first.id);
  expect(await me.purse()).toEqual(before);
  const second = await me.book();
  await client.command(`POST /bookings/${second.id}`, { status: 'rejected' });
  expect(await me.purse()).toEqual(before);
  expect(await me.list('past')).toEqual([second.id, first.id]);
});

test('an offer is booked at its own price, also from a provider who is offline', async () => {
  const me = await newCustomer();
  const offer = { serviceId: 1, title: 'Tap', price: 80 };
  const message = { userId: me.userId, orderType: 'provider', providerId: RAJAN, type: 'offer' };
  await client.command('POST /messages', { ...message, message: JSON.stringify(offer) });
  await client.command(`POST /providers/${RAJAN}`, { userId: me.userId, isAvailableForWork: 0 });

  const asOffer = { pricePlanId: null, orderPrice: 80 };
  expect(await me.book()).toMatchObject({ status: 'ERROR', message: expect.stringContaining('available') });
  expect(await me.book({ ...asOffer, orderPrice: 1 })).toMatchObject({ status: 'ERROR' });
  expect(await me.book(asOffer)).toMatchObject({ status: 'OK' });
  expect(await me.purse()).toMatchObject({ walletBalance: 120 });

  const [{ id, offerDetails }] = await me.chat();
  const rewritten = JSON.stringify({ ...offerDetails, price: 1, isBooked: true });
  await me.call(`POST /service/provider/chat/update/byId/${id}`, { message: rewritten, receiverId: RAJAN });
  expect((await me.chat())[0].offerDetails).toMatchObject({ price: 80, isBooked: true });
  expect(await me.book(asOffer)).toMatchObject({ status: 'ERROR' });
});

test.each<[string, Partial<ServiceBookingRequest>]>([
  ['in the past', { bookingTime: inDays(-1) }],
  ['without an address', { address: '' }],
  ['of another provider', { providerId: 33 }],
  ['with a plan of another service', { pricePlanId: 21 }],
  ['for more than the wallet holds', { pricePlanId: 13, providerServiceId: 1, isRedeemedPoint: false }],
])('a booking %s is refused', async (_, changes) => {
  const me = await newCustomer({ walletBalance: 150 });
  expect(await me.book(changes)).toMatchObject({ status: 'ERROR', message: expect.any(String) });
  expect(await me.purse()).toMatchObject({ walletBalance: 150 });
});

test('a customer and a provider write to each other', async () => {
  const me = await newCustomer();
  const conversations = async () => {
    const { data } = await me.call('GET /service/provider/conversations/getAll/byUserId/10/1');
    return (data as PagedRecords<object>).records;
  };
  const unread = async () =>
    (await me.call('GET /service/provider/conversations/getUnReadChatCounts')).data as object;
  const send = (fields: object = {}) => {
    const message = { message: 'Hello', senderId: me.userId, receiverType: 'provider', receiverId: RAJAN };
    return me.call('POST /service/provider/chat/create', { ...message, type: 'normal', ...fields });
  };

  expect(await conversations()).toEqual([]);
  expect(await send()).toMatchObject({ status: 'OK', data: { dateAdded: expect.any(String) } });
  const message = { userId: me.userId, orderType: 'provider', providerId: 33, message: 'Hi', type: 'normal' };
  await client.command('POST /messages', message);
  expect(await conversations()).toMatchObject([
    { providerId: 33, message: 'Hi', unreadCount: 1 },
    { providerId: RAJAN, message: 'Hello', unreadCount: 0 },
  ]);
  expect(await unread()).toEqual({ count: 1 });
  await me.call('POST /service/provider/chat/update/allMessagesRead', { senderId: 33 });
  expect(await unread()).toEqual({ count: 0 });
  for (const wrong of [{ message: ' ' }, { senderId: 7 }, { receiverId: 999 }]) {
    expect([wrong, await send(wrong)]).toEqual([wrong, expect.objectContaining({ status: 'ERROR' })]);
  }
});
