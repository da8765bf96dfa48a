/*
 * Drives the checkout from the confirmation page through payment to order tracking, and checks
 * both what the customer sees and what the server is sent. `openCheckout` brings a customer to the
 * payment page, runs `choose` on the confirmation page on the way, and returns `bodies`, which
 * lists the requests sent to a path. The tests then change prices, dishes, addresses or replies
 * behind the page's back. The rules they guard are that nobody pays a total they have not seen,
 * that nothing is paid or placed twice, and that choices survive a detour. `openAbove` puts a
 * screen over the checkout, so what lies below must stay right unseen.
 */
import type { Page } from '@playwright/test';
import type { User } from '@/core/store/records';
import { toOrderPayload } from '@/features/checkout/foodBasket';
import type { FoodCostRequest, FoodOrderPayload } from '@/features/checkout/types';
import {
  DISHES,
  deliverTo,
  findAddress,
  footer,
  openCheckout,
  payBy,
  takeMildOffMenu,
  tracking,
} from './foodCheckout';
import {
  ask,
  closeSheet,
  expect,
  expectToast,
  holdReply,
  holdRequest,
  homeTab,
  notKnown,
  openAbove,
  openAs,
  openScreen,
  payLate,
  press,
  reconnect,
  type Sandbox,
  test,
} from './sandbox';

/**
 * Matched as parts of request addresses: `PLACE` also finds the requests that have the cart's id
 * behind it.
 */
const PRICE = '/orders/calculateAllPrices';
const DISTANCE = '/address/getDistanceFromRest';
const INTENT = '/payments/stripe/createPaymentIntentsForCards';
const PLACE = '/orders/place/order';
const ADD = '/orders/add';
const UPDATE = '/orders/update/local/menudata';

const tip = (page: Page, name: string) => page.getByRole('radio', { name }).tap();

test.describe('what the button says is paid', () => {
  // Cards, Google Pay and Apple Pay share the type id 2, so only the name tells the server which
  // of them was used.
  for (const [method, paymentTypeId, paymentTypeName] of [
    ['Cash on Delivery', 1, 'cod'],
    ['VuzezuZed', 3, 'vuzezuzed'],
    ['Credit or Debit Card', 2, 'stripe'],
    ['Google Pay', 2, 'google'],
    ['Apple Pay', 2, 'apple'],
  ] as const) {
    test(`by ${method}`, async ({ page, sandbox }) => {
      // Has to come before the checkout is opened, because an init script runs only in pages that
      // load after it was added.
      if (method === 'Apple Pay') await page.addInitScript("window.__sandbox = { variant: 'ios' }");
      const { id, bodies } = await openCheckout(page, sandbox);
      await payBy(page, method);
      await tip(page, 'RM 5');
      // The usual cart costs RM 28.30, of which RM 3.50 is delivery. The tip of RM 5 makes it RM
      // 33.30.
      await expect(footer(page)).toHaveText('PLACE ORDER  •  RM 33.30');
      await footer(page).tap();
      const isPaidFirst = paymentTypeId === 2;
      if (isPaidFirst) await press(page, 'Pay');
      await expect(tracking(page)).toBeVisible();

      // Only a method that is paid before the order is placed has a payment id to send along. Cash
      // and VuzezuZed send null and must not ask for a payment intent either.
      const razorPayOrderId = isPaidFirst ? expect.stringMatching('pi_') : null;
      const payment = { paymentTypeId, paymentTypeName, razorPayOrderId };
      expect(await bodies(INTENT)).toMatchObject(isPaidFirst ? [{ amount: 33.3 }] : []);
      expect(await bodies(`${PLACE}/${id}`)).toMatchObject([{ orderId: id, riderTip: 5, ...payment }]);
      await press(page, 'Back');
      await expect(page.getByText('RM 33.30 (2 items)')).toBeVisible();
    });
  }

  test('at a bank, which takes the place of the checkout', async ({ page, sandbox }) => {
    await openCheckout(page, sandbox, { method: 'Online Banking' });
    await footer(page).tap();
    await page.getByRole('radio', { name: 'Sunrise Bank' }).tap();
    await press(page, 'Pay with Sunrise Bank');
    // The bank's page sits in a frame, so its texts and buttons have to be looked up inside that
    // frame.
    await expect(page.frameLocator('iframe').getByText('RM 28.30')).toBeVisible();
    await page.frameLocator('iframe').getByRole('button', { name: 'Approve', exact: true }).tap();
    await press(page, 'View Orders');
    await expect(page.getByText('RM 28.30 (2 items)')).toBeVisible();
  });
});

for (const [method, ending, message] of [
  ['Credit or Debit Card', 'Close', 'Payment was cancelled or failed'],
  ['Google Pay', 'Decline', 'Payment failed. Please try again.'],
] as const) {
  test(`"${ending}" at ${method} places nothing and keeps every choice`, async ({ page, sandbox }) => {
    const { bodies } = await openCheckout(page, sandbox, { method });
    await tip(page, 'RM 2');
    await footer(page).tap();
    await press(page, ending);
    await expect(page.getByText(message)).toBeVisible();
    // The total still holds the tip, RM 28.30 + 2, so the failed payment has not reset the page,
    // and the customer can try again at once.
    await expect(footer(page)).toHaveText('PLACE ORDER  •  RM 30.30');
    await expect(footer(page)).toBeEnabled();
    expect(await bodies(PLACE)).toEqual([]);
  });
}

test('an address and a tip are priced together, once the route is known', async ({ page, sandbox }) => {
  const { bodies } = await openCheckout(page, sandbox);
  await expect(footer(page)).toBeEnabled();
  // Counts the price requests made so far, so that only those caused by the steps below are looked
  // at.
  const before = (await bodies(PRICE)).length;
  // While the route is unknown no price can be right. The page has to lock the button and hide the
  // costs rather than show an outdated total.
  const letThrough = await holdReply(page, DISTANCE);
  await deliverTo(page, 'Home');
  await tip(page, 'RM 10');
  await expect(footer(page)).toBeDisabled();
  await expect(page.getByText('Tips for Courier')).toBeHidden();
  letThrough();
  // The longer way raises the delivery from RM 3.50 to RM 5.50. With the tip that gives 24.80 +
  // 5.50 + 10 = RM 40.30.
  await expect(footer(page)).toHaveText('PLACE ORDER  •  RM 40.30');
  await expect(page.getByText('Tips for Courier')).toBeVisible();
  await expect(page.getByText('RM 5.50')).toBeVisible();
  // Exactly one request may follow, carrying both the address's distance and the tip. A second one
  // would mean that each change was priced by itself.
  const [request, ...more] = (await bodies<FoodCostRequest>(PRICE)).slice(before);
  expect(request).toMatchObject({ distance: 7, extraDistInKM: 2, riderTip: 10 });
  expect(more).toEqual([]);

  // An address out of reach must not be taken over, so the page asks for an address again.
  await deliverTo(page, 'Work');
  await expect(page.getByText('Restaurant is not delivering to this address')).toBeVisible();
  await expect(page.getByText('Add delivery address')).toBeVisible();
});

test('no order is placed before the route is known', async ({ page, sandbox }) => {
  const { user, bodies } = await openCheckout(page, sandbox);
  // Two failures in a row, so the route is still unknown when the button is first pressed.
  await sandbox.next({ path: DISTANCE, userId: user.id, status: 500, times: 2 });
  await deliverTo(page, 'Home');
  await expect(footer(page)).toBeEnabled();
  await footer(page).tap();
  await expect(page.getByText('Failed to calculate price')).toBeVisible();
  // By now the failures are used up and the route can be found. The total moves to RM 30.30, but
  // this press only shows it: nothing may be placed at a price the customer has not seen.
  await footer(page).tap();
  await expect(footer(page)).toHaveText('PLACE ORDER  •  RM 30.30');
  expect(await bodies(PLACE)).toEqual([]);
});

test('a changed price is shown before anything is paid, and refunded when it changes meanwhile', async ({
  page,
  sandbox,
}) => {
  const { user, bodies } = await openCheckout(page, sandbox, { method: 'Credit or Debit Card' });
  await expect(footer(page)).toBeEnabled();
  // The page is not told of this. It finds the new fee only when it checks the price on the press,
  // and 24.80 + 4 gives RM 28.80.
  await sandbox.change('restaurants/42', { userId: user.id, deliveryCharges: 4 });
  await footer(page).tap();
  await expect(page.getByText('The total has changed to RM 28.80.')).toBeVisible();
  await expect(footer(page)).toHaveText('PLACE ORDER  •  RM 28.80');

  await footer(page).tap();
  await expect(page.getByRole('button', { name: 'Pay', exact: true })).toBeVisible();
  // Changes the fee once more while the payment is open, when the check before it has already
  // passed. The server then refuses the order and the payment of RM 28.80 is returned.
  await sandbox.change('restaurants/42', { userId: user.id, deliveryCharges: 5 });
  await press(page, 'Pay');
  await expect(page.getByText('The price has changed. Your payment has been refunded.')).toBeVisible();
  await press(page, 'OK');
  await expect(footer(page)).toHaveText('PLACE ORDER  •  RM 29.80');
  await footer(page).tap();
  await press(page, 'Pay');
  await expect(tracking(page)).toBeVisible();
  // No intent over RM 28.30 may appear, as the first press only showed the new total.
  expect(await bodies(INTENT)).toMatchObject([{ amount: 28.8 }, { amount: 29.8 }]);
});

test('a voucher that expired at the confirmation does not reach the payment', async ({ page, sandbox }) => {
  const { bodies } = await openCheckout(page, sandbox, {
    async choose(user) {
      await page.getByRole('button', { name: /Add Voucher/ }).tap();
      await page.getByRole('button', { name: /^10% off your meal/ }).tap();
      await expect(page.getByText('Voucher discounts')).toBeVisible();
      // The voucher expires after it was applied. Adding a dish has the cart priced again, which
      // is how the confirmation page notices.
      await sandbox.change('vouchers/1', { userId: user.id, expireDate: '2020-01-01T00:00:00.000Z' });
      await page.getByRole('button', { name: 'More' }).first().tap();
      await expect(page.getByText('Voucher discounts')).toBeHidden();
    },
  });
  await footer(page).tap();
  await expect(tracking(page)).toBeVisible();
  // Null shows that the payment page did not keep a voucher which the confirmation page had
  // already dropped.
  expect(await bodies(PLACE)).toMatchObject([{ voucherCodeId: null }]);
});

test('a voucher that has expired meanwhile is removed before anything is paid', async ({ page, sandbox }) => {
  const { user, bodies } = await openCheckout(page, sandbox, {
    async choose() {
      await page.getByRole('button', { name: /Add Voucher/ }).tap();
      await page.getByRole('button', { name: /^10% off your meal/ }).tap();
      await expect(page.getByText('Voucher discounts')).toBeVisible();
    },
  });
  // The voucher takes 10% off the RM 24.80 without delivery, so 2.48 is saved and 25.82 remains.
  await expect(footer(page)).toHaveText('PLACE ORDER  •  RM 25.82');
  await sandbox.change('vouchers/1', { userId: user.id, expireDate: '2020-01-01T00:00:00.000Z' });
  // This press only finds the expired voucher and shows the full price. It takes a second one to
  // agree to RM 28.30 and place the order.
  await footer(page).tap();
  await expect(page.getByText('Your voucher does not apply to this order')).toBeVisible();
  await expect(footer(page)).toHaveText('PLACE ORDER  •  RM 28.30');
  await footer(page).tap();
  await expect(tracking(page)).toBeVisible();
  expect(await bodies(PLACE)).toMatchObject([{ voucherCodeId: null }]);
});

// The cart holds the dish twice, at RM 10.90 each. If it is gone, both portions leave: 39.20 -
// 21.80 = 17.40. If one is left, a single portion leaves: 39.20 - 10.90 = 28.30.
for (const [change, message, total] of [
  [{ isActive: 0 }, 'Nasi Goreng Kampung is no longer available and has been', 'RM 17.40'],
  [{ remainingQuantity: 1 }, 'Only 1 Nasi Goreng Kampung left.', 'RM 28.30'],
] as const) {
  test(`back to the confirmation: "${message}"`, async ({ page, sandbox }) => {
    const { user } = await openCheckout(page, sandbox, {
      choose: () => page.getByRole('button', { name: 'More' }).last().tap(),
    });
    await expect(footer(page)).toHaveText('PLACE ORDER  •  RM 39.20');
    await sandbox.change('dishes/4204', { userId: user.id, ...change });
    await footer(page).tap();
    await expect(page.getByText(message)).toBeVisible();
    await expect(page.getByRole('button', { name: /^Confirm Payment/ })).toContainText(total);
  });
}

/**
 * Finds the button by the start of its name, as the total follows in the same button. Tests use it
 * both to go on to the payment and to read that total.
 */
const confirmation = (page: Page) => page.getByRole('button', { name: /^Confirm Payment/ });

/** Tomorrow. */
async function chooseTime(page: Page, time: string) {
  await press(page, 'Change: Delivery Time');
  const picker = page.getByRole('dialog', { name: 'Schedule Delivery' });
  // The second day is picked before the time, so the times on offer do not depend on the hour at
  // which the test runs.
  await picker.getByRole('radio').nth(1).tap();
  // The match is exact because one time can be part of another, as "1:30 AM" is of "11:30 AM".
  await picker.getByRole('radio', { name: time, exact: true }).tap();
  await picker.getByRole('button', { name: 'Confirm' }).tap();
}

test('what is no longer offered is chosen anew before anything is paid', async ({ page, sandbox }) => {
  const method = 'Credit or Debit Card';
  const choose = () => chooseTime(page, '7:30 AM');
  const { user, bodies } = await openCheckout(page, sandbox, { method, choose });
  // Makes the chosen 7:30 AM too early. The customer has to be led back to choose again, not be
  // given another time silently.
  await sandbox.change('restaurants/42', { userId: user.id, opensAt: '09:00:00' });
  await footer(page).tap();
  await press(page, 'Confirm Order');
  await expectToast(page, 'This time is no longer available.');
  await chooseTime(page, '9:30 AM');
  await confirmation(page).tap();

  // Now an option of a dish in the cart is gone. The dish itself remains, so it is enough to pick
  // another option in its editor.
  await takeMildOffMenu(sandbox, user);
  await footer(page).tap();
  await press(page, 'Confirm Order');
  await expectToast(page, 'The options of Nasi Goreng Kampung have changed.');
  await confirmation(page).tap();
  await page.getByText('Nasi Goreng Kampung', { exact: true }).tap();
  const editor = page.getByRole('dialog', { name: 'Nasi Goreng Kampung' });
  await editor.getByRole('radio', { name: 'Medium' }).tap();
  await editor.getByRole('button', { name: 'Update' }).tap();
  await confirmation(page).tap();
  await expect(footer(page)).toBeEnabled();
  // Both problems must have come up before any payment was started.
  expect(await bodies(INTENT)).toEqual([]);
});

/** Opens the checkout of another restaurant above what is there. */
async function checkOutElsewhere(page: Page, sandbox: Sandbox, user: User) {
  // The second cart belongs to restaurant 50, so both carts and their checkouts exist side by
  // side.
  await sandbox.fillCart(user, 50, [{ menuId: 5001, options: [101] }]);
  await openAbove(page, 'Restaurant', { id: 50 });
  await press(page, /CHECKOUT$/);
  await confirmation(page).tap();
  await deliverTo(page, 'Home');
}

test('each open checkout keeps its own choices', async ({ page, sandbox }) => {
  const choose = () => chooseTime(page, '9:30 AM');
  const { user } = await openCheckout(page, sandbox, { method: 'VuzezuZed', choose });
  await checkOutElsewhere(page, sandbox, user);
  await expect(footer(page)).toHaveText(/^PLACE ORDER/);

  // The names tell which page each Back leaves. After the third one the first checkout is in front
  // again.
  for (const _screen of ['Payment', 'Confirm Order', 'Restaurant']) await press(page, 'Back');
  // "SCHEDULE" proves that the chosen time is still there, and the total, address and method below
  // are the first checkout's own too.
  await expect(footer(page)).toHaveText('SCHEDULE ORDER  •  RM 28.30');
  await expect(page.getByText('Jalan Ipoh Kecil')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Payment Method VuzezuZed' })).toBeVisible();
});

test('what was chosen for a cart stays when a dish is added, whichever way leads back', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer({ like: 7 });
  await sandbox.fillCart(user, 42, DISHES);
  await openAs(page, user);
  await openScreen(page, 'Restaurant', { id: 42 });
  await press(page, /CHECKOUT$/);
  await chooseTime(page, '11:30 AM');
  await page.getByRole('radio', { name: 'Choose self pick-up' }).tap();
  await page.getByRole('switch').tap();
  await page.getByRole('button', { name: /Add Voucher/ }).tap();
  await page.getByRole('button', { name: /^10% off your meal/ }).tap();

  // Checks the confirmation page after each way back to it. The total is passed in, because it is
  // the only thing that a further dish may change.
  async function expectAllChoices(total: string) {
    await expect(confirmation(page)).toContainText(total);
    await expect(page.getByRole('radio', { name: 'Choose self pick-up' })).toBeChecked();
    await expect(page.getByText(/ at 11:30 AM$/)).toBeVisible();
    await expect(page.getByRole('switch')).toBeChecked();
    await expect(page.getByText('Voucher discounts')).toBeVisible();
  }
  await expectAllChoices('RM 22.07');
  await press(page, 'Back');
  await page
    .getByRole('button', { name: /^Nasi Goreng Kampung/ })
    .first()
    .tap();
  await page.getByRole('radio', { name: 'Mild' }).tap();
  await press(page, 'ADD TO CART');
  await press(page, /CHECKOUT$/);
  // Another dish for RM 10.90 adds RM 9.81 after the 10% discount, so 22.07 becomes 31.88. The
  // voucher is thus applied anew to the larger cart.
  await expectAllChoices('RM 31.88');

  // The basket and, further down, the list of carts are the other two ways to this checkout. Both
  // must find the same choices as the restaurant's own button.
  await press(page, 'Back');
  await press(page, /^Basket/);
  await press(page, /CHECKOUT$/);
  await expectAllChoices('RM 31.88');
  await press(page, 'Back');
  await openAbove(page, 'OrderCart');
  await press(page, /^Warung Mak Timah/);
  await expectAllChoices('RM 31.88');
});

test('a cart that changes elsewhere leads its checkout back to the confirmation, or closes it', async ({
  page,
  sandbox,
}) => {
  const choose = () => page.getByRole('button', { name: 'More' }).last().tap();
  const { user, id } = await openCheckout(page, sandbox, { method: 'VuzezuZed', choose });
  await expect(footer(page)).toHaveText('PLACE ORDER  •  RM 39.20');
  await openAbove(page, 'MyCart', { orderId: id, restaurantId: 42 });
  await press(page, 'Less');
  // The button is enabled again once the change is through. Closing the cart earlier could show
  // the checkout before it knows of the change.
  await expect(page.getByRole('button', { name: 'RM 28.30 - CHECKOUT' })).toBeEnabled();
  await press(page, 'Close');
  // The payment page has closed by itself, since its total was that of the larger cart. The
  // customer confirms the new one first.
  await expect(confirmation(page)).toContainText('RM 28.30');
  await confirmation(page).tap();
  await expect(footer(page)).toHaveText('PLACE ORDER  •  RM 28.30');

  await openAbove(page, 'MenuItemDetails', { id: 4204 });
  await page.getByRole('radio', { name: 'Medium' }).tap();
  await press(page, 'ADD TO CART');
  await expect(confirmation(page)).toContainText('RM 39.20');
  await expect(page.getByText('Medium')).toBeVisible();
  await confirmation(page).tap();
  await expect(footer(page)).toHaveText('PLACE ORDER  •  RM 39.20');

  // From another phone, of which no message tells.
  await sandbox.fillCart(user, 42, [DISHES[1]]);
  await payBy(page, 'VuzezuZed');
  await deliverTo(page, 'Gym');
  // Only the second request looks for changes.
  for (const status of [200, 500]) {
    // The replies are queued in this order: the first request succeeds, the second fails. As the
    // check for changes fails, the order must not be placed, and the customer is asked to try
    // again.
    await sandbox.next({ path: `/orders/getOrderByOrderId/${id}`, userId: user.id, status });
  }
  await footer(page).tap();
  await expectToast(page, 'Failed to place order. Please try again.');
  // The replies are normal again, so this press finds the dish from the other phone and leads back
  // to the confirmation page: 39.20 + 10.90 = 50.10.
  await footer(page).tap();
  await expectToast(page, 'Your cart has changed. Please check it.');
  await expect(confirmation(page)).toContainText('RM 50.10');
  await confirmation(page).tap();

  await openAbove(page, 'OrderCart');
  await press(page, /clear all/i);
  await press(page, 'CLEAR');
  await expect(page.getByText('famished')).toBeVisible();
  // With its cart cleared the checkout is closed, so Back must not lead to a page that has nothing
  // to pay for.
  await press(page, 'Back');
  await expect(page.getByText('Order & Delivery')).toBeVisible();
});

test('a payment page closes after a change that its confirmation has missed', async ({ page, sandbox }) => {
  const { user, id } = await openCheckout(page, sandbox);
  const addElsewhere = () => sandbox.fillCart(user, 42, [DISHES[1]]);
  const path = `/orders/getOrderByOrderId/${id}`;
  // Loading the cart fails three times, yet the customer may be told only once.
  await sandbox.next({ path, userId: user.id, status: 500, times: 3 });
  await reconnect(page);
  await expect(page.getByText('Failed to load order details')).toHaveCount(1);
  await addElsewhere();
  // The failed load must not be the last word. When the connection returns, the cart is read again
  // and shows the dish added in the meantime.
  await reconnect(page);
  await expect(confirmation(page)).toContainText('RM 39.20');
  await confirmation(page).tap();
  await expect(footer(page)).toHaveText('PLACE ORDER  •  RM 39.20');

  // The confirmation opens anew, and is gone from below the payment page.
  await openAbove(page, 'Restaurant', { id: 42 });
  await press(page, /CHECKOUT$/);
  await expect(confirmation(page)).toBeEnabled();
  await press(page, 'Back');
  // No confirmation page is open at this moment that could notice the change. The payment page has
  // to compare the cart itself, and as there is nothing below to return to, it closes and home
  // appears.
  await addElsewhere();
  await press(page, 'Back');
  await expect(homeTab(page)).toBeVisible();
});

test('a payment that was refunded leads back to what no longer fits, and not on before it does', async ({
  page,
  sandbox,
}) => {
  const method = 'Credit or Debit Card';
  const choose = () => chooseTime(page, '7:30 AM');
  const { user, bodies } = await openCheckout(page, sandbox, { method, choose });
  const confirm = confirmation(page);
  // Makes a payment that is bound to be refunded: the change is made while the payment is open,
  // after the checks before it have passed. The final "OK" closes the notice about the refund.
  const payInVain = async (change: object) => {
    await footer(page).tap();
    await press(page, 'Confirm Order');
    await expect(page.getByRole('button', { name: 'Pay', exact: true })).toBeVisible();
    await sandbox.change('restaurants/42', { userId: user.id, ...change });
    await press(page, 'Pay');
    await press(page, 'OK');
  };
  await payInVain({ opensAt: '09:00:00' });
  // Tapping on without a new choice must lead nowhere, or the customer would pay a second time for
  // an order that is refused again.
  await confirm.tap();
  await expectToast(page, 'This time is no longer available.');
  await chooseTime(page, '9:30 AM');
  await confirm.tap();

  await payInVain({ deliveryCharges: 9, rudStatusRestaurantClose: 1 });
  // RM 24.80 is the cart without a delivery fee, neither the old RM 3.50 nor the new RM 9. At this
  // price nothing stands in the way, so the next tap reaches the payment page.
  await expect(confirm).toContainText('RM 24.80');
  await confirm.tap();
  await expect(footer(page)).toContainText('RM 24.80');
  // One intent for each payment in vain. The visits to the confirmation page have started none.
  expect(await bodies(INTENT)).toHaveLength(2);
});

test('an address that was deleted on another phone is paid for once, and then chosen anew', async ({
  page,
  sandbox,
}) => {
  const { user, bodies } = await openCheckout(page, sandbox, { method: 'Credit or Debit Card' });
  await deliverTo(page, 'Home');
  const { addressId } = await findAddress(page, user, 'Home');
  const headers = { authorization: `Bearer ${user['auth-token']}` };
  // Deletes the address by a request of its own, with the customer's token. The page knows nothing
  // of it and still offers to deliver there.
  await page.request.delete(`/v1/address/deleteAddress/${addressId}`, { headers });
  await footer(page).tap();
  await press(page, 'Pay');
  await press(page, 'OK');
  // After the refund the address must be gone from the page and from the list, or the customer
  // would pay for it again.
  await page.getByText('Add delivery address').tap();
  await expect(page.getByRole('button', { name: /^Gym/ })).toBeVisible();
  await expect(page.getByRole('button', { name: /^Home/ })).toBeHidden();
  expect(await bodies(INTENT)).toHaveLength(1);
});

// Without a status the cart itself is placed, under its id. With "cancelled" an earlier order is
// ordered again, which goes to another path and creates a new order.
for (const status of [undefined, 'cancelled']) {
  const what = status ? 'an earlier order placed again' : 'an order';
  test(`${what} whose answer got lost is found ${status ? 'by the next press' : 'at once'}`, async ({
    page,
    sandbox,
  }) => {
    const { user, id, bodies } = await openCheckout(page, sandbox, { status });
    const path = status ? ADD : PLACE;
    // Requests to this path from the preparation do not count, so they are cut off below.
    const before = (await bodies(path)).length;
    // The server takes the order and only its answer is lost. The page must find the order instead
    // of sending it again.
    await sandbox.next({ path, userId: user.id, lose: true });
    await footer(page).tap();
    if (status) {
      await expectToast(page, notKnown);
      // The customer may also come back to another checkout.
      await press(page, 'Back');
      await page.getByRole('button', { name: /^Confirm Payment/ }).tap();
      // The tip is changed after the order went out, so it cannot be part of it. The page has to
      // say so when it finds the order.
      await tip(page, 'RM 5');
      await footer(page).tap();
      await expect(page.getByText(/Your last changes came too late for it/)).toBeVisible();
    }
    await expect(tracking(page)).toBeVisible();
    // A single request in spite of the second press. An order placed again has no cart to refer
    // to, so its `orderId` is null.
    expect((await bodies(path)).slice(before)).toMatchObject([{ orderId: status ? null : id }]);
  });
}

test('a cart that arrives late, after its address was changed, says so', async ({ page, sandbox }) => {
  const { user, id, bodies } = await openCheckout(page, sandbox);
  // A timeout leaves open whether the order will still arrive, so the page may claim neither
  // success nor failure.
  await sandbox.next({ path: PLACE, userId: user.id, status: 504 });
  await footer(page).tap();
  await expectToast(page, notKnown);
  await deliverTo(page, 'Home');
  const [late] = await bodies<FoodOrderPayload>(PLACE);
  // Sends the recorded order once more, as if the first request had only now got through. It still
  // holds the old address, while the page already shows the new one.
  await ask(page.request, user, `${PLACE}/${id}`, late);
  // On reconnecting, the page looks at its cart again and so finds that it was placed.
  await reconnect(page);
  await expect(page.getByText(/^Your order for .* Your last changes came too late for it./)).toBeVisible();
  await press(page, 'OK');
  await expect(tracking(page)).toBeVisible();
  // Home has nothing more to tell.
  expect(await page.evaluate((key) => localStorage.getItem(key), `purchases.${user.id}`)).toBe('[]');
});

// The notice is due only if both hold: the customer has pressed here, and the placed order differs
// from what this page showed.
for (const { who, isPressed, to, isTold } of [
  { who: 'who has pressed too is told of another address', isPressed: true, to: 'Home', isTold: true },
  { who: 'who has pressed for the same is told nothing', isPressed: true, to: 'Gym', isTold: false },
  { who: 'who has only looked is told nothing', isPressed: false, to: 'Home', isTold: false },
]) {
  test(`a cart that another phone has placed: ${who}`, async ({ page, sandbox }) => {
    const { user, id, bodies } = await openCheckout(page, sandbox);
    // The last priced request describes the cart as this page shows it. The order of the other
    // phone is made from it, so only the address can differ.
    const priced = (await bodies<FoodCostRequest>(PRICE)).slice(-1)[0];
    const { addressId } = await findAddress(page, user, to);
    const order = toOrderPayload(priced, { slot: null, addressId });
    await ask(page.request, user, `${PLACE}/${id}`, { ...order, paymentTypeId: 1, paymentTypeName: 'cod' });
    await (isPressed ? footer(page).tap() : reconnect(page));
    // Attached is enough here, since a notice may lie above the tracking page.
    await expect(tracking(page)).toBeAttached();
    await expect(page.getByText(/^Your order for .* differs from what you last saw/)).toHaveCount(
      Number(isTold),
    );
  });
}

test('after a lost answer, the same dishes can be ordered to another address, without the used voucher', async ({
  page,
  sandbox,
}) => {
  const { user, bodies } = await openCheckout(page, sandbox, {
    status: 'cancelled',
    method: 'VuzezuZed',
    async choose() {
      await page.getByRole('button', { name: /Add Voucher/ }).tap();
      await page.getByRole('button', { name: /^RM 8 off, just for you/ }).tap();
      await expect(page.getByText('Voucher discounts')).toBeVisible();
    },
  });
  const voucherLost = page.getByText('Your voucher does not apply to this order');
  await sandbox.next({ path: ADD, userId: user.id, lose: true });
  await footer(page).tap();
  await expectToast(page, notKnown);
  // The voucher of RM 8 still counts, 28.30 - 8, since the page does not know yet that the lost
  // order has used it.
  await expect(footer(page)).toContainText('RM 20.30');
  await reconnect(page);
  // Priced again, the order loses the discount, because the voucher went with the order that did
  // arrive.
  await expect(footer(page)).toContainText('RM 28.30');
  await expectToast(page, notKnown);

  await deliverTo(page, 'Home');
  // This press finds the first order, which went to the old address. The one on the page is a
  // different order, so it is neither dropped nor placed along with it.
  await footer(page).tap();
  await expect(
    page.getByText(/Jalan Ipoh Kecil.* is confirmed. What this page shows is not paid yet/),
  ).toBeVisible();
  await press(page, 'OK');
  await expect(voucherLost).toBeHidden();
  // Now the page's own order is checked. The voucher is reported as lost, and the customer has to
  // press again to agree to the price without it.
  await footer(page).tap();
  await expect(voucherLost).toBeVisible();
  await footer(page).tap();
  await expect(tracking(page)).toBeVisible();
  const orders = await bodies<FoodOrderPayload>(ADD);
  // The first request comes from the preparation. Of the two that follow, the lost order has the
  // voucher and the new one does not, and the presses in between have sent none.
  expect(orders.slice(1).map(({ voucherCodeId }) => voucherCodeId !== null)).toEqual([true, false]);
});

test('a cart that was placed is not paid a second time', async ({ page, sandbox }) => {
  const { user, bodies } = await openCheckout(page, sandbox, { method: 'Credit or Debit Card' });
  await footer(page).tap();
  await press(page, 'Lose the reply');
  await expect(page.getByText('Unfinished Payment')).toBeVisible();
  // Otherwise the cart shows at once that it was placed.
  await sandbox.next({ path: '/orders/getOrderByOrderId', userId: user.id, status: 500, times: 3 });
  await closeSheet(page);
  // The page still shows the cart as unpaid. The press must find the order that the first payment
  // has brought about, not open a new payment.
  await footer(page).tap();
  await expect(tracking(page)).toBeVisible();
  expect(await bodies(INTENT)).toHaveLength(1);
});

test('an earlier order that another checkout finishes leads to the new one', async ({ page, sandbox }) => {
  const method = 'Credit or Debit Card';
  const { user } = await openCheckout(page, sandbox, { status: 'cancelled', method });
  await footer(page).tap();
  await payLate(page, sandbox, user);
  // Puts a checkout of another restaurant above, while the first order's payment is still
  // unfinished.
  await checkOutElsewhere(page, sandbox, user);
  await payBy(page, 'Online Banking');
  await footer(page).tap();
  await press(page, 'FINISH IT');
  await press(page, 'OK');
  // The bank takes the place of this checkout only.
  await footer(page).tap();
  await expect(page.getByText('Select Your Bank')).toBeVisible();
  // Leaves the second checkout's pages. Below them the first checkout has given way to the
  // tracking of its order, though it was finished from elsewhere.
  for (const _screen of ['Bank', 'Restaurant']) await press(page, 'Back');
  await expect(tracking(page)).toBeVisible();
});

test('a screen opened while the order is placed stays, and Back leads to the order', async ({
  page,
  sandbox,
}) => {
  await openCheckout(page, sandbox);
  const letThrough = await holdReply(page, PLACE);
  // Nothing would be sent from behind another screen.
  const sending = page.waitForRequest((request) => request.url().includes(PLACE));
  await footer(page).tap();
  // The answer is awaited from here on but used only after it was let through, so the checks that
  // follow cannot run before it has arrived.
  const answer = (await sending).response();
  await expect(page.getByRole('dialog', { name: 'Loading' })).toBeVisible();
  await openAbove(page, 'RedeemVoucher');
  await expect(page.getByText('Enter Voucher Code')).toBeVisible();
  letThrough();
  await answer;
  await expectToast(page, /^Your order for .* is confirmed\.$/);
  // The order is reported by a toast alone. What the customer has opened meanwhile must not be
  // taken away.
  await expect(page.getByText('Enter Voucher Code')).toBeVisible();
  await press(page, 'Back');
  await expect(tracking(page)).toBeVisible();
});

test('an order is followed at once, also while a change of its cart hangs', async ({ page, sandbox }) => {
  const choose = async () => {
    // The change of the cart never gets its answer. Waiting for its request makes sure that it is
    // under way when the order is placed.
    await holdRequest(page, UPDATE);
    const change = page.waitForRequest((request) => request.url().includes(UPDATE));
    await press(page, 'More');
    await change;
  };
  await openCheckout(page, sandbox, { choose });
  await footer(page).tap();
  await expect(tracking(page)).toBeVisible();
});

test('food that is picked up needs neither address nor rider', async ({ page, sandbox }) => {
  const { bodies } = await openCheckout(page, sandbox, {
    method: 'VuzezuZed',
    address: null,
    choose: () => page.getByRole('radio', { name: 'Choose self pick-up' }).tap(),
  });
  await expect(page.getByText('Tip your rider')).toBeHidden();
  await footer(page).tap();
  await press(page, 'Yes, Place Order');
  await expect(tracking(page)).toBeVisible();
  // Fields that belong to a delivery are sent as null and the tip as 0, so nothing is charged for
  // a rider who does not come.
  const pickup = { orderType: 'pickup', addressId: null, distance: null, extraDistInKM: null, riderTip: 0 };
  expect(await bodies(PLACE)).toMatchObject([pickup]);
});

test('an order for later names its time', async ({ page, sandbox }) => {
  const { bodies } = await openCheckout(page, sandbox, {
    choose: () => chooseTime(page, '7:30 AM'),
  });
  await expect(footer(page)).toHaveText('SCHEDULE ORDER  •  RM 28.30');
  await footer(page).tap();
  await expect(page.getByText(/scheduled for delivery at [A-Z][a-z]{2} \d\d, \d{4} 07:30 AM/)).toBeVisible();
  await press(page, 'Confirm Order');
  await expect(page.getByText('Your order is scheduled...')).toBeVisible();
  const [{ status, scheduledTime }] = await bodies<FoodOrderPayload>(PLACE);
  // The time goes out on a 24-hour clock, so 7:30 AM becomes T07:30:00, and the status marks the
  // order as one for later.
  expect([status, scheduledTime]).toEqual(['scheduled', expect.stringMatching('T07:30:00')]);
});

test('an order whose payment is not confirmed yet is followed once it is', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  const orderId = await sandbox.fillCart(user, 42, DISHES);
  await openAs(page, user);
  await openScreen(page, 'PendingOrder', { intentId: 'pi_own' });
  await press(page, 'Refresh Status');
  await expect(page.getByText('Payment is still being processed.')).toBeVisible();

  const paid = { event_name: 'ORDER_PAYMENT_SUCCESS', payment_order_type: 'order', restaurant_id: 42 };
  // Another screen lies above while the payment is confirmed, so the waiting page has to turn into
  // the tracking page from below it.
  await openAbove(page, 'RedeemVoucher');
  // A payment with another id must not move the waiting page. Only the next event, with its own
  // id, may.
  await sandbox.emit(user.id, { ...paid, orderId: 1, razorPayOrderId: 'pi_other' });
  await sandbox.emit(user.id, { ...paid, orderId, razorPayOrderId: 'pi_own' });
  await sandbox.emit(user.id, { event_name: 'ORDER_UPDATE', order_id: orderId, status: 'accepted' });
  // The toast shows that the events have been handled, and the voucher screen must still be in
  // front after that.
  await expectToast(page, `Your order ${orderId} has been Accepted`);
  await expect(page.getByText('Enter Voucher Code')).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByText('Tracking your order')).toBeVisible();
});

test('an order whose answer got lost can be placed again with new choices', async ({ page, sandbox }) => {
  const { id, bodies } = await openCheckout(page, sandbox, { method: 'Credit or Debit Card' });
  await footer(page).tap();
  await press(page, 'Lose the reply');
  await closeSheet(page);
  await expect(tracking(page)).toBeVisible();
  // Ends the found order, so that it can be ordered again from the history.
  await sandbox.change(`orders/${id}`, { status: 'delivered' });
  await expect(page.getByRole('heading', { name: 'Rate Courier' })).toBeVisible();
  await press(page, 'Close');
  await page.getByText('YES', { exact: true }).tap();

  await press(page, 'Back');
  await page.getByRole('tab', { name: 'History' }).tap();
  await page.getByText('Warung Mak Timah').first().tap();
  await press(page, 'RE ORDER');
  await expect(confirmation(page)).toContainText('RM 28.30');
  await press(page, 'More');
  await expect(confirmation(page)).toContainText('RM 39.20');
  await page.getByRole('button', { name: /Add Voucher/ }).tap();
  await page.getByRole('button', { name: /^10% off your meal/ }).tap();
  await expect(page.getByText('Voucher discounts')).toBeVisible();
  await confirmation(page).tap();
  await deliverTo(page, 'Gym');
  await payBy(page, 'Credit or Debit Card');
  await footer(page).tap();
  // Closes the payment without paying. The finished order holds some of the same dishes, but must
  // not be taken for the answer to this attempt.
  await press(page, 'Close');
  await expect(page.getByText(/is confirmed/)).toBeHidden();
  await press(page, 'Back');
  // The extra dish and the voucher are still there: 10% of RM 35.70 is 3.57, and 39.20 - 3.57
  // leaves 35.63.
  await expect(confirmation(page)).toContainText('RM 35.63');
  await confirmation(page).tap();
  await footer(page).tap();
  await press(page, 'Pay');
  await expect(tracking(page)).toBeVisible();
  // The first request may look like anything, as this test does not judge it. The second is the
  // new order, with no cart id and with the voucher chosen for it.
  expect(await bodies(ADD)).toMatchObject([{}, { orderId: null, voucherCodeId: 1 }]);
});
