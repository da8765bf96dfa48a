/*
 * Takes parcel orders through payment in a browser and checks how they react when their state
 * changes elsewhere. `openOrder` signs in and finds an order by its status, and `openPayment` goes
 * on from there to a loaded payment. Tests then change the stored order or spoil an answer between
 * the moment a sum is shown and the moment it is confirmed. They compare what the page says with
 * the requests that were sent. The amounts build on one another: a fee of RM 12.30, plus RM 2.00
 * for a bundle, RM 3.00 for the drop-off, RM 5.00 for a return and RM 7.40 for double wrapping.
 */
import type { Page } from '@playwright/test';
import type { RuvoTandleParcel } from '@/features/assisted-shopping/types';
import {
  ask,
  button,
  expect,
  expectToast,
  notKnown,
  openAbove,
  openAs,
  openScreen,
  press,
  type Sandbox,
  test,
} from './sandbox';

const AINA = 7;

/** Signs in a customer who has many orders, and opens one of them. */
async function openOrder(page: Page, sandbox: Sandbox, status: string) {
  const user = await sandbox.customer({ like: AINA, walletBalance: 100 });
  await openAs(page, user);
  // Asks the backend directly, beside the page, because the tests know orders by status and not by
  // id.
  const { data } = await ask(page.request, user, '/ruvotandle/getByUserId/50/1', { status: 'on-going' });
  const orders: RuvoTandleParcel[] = data.records;
  // Searches the list as it was at sign-in, so a status changed later still leads to the same
  // order under its old status. The wanted status has to occur in that list; the cast covers the
  // case that `find` returns undefined.
  const idOf = (wanted: string) => orders.find((order) => order.status === wanted)?.id as number;
  const id = idOf(status);
  await openScreen(page, 'RuvoTandleOrderDetails', { id });
  return { user, id, idOf };
}

/** Opens the payment of an order that has been weighed. Its service fee is RM 12.30. */
async function openPayment(page: Page, sandbox: Sandbox) {
  const order = await openOrder(page, sandbox, 'payment_pending');
  await page.getByText('Pay Now').tap();
  // The fee on the page shows that the price has loaded. Later steps rely on this starting sum.
  await expect(total(page, 'RM 12.30')).toBeVisible();
  return order;
}

/**
 * `exact` keeps sentences that mention the amount from matching, and `last()` chooses among
 * screens that show the same sum.
 */
const total = (page: Page, amount: string) => page.getByText(amount, { exact: true }).last();
const addon = (page: Page, name: string) => page.getByRole('switch', { name });
/**
 * Taps at once, unlike the locators above. `exact` keeps "Payment Confirmed!" from matching.
 */
const confirm = (page: Page) => page.getByText('Confirm', { exact: true }).last().tap();
/** Screens below may show the same. */
const visible = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true });

/**
 * A name may be a part of the label: "Cash" picks the method that is shown as "Cash on Delivery".
 */
async function chooseMethod(page: Page, name: string) {
  await visible(page, 'Change').tap();
  await page.getByRole('radio', { name }).tap();
}

test('what is shown, charged and priced is one sum, whatever failed before', async ({ page, sandbox }) => {
  const { user, id } = await openPayment(page, sandbox);
  // A function, because the log is read once before and once after the payment.
  const updates = () => sandbox.requests(user.id, `/ruvotandle/update/${id}`);
  await confirm(page);
  await expect(page.getByText('Please select a payment method')).toBeVisible();
  await chooseMethod(page, 'VuzezuZed');

  await addon(page, 'Bundle Item').tap();
  await page.getByRole('checkbox').first().tap();
  await addon(page, 'Drop Off To My Car').tap();
  // 12.30 + 2.00 for the bundle + 3.00 for the drop-off.
  await expect(total(page, 'RM 17.30')).toBeVisible();
  // The next price request fails, so wrapping is switched on while the page has no price for it.
  // This is the gap between shown and charged sum that the confirmation must notice.
  await sandbox.next({ path: '/ruvotandle/calculate/price', userId: user.id, status: 500 });
  await addon(page, 'Double Wrapping Protection').tap();
  await expectToast(page, 'Failed to calculate price');
  await confirm(page);
  await expect(page.getByText('Please enter your car plate number')).toBeVisible();
  await page.getByPlaceholder('Car Plate').fill('wxy 1234');
  await page.getByPlaceholder('Car Brand').fill('Myvi');
  // With the car filled in, the price is worked out again: 17.30 + 7.40 = 24.70. As that differs
  // from what was shown, this tap only announces it.
  await confirm(page);
  await expectToast(page, 'The total has changed to RM 24.70.');
  // Nothing may have been sent up to here, neither without a method, nor without a plate, nor at
  // the changed total.
  expect(await updates()).toHaveLength(0);

  await confirm(page);
  await expect(page.getByText('Payment Confirmed!')).toBeVisible();
  // Exactly one update, though Confirm was tapped five times. Fields not listed are ignored. The
  // plate typed in small letters arrives in capitals, and the one ticked box gives one bundled id.
  expect(await updates()).toMatchObject([
    {
      body: {
        cartDoubleWrappingProtectionEnabled: true,
        cartThrowAwayPackingEnabled: false,
        bundleItemIds: [expect.any(Number)],
        carNo: 'WXY 1234',
        carBrand: 'Myvi',
        paymentTypeId: 3,
        paymentKey: null,
      },
    },
  ]);
  await page.getByText('View Order Details').tap();
  await expect(total(page, 'RM 24.70')).toBeVisible();
  await expect(page.getByText('Pay Now')).toHaveCount(0);
  await page.getByLabel('Back').last().tap();
  await page.getByText('Done', { exact: true }).tap();
  await expect(page.getByText('Ruvo Tandle Orders')).toBeVisible();
});

test('who pays at the counter reads how much, and parcels of another collection point are not bundled', async ({
  page,
  sandbox,
}) => {
  const { idOf } = await openOrder(page, sandbox, 'payment_pending');
  // Must happen before the payment opens, so that its list of parcels is loaded with the new
  // address. Of the parcels that could be bundled, one is left.
  await sandbox.change(`shoppingOrders/${idOf('stored')}`, { warehouseAddress: '12, Jalan Raja Chulan' });
  await page.getByText('Pay Now').tap();
  await chooseMethod(page, 'Cash');
  await addon(page, 'Bundle Item').tap();
  await expect(page.getByRole('checkbox')).toHaveCount(1);
  await page.getByRole('checkbox').tap();
  await expect(total(page, 'RM 14.30')).toBeVisible();
  await confirm(page);
  // Cash is not paid yet at this point, so the customer is told the sum, 12.30 + 2.00, and sees no
  // confirmation of a payment.
  await expect(page.getByText('Please pay RM 14.30 at the counter when you collect.')).toBeVisible();
  await expect(page.getByText('Payment Confirmed!')).toBeHidden();
});

test('a fee that has changed is not charged unseen, and a picture is uploaded once', async ({
  page,
  sandbox,
}) => {
  const { user, id } = await openPayment(page, sandbox);
  const updates = () => sandbox.requests(user.id, `/ruvotandle/update/${id}`);
  await chooseMethod(page, 'VuzezuZed');
  await addon(page, 'Help Return').tap();
  // Waiting starts before the press, because the file dialog may open before a later line could
  // listen for it.
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Upload QR Code Image');
  await (await chooser).setFiles('sandbox/pictures/photos/receipt.webp');
  await expect(total(page, 'RM 17.30')).toBeVisible();
  // Raises the fee behind the page's back. The shown 17.30 is 12.30 + 5.00; the new total is 20.00
  // + 5.00 = 25.00.
  await sandbox.change(`shoppingOrders/${id}`, { storeServicePrice: 20 });
  await confirm(page);
  await expectToast(page, 'The total has changed to RM 25.00.');
  expect(await updates()).toEqual([]);
  await confirm(page);
  await expect(page.getByText('Payment Confirmed!')).toBeVisible();
  // The pattern wants an address that starts with http, so one that is local to the browser, such
  // as a blob, would not pass.
  expect(await updates()).toMatchObject([{ body: { returnDefectiveQRUrl: expect.stringMatching(/^http/) } }]);
  // Confirm was tapped twice, and the second tap must use the picture that is already uploaded.
  expect(await sandbox.requests(user.id, '/files/upload')).toHaveLength(1);
});

test('each payment has its own method, and can be left while its price loads', async ({ page, sandbox }) => {
  const { user, idOf } = await openPayment(page, sandbox);
  await chooseMethod(page, 'Cash');
  const id = idOf('arrived');
  // Makes a second order payable. The list in `idOf` is older than this change, so the id is
  // fetched by the former status.
  await sandbox.change(`shoppingOrders/${id}`, { status: 'payment_pending' });
  // Opens above the first payment, which stays underneath with its own choice of method.
  await openAbove(page, 'RuvoTandleOrderDetails', { id });
  await visible(page, 'Pay Now').tap();
  await chooseMethod(page, 'VuzezuZed');
  // Waits until the price is there. Otherwise that load could use up the slow answer prepared
  // next.
  await expect(button(page, 'Confirm').last()).toBeEnabled();
  // Limited to GET, and slow enough that both presses on Back fall into the loading.
  await sandbox.next({ path: `/ruvotandle/${id}`, method: 'GET', userId: user.id, delayMs: 15_000 });
  await addon(page, 'Double Wrapping Protection').last().tap();
  await press(page, 'Back');
  await press(page, 'Back');
  // The first payment is on top again and still has cash, although the wallet was chosen in the
  // other one.
  await expect(visible(page, 'Cash on Delivery')).toBeVisible();
});

test('a bundled order that was collected meanwhile drops out before the payment', async ({
  page,
  sandbox,
}) => {
  const { user, idOf } = await openPayment(page, sandbox);
  await chooseMethod(page, 'Credit or Debit Card');
  await addon(page, 'Bundle Item').tap();
  await page.getByRole('checkbox').first().tap();
  await expect(total(page, 'RM 14.30')).toBeVisible();
  // The order behind the ticked box is completed after its price was shown, so only the
  // confirmation can find out.
  await sandbox.change(`shoppingOrders/${idOf('pending')}`, { status: 'delivered' });
  await confirm(page);
  await expectToast(page, 'An order in your bundle is no longer under way.');
  await expect(addon(page, 'Bundle Item')).not.toBeChecked();
  await expect(total(page, 'RM 12.30')).toBeVisible();
  // The card payment must not have been started for a bundle that no longer holds.
  expect(await sandbox.requests(user.id, '/payments/stripe')).toEqual([]);
  // Bundling still works afterwards: the switch brings the total back to 14.30 without a box being
  // tapped.
  await addon(page, 'Bundle Item').tap();
  await expect(total(page, 'RM 14.30')).toBeVisible();
});

test('the payment of an order that was paid at the counter closes', async ({ page, sandbox }) => {
  const { id } = await openPayment(page, sandbox);
  // Puts the list on top, so the payment is not the visible screen when its order gets paid.
  await openAbove(page, 'RuvoTandleOrders');
  await sandbox.change(`shoppingOrders/${id}`, { status: 'payment_proceed' });
  // A short loss of the network, as on a phone that reconnects. After it, Back must lead to the
  // paid order and not to the payment.
  await page.context().setOffline(true);
  await page.context().setOffline(false);
  await press(page, 'Back');
  await expect(visible(page, 'Payment Proceed').first()).toBeVisible();
});

test('who adds a service to an order that another phone has paid reads that it came too late', async ({
  page,
  sandbox,
}) => {
  const { user, id } = await openPayment(page, sandbox);
  await chooseMethod(page, 'VuzezuZed');
  await addon(page, 'Double Wrapping Protection').tap();
  await expect(total(page, 'RM 19.70')).toBeVisible();
  const payment = { isPaymentProceed: true, paymentTypeId: 3, paymentTypeName: 'wallet' };
  // Pays past the page, as another phone would, and without the wrapping. The page still offers
  // 19.70 while 12.30 has been paid.
  await ask(page.request, user, `/ruvotandle/update/${id}`, payment);
  await confirm(page);
  await expect(
    page.getByText(/^Your payment of RM 12.30 for your parcel .* Your last changes came too late for it./),
  ).toBeVisible();
  await press(page, 'OK');
  // The added service is gone from the total, which is again the sum that was really paid.
  await expect(total(page, 'RM 12.30')).toBeVisible();
});

for (const method of ['VuzezuZed', 'Credit or Debit Card']) {
  test(`a payment by ${method} whose answer got lost ends on its completion`, async ({ page, sandbox }) => {
    const { user, id } = await openPayment(page, sandbox);
    await chooseMethod(page, method);
    // The backend carries out the update, but its answer does not arrive. The app has to learn
    // from the order itself that it is paid.
    await sandbox.next({ path: `/ruvotandle/update/${id}`, userId: user.id, lose: true });
    await confirm(page);
    // A card needs two more steps on its own page before the payment is complete.
    if (method !== 'VuzezuZed') {
      await page.getByRole('button', { name: 'Pay', exact: true }).tap();
      await page.getByText('FINISH IT').tap();
    }
    await expect(page.getByText('Payment Confirmed!')).toBeVisible();
    await page.getByText('View Order Details').tap();
    await expect(page.getByText('Payment Proceed').first()).toBeVisible();
    await expect(page.getByText('Pay Now')).toHaveCount(0);
  });
}

test('a service that was added after the payment had arrived is not in its total', async ({
  page,
  sandbox,
}) => {
  const { user, id } = await openPayment(page, sandbox);
  const path = `/ruvotandle/update/${id}`;
  await chooseMethod(page, 'Cash');
  // The page gets a timeout and can't tell whether the update went through, which is what the
  // message says.
  await sandbox.next({ path, userId: user.id, status: 504 });
  await confirm(page);
  await expectToast(page, notKnown);
  const [{ body }] = await sandbox.requests(user.id, path);
  // Sends the very same body again from outside, so the order is paid after the page had given up
  // on it.
  await ask(page.request, user, path, body);
  // The change reaches an order that is already paid, so it is turned down and the sum at the
  // counter stays 12.30.
  await addon(page, 'Double Wrapping Protection').tap();
  await expect(page.getByText(/Your last changes came too late for it./)).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByText(/^Please pay RM 12.30 at the counter/)).toBeVisible();
});

test('an order paid at a bank that has not answered here is shown as paid', async ({ page, sandbox }) => {
  await openPayment(page, sandbox);
  await chooseMethod(page, 'Online Banking');
  await confirm(page);
  await page.getByRole('radio', { name: 'Sunrise Bank' }).tap();
  await press(page, 'Pay with Sunrise Bank');
  // The bank's page sits in a frame. This button approves the payment without telling the app, so
  // the paid state has to come from the backend.
  await page.frameLocator('iframe').getByRole('button', { name: 'Approve without an answer' }).tap();
  await press(page, 'Back');
  await press(page, 'Go Back');
  await press(page, 'OK');
  await expect(visible(page, 'Payment Proceed').first()).toBeVisible();
});

test('an order without status and steps shows in its list and on its page', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  await openAs(page, user);
  // Has little more than an id and a tracking number; the status is null, and so are the steps in
  // the second answer.
  const parcel = { id: 1, status: null, trackingId: 'MY12345' };
  const answer = (path: string, data: object) =>
    sandbox.next({ path, userId: user.id, body: { status: 'OK', data } });
  await answer('/ruvotandle/getByUserId', { records: [parcel], total: 1, limit: 10 });
  await answer('/ruvotandle/1', { parcel, timeLogs: null, bundleItems: null });
  await openScreen(page, 'RuvoTandleOrders');
  await press(page, 'View details');
  await expect(page.getByText('Shipped to').last()).toBeVisible();
});

test('a parcel that is weighed or turned down while the app is open is told of once', async ({
  page,
  sandbox,
}) => {
  const { user, id } = await openOrder(page, sandbox, 'arrived');
  await expect(page.getByText('Shipped to')).toBeVisible();
  // Delivers a message to the running app from inside the page. The id goes in as text.
  const receive = (status: string) =>
    page.evaluate((message) => window.__sandbox.receivePush(message), {
      type: 'ruvo_tandle_status_update',
      parcelId: String(id),
      status,
    });
  // The stored order changes before the message arrives, so that what the app loads on it agrees
  // with the message.
  await sandbox.change(`shoppingOrders/${id}`, { status: 'payment_pending' });
  await receive('payment_pending');
  await expect(page.getByRole('heading', { name: /^Tracking ID .* You can now proceed/ })).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByText('Pay Now')).toBeVisible();
  const loads = async () => (await sandbox.requests(user.id, `/ruvotandle/${id}`)).length;
  const before = await loads();
  await receive('payment_pending');
  // Waits for the two requests that a message causes. Without this, the missing dialog below could
  // merely mean that the message had not been handled yet.
  await expect.poll(loads).toBe(before + 2);
  await expect(button(page, 'OK')).toBeHidden();

  await sandbox.change(`shoppingOrders/${id}`, { status: 'cancelled' });
  await receive('cancelled');
  await expect(
    page.getByRole('heading', { name: /^Tracking ID .* Rejected: The parcel holds/ }),
  ).toBeVisible();
  await press(page, 'OK');
  await expect(button(page, 'OK')).toBeHidden();
});

test('a notification shows the new state of an order that is open', async ({ page, sandbox }) => {
  const { id } = await openOrder(page, sandbox, 'arrived');
  // Makes sure that the page stands in its old state, so "Pay Now" can only come from the change
  // that follows.
  await expect(page.getByText('Shipped to')).toBeVisible();
  await sandbox.change(`shoppingOrders/${id}`, { status: 'payment_pending' });
  await page.evaluate(
    (parcelId) => window.__sandbox.openPush({ type: 'ruvo_tandle_status_update', parcelId }),
    String(id),
  );
  await expect(page.getByText('Pay Now')).toBeVisible();
});
