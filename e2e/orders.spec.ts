/*
 * Runs the orders tab of the app in a browser, for customers that the sandbox makes up. Each test
 * prepares a customer, goes in through openOrders or openHistory or by its own taps, and then
 * checks the screen. Where it matters, the requests that the sandbox recorded are checked too.
 * Failing or lost replies are queued with sandbox.next before the tap that triggers the request.
 * sandbox.change alters an order behind the app's back, so an open screen has to follow by itself.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, openAbove, openAs, press, type Sandbox, sendHeld, swipe, test } from './sandbox';

/**
 * Serves both to read back recorded requests and to choose which replies fail, so it has to match
 * the path that the app asks for.
 */
const LISTS = '/orders/getOrdersByCustomerId/10/1';
const RATING = '/parcel/rider/rating/add';

/** Opens the orders tab for a copy of a demo account. */
async function openOrders(page: Page, sandbox: Sandbox, like: number) {
  const user = await sandbox.customer({ like });
  await openAs(page, user);
  await page.getByRole('button', { name: 'Orders' }).tap();
  // Callers may tap inside the tab as soon as this has passed.
  await expect(page.getByRole('heading', { name: 'Orders' })).toBeVisible();
  return user;
}

const tab = (page: Page, name: string) => page.getByRole('tab', { name });

/** Before the app can show what the first click does. */
const clickTwice = (button: Locator) =>
  button.evaluate((element: HTMLElement) => {
    // Both clicks run in one script turn inside the page. Two Playwright clicks would be separate
    // round trips, and the second would wait for the button to be enabled.
    element.click();
    element.click();
  });

async function openHistory(page: Page, sandbox: Sandbox) {
  const user = await openOrders(page, sandbox, 7);
  await tab(page, 'History').tap();
  await expect(page.getByText('Warung Mak Timah').first()).toBeVisible();
  return user;
}

test('past orders are found by their status and their dates', async ({ page, sandbox }) => {
  const { id: customerId } = await openOrders(page, sandbox, 7);
  // Waits until the tab has stopped moving.
  await page.getByText('I’m famished!').tap({ trial: true });
  // Moves 270 px to the right with only 5 px of drift downwards, and so reaches the past orders
  // without tapping their tab.
  await swipe(page, [60, 600], [330, 605]);
  // A list lying beside the screen already counts as visible, so only the viewport check proves
  // that the swipe had an effect.
  await expect(page.getByText('Warung Mak Timah').first()).toBeInViewport();
  await page.getByRole('button', { name: 'All Status' }).tap();
  await page.getByRole('radio', { name: 'Cancelled' }).tap();
  await expect(page.getByText('Three Aunties Noodle House')).toBeVisible();
  await expect(page.getByText('Warung Mak Timah')).toBeHidden();

  await page.getByRole('button', { name: 'Select Date' }).tap();
  // Matches the end of a label such as "May 15, 2026", so the test does not depend on the month
  // that the calendar shows.
  await page.getByRole('button', { name: / 15, \d+$/ }).tap();
  await page.getByRole('button', { name: / 20, \d+$/ }).tap();
  // Without exact, the name would also match "Select Date", as names are compared by part and
  // without regard to case.
  await page.getByRole('button', { name: 'SELECT', exact: true }).tap();
  await expect(page.getByRole('button', { name: /^15\/.* - 20\// })).toBeVisible();

  const all = { customerId, startDate: null, endDate: null };
  const chosen = { startDate: expect.stringMatching(/-15$/), endDate: expect.stringMatching(/-20$/) };
  // The whole list is compared, in order. A request sent after picking only the 15th would stand
  // between the second and the last one and fail the test.
  await expect
    .poll(async () => (await sandbox.requests(customerId, LISTS)).map(({ body }) => body))
    .toEqual([
      { ...all, orderStatus: 'history_food_parcel' },
      { ...all, orderStatus: 'cancelled' },
      { customerId, orderStatus: 'cancelled', ...chosen },
    ]);
});

test('a list that could not be loaded is loaded again', async ({ page, sandbox }) => {
  const user = await sandbox.customer({ like: 8 });
  // Needs the user's id and has to be queued before the app opens, which is why openOrders is not
  // used here. Once three list requests have failed, the next one is answered normally.
  await sandbox.next({ path: LISTS, userId: user.id, times: 3, status: 500 });
  await openAs(page, user);
  await page.getByRole('button', { name: 'Orders' }).tap();
  await expect(page.getByText('Failed to load active orders')).toBeVisible();
  await page.getByText('Tap to retry').tap();
  await expect(page.getByText('Out For Delivery')).toBeVisible();
});

test('a delivered order moves from the ongoing to the past ones', async ({ page, sandbox }) => {
  const user = await openOrders(page, sandbox, 8);
  await expect(page.getByText('Out For Delivery')).toBeVisible();
  await tab(page, 'History').tap();
  await expect(page.getByText('No past orders yet')).toBeVisible();

  const rows = await sandbox.orders(user, 'active_with_parcel');
  const parcelId = rows.find(({ status }) => status === 'out_for_delivery')?.parcelId;
  // The history is on screen and empty at this point, so the order must appear there without a tap
  // or a reload.
  await sandbox.change(`parcels/${parcelId}`, { status: 'delivered' });
  await expect(page.getByRole('button', { name: 'Rating' })).toBeVisible();
  await tab(page, 'Ongoing').tap();
  // The order that stays is awaited first, because the check for a hidden text would pass at once
  // on a list not drawn yet.
  await expect(page.getByText('Order Placed', { exact: true })).toBeVisible();
  await expect(page.getByText('Out For Delivery')).toBeHidden();
});

test('an unsent cart opens as a cart, and can be thrown away', async ({ page, sandbox }) => {
  const user = await sandbox.customer({ onGoingOrdersCount: 0 });
  await sandbox.fillCart(user, 42, [{ menuId: 4201, options: [] }]);
  await openAs(page, user);
  await page.getByRole('button', { name: 'Orders' }).tap();
  await tab(page, 'Ongoing').tap();
  await page.getByText('Not Submitted').tap();
  await expect(page.getByText('Nasi Lemak Biasa').last()).toBeVisible();
  await page.goBack();
  await page.getByRole('button', { name: 'Delete this order' }).tap();
  // Exact, since "Delete this order" would match as well.
  await page.getByRole('button', { name: 'DELETE', exact: true }).tap();
  await expect(page.getByText('Order has been removed from your cart.')).toBeVisible();
  await expect(page.getByText('Have you ordered?')).toBeVisible();
});

test('a rating of the courier keeps its text until it is sent', async ({ page, sandbox }) => {
  // The sheet takes all the room between the bars of such a phone.
  const phone = await page.context().newCDPSession(page);
  // Sent through the DevTools protocol, and before the sheet opens. The insets take 59 + 34 = 93
  // px from the height.
  await phone.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: 59, bottom: 34 } });
  const user = await openHistory(page, sandbox);
  const rate = page.getByRole('button', { name: 'Rating' });
  // Scrolls 600 px at a time until the button shows. The short timeout makes a failed look lead
  // quickly to the next scroll.
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    await expect(rate).toBeVisible({ timeout: 300 });
  }).toPass();
  await clickTwice(rate);
  const review = page.getByPlaceholder('Write Review');
  // Two sheets opened by the two clicks would give two such fields, and a locator that matches
  // twice fails here.
  await expect(review).toBeInViewport();
  // The text is locked until stars have been chosen, so the radio has to be tapped before filling.
  await expect(review).not.toBeEditable();
  await page.getByRole('radio', { name: '4 stars' }).tap();
  // Of 150 characters 100 are kept, which is the text expected further down.
  await review.fill('x'.repeat(150));
  await expect(page.getByText('100/100')).toBeVisible();

  await sandbox.next({ path: RATING, userId: user.id, body: { status: 'ERROR', message: 'Not today.' } });
  await sendHeld(review, RATING, () => press(page, 'Submit'));
  await expect(page.getByText('Not today.')).toBeVisible();
  await openAbove(page, 'Topup');
  // The refused rating stays a draft: the sheet goes when another screen opens above it, and the
  // text is back when it is opened again.
  await expect(review).toBeHidden();
  await page.goBack();
  await rate.tap();
  await expect(review).toHaveValue('x'.repeat(100));
  await sandbox.next({ path: RATING, userId: user.id, lose: true });
  await clickTwice(page.getByRole('button', { name: 'Submit' }));
  await expect(page.getByRole('heading', { name: 'Write A Review' })).toBeHidden();
  await expect(rate).toBeHidden();
  await expect(page.getByRole('button', { name: 'Rated' }).first()).toBeDisabled();
  const sent = { rating: 4, review: 'x'.repeat(100), riderId: expect.any(Number) };
  // Exactly two requests, the refused one and the one whose reply got lost. The second click on
  // "Submit" must not add a third.
  expect(await sandbox.requests(user.id, RATING)).toMatchObject([{ body: sent }, { body: sent }]);
});

test('an order shows its amounts, receipt and proof of delivery, and can be ordered again', async ({
  page,
  sandbox,
}) => {
  await openHistory(page, sandbox);
  await page.getByText('Warung Mak Timah').first().tap();
  await expect(page.getByText('Discount-RM 4.77')).toBeVisible();

  await page.getByRole('button', { name: 'Receipt' }).tap();
  const receipt = page.frameLocator('iframe');
  await expect(receipt.getByText('TOTAL PAID')).toBeVisible();
  // The tags have to show as plain text. If the receipt took them for markup, only the word
  // between them would be found.
  await expect(receipt.getByText('<b>behind</b>')).toBeVisible();
  await page.getByRole('button', { name: 'Share' }).tap();
  await page.getByRole('dialog', { name: 'Receipt PDF' }).getByRole('button', { name: 'Share' }).tap();
  // The app's calls to the device are recorded on the page's window, so the PDF is checked by the
  // arguments it was asked for.
  const [pdf] = await page.evaluate(() => window.__sandbox.calls.filter(({ name }) => name === 'htmlToPdf'));
  expect(pdf.args).toMatchObject([{ fileName: expect.stringMatching(/^receipt-\d+-\d+$/), width: 595 }]);
  await page.getByRole('button', { name: 'Close' }).tap();

  await page.getByRole('button', { name: 'Proof' }).tap();
  await page.getByRole('dialog', { name: 'Picture' }).getByRole('button', { name: 'Close' }).tap();
  await page.getByRole('button', { name: 'RE ORDER' }).tap();
  await expect(page.getByText('Nasi Goreng Kampung').last()).toBeVisible();
});
