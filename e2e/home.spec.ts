/*
 * Drives the Home screen in a browser page while a sandbox backend records the requests of a
 * customer and can be told to fail, change its data or send an event. The signed-in tests create
 * their own customers, so requests are looked up by a user id that no other test shares. Whatever
 * must hold from the first moment, such as refused permissions, queued failures, remembered state
 * or a missing network, is set before the page is opened. After that, the checks compare what is
 * on the screen with what was sent.
 */
import { expect, homeTab, openAs, openAsGuest, remember, test } from './sandbox';

/**
 * Serves both to queue the failures and to count the attempts, so the two cannot drift apart.
 */
const WALLET = '/payments/wallet/getWalletAmount';

test('opening Home tells the backend where the user is and how to reach the phone', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer();
  await openAs(page, user);
  // Reads the bodies afresh on every call, because the polls below repeat it until a match turns
  // up. Position and device token are looked for separately, so they may come in different updates
  // and in either order.
  const updates = async () => (await sandbox.requests(user.id, '/customer/update')).map(({ body }) => body);
  // The whole body is compared: the update with the position carries the id and the coordinates
  // and nothing else. The token check below allows further fields.
  await expect.poll(updates).toContainEqual({ id: user.id, lat: 3.139, lng: 101.6869 });
  await expect.poll(updates).toContainEqual(expect.objectContaining({ deviceToken: 'sandbox-token' }));
});

test('a user who refuses location and notifications sees no error and sends neither', async ({
  page,
  context,
  sandbox,
}) => {
  await context.clearPermissions();
  await page.addInitScript(() => {
    const refusal = { notifications: 'denied' } as const;
    // Has to be registered before the app opens, since an init script runs ahead of the page's own
    // scripts. The current state and the answer to a request are separate objects, so changing one
    // leaves the other alone.
    window.__sandbox = { permissions: { ...refusal }, onRequest: refusal } as typeof window.__sandbox;
  });
  const user = await sandbox.customer();
  await openAs(page, user);
  const sent = async () => (await sandbox.requests(user.id, '/customer/update')).map(({ body }) => body);
  // The first is sent when the app starts.
  await expect.poll(async () => (await sent()).length).toBe(2);
  // The poll for two updates comes first because this loop reads the list once and would pass on
  // an empty one. Comparing the keys rules out lat, lng and deviceToken in both.
  for (const update of await sent()) expect(Object.keys(update)).toEqual(['id', 'appVersion']);
  await expect(page.getByRole('alert')).toBeHidden();
});

test('the wallet card follows the backend, and without it shows the last known balance', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer({ walletBalance: 40, rewardPoints: 1234 });
  // With three failures waiting before the app opens, the RM 40.00 below cannot come from a reply
  // of this path.
  await sandbox.next({ path: WALLET, userId: user.id, status: 500, times: 3 });
  await openAs(page, user);
  await expect(page.getByRole('button', { name: 'Rewards 1,234 pts' })).toBeVisible();
  const wallet = page.getByRole('button', { name: /^Wallet RM/ });
  await expect(wallet).toHaveText('WalletRM 40.00');

  // All three failures must be used up before the balance changes, or a left-over one could hit a
  // later load.
  await expect.poll(async () => (await sandbox.requests(user.id, WALLET)).length).toBe(3);
  // The stored balance changes before the event goes out, so a reload set off by the event finds
  // the same 12.50 that the event carries.
  await sandbox.change(`customers/${user.id}`, { walletBalance: 12.5 });
  await sandbox.emit(user.id, { event_name: 'ON_WALLET_UPDATE', userId: user.id, walletBalance: 12.5 });
  await expect(wallet).toHaveText('WalletRM 12.50');
  await wallet.tap();
  // The exact name means the tab; the card is also a button, but its name goes on with the amount.
  await expect(page.getByRole('button', { name: 'Wallet', exact: true })).toHaveAttribute(
    'aria-selected',
    'true',
  );
});

test('announcements wait behind the bell until each is dismissed, update notices until the update', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer();
  await openAs(page, user);
  const bell = page.getByRole('button', { name: 'Announcements' });
  await bell.tap();
  await expect(page.getByText('Free delivery this weekend')).toBeVisible();
  await page.getByRole('button', { name: 'Got it' }).tap();
  await bell.tap();
  await expect(page.getByText('No additional details available.')).toBeVisible();
  await page.getByRole('button', { name: 'Got it' }).tap();
  await expect(bell).toBeHidden();

  // Turns an announcement into an update notice for this customer. The reload makes the app fetch
  // it, as no event is emitted.
  await sandbox.change('announcements/3', { userId: user.id, notificationType: 'AppUpdate', needUpdate: 1 });
  await page.reload();
  await bell.tap();
  await expect(page.getByText('A new version is here')).toBeVisible();
  await page.getByRole('button', { name: 'Update' }).tap();
  const opened = await page.evaluate(() => window.__sandbox.calls.find(({ name }) => name === 'openLink'));
  expect(opened?.args[0]).toContain('play.google.com/store/apps/details');
  await page.getByRole('button', { name: 'Close' }).tap();
  await expect(page.getByText('A new version is here')).toBeHidden();
  // Closing an update notice leaves the bell in place, whereas above it went away once both
  // announcements were dismissed.
  await expect(bell).toBeVisible();
});

test('a guest is invited to sign in, and the phone is not asked for messages', async ({ page }) => {
  // The wait starts before the app opens, or the request could be gone by then. The URL is tested
  // first, so that the body is read just for updates and not for requests that have none.
  const positionSent = page.waitForRequest(
    (sent) => sent.url().endsWith('/customer/update') && sent.postDataJSON().lat === 3.139,
  );
  await openAsGuest(page);
  expect((await positionSent).postDataJSON().id).toBe(-1);
  await expect(page.getByText('Unlock more with Zavito')).toBeVisible();
  await expect(page.getByText('Pay Bills')).toBeHidden();
  await expect(page.getByText('Wallet & Rewards')).toBeHidden();
  // Read after the guest's Home is on the screen, because an empty list of calls would prove
  // nothing earlier.
  const asked = await page.evaluate(() => window.__sandbox.calls.map(({ name }) => name));
  expect(asked).not.toContain('requestPermissions');
  await page.getByText('Free Delivery on First Order!').tap();
  await expect(page.getByRole('heading', { name: 'Login Your Account' })).toBeVisible();
});

test('Brunei has a Home of its own, also after a start without a network', async ({ page, sandbox }) => {
  const user = await sandbox.customer({ walletBalance: 8 });
  await remember(page, { isFirstLaunch: false, appCountryCode: 'bn', token: user['auth-token'], user });
  // The browser keeps reporting that it is offline, even later on. The splash therefore has to go
  // without a network, and the connection is announced through setNetwork instead.
  await page.addInitScript(() => Object.defineProperty(navigator, 'onLine', { value: false }));
  await page.goto('/');
  await expect(page.getByTestId('splash')).toBeHidden();
  await page.evaluate(() => window.__sandbox.setNetwork({ isConnected: true, isInternetReachable: true }));
  await expect(page.getByRole('button', { name: 'Wallet RM 8.00' })).toBeVisible();
  await expect(page.getByText('Food Delivery')).toBeHidden();
  await page.getByRole('button', { name: 'RUVO TANDLE' }).tap();
  await expect(page.getByRole('button', { name: 'Back' })).toBeVisible();
});

test('in Brunei, orders have a tab only while one is under way', async ({ context, sandbox }) => {
  for (const hasOrder of [false, true]) {
    const page = await context.newPage();
    const user = await sandbox.customer(hasOrder ? { like: 8 } : {});
    // The country code is in capitals here and in small letters in the test above, so both
    // spellings must lead to Brunei.
    await remember(page, { isFirstLaunch: false, appCountryCode: 'BN', token: user['auth-token'], user });
    await page.goto('/');
    // Waits for the tabs to be drawn; otherwise a missing Orders button would pass on a blank
    // page.
    await expect(homeTab(page)).toBeVisible();
    // With hasOrder false this expects the button to be hidden, so one line checks both turns.
    await expect(page.getByRole('button', { name: 'Orders' })).toBeVisible({ visible: hasOrder });
  }
});
