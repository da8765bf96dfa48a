/*
 * Drives the order confirmation screen in a browser and checks its totals, its cart lines and the
 * price and update requests it sends. Each test takes a customer from the sandbox, fills a cart at
 * restaurant 42, opens the screen and then acts by tapping. Through the sandbox a test also alters
 * stored data, delays or fails coming requests and reads back the recorded ones. Such a setup has
 * to stand before the tap that sends the request it is meant for. The expected amounts are worked
 * out by hand from dish prices, delivery and points, so a change to the shared dishes shifts many
 * of them.
 */
import type { Page } from '@playwright/test';
import type { FoodCostRequest } from '@/features/checkout/types';
import { DISHES, takeMildOffMenu } from './foodCheckout';
import {
  expect,
  expectToast,
  holdRequest,
  homeTab,
  openAs,
  openScreen,
  reconnect,
  type Sandbox,
  test,
} from './sandbox';

const PRICE = '/orders/calculateAllPrices';
const UPDATE = '/orders/update/local/menudata';

type Options = { restaurant?: object; status?: string };

/**
 * Sets up the data before the page opens, so the first load already sees the changed restaurant or
 * status. A given status also turns the visit into a reorder. The wait for an enabled footer means
 * the first price has arrived, so callers can tap or count requests at once.
 */
async function openConfirmation(page: Page, sandbox: Sandbox, { restaurant, status }: Options = {}) {
  const user = await sandbox.customer({ rewardPoints: 1250 });
  const id = await sandbox.fillCart(user, 42, DISHES);
  if (restaurant) await sandbox.change('restaurants/42', { userId: user.id, ...restaurant });
  if (status) await sandbox.change(`orders/${id}`, { status });
  await openAs(page, user);
  await openScreen(page, 'ConfirmOrder', { id, reOrder: Boolean(status) });
  await expect(footer(page)).toBeEnabled();
  return {
    user,
    id,
    // Reads the recorded requests anew at each call, so a later call also sees later requests.
    // Body is only a cast: nothing checks the shape at run time.
    bodies: async <Body>(path: string) =>
      (await sandbox.requests(user.id, path)).map(({ body }) => body as Body),
  };
}

/**
 * Matches only the start of the name, because the button's text also carries the total, which
 * changes during a test.
 */
const footer = (page: Page) => page.getByRole('button', { name: /^Confirm Payment/ });
/**
 * A string name matches as a substring and may fit one button per cart line. Callers pick with
 * first() or last(), or use it bare when one line is left, since Playwright refuses to tap an
 * ambiguous locator.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name });
const pickup = (page: Page) => page.getByRole('radio', { name: 'Choose self pick-up' });

test('fast taps are stored and priced once, and the button waits for that price', async ({
  page,
  sandbox,
}) => {
  const { bodies } = await openConfirmation(page, sandbox);
  await expect(footer(page)).toContainText('RM 28.30');
  // Opening the screen has already asked for a price, so the later check counts from here and not
  // from zero.
  const before = (await bodies(PRICE)).length;

  await button(page, 'More').first().tap();
  await expect(footer(page)).toBeDisabled();
  await button(page, 'More').first().tap();
  await button(page, 'More').last().tap();
  // The first dish costs RM 13.90, so three make 41.70. Two of the other at 10.90 add 21.80 and
  // delivery adds 3.50, which gives the 67.00 in the footer.
  await expect(page.getByText('RM 41.70')).toBeVisible();
  await expect(footer(page)).toContainText('RM 67.00');
  await expect(footer(page)).toBeEnabled();
  // Three taps on two dishes lead to one price request and to one update per dish, each with its
  // final quantity instead of a step for every tap.
  expect(await bodies(PRICE)).toHaveLength(before + 1);
  expect(await bodies(UPDATE)).toMatchObject([{ menuItem: { quantity: 3 } }, { menuItem: { quantity: 2 } }]);
});

test('taps for a dish that has just gone do not remove the next one', async ({ page, sandbox }) => {
  await openConfirmation(page, sandbox);
  await button(page, 'Remove').first().tap();
  // Comes right after the first removal, when the next dish may already have moved up to first
  // place. The total of 25.30 is two of that dish at 10.90 plus 3.50 delivery, so it survived this
  // tap and took the one on More.
  await button(page, 'Remove').first().tap();
  await button(page, 'More').first().tap();
  await expect(page.getByLabel('Quantity 2')).toBeVisible();
  await expect(footer(page)).toContainText('RM 25.30');
});

test('one message names every dish that has run out or is short, and the rest of the order goes on', async ({
  page,
  sandbox,
}) => {
  const { user, id } = await openConfirmation(page, sandbox);
  await button(page, 'More').last().tap();
  await expect(footer(page)).toContainText('RM 39.20');
  // The screen is left before the stock changes, so that opening it again has to compare the
  // stored cart with the new stock.
  await button(page, 'Back').tap();
  await sandbox.change('dishes/4202', { userId: user.id, remainingQuantity: 0 });
  await sandbox.change('dishes/4204', { userId: user.id, remainingQuantity: 1 });
  await openScreen(page, 'ConfirmOrder', { id });
  // A single pattern spans both dishes, so two separate messages would not match. The short dish
  // drops from two to one: 10.90 plus 3.50 delivery is 14.40.
  await expect(page.getByText(/^Nasi Lemak .* no longer .* Only 1 Nasi Goreng Kampung left/)).toBeVisible();
  await expect(footer(page)).toContainText('RM 14.40');
});

test('the newest choice sets every amount, whichever answer comes last', async ({ page, sandbox }) => {
  const { user } = await openConfirmation(page, sandbox);
  // Starts listening before the taps and is awaited only later. The filter picks the request with
  // points redeemed but still for delivery, which is the one the switch sends before pickup is
  // chosen.
  const late = page.waitForResponse((reply) => {
    if (!reply.url().endsWith(PRICE)) return false;
    const request: FoodCostRequest = reply.request().postDataJSON();
    return request.isRedeemedPoint && request.orderType === 'delivery';
  });
  // Holds back the answer to the switch, so the pickup answer overtakes it. The right total is
  // 24.80 for the dishes without delivery, less 1.25 for the points: 23.55.
  await sandbox.next({ path: PRICE, userId: user.id, delayMs: 1500 });
  await page.getByRole('switch').tap();
  await pickup(page).tap();
  await expect(footer(page)).toContainText('RM 23.55');
  await expect(page.getByText('-RM 1.25')).toBeVisible();
  // Waits until the outdated answer has fully arrived. Without this the repeated check of the
  // total could pass before that answer had a chance to overwrite it.
  await (await late).finished();
  await expect(footer(page)).toContainText('RM 23.55');
  await expect(footer(page)).toBeEnabled();
});

test('after a failed price a press asks again, and goes on only with the total that was pressed', async ({
  page,
  sandbox,
}) => {
  const { user } = await openConfirmation(page, sandbox);
  // Two failures are used up in turn: one by the switch to pickup, one by the first press of the
  // footer. The second press then gets a real price.
  await sandbox.next({ path: PRICE, userId: user.id, status: 500, times: 2 });
  await pickup(page).tap();
  await expect(footer(page)).toBeEnabled();
  await expect(footer(page)).toContainText('RM 28.30');

  await footer(page).tap();
  await expect(page.getByText('Failed to calculate price')).toBeVisible();
  await footer(page).tap();
  // This press was made while 28.30 was on show, but the new total is 24.80. The screen therefore
  // stays and waits for another press, which alone leads on.
  await expect(footer(page)).toContainText('RM 24.80');
  await expect(footer(page)).toBeEnabled();
  await footer(page).tap();
  await expect(footer(page)).toBeHidden();
});

test('changes that could not be stored are sent with the next one, or when leaving, and else told of', async ({
  page,
  sandbox,
}) => {
  const { user, bodies } = await openConfirmation(page, sandbox);
  const sent = async () =>
    (await bodies<{ menuItem: { menuId: number; quantity: number } }>(UPDATE)).map(
      ({ menuItem }) => `${menuItem.menuId}: ${menuItem.quantity}`,
    );
  // Only the first update fails. The quantity stays on screen and is priced, 42.20 with two of the
  // first dish, and the same update goes out again together with the next change, hence "4202: 2"
  // twice.
  await sandbox.next({ path: UPDATE, userId: user.id, status: 500 });
  await button(page, 'More').first().tap();
  await expect(footer(page)).toContainText('RM 42.20');
  await button(page, 'More').last().tap();
  await expect.poll(sent).toEqual(['4202: 2', '4202: 2', '4204: 2']);

  await button(page, 'Less').first().tap();
  // Set after the tap on Less but before leaving, which works because updates go out with a short
  // delay after a tap. Back then sends the waiting change, and its failure has to be reported on
  // the home screen.
  await sandbox.next({ path: UPDATE, userId: user.id, status: 500 });
  await button(page, 'Back').tap();
  await expect(homeTab(page)).toBeVisible();
  await expectToast(page, 'Failed to update your cart.');
  // The toast follows the failed answer, so the list can be read once without polling. The last
  // change appears a single time: it is not sent again after the screen has gone.
  expect(await sent()).toEqual(['4202: 2', '4202: 2', '4204: 2', '4202: 1']);
});

test('a note is not taken back by a change from before it that is slow and then fails', async ({
  page,
  sandbox,
}) => {
  const { user, id, bodies } = await openConfirmation(page, sandbox);
  await sandbox.next({ path: UPDATE, userId: user.id, status: 500 });
  // Holds the quantity update in the browser until sendNumber is called, so the note is entered
  // while that update is still open. Once let go, it meets the failure set up above.
  const sendNumber = await holdRequest(page, UPDATE);
  await button(page, 'More').last().tap();
  await page.getByText('Nasi Goreng Kampung').tap();
  await page.getByRole('textbox', { name: 'Note to Restaurant' }).fill('NUT ALLERGY');
  await button(page, 'Update').tap();
  // The disabled button shows that saving the note is waiting for the held update. Only then is
  // that one released.
  await expect(button(page, 'Update')).toBeDisabled();
  sendNumber();
  await expect(page.getByText('NUT ALLERGY')).toBeVisible();
  await button(page, 'Back').tap();
  await openScreen(page, 'ConfirmOrder', { id });
  await expect(page.getByText('NUT ALLERGY')).toBeVisible();
  // The failed quantity is not lost: the note's own update carries quantity 2 as well. Opening the
  // screen again before this shows that the note was stored and not just displayed.
  expect(await bodies(UPDATE)).toMatchObject([
    { menuItem: { instructionText: '', quantity: 2 } },
    { menuItem: { instructionText: 'NUT ALLERGY', quantity: 2 } },
  ]);
});

test('an earlier order is priced anew and stays as it was', async ({ page, sandbox }) => {
  const { bodies } = await openConfirmation(page, sandbox, { status: 'cancelled' });
  await button(page, 'Remove').first().tap();
  await expect(footer(page)).toContainText('RM 14.40');
  // The total above confirms that one line is left, so the bare locator is unambiguous. Removing
  // that last line is refused, and no third price request follows.
  await button(page, 'Remove').tap();
  await expect(page.getByText('At least one item is required for reorder.')).toBeVisible();
  // A reorder is priced from the dishes in the request, with a null orderId although the screen
  // was opened with an id. The empty update list shows that the old order is not written to.
  expect(await bodies(PRICE)).toEqual([
    expect.objectContaining({ orderId: null }),
    expect.objectContaining({ orderId: null, menuData: [expect.objectContaining({ menuId: 4204 })] }),
  ]);
  expect(await bodies(UPDATE)).toEqual([]);
});

test('a dish that is gone although the answer to its removal got lost is no error', async ({
  page,
  sandbox,
}) => {
  const { user, id } = await openConfirmation(page, sandbox);
  await sandbox.next({ path: UPDATE, userId: user.id, lose: true });
  await button(page, 'Remove').first().tap();
  await expect(footer(page)).toContainText('RM 14.40');
  // This change comes after the removal whose answer was lost, so the screen has to settle that
  // removal along with it.
  await button(page, 'More').tap();
  await button(page, 'Back').tap();
  // Opens once the changes have ended.
  await openScreen(page, 'ConfirmOrder', { id });
  await expect(page.getByLabel('Quantity 2')).toBeVisible();
  // count() looks once and does not wait, so it stands after the quantity check, when the reopened
  // screen has loaded.
  expect(await page.getByText('This dish is no longer in your cart.').count()).toBe(0);
});

// Each row becomes a test of its own. A shown time is matched only by its end, since the date
// depends on the day of the run.
for (const { title, day, opensAt, shown, next } of [
  { title: 'keeps a time that lies ahead', day: 1, shown: / at 11:30 AM$/, next: /^SCHEDULE ORDER/ },
  { title: 'is for now if its time is over', day: -1, shown: 'Now', next: /^PLACE ORDER/ },
  {
    title: 'asks for another time if its own is no longer offered',
    day: 1,
    opensAt: '12:00:00',
    shown: / at 11:30 AM$/,
    next: 'This time is no longer available. Please choose another one.',
  },
]) {
  test(`an order for later that is placed again ${title}`, async ({ page, sandbox }) => {
    const user = await sandbox.customer();
    const id = await sandbox.fillCart(user, 42, DISHES);
    // Takes the UTC date one day ahead or back, to go with the fixed 11:30 UTC. Even near midnight
    // UTC the time is then at least eleven hours from now, so the hour of the run cannot flip a
    // case.
    const date = new Date(Date.now() + day * 24 * 60 * 60_000).toISOString().slice(0, 10);
    await sandbox.change(`orders/${id}`, { status: 'cancelled', scheduledTime: `${date}T11:30:00.000Z` });
    // Opening at 12:00 puts the stored 11:30 outside the offered times. The screen still shows it
    // and objects only when the footer is pressed.
    if (opensAt) await sandbox.change('restaurants/42', { userId: user.id, opensAt });
    await openAs(page, user);
    await openScreen(page, 'OrderDetails', { id });
    await button(page, 'RE ORDER').tap();
    await expect(page.getByText(shown)).toBeVisible();
    await footer(page).tap();
    await expect(page.getByText(next)).toBeVisible();
  });
}

test('an earlier order leaves out a dish whose option has left the menu, and keeps what was chosen', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer();
  const id = await sandbox.fillCart(user, 42, [...DISHES, { menuId: 4203, options: [11] }]);
  await sandbox.change(`orders/${id}`, { status: 'cancelled' });
  await takeMildOffMenu(sandbox, user);
  await openAs(page, user);
  await openScreen(page, 'ConfirmOrder', { id, reOrder: true });
  await expect(page.getByText(/^Nasi Goreng Kampung is no longer available/)).toBeVisible();
  await button(page, 'OK').tap();
  await page.getByRole('switch').tap();
  await button(page, 'Remove').first().tap();
  // Three lines were ordered, one was left out with the message and one was removed by hand, so
  // one remains.
  await expect(button(page, 'Remove')).toHaveCount(1);

  const path = `/orders/getOrderByOrderId/${id}`;
  await sandbox.next({ path, userId: user.id, status: 500, times: 3 });
  await reconnect(page);
  // One read from opening the screen plus three failed ones after reconnecting make four. Waiting
  // for the last keeps the checks below from passing before the failures have happened.
  await expect.poll(async () => (await sandbox.requests(user.id, path)).length).toBe(4);
  await expect(button(page, 'Remove')).toHaveCount(1);
  await expect(page.getByRole('switch')).toBeChecked();
});

test('a dish that has got dearer shows its new price with the next change', async ({ page, sandbox }) => {
  const { user } = await openConfirmation(page, sandbox);
  // The price changes while the screen is open, so it can only show up with the next answer. Two
  // at 20.00 plus 13.90 and 3.50 delivery give 57.40.
  await sandbox.change('dishes/4204', { userId: user.id, minCommissionedPrice: 20 });
  await button(page, 'More').last().tap();
  await expect(page.getByText('RM 40.00')).toBeVisible();
  await expect(footer(page)).toContainText('RM 57.40');
});

test('a restaurant that delivers nothing is priced as a pickup, and as a delivery once it delivers again', async ({
  page,
  sandbox,
}) => {
  const { user, id, bodies } = await openConfirmation(page, sandbox, {
    restaurant: { rudStatusRestaurantClose: 1 },
  });
  await expect(page.getByText('Delivery Unavailable')).toBeVisible();
  await expect(footer(page)).toContainText('RM 24.80');
  // The very first price request already asks for pickup, so no delivery price is fetched and then
  // replaced.
  expect(await bodies(PRICE)).toEqual([expect.objectContaining({ orderType: 'pickup' })]);
  await button(page, 'Back').tap();
  await sandbox.change('restaurants/42', { userId: user.id, rudStatusRestaurantClose: 0 });
  await openScreen(page, 'ConfirmOrder', { id });
  await expect(page.getByText('Home Delivery')).toBeVisible();
  // Pickup was forced by the restaurant and not chosen, so it does not stick: the reopened order
  // is for delivery again and 3.50 dearer.
  await expect(footer(page)).toContainText('RM 28.30');
});

test('a closed restaurant is ordered from for later, whether it delivers or not', async ({
  page,
  sandbox,
}) => {
  const restaurant = { isOpen: 0, closureType: 'busy_now', formattedOpeningTime: '5:00 PM' };
  await openConfirmation(page, sandbox, { restaurant });
  await expect(page.getByText('Restaurant is currently closed until 5:00 PM')).toBeVisible();
  await expect(page.getByText('Select Time')).toBeVisible();
  await button(page, 'Change: Delivery Time').tap();
  const picker = page.getByRole('dialog', { name: 'Schedule Delivery' });
  const tomorrow = picker.getByRole('radio').nth(1);
  // Locators are looked up at each use, so this one also serves the picker when it is opened a
  // second time. There it checks that the chosen time is scrolled into view.
  const evening = picker.getByRole('radio', { name: '7:30 PM', exact: true });
  await tomorrow.tap();
  await evening.tap();
  await picker.getByRole('button', { name: 'Confirm' }).tap();
  const choice = page.getByText(/^\d\d [A-Z][a-z]{2} \d\d at 7:30 PM$/);
  await expect(choice).toBeVisible();
  await button(page, 'Change: Delivery Time').tap();
  await expect(evening).toBeInViewport();
  await picker.getByRole('button', { name: 'Close' }).tap();
  await pickup(page).tap();
  await expect(page.getByText('Pick Up Time')).toBeVisible();
  // Switching to pickup renames the time row but must keep the time that was chosen for delivery.
  await expect(choice).toBeVisible();
});

test('a changed line comes back with its new price and without points', async ({ page, sandbox }) => {
  await openConfirmation(page, sandbox);
  await page.getByRole('switch').tap();
  await expect(footer(page)).toContainText('RM 27.05');
  await page.getByText('Nasi Goreng Kampung').tap();
  const editor = page.getByRole('dialog', { name: 'Nasi Goreng Kampung' });
  await editor.getByRole('button', { name: 'More' }).tap();
  await editor.getByRole('button', { name: 'Update' }).tap();
  // The full price with two of the changed dish: 13.90 plus 21.80 plus 3.50. With the points still
  // applied it would be 37.95.
  await expect(footer(page)).toContainText('RM 39.20');
  await expect(page.getByRole('switch')).not.toBeChecked();
});

test('a changed line takes nothing from the other lines of its dish', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  const [mild, medium] = [11, 12].map((option) => ({ menuId: 4204, options: [option] }));
  const id = await sandbox.fillCart(user, 42, [mild, medium]);
  // Two lines of the same dish, one each, use up this stock of two. One more on the first line
  // would have to come out of the second, so it is refused and the editor stays at one.
  await sandbox.change('dishes/4204', { userId: user.id, remainingQuantity: 2 });
  await openAs(page, user);
  await openScreen(page, 'ConfirmOrder', { id });
  await page.getByText('Nasi Goreng Kampung').first().tap();
  const editor = page.getByRole('dialog', { name: 'Nasi Goreng Kampung' });
  await editor.getByRole('button', { name: 'More' }).tap();
  await expect(page.getByText(/^You cannot add more items/)).toBeVisible();
  await expect(editor.getByLabel('Quantity 1')).toBeVisible();
});
