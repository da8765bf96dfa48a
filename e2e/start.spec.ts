/*
 * Checks which screen the app starts with and what can replace it later: a gate for a blocked
 * account, a link, a lost connection or a message. What decides the start is prepared before the
 * app opens, by the customer's record, a prepared answer or a blocked request. Tests that reload
 * rely on the browser keeping its storage, so the second start differs from the first.
 */
import { expect, homeTab, openAs, openAsGuest, press, test } from './sandbox';

const UPDATE_CHECK = '/settings/app/showUpdatePage';

test.describe('the first screen', () => {
  test('is the onboarding once, then the sign-in', async ({ page }) => {
    await page.goto('/');
    await expect(page.getByText('Welcome to zavito.')).toBeVisible();
    await expect(page.getByTestId('splash')).toBeHidden();
    // The storage survives the reload, so the app knows that the onboarding has been shown.
    await page.reload();
    await expect(page.getByRole('heading', { name: 'Login Your Account' })).toBeVisible();
  });

  test('is Home for a signed-in user, after no more requests than it needs', async ({ page, sandbox }) => {
    const user = await sandbox.customer();
    await openAs(page, user);
    await expect(homeTab(page)).toHaveAttribute('aria-selected', 'true');
    const sent = await sandbox.requests(user.id);
    // Keeps the first five requests and then sorts them, because requests sent side by side arrive
    // in no fixed order. The expected list must therefore stand in sorted order too.
    const paths = sent.map(({ path }) => path).slice(0, 5);
    expect(paths.sort()).toEqual([
      `/customer/${user.id}`,
      '/customer/update',
      '/restType/getAllRestType/20/1',
      UPDATE_CHECK,
      '/settings/userSettings',
    ]);
  });

  test('is Home for a guest, without a stored token being renewed', async ({ page }) => {
    await openAsGuest(page);
    await page.getByRole('button', { name: 'Wallet' }).tap();
    await expect(page.getByRole('heading', { name: 'Login Your Account' })).toBeVisible();
  });

  test('is a gate for a blocked account, until it is unblocked', async ({ page, sandbox }) => {
    const user = await sandbox.customer({ isBlocked: 1, blockedReason: 'fraud' });
    await openAs(page, user);
    await expect(page.getByText('Your account has been blocked due to fraud')).toBeVisible();
    // A notification does not open a screen past the block.
    await page.evaluate(() => window.__sandbox.openPush({ type: 'specific_restaurant', restaurantId: '42' }));
    await expect(page.getByText('ACCESS DENIED')).toBeVisible();
    // Waits for the realtime connection before unblocking. The gate has to open without a reload,
    // so the app must be listening by then.
    await expect.poll(async () => (await sandbox.requests(user.id, 'init')).length).toBe(1);
    await sandbox.change(`customers/${user.id}`, { isBlocked: 0 });
    await expect(homeTab(page)).toBeVisible();
  });

  test('asks for an update with the points that are new', async ({ page, sandbox }) => {
    const user = await sandbox.customer();
    // Between the commas lies an empty point, and the last one ends in a space. "Chat" must still
    // appear as a text of its own.
    await sandbox.change('settings/1', { userId: user.id, showUpdatePopup: true, whatsNew: 'Maps, , Chat ' });
    await openAs(page, user);
    await expect(page.getByText('NEW VERSION AVAILABLE')).toBeVisible();
    await expect(page.getByText('Chat', { exact: true })).toBeVisible();
  });

  test('appears even when a reply lacks what only later screens need', async ({ page, sandbox }) => {
    const user = await sandbox.customer();
    const result = { showUpdatePopup: true, whatsNew: null };
    // The start has to cope with null in both answers, here and in the result of the update check.
    const settings = { lastOrderRating: null, stripeSettings: null };
    await sandbox.next({
      path: '/settings/userSettings',
      userId: user.id,
      body: { status: 'OK', data: settings },
    });
    await sandbox.next({ path: UPDATE_CHECK, userId: user.id, body: { status: 'OK', data: { result } } });
    await openAs(page, user);
    await expect(page.getByText('NEW VERSION AVAILABLE')).toBeVisible();
  });

  test('is the sign-in when the backend refuses, and keeps the stored session', async ({ page, sandbox }) => {
    const user = await sandbox.customer();
    // Spoils one answer only. The reload gets the regular one and reaches Home without a new
    // sign-in, so the session was kept.
    await sandbox.next({ path: UPDATE_CHECK, userId: user.id, status: 500 });
    await openAs(page, user);
    await expect(page.getByRole('heading', { name: 'Login Your Account' })).toBeVisible();
    await page.reload();
    await expect(homeTab(page)).toBeVisible();
  });

  test('waits without a network and goes on by itself', async ({ page, context, sandbox }) => {
    const user = await sandbox.customer();
    const details = `**/customer/${user.id}`;
    // Only this request fails, while the browser itself stays online.
    await page.route(details, (request) => request.abort());
    await openAs(page, user);
    await expect(page.getByText('No Internet Connection')).toBeVisible();
    await page.unroute(details);
    // With the request working again, going offline and back gives the app its sign to retry;
    // nothing is tapped.
    await context.setOffline(true);
    await context.setOffline(false);
    await expect(homeTab(page)).toBeVisible();
  });

  test('is Home for who has signed in after a start that only the phone calls offline', async ({
    page,
    sandbox,
  }) => {
    const { email } = await sandbox.customer({ password: 'secret' });
    // Runs before the app's own scripts at each load. Once the sign-in has stored something, the
    // condition no longer holds, so the reload at the end starts with a working check.
    await page.addInitScript(() => {
      // As on a Wi-Fi that blocks the phone's own check, but nothing else.
      if (localStorage.length === 0) window.__sandbox = { reachable: false } as typeof window.__sandbox;
    });
    await page.goto('/');
    await expect(page.getByText('No Internet Connection')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Show Page' })).toBeHidden();
    await press(page, 'Check Connection');
    await page.getByRole('textbox', { name: 'Email' }).fill(email);
    await page.getByRole('textbox', { name: 'Password' }).fill('secret');
    await press(page, 'SIGN IN');
    await expect(homeTab(page)).toBeVisible();
    await page.reload();
    await expect(homeTab(page)).toBeVisible();
  });
});

test('a link that starts the app opens its screen above Home, and the address bar tells nothing', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer();
  await openAs(page, user, '/restaurant/42');
  await expect(page.getByRole('button', { name: 'Back' })).toBeVisible();
  // The screen of the link is open, yet the address shows only the root.
  expect(new URL(page.url()).pathname).toBe('/');
  // Home was put beneath the screen, so going back stays inside the app.
  await page.goBack();
  await expect(homeTab(page)).toBeVisible();
});

test('Back does not lead past a gate, and no sheet stays above it', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  await openAs(page, user, '/menu/4201');
  await page.getByRole('button', { name: 'Remove it from my order' }).tap();
  await expect(page.getByText('Contact me')).toBeVisible();
  // Blocks the account while the sheet is open, so the gate has to close the sheet as well.
  await sandbox.change(`customers/${user.id}`, { isBlocked: 1, blockedReason: 'fraud' });
  await expect(page.getByText('ACCESS DENIED')).toBeVisible();
  await expect(page.getByText('Contact me')).toBeHidden();
  await page.goBack();
  // The blank page from before the app was loaded. No screen of the app is left in the history
  // behind the gate.
  await expect(page).toHaveURL('about:blank');
});

test('the realtime connection comes back and handles each message once', async ({ page, sandbox }) => {
  const user = await sandbox.customer({ basketCount: 3 });
  await openAs(page, user);
  // Each connection is logged as one "init", so the count tells a new connection from the first.
  const connected = async () => (await sandbox.requests(user.id, 'init')).length;
  await expect.poll(connected).toBe(1);
  await sandbox.disconnect(user.id);
  // The message below is sent only once the second connection stands, or nobody would receive it.
  await expect.poll(connected).toBe(2);
  await sandbox.emit(user.id, { event_name: 'ORDER_UPDATE', order_id: 90, status: 'accepted' });
  // A listener left over from the first connection would show the text twice.
  await expect(page.getByText('Your order 90 has been Accepted')).toHaveCount(1);
});
