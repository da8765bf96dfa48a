/** @jest-environment node */
import type { PagedRecords } from '@/core/api/types';
import type { User } from '@/core/store/records';
import type {
  ParcelDetailsResponse,
  ParcelOrderPayload,
  ParcelPriceBreakdown,
  ParcelTracking,
} from '@/features/express/types';
import { places } from '../../core/places';
import { openTestClient } from '../../testClient';
import { type Parcel, parcels } from './parcels';

let client: Awaited<ReturnType<typeof openTestClient>>;
beforeAll(async () => {
  // All tests share this one client, so each test makes its own customer to keep wallets, points
  // and parcels apart.
  client = await openTestClient();
});
afterAll(() => client.close());

test('a courier takes the parcel, brings it and can then be rated', async () => {
  // The test needs a customer with a pending parcel. Demo customer 8 has one, the parcel ordered
  // four minutes before the start.
  const { id: userId, 'auth-token': token, onGoingOrdersCount } = await client.newCustomer({ like: 8 });
  const [parcel] = parcels.all(userId).filter(({ status }) => status === 'pending');
  // Sets the status from the courier's side. Any status can be given, so steps may be skipped.
  const move = (status: string) => client.command<Parcel>(`POST /parcels/${parcel.id}`, { status });
  const rate = (riderId: number | null) =>
    client.call(
      'POST /parcel/rider/rating/add',
      { userId, orderId: parcel.id, riderId, rating: 5, review: '' },
      token,
    );

  const { riderId } = await move('pickup_assigned');
  expect(riderId).toBeTruthy();
  // The courier is the right one, but the parcel is not delivered yet, so the rating is refused.
  expect(await rate(riderId)).toMatchObject({ status: 'ERROR' });
  // Jumps over four steps. The courier stays the same, because afterStep assigns one only when
  // there is none.
  expect(await move('delivered')).toMatchObject({ riderId, isRated: 0, canRequestEinvoice: 1 });
  expect(await rate(riderId)).toMatchObject({ status: 'OK' });
  expect(parcels.get(parcel.id, userId)).toMatchObject({ isRated: 1 });

  const { data } = await client.call(`GET /customer/${userId}`, undefined, token);
  // A delivered parcel no longer counts as ongoing, so the figure drops by one.
  expect((data as User).onGoingOrdersCount).toBe((onGoingOrdersCount ?? 0) - 1);
});

const [from, to] = ['kl-sentral', 'mont-kiara'].map(
  (id) => places.find((place) => place.id === id) ?? places[0],
);
const WALLET = { paymentTypeId: 3, paymentTypeName: 'vuzezuzed' };

/**
 * A valid order that the tests change field by field. The user is left out because each test has a
 * new one, whom place() fills in.
 */
const payload: Omit<ParcelOrderPayload, 'userId'> = {
  ...WALLET,
  senderName: 'Aina',
  senderPhone: '+60123456789',
  senderLat: from.lat,
  senderLng: from.lng,
  senderAddress: from.address,
  recipientName: 'Haji Bakar',
  recipientPhone: '+6737123456',
  recipientLat: to.lat,
  recipientLng: to.lng,
  recipientAddress: to.address,
  expressDelivery: false,
  deliveryType: 'on_demand',
  itemDescription: '',
  deliveryInstructions: 'Ring twice',
  isRedeemedPoint: true,
  riderTip: 5,
  voucherCodeId: null,
  paymentKey: null,
  vehicleTypeId: 2,
};

/**
 * Makes a customer with RM 50 and 250 points, unless the fields say otherwise, and returns helpers
 * that call the server with that customer's token.
 */
async function newSender(fields: object = {}) {
  const { id: userId, 'auth-token': token } = await client.newCustomer({
    walletBalance: 50,
    rewardPoints: 250,
    ...fields,
  });
  const call = (route: string, body?: object) => client.call(route, body, token);
  const ongoing = async () => {
    const { data } = await call('POST /parcel/getByUserId/10/1', { status: 'on-going' });
    return (data as PagedRecords<Parcel>).records;
  };
  return {
    userId,
    call,
    ongoing,
    // The changes come last, so a test can spoil a single field of a valid order.
    place: (changes: object = {}) => call('POST /parcel/create', { ...payload, userId, ...changes }),
    user: async () => (await call(`GET /customer/${userId}`)).data as User,
  };
}

test('a parcel costs what was said, is followed on its way and refunded when cancelled', async () => {
  const me = await newSender();
  const { data } = await me.call('POST /address/getDistanceFromRest', {
    userLat: from.lat,
    userLng: from.lng,
    restLat: to.lat,
    restLng: to.lng,
  });
  // Asks for the price with the distance that the server has worked out, as the order will use it
  // too. Otherwise the two totals could differ.
  const trip = { ...(data as { distance: number }), vehicleTypeId: 2, riderTip: 5, isRedeemedPoint: true };
  const price = (await me.call('POST /parcel/calculatePrice', trip)).data as ParcelPriceBreakdown;
  // The car has a base price of 6, and the 250 points take RM 0.25 off.
  expect(price).toMatchObject({ basePrice: 6, priceByRedeemPoints: 0.25, rudStatusEnabled: 0 });

  expect(await me.place()).toMatchObject({ status: 'OK' });
  const { walletBalance = 0, rewardPoints, onGoingOrdersCount } = await me.user();
  // Compared loosely, since subtracting decimals can leave tiny rounding errors.
  expect(walletBalance).toBeCloseTo(50 - (price.totalPrice ?? 0));
  // All 250 points are spent, and the new parcel is the only ongoing one.
  expect([rewardPoints, onGoingOrdersCount]).toEqual([0, 1]);

  const [{ id, trackingNumber }] = await me.ongoing();
  // Without this step there is no courier on the way, and the tracking reply has no position to
  // compare.
  await client.command(`POST /parcels/${id}`, { status: 'pickup_assigned' });
  const look = async () =>
    (await me.call(`GET /parcel/trackingByNumber/${trackingNumber}`)).data as ParcelTracking;
  const first = await look();
  // The position depends on the time since the last status, so a short wait is enough to move the
  // courier.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect((await look()).riderLat).not.toBe(first.riderLat);

  expect(await me.call(`POST /parcel/update/${id}`, { status: 'cancelled' })).toMatchObject({ status: 'OK' });
  // The second attempt must fail, or the money and points would be given back twice.
  expect(await me.call(`POST /parcel/update/${id}`, { status: 'cancelled' })).toMatchObject({
    status: 'ERROR',
  });
  // Both the money and the points are back to what the customer started with.
  expect(await me.user()).toMatchObject({ walletBalance: 50, rewardPoints: 250, onGoingOrdersCount: 0 });
  const details = (await me.call(`GET /parcel/${id}`)).data as ParcelDetailsResponse;
  expect(details.parcel).toMatchObject({ orderStatus: 'cancelled', showCancelButton: 0 });
  // The log has an entry for the cancellation too, although 'cancelled' is not one of the STEPS.
  expect(details.timeLogs?.map(({ status }) => status)).toEqual(['pending', 'pickup_assigned', 'cancelled']);
});

// Each row has a name and the changes to the order, then, if needed, fields of the customer and a
// flag for busy couriers.
test.each([
  ['without a vehicle', { vehicleTypeId: null }],
  ['with a vehicle that is not available', { vehicleTypeId: 1 }],
  ['over the sea', { recipientLat: 1.5594, recipientLng: 110.3446 }],
  ['to nobody', { recipientName: '' }],
  ['from a number that cannot be called', { senderPhone: '+60' }],
  ['from an empty wallet', {}, { walletBalance: 3 }],
  ['while all couriers are busy', {}, {}, 1],
])('no parcel %s', async (_what, changes, user = {}, areBusy = 0) => {
  const me = await newSender(user);
  // Makes the couriers busy for this customer only, so the other tests can still place parcels.
  if (areBusy) await client.command('POST /couriers/1', { userId: me.userId, areBusy });
  const before = await me.user();
  // The message must end with a full stop, which tells a sentence meant for the customer from a
  // bare error code.
  expect(await me.place(changes)).toMatchObject({ status: 'ERROR', message: expect.stringMatching(/\.$/) });
  expect(await me.ongoing()).toEqual([]);
  // Compares the whole user, so a refused order may not touch the wallet, the points or the
  // counts.
  expect(await me.user()).toEqual(before);
});
