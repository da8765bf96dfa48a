/*
 * Checks how sheets, notices, loaders and broken screens behave when they lie above each other or
 * are tapped, dragged or left at an awkward moment. Events sent with sandbox.emit raise notices
 * from outside, while queued replies produce loaders and errors. Where the moment of a tap counts,
 * the page's clock is installed before the app opens and then stopped or moved on by hand. Trial
 * taps are used throughout to wait until something can be reached without pressing it.
 */
import type { Page } from '@playwright/test';
import {
  button,
  expect,
  homeTab,
  middleOf,
  nextPicture,
  openAs,
  openScreen,
  press,
  shake,
  test,
} from './sandbox';

/**
 * The order number appears in the notice, so tests can tell which of two notices is on top.
 */
const cancelled = (orderId: number) => ({
  event_name: 'ORDER_UPDATE',
  order_id: orderId,
  status: 'cancelled',
  cancel_reason: 'rain',
});

test.describe('in a small window', () => {
  // The size is fixed because the test taps a bare point, which has to hit both the button and a
  // tile below it.
  test.use({ viewport: { width: 390, height: 700 } });

  test('a quick second tap neither answers the next notice nor presses what lies below', async ({
    page,
    sandbox,
  }) => {
    const user = await sandbox.customer();
    await page.clock.install();
    await openAs(page, user);
    // The events are sent only once the app has asked for its data, so that it has started before
    // they come.
    await expect.poll(async () => (await sandbox.requests(user.id, 'init')).length).toBe(1);
    /** Hits the button and, below it, a tile of Home. */
    const tap = () => page.touchscreen.tap(100, 405);
    const ok = page.getByRole('button', { name: 'OK' });
    // The clock can only be paused at a time still to come. The extra second leaves room for the
    // round trip, and also lets that much time pass for the app.
    const stopTime = async () => page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000));

    await sandbox.emit(user.id, cancelled(90));
    await ok.tap({ trial: true });
    await stopTime();
    await sandbox.emit(user.id, cancelled(91));
    await expect(page.getByText('order 91')).toBeVisible();
    // The second notice has just come up above the first while time stands still. This tap was
    // meant for the first one and must not answer the second.
    await tap();
    await page.clock.resume();
    await ok.tap({ trial: true });
    await expect(page.getByText('order 91')).toBeVisible();

    await stopTime();
    // A second has passed, so this tap counts and uncovers the earlier notice. The next tap falls
    // in the same frozen moment and must leave that one open.
    await tap();
    await expect(page.getByText('order 90')).toBeVisible();
    await tap();
    await page.clock.resume();
    await ok.tap({ trial: true });

    await stopTime();
    await tap();
    await expect(ok).toBeHidden();
    // With the last notice gone, this point lies on the tile. Had the tap opened a screen, the
    // Profile tab below could not be reached.
    await tap();
    await page.clock.resume();
    const profile = page.getByRole('button', { name: 'Profile', exact: true });
    await profile.tap();
    await expect(profile).toHaveAttribute('aria-selected', 'true');
  });
});

// Each row holds the button to shake on, a text from what it opens, and the way to the screen with
// that button.
for (const [opener, content, open] of [
  ['Convert', 'Convert Points', (page: Page) => press(page, 'Rewards')],
  ['All Status', 'Money Out', (page: Page) => openScreen(page, 'Transactions')],
] as const) {
  test(`a hand that shakes on "${opener}" does not close what it opens`, async ({ page, sandbox }) => {
    await page.clock.install();
    await openAs(page, await sandbox.customer({ like: 7 }));
    await open(page);
    await shake(button(page, opener), 2);
    // Presses nothing, and passes only while the opened content is still there and nothing covers
    // it.
    await page.getByText(content).tap({ trial: true });
  });
}

test('a tap beside a sheet closes it, and presses nothing there', async ({ page, sandbox }) => {
  await page.clock.install();
  await openAs(page, await sandbox.customer());
  const bell = page.getByRole('button', { name: 'Announcements' });
  await expect(bell).toBeVisible();
  // Measured before the sheet opens, so that the later tap lands exactly where the bell is.
  const { x, y } = await bell.evaluate((button) => button.getBoundingClientRect());
  await bell.tap();
  const close = page.getByRole('button', { name: 'Got it' });
  await close.tap({ trial: true });
  await page.clock.runFor(600);
  await page.touchscreen.tap(x + 20, y + 20);
  await expect(close).toBeHidden();
  // Had the tap gone through to the bell, its sheet would be open again and cover this tab.
  await homeTab(page).tap();
});

test('a sheet takes its share of a window that has changed since the start', async ({ page, sandbox }) => {
  await openAs(page, await sandbox.customer(), '/menu/4201');
  const opener = page.getByRole('button', { name: 'Remove it from my order' });
  await expect(opener).toBeVisible();
  const heightIn = async (height: number) => {
    await page.setViewportSize({ width: 390, height });
    await opener.tap();
    const option = page.getByText('Contact me');
    const [, y] = await middleOf(option);
    await page.keyboard.press('Escape');
    await expect(option).toBeHidden();
    // The distance from the lower edge to the middle of the option: at y 500 in a window of 844 it
    // is 344. A sheet that kept its first height would give the same distance in both windows.
    return height - y;
  };
  expect(await heightIn(600)).toBeLessThan(await heightIn(844));
});

test('a sheet that closes while it is dragged goes, and leaves nothing in the way', async ({
  page,
  sandbox,
}) => {
  await openAs(page, await sandbox.customer(), '/menu/4201');
  const option = page.getByText('Contact me');
  await page.getByRole('button', { name: 'Remove it from my order' }).tap();
  const [x, y] = await middleOf(option);
  // Playwright's touchscreen can only tap, so the single steps of a drag are sent through the
  // DevTools protocol.
  const touch = await page.context().newCDPSession(page);
  async function drag(type: 'touchStart' | 'touchMove', below: number) {
    await touch.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x, y: y + below }] });
    await nextPicture(page);
  }
  await drag('touchStart', 0);
  for (const below of [20, 40]) await drag('touchMove', below);
  // The finger is still down, 40 px below its start, when the sheet is told to close. The moves
  // that follow must not pull it open again.
  await page.keyboard.press('Escape');
  // Back to where the sheet was open.
  for (const below of [20, 0]) await drag('touchMove', below);
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await expect(option).toBeHidden();
});

for (const [kind, opener] of [
  ['the bottom sheet', 'Remove it from my order'],
  ['another overlay', 'Report'],
]) {
  test(`a message can be opened above ${kind}`, async ({ page, sandbox }) => {
    const user = await sandbox.customer();
    await openAs(page, user, '/menu/4201');
    await page.getByRole('button', { name: opener }).tap();
    const message = { event_name: 'NEW_MESSAGE', receiverId: user.id, orderType: 'food', orderId: 90 };
    await sandbox.emit(user.id, message);
    await page.getByRole('button', { name: 'View' }).tap();
    await page.getByRole('button', { name: 'Back' }).tap();
    await expect(page.getByRole('button', { name: 'ADD TO CART' })).toBeVisible();
  });
}

test('a malformed reply breaks one screen only, which can be left or tried again', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer();
  // The reply claims success but has null for the addons, so it fails only when the screen uses
  // it. One queued reply serves one request, hence the second call of sandbox.next below.
  const senseless = {
    path: '/restaurant/menuItem/menuOptionAndAddons/getByMenuItemId/4201',
    userId: user.id,
    body: { status: 'OK', data: { addons: null } },
  };
  await sandbox.next(senseless);
  await openAs(page, user, '/menu/4201');
  await page.getByRole('button', { name: 'Go Back' }).tap();

  await sandbox.next(senseless);
  await openScreen(page, 'MenuItemDetails', { id: 4201 });
  await page.getByRole('button', { name: 'Try Again' }).tap();
  await expect(page.getByRole('button', { name: 'ADD TO CART' })).toBeVisible();
  // One logged error for each of the two broken screens.
  expect(await sandbox.requests(user.id, '/logs/add')).toHaveLength(2);
});

test("the browser's Back closes a sheet, and passes neither a notice nor a loader", async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer();
  await openAs(page, user, '/menu/4201');
  const options = page.getByText('Contact me');
  await page.getByRole('button', { name: 'Remove it from my order' }).tap();
  await expect(options).toBeVisible();
  await page.goBack();
  await expect(options).toBeHidden();

  await page.getByText('Mild', { exact: true }).tap();
  // The delay keeps the loader up long enough to press Back while it shows, and the failure means
  // that no order leads away from this screen.
  await sandbox.next({ path: '/orders/add', userId: user.id, delayMs: 1500, status: 500 });
  const add = page.getByRole('button', { name: 'ADD TO CART' });
  await add.tap();
  await expect(page.getByRole('dialog', { name: 'Loading' })).toBeVisible();
  await page.goBack();
  await sandbox.emit(user.id, cancelled(90));
  await expect(page.getByText('order 90')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('order 90')).toBeVisible();
  // Still being on the dish's screen proves that neither press of Back went through to the page
  // behind.
  await expect(add).toBeVisible();
});
