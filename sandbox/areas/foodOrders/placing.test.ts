/** @jest-environment node */
import type { PagedRecords } from '@/core/api/types';
import type { User, UserSettings } from '@/core/store/records';
import type { FoodOrder, FoodOrderPayload } from '@/features/checkout/types';
import { openTestClient } from '../../testClient';
import { addresses } from '../addresses/addresses';
import { dishes } from '../menus/dishes';
import { ledger } from '../wallet/ledger';
import { usualLine } from './lines';

/**
 * The tests share one client, and newDiner creates a fresh customer, so wallets, carts and orders
 * do not mix.
 */
let client: Awaited<ReturnType<typeof openTestClient>>;
beforeAll(async () => {
  client = await openTestClient();
});
afterAll(() => client.close());

const CASH = { paymentTypeId: 1, paymentTypeName: 'cod' };
const WALLET = { paymentTypeId: 3, paymentTypeName: 'vuzezuzed' };

/** With a cart of one chicken rice for RM 17.40 at restaurant 42. */
async function newDiner(fields: object = {}) {
  // fields come last and can replace a starting value, such as walletBalance in the table below.
  const { id: userId, 'auth-token': token } = await client.newCustomer({ like: 7, ...fields });
  const call = (route: string, body?: object) => client.call(route, body, token);
  // The dish itself is 13.90; the other 3.50 of the 17.40 are charges on top.
  const menuData = [usualLine(4202)];
  const cart = await call('POST /orders/add', { status: 'local', menuData, restaurantId: 42, userId });
  const { id: orderId } = cart.data as { id: number };
  const [{ id: addressId }] = addresses.all(userId);
  // A cash delivery that is accepted as it stands. Tests pass choices that replace single fields.
  const payload: FoodOrderPayload = {
    ...CASH,
    status: 'waiting_for_approval',
    restaurantId: 42,
    orderId,
    userId,
    addressId,
    razorPayOrderId: null,
    menuData,
    voucherCodeId: null,
    scheduledTime: 'now',
    isRedeemedPoint: false,
    orderType: 'delivery',
    distance: 2,
    extraDistInKM: 0,
    riderTip: 0,
  };
  return {
    userId,
    orderId,
    call,
    // Goes to the cart's own id, so a second call places the same cart again.
    place: (choices: Partial<FoodOrderPayload> = {}) =>
      call(`POST /orders/place/order/${orderId}`, { ...payload, ...choices }),
    // Sends no orderId, so this orders afresh instead of using up the cart.
    orderAgain: (choices: Partial<FoodOrderPayload> = {}) =>
      call('POST /orders/add', { ...payload, orderId: null, ...choices }),
    // Plays the restaurant or the rider: it goes through client.command without the customer's
    // token.
    move: (id: number, fields: object) => client.command<FoodOrder>(`POST /orders/${id}`, fields),
    order: async (id = orderId) => (await call(`GET /orders/getOrderByOrderId/${id}`)).data as FoodOrder,
    user: async () => (await call(`GET /customer/${userId}`)).data as User,
    async list(orderStatus: string) {
      const body = { customerId: userId, orderStatus, startDate: null, endDate: null };
      const { data } = await call('POST /orders/getOrdersByCustomerId/50/1', body);
      return (data as PagedRecords<{ id: number }>).records.map(({ id }) => id);
    },
    // Pays before the order is placed, for whatever amount the test chooses. The id of the payment
    // intent then travels in razorPayOrderId, although the method is 'stripe'.
    async pay(amount: number) {
      const intent = await call('POST /payments/stripe/createPaymentIntentsForCards', { amount, email: '' });
      const { paymentIntent, paymentIntentId } = intent.data as Record<string, string>;
      await client.command('POST /pay', { clientSecret: paymentIntent, outcome: 'paid' });
      return { paymentTypeId: 2, paymentTypeName: 'stripe', razorPayOrderId: paymentIntentId };
    },
  };
}

test('a cart becomes an order, once, and is followed to the door', async () => {
  const me = await newDiner({ basketCount: 0 });
  // Read while the cart exists. Placing moves it from the carts to the ongoing orders, and
  // basketCount adds up both, so it stays the same while onGoingOrdersCount grows by one.
  const before = await me.user();
  expect(await me.place()).toMatchObject({ status: 'OK', data: { id: me.orderId } });
  // The repeat names the wallet as payment, so the unchanged walletBalance below shows that
  // nothing was charged a second time.
  expect(await me.place(WALLET)).toMatchObject({ status: 'OK', data: { id: me.orderId } });
  expect(await me.order()).toMatchObject({
    status: 'waiting_for_approval',
    totalPayable: 17.4,
    userInfo: { address: addresses.all(me.userId)[0].address },
    timeLogs: [{ status: 'waiting_for_approval' }],
  });
  expect(await me.user()).toMatchObject({
    onGoingOrdersCount: (before.onGoingOrdersCount ?? 0) + 1,
    basketCount: before.basketCount,
    walletBalance: before.walletBalance,
  });
  expect((await me.call('GET /orders/checkLocalOrdeExist/42')).data).toBeNull();

  for (const status of ['accepted', 'rider_accepted', 'rider_picked']) await me.move(me.orderId, { status });
  // The rider was assigned at rider_accepted; the 12 minutes are set by rider_picked.
  expect(await me.order()).toMatchObject({ riderInfo: { pickedOrderCount: 1 }, estimatedDeliveredTime: 12 });
  expect(await me.list('active_with_parcel')).toContain(me.orderId);

  await me.move(me.orderId, { status: 'delivered' });
  expect(await me.order()).toMatchObject({ canRequestEinvoice: 1, proofImages: [{ status: 'delivered' }] });
  expect(await me.list('delivered')).toContain(me.orderId);
  // The 17.40 payable is floored to 17 points.
  expect((await me.user()).rewardPoints).toBe((before.rewardPoints ?? 0) + 17);
  const settings = await me.call('POST /settings/userSettings', { userId: me.userId });
  expect((settings.data as UserSettings).lastOrderRating).toBe(me.orderId);
});

test('a restaurant of the big town delivers too', async () => {
  const me = await newDiner();
  await client.command('POST /bigTown', { userId: me.userId });
  const { name } = dishes.get(4202);
  // The customer now sees the name more than once. The first match is skipped, so the original has
  // to come before its copy.
  const [, copy] = dishes.all(me.userId).filter((dish) => dish.name === name);
  // The choices are taken from dish 4202 and just the dish id is swapped, so the copy needs the
  // same option ids.
  const menuData = [{ ...usualLine(4202), menuId: copy.id }];
  const placed = await me.orderAgain({ ...WALLET, restaurantId: copy.restaurantId, menuData });
  expect(placed).toMatchObject({ status: 'OK' });
  const { id } = placed.data as { id: number };
  // Jumps over rider_accepted; riderOf assigns a rider at this step as well if there is none.
  await me.move(id, { status: 'rider_picked' });
  expect(await me.order(id)).toMatchObject({ riderInfo: { pickedOrderCount: 1 } });
});

test('wallet and points pay an order, and come back when it is cancelled', async () => {
  const me = await newDiner();
  await me.place({ ...WALLET, isRedeemedPoint: true });
  // The 250 points take 0.25 off 17.40, and the wallet goes from 50.00 to 50.00 - 17.15 = 32.85.
  expect(await me.user()).toMatchObject({ walletBalance: 32.85, rewardPoints: 0 });
  await me.move(me.orderId, { status: 'cancelled', cancelReason: 'a power cut' });
  expect(await me.user()).toMatchObject({ walletBalance: 50, rewardPoints: 250 });
  expect(ledger.all(me.userId).at(-1)).toMatchObject({ type: 'credit', amount: 17.15, orderId: me.orderId });

  // The first order used up the cart, so this one starts without.
  const again = await me.orderAgain({ ...WALLET, menuData: [usualLine(4202), usualLine(4204)] });
  const { id } = again.data as { id: number };
  expect(id).not.toBe(me.orderId);
  const { totalPayable = 0 } = await me.order(id);
  await client.command(`POST /orders/${id}/soldOut`, { menuId: 4202 });
  const changed = await me.order(id);
  expect(changed).toMatchObject({ menuData: [{ menuId: 4204 }], deletedMenuData: [{ price: 13.9 }] });
  expect(changed.totalPayable).toBeCloseTo(totalPayable - 13.9);
});

test('a card pays for exactly this order, or the money goes back', async () => {
  const me = await newDiner();
  const refunded = { data: { code: 'REFUND_COMPLETED' } };
  // One sen short: no order is placed, and the payment is returned.
  expect(await me.place(await me.pay(17.39))).toMatchObject({ status: 'ERROR', ...refunded });
  const payment = await me.pay(17.4);
  expect(await me.place(payment)).toMatchObject({ status: 'OK', data: { id: me.orderId } });
  // The same payment sent again counts as a repeat. toEqual makes sure that no refund code comes
  // with the id.
  expect((await me.place(payment)).data).toEqual({ id: me.orderId });
  // A second payment for an order that is already paid goes back, yet the answer is OK because the
  // order stands.
  expect(await me.place(await me.pay(17.4))).toMatchObject({
    status: 'OK',
    data: { id: me.orderId, code: 'REFUND_COMPLETED' },
  });

  const other = await newDiner();
  // The cart is deleted before the payment, so there is nothing left to place.
  await other.call(`DELETE /orders/delete/${other.orderId}`);
  expect(await other.place(await other.pay(17.4))).toMatchObject({ status: 'ERROR', ...refunded });
});

/**
 * Pickups have no address and no distance, so these are cleared from the delivery payload.
 */
const PICKUP = { orderType: 'pickup', addressId: null, distance: null, extraDistInKM: null } as const;

// A row holds the end of the test's name, the changed payload fields and, if needed, changes to
// the restaurant, dish or customer. The late pickup pays by wallet because cash would be refused
// anyway, as the row 'to pick up and pay there' shows.
test.each<[string, Partial<FoodOrderPayload>, { restaurant?: object; dish?: object; user?: object }?]>([
  ['without dishes', { menuData: [] }],
  ['without its choices', { menuData: [{ ...usualLine(4202), menuOptionDetailIdz: [201] }] }],
  ['from another restaurant', { restaurantId: 50 }],
  ['of a dish that is gone', {}, { dish: { isActive: 0 } }],
  ['of more than there is', { menuData: [usualLine(4202, 4)] }, { dish: { remainingQuantity: 3 } }],
  ['to nowhere', { addressId: null }],
  ["to somebody else's home", { addressId: 10001 }],
  ['while the restaurant is closed', {}, { restaurant: { isOpen: 0 } }],
  ['while it does not deliver', {}, { restaurant: { rudStatusRestaurantClose: 1 } }],
  ['to pick up when it is too late', { ...PICKUP, ...WALLET }, { restaurant: { canSelfPickup: 0 } }],
  [
    'for later when it takes none at all',
    { status: 'scheduled' },
    { restaurant: { closureType: 'close_until_reopen' } },
  ],
  ['for a time that nobody offered', { status: 'scheduled', scheduledTime: '2020-01-01T12:00:00.000Z' }],
  ['to pick up and pay there', PICKUP],
  ['in cash above the limit', { menuData: [usualLine(4202, 4)] }],
  ['by an unknown payment method', { paymentTypeId: 4, paymentTypeName: 'new' }],
  ['from an empty wallet', WALLET, { user: { walletBalance: 17.39 } }],
  ['with a voucher for larger orders', { voucherCodeId: 3 }],
])('no order %s', async (_what, choices, { restaurant, dish, user } = {}) => {
  const me = await newDiner(user);
  // These changes come after the cart was filled, so the refusal has to come from placing the
  // order.
  if (restaurant) await client.command('POST /restaurants/42', { userId: me.userId, ...restaurant });
  if (dish) await client.command('POST /dishes/4202', { userId: me.userId, ...dish });
  const answer = await me.place(choices);
  expect(answer).toMatchObject({ status: 'ERROR', message: expect.stringMatching(/\.$/) });
  // A refused order is still a cart, so the customer does not lose it.
  expect((await me.order()).status).toBe('local');
});

test('neither a tip nor a long way makes cash impossible', async () => {
  const me = await newDiner();
  // Three dishes come to 41.70; four come to 55.60, which the table refuses in cash. The tip and
  // the extra distance are added here to show that they do not count towards that limit.
  const menuData = [usualLine(4202, 3)];
  expect(await me.place({ menuData, riderTip: 10, extraDistInKM: 3 })).toMatchObject({ status: 'OK' });
});
