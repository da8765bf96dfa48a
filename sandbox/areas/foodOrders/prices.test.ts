/** @jest-environment node */
import { openTestClient } from '../../testClient';
import { usualLine } from './lines';
import { type Basket, priceFood } from './prices';

let client: Awaited<ReturnType<typeof openTestClient>>;
// Customers are made through the client while `priceFood` is called directly, so both must work on
// the same records in this process.
beforeAll(async () => {
  client = await openTestClient();
});
afterAll(() => client.close());

const OWN_TEN_PERCENT = 1;
const FIVE_OFF_THIRTY = 3;
const FREE_DELIVERY = 4;
const OTHER_RESTAURANTS = 5;
const EXPIRED = 9;

test('the price of a basket follows its lines and every choice of the checkout', async () => {
  const { id } = await client.newCustomer({ rewardPoints: 250 });
  const one = [usualLine(4202)];
  // Three dishes for 53.7 come to 17.9 each, which is 4 more than the usual line at 13.9.
  const three = [{ ...usualLine(4202, 3), menuOptionDetailIdz: [201, 71, 73], addonsIdz: [3, 9] }];
  // The dishes cost 6.5, so 13.5 is added to reach the minimum of 20; with 0.5 for cutlery the
  // total is 20.5.
  const sushi = { restaurantId: 49, menuData: [usualLine(4903)] };

  // Each case holds a name, the changes to a plain delivery basket and the price fields to expect.
  // The plain basket costs 13.9 + 3.5 = 17.4. Ten percent is taken from the dishes only, so 1.39
  // comes off; nine dishes at 125.1 would save 12.51, but the cap holds it at 8. The 250 points
  // are worth 0.25, which leaves 17.15.
  const cases: [string, Partial<Basket>, object][] = [
    ['delivery', {}, { totalMenuItem: 13.9, deliveryCharges: 3.5, totalPayable: 17.4 }],
    ['choices and extras', { menuData: three }, { totalMenuItem: 53.7, totalPayable: 57.2 }],
    [
      'a long way and a tip',
      { extraDistInKM: 2.25, riderTip: 4 },
      { deliveryCharges: 5.75, totalPayable: 23.65 },
    ],
    [
      'pickup',
      { orderType: 'pickup', extraDistInKM: 2, riderTip: 4 },
      { deliveryCharges: 0, totalPayable: 13.9 },
    ],
    [
      'a small order',
      sushi,
      { minCartDiff: 13.5, cutleryPrice: 0.5, deliveryCharges: 0, totalPayable: 20.5 },
    ],
    ['a percentage', { voucherCodeId: OWN_TEN_PERCENT }, { maxDiscountPrice: 1.39, totalPayable: 16.01 }],
    ['its cap', { menuData: [usualLine(4202, 9)], voucherCodeId: OWN_TEN_PERCENT }, { maxDiscountPrice: 8 }],
    ['an amount', { menuData: three, voucherCodeId: FIVE_OFF_THIRTY }, { totalPayable: 52.2 }],
    ['below the minimum', { voucherCodeId: FIVE_OFF_THIRTY }, { appliedDiscount: null, totalPayable: 17.4 }],
    ['free delivery', { menuData: three, voucherCodeId: FREE_DELIVERY }, { maxDiscountPrice: 3.5 }],
    ['another restaurant’s', { voucherCodeId: OTHER_RESTAURANTS }, { totalPayable: 17.4 }],
    ['expired', { voucherCodeId: EXPIRED }, { totalPayable: 17.4 }],
    [
      'points',
      { isRedeemedPoint: true },
      { priceByRedeemedPoints: 0.25, pointsUsedByOrder: 250, totalPayable: 17.15 },
    ],
  ];
  for (const [name, choice, price] of cases) {
    // `choice` is spread last so that a case can replace any default.
    const basket = { restaurantId: 42, menuData: one, orderType: 'delivery', ...choice };
    // The name is compared along with the price so that a failure shows which case it was. Fields
    // a case does not list are not checked.
    expect([name, priceFood(basket, id)]).toEqual([name, expect.objectContaining(price)]);
  }
});

test('a cart keeps the last price asked for until its lines change', async () => {
  const { id: userId, 'auth-token': token } = await client.newCustomer();
  const menuData = [usualLine(4202)];
  const cart = { status: 'local', restaurantId: 42, userId, menuData };
  const { data } = await client.call('POST /orders/add', cart, token);
  const { id: orderId } = data as { id: number };
  const total = async () =>
    (await client.call('GET /orders/checkLocalOrdeExist/42', undefined, token)).data as {
      totalPayable: number;
    };

  const choice = { orderId, restaurantId: 42, userId, menuData, orderType: 'pickup' };
  await client.call('POST /orders/calculateAllPrices', choice, token);
  // Pickup has no delivery charge, so only the 13.9 for the dish remains.
  expect(await total()).toMatchObject({ totalPayable: 13.9 });
  await client.call('POST /orders/add', cart, token);
  // Adding the same line again makes two dishes, and the pickup choice no longer counts: 27.8 +
  // 3.5 for delivery = 31.3.
  expect(await total()).toMatchObject({ totalPayable: 31.3 });
});
