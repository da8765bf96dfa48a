/*
 * Checks what the app does with messages and notifications, and how it catches up when they get
 * lost. The sandbox can emit an event to a customer, cut the connection, or change stored data
 * without an event; window.__sandbox plays the part of the phone, with pushes and the app going to
 * the background. Several tests first wait for the customer's init request, so that a change falls
 * after the connection was made and not into the first load. Notices count as told once they are
 * confirmed with OK, so the last checks look for a notice that must not return.
 */
import type { Page } from '@playwright/test';
import {
  ask,
  button,
  expect,
  homeTab,
  openAbove,
  openAs,
  openScreen,
  press,
  remember,
  type Sandbox,
  test,
} from './sandbox';

test('messages about orders raise notices, and lead to the chat that they are about', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer();
  await openAs(page, user, '/restaurant/42');
  const restaurant = page.getByRole('heading', { name: 'Warung Mak Timah' });
  await expect(restaurant).toBeVisible();

  const cancelled = { event_name: 'ORDER_UPDATE', order_id: 90, status: 'cancelled', cancel_reason: 'rain' };
  await sandbox.emit(user.id, cancelled);
  await expect(page.getByText('your order 90 has been cancelled due to rain')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).tap();
  await expect(page.getByRole('button', { name: 'OK' })).toBeHidden();
  await expect(restaurant).toBeVisible();

  const message = { event_name: 'NEW_MESSAGE', receiverId: user.id, orderType: 'food', orderId: 90 };
  // Two messages arrive in a row, so the second notice has to wait for the first.
  for (const orderId of [90, 91]) await sandbox.emit(user.id, { ...message, orderId });
  const chats = page.getByPlaceholder('Type a message');
  // Covered chats stay in the page and are counted as well: one after the first View, two after
  // the second.
  for (const opened of [1, 2]) {
    await press(page, 'View');
    await expect(chats).toHaveCount(opened);
  }
  await expect(button(page, 'View')).toBeHidden();
  await expect(restaurant).toBeHidden();

  // The next person on this phone must not get into the chat.
  await openAbove(page, 'Main', { screen: 'Profile' });
  await press(page, 'Logout');
  // Comes in while the question about logging out is still open, so a notice is already on the
  // screen when the customer leaves.
  await sandbox.emit(user.id, message);
  await expect(button(page, 'View')).toBeVisible();
  await press(page, 'CONFIRM');
  await expect(page.getByRole('heading', { name: 'Login Your Account' })).toBeVisible();
  // The short limit demands that the notice goes with the logout and does not merely run out
  // later.
  await expect(button(page, 'View')).toBeHidden({ timeout: 1000 });
});

test('notifications open their screens above what is there, from the start of the app on', async ({
  page,
  sandbox,
}) => {
  // Puts the push in place before the app's scripts run, as if the app had been started by tapping
  // it.
  await page.addInitScript(() => {
    const initialPush = { type: 'specific_restaurant', restaurantId: '42' };
    window.__sandbox = { initialPush } as unknown as typeof window.__sandbox;
  });
  await openAs(page, await sandbox.customer());
  const first = page.getByRole('heading', { name: 'Warung Mak Timah' });
  await expect(first).toBeVisible();
  await page.evaluate(() => window.__sandbox.openPush({ type: 'specific_restaurant', restaurantId: '49' }));
  await expect(first).toBeHidden();
  // Goes back one screen at a time: from restaurant 49 to 42, and with the next Escape from 42 to
  // Home.
  await page.keyboard.press('Escape');
  await expect(first).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(homeTab(page)).toBeVisible();
});

// Each pair holds the end of a test title and a way to miss messages. The const assertion keeps
// them as pairs, so that the text and the function have their own types.
for (const [event, loseMessages] of [
  ['the connection comes back', (_page: Page, sandbox: Sandbox, id: number) => sandbox.disconnect(id)],
  [
    'the customer returns to the app',
    async (page: Page) => {
      await page.evaluate(() => window.__sandbox.setAppState('background'));
      await page.evaluate(() => window.__sandbox.setAppState('active'));
    },
  ],
] as const) {
  test(`figures and lists are right again after ${event}`, async ({ page, sandbox }) => {
    const user = await sandbox.customer({ like: 7 });
    await openAs(page, user);
    // The change below must come after the first connection, or the app could pick it up without
    // having to catch up.
    await expect.poll(async () => (await sandbox.requests(user.id, 'init')).length).toBe(1);
    await press(page, 'Wallet');
    await press(page, 'View All');
    await expect(page.getByText('Zavito Express')).toBeVisible();
    // Nothing is emitted here, so the new figures show up only if the app loads them again.
    await sandbox.change(`customers/${user.id}`, { walletBalance: 12.5 });
    await loseMessages(page, sandbox, user.id);
    await expect(page.getByText('- RM 37.50').last()).toBeVisible();
    await press(page, 'Back');
    await homeTab(page).tap();
    await expect(page.getByRole('button', { name: 'Wallet RM 12.50' })).toBeVisible();
  });
}

test('orders and parcels that others cancel are told once, even when the message gets lost', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer({ like: 8 });
  const rows = await sandbox.orders(user, 'active_with_parcel');
  const rowWith = (wanted: string) => rows.find(({ status }) => status === wanted);
  // Picks one row for each status, in this order: an order and a parcel that others will cancel,
  // and a parcel that the customer cancels.
  const [order, parcel, own] = ['rider_picked', 'out_for_delivery', 'pending'].map(rowWith);
  const news = (name?: string | number) => page.getByText(`your order ${name} has been cancelled`);
  await openAs(page, user);
  await openScreen(page, 'OnDemandParcelDetails', { id: Number(own?.parcelId) });
  await press(page, 'Cancel Order');
  await press(page, 'CONFIRM');
  await expect(homeTab(page)).toBeVisible();

  // The connection is cut before the change, so the message about it can get lost and the app has
  // to find out by itself.
  await sandbox.disconnect(user.id);
  await sandbox.change(`orders/${order?.id}`, { status: 'cancelled', cancelReason: 'rain' });
  await expect(news(order?.id)).toBeVisible();
  await press(page, 'OK');
  await sandbox.disconnect(user.id);
  await sandbox.change(`parcels/${parcel?.parcelId}`, { status: 'cancelled' });
  await expect(news(parcel?.trackingNumber)).toBeVisible();
  await press(page, 'OK');
  // No notice is left over, neither a repeated one nor one about the parcel that the customer
  // cancelled.
  await expect(button(page, 'OK')).toBeHidden();
});

test('refunds are told once, also those of the time when the app was closed', async ({ page, sandbox }) => {
  const user = await sandbox.customer({ like: 8, walletBalance: 50 });
  const orders = await sandbox.orders(user, 'active_with_parcel');
  const id = orders.find(({ status }) => status === 'rider_picked')?.id;
  await sandbox.change(`orders/${id}`, { paymentTypeName: 'vuzezuzed' });
  const notice = (text: string) => page.getByRole('heading', { name: text });
  const dishes = notice(`An item has been removed from your order ${id}`);
  const runOut = (menuId: number) => sandbox.change(`orders/${id}/soldOut`, { menuId });

  await openAs(page, user);
  await expect.poll(async () => (await sandbox.requests(user.id, 'init')).length).toBe(1);
  await runOut(5001);
  await expect(dishes).toBeVisible();
  await press(page, 'OK');
  // Leaves the app but keeps what it has stored, so the changes that follow happen while it is
  // closed.
  await page.goto('about:blank');

  await runOut(5009);
  // The notice later names RM 10.50, which is the amount as sent; the fee of 0.50 is not added to
  // make 11.00.
  const credit = { providerCode: 'CR1', phoneNumber: '0123456787', amount: 10.5, convenienceFee: 0.5 };
  const payment = { userId: user.id, paymentTypeId: 3, paymentTypeName: 'vuzezuzed' };
  await ask(page.request, user, '/payments/ota/my/topup/bill', { ...credit, ...payment });
  const bought = { user_id: user.id, status: 'all' };
  // The id of the payment is needed to mark it as refunded, so it is read from the customer's own
  // transactions.
  const { data } = await ask(page.request, user, '/payments/ota/my/transactions/getByUserId/1/1', bought);
  await sandbox.change(`billingTransactions/${data.records[0].id}`, { status: 'REFUNDED' });

  await page.goto('/');
  await expect(dishes).toBeVisible();
  await press(page, 'OK');
  await expect(notice('your payment of RM 10.50 for Sun Mobile (0123456787)')).toBeVisible();
  await press(page, 'OK');
  // The wait is set up before the reload so that the reply cannot be missed. Once it is in, the
  // app has looked at the order again, and a missing notice means that it was already told.
  const isAsked = page.waitForResponse(/getOrderByOrderId/);
  await page.reload();
  await isAsked;
  await press(page, 'Wallet');
  await expect(button(page, 'OK')).toBeHidden();
});

test('figures are right again when the first connection comes late', async ({ page, sandbox }) => {
  // A promise runs its function at once, so connect is the real resolve before anything can call
  // it.
  let connect = () => {};
  const connected = new Promise<void>((resolve) => {
    connect = resolve;
  });
  await page.routeWebSocket(/socket\.io/, (socket) => {
    const server = socket.connectToServer();
    // Handling the page's messages stops them from being passed on by themselves, so they wait
    // here until connect is called. Those from the server still go through. The route has to exist
    // before the app opens its socket.
    socket.onMessage((message) => connected.then(() => server.send(message)));
  });
  await page.clock.install();
  const user = await sandbox.customer({ walletBalance: 50 });
  await openAs(page, user);
  const loads = async () => (await sandbox.requests(user.id, '/payments/wallet/getWalletAmount')).length;
  // The old balance must have been loaded before it changes; otherwise the first load would
  // already show 12.50 and prove nothing.
  await expect.poll(loads).toBe(1);
  await sandbox.change(`customers/${user.id}`, { walletBalance: 12.5 });
  await page.clock.fastForward(2000);
  connect();
  await expect(page.getByRole('button', { name: 'Wallet RM 12.50' })).toBeVisible();
});

test('losing the network covers a form, which is unchanged afterwards', async ({ page, context }) => {
  await remember(page, { isFirstLaunch: false });
  await page.goto('/');
  await page.getByPlaceholder('Email Address').fill('aina@example.com');
  await context.setOffline(true);
  await expect(page.getByText('No Internet Connection')).toBeVisible();
  // Escape closes other screens, but this cover has to stay until the network is back.
  await page.keyboard.press('Escape');
  await expect(page.getByText('No Internet Connection')).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByText('No Internet Connection')).toBeHidden();
  // The typed address is still there, so the form was covered and not built anew.
  await expect(page.getByPlaceholder('Email Address')).toHaveValue('aina@example.com');
});
