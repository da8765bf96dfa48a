/*
 * Drives the cart list, cart and order confirmation screens in a browser and checks both what the
 * customer sees and which requests arrive. A typical test creates a customer, fills a cart for
 * restaurant 42 through the sandbox and opens a screen as that customer. Delays, failures, lost
 * answers and held requests are arranged before the tap that triggers them, since they apply to
 * requests still to come. Changes from "another phone" go round the page, straight to the sandbox
 * or its API, so the page's own state is stale at that moment. The tests at the end run once for
 * the cart and once for the confirmation, because both must keep the same promises.
 */
import type { Page } from '@playwright/test';
import type { User } from '@/core/store/records';
import {
  ask,
  doubleTap,
  expect,
  expectToast,
  holdReply,
  holdRequest,
  homeTab,
  openAbove,
  openAs,
  openScreen,
  press,
  reconnect,
  type Sandbox,
  test,
  toLine,
} from './sandbox';

/** RM 13.90 and RM 10.90. Restaurant 42 delivers for RM 3.50. */
const NASI_LEMAK = { menuId: 4202, options: [201, 71, 72] };
const NASI_GORENG = { menuId: 4204, options: [11] };
/**
 * The order id follows this path in the real requests. Tests use the bare path to find updates by
 * customer, and the path with an id when the cart matters too.
 */
const UPDATE = '/orders/update/local/menudata';

/**
 * Waits until the checkout can be pressed, so a test starts from a usable cart. With the default
 * dishes the button then comes to 13.90 + 10.90 + 3.50 = RM 28.30.
 */
async function openBasket(page: Page, sandbox: Sandbox, dishes = [NASI_LEMAK, NASI_GORENG]) {
  const user = await sandbox.customer();
  const orderId = await sandbox.fillCart(user, 42, dishes);
  await openAs(page, user);
  await openScreen(page, 'MyCart', { orderId, restaurantId: 42 });
  await expect(checkout(page)).toBeEnabled();
  return { user, orderId };
}

/**
 * Matches whatever the amount in front is, so it finds the button before, during and after a
 * change of price. Use `total` where the sum itself matters.
 */
const checkout = (page: Page) => page.getByRole('button', { name: /CHECKOUT$/ });
const total = (page: Page, amount: string) =>
  page.getByRole('button', { name: `RM ${amount} - CHECKOUT`, exact: true });
/**
 * There is one such button per line of the cart. Playwright refuses to tap a locator with several
 * matches, so a bare `more(page).tap()` also requires that a single line is left; otherwise pick
 * with `first()` or `last()`.
 */
const more = (page: Page) => page.getByRole('button', { name: 'More' });
/**
 * Exact, because a loose match would ignore case and also take names such as "Remove Warung Mak
 * Timah" or "REMOVE".
 */
const removeDish = (page: Page) => page.getByRole('button', { name: 'Remove', exact: true });
const confirmButton = (page: Page) => page.getByRole('button', { name: /^Confirm Payment/ });
/**
 * Request bodies in the order the sandbox lists them, which lets tests compare whole sequences or
 * take the latest with `at(-1)`.
 */
const bodies = async (sandbox: Sandbox, user: User, path: string) =>
  (await sandbox.requests(user.id, path)).map(({ body }) => body);

test('carts are listed, opened, removed one by one and all at once', async ({ page, sandbox }) => {
  const user = await sandbox.customer({ like: 8 });
  await openAs(page, user);
  await openScreen(page, 'OrderCart');
  const first = page.getByRole('button', { name: /^Warung Mak Timah/ });
  await expect(first).toContainText('RM 21.80 (2 items)');

  await first.tap();
  await expect(confirmButton(page)).toContainText('RM 45.20');
  await page.getByRole('button', { name: 'Back' }).last().tap();

  const loader = page.getByRole('dialog', { name: 'Loading' });
  await sandbox.next({ path: '/orders/delete', userId: user.id, delayMs: 700 });
  // The list takes 3 seconds to load again while the row gets 2.5 seconds to go. The row must
  // therefore vanish on the answer to the deletion, without waiting for the new list.
  await sandbox.next({ path: '/orders/getCartByCustomerId', userId: user.id, delayMs: 3000 });
  await page.getByRole('button', { name: 'Remove Warung Mak Timah' }).tap();
  await page.getByRole('button', { name: 'REMOVE', exact: true }).tap();
  await expect(loader).toBeVisible();
  await expect(first).toHaveCount(0, { timeout: 2500 });

  // The answer gets lost here, yet the customer must still end at the empty list instead of an
  // error.
  await sandbox.next({ path: '/orders/clearCartByCustomerId', userId: user.id, delayMs: 700, lose: true });
  await page.getByRole('button', { name: 'Clear all' }).tap();
  await page.getByRole('button', { name: 'CLEAR', exact: true }).tap();
  await expect(loader).toBeVisible();
  await expect(page.getByText('I’m famished!')).toBeVisible();
});

test('every changed line is stored once, and the checkout waits for it', async ({ page, sandbox }) => {
  const { user, orderId } = await openBasket(page, sandbox);
  await more(page).first().tap();
  await more(page).last().tap();
  await more(page).last().tap();
  // Both lines have unsaved changes, so two slow updates are arranged. The tap on the checkout
  // comes while they are outstanding and must not overtake them.
  await sandbox.next({ path: UPDATE, userId: user.id, times: 2, delayMs: 1500 });
  await checkout(page).tap();
  // 2 × 13.90 + 3 × 10.90 + 3.50 = 64.00. A confirmation loaded before both updates were stored
  // would show less.
  await expect(confirmButton(page)).toContainText('RM 64.00');
  const sent = await bodies(sandbox, user, `${UPDATE}/${orderId}`);
  // Three taps end in two requests: the two quick taps on the second dish are sent together as
  // quantity 3, with no request for 2 in between.
  expect(sent).toEqual([
    expect.objectContaining({ menuItem: expect.objectContaining({ menuId: 4202, quantity: 2 }) }),
    expect.objectContaining({ menuItem: expect.objectContaining({ menuId: 4204, quantity: 3 }) }),
  ]);
});

test('a page opened while the checkout waits for the cart stays', async ({ page, sandbox }) => {
  await openBasket(page, sandbox);
  await checkout(page).tap();
  await openAbove(page, 'RedeemVoucher');
  // Covered by the new page.
  const waiting = page.getByRole('button', { name: /CHECKOUT$/, includeHidden: true });
  // Disabled first, then enabled: this pair follows the wait to its end. Looking for the voucher
  // page any earlier would prove nothing, as the checkout could still navigate away afterwards.
  await expect(waiting).toBeDisabled();
  await expect(waiting).toBeEnabled();
  await expect(page.getByText('Enter Voucher Code')).toBeVisible();
});

test('a new quantity is said once, although the cart is then loaded again', async ({ page, sandbox }) => {
  await openBasket(page, sandbox, [NASI_LEMAK]);
  // The element is looked up once and then kept, so it is still observed after its label has
  // changed to "Quantity 2". The handle refers to the live array in the page, which goes on
  // filling until `jsonValue()` copies it.
  const said = await page.getByLabel('Quantity 1').evaluateHandle((quantity) => {
    const texts: (string | null)[] = [];
    const note = () => texts.push(quantity.textContent);
    new MutationObserver(note).observe(quantity, { characterData: true, childList: true, subtree: true });
    return texts;
  });
  await more(page).tap();
  await expect(total(page, '31.30')).toBeEnabled();
  // Exactly one entry is allowed. Writing the same text again after the reload would add a second
  // "2", and a fall back to the old number would add a "1".
  expect(await said.jsonValue()).toEqual(['2']);
});

test('lines of one dish are told apart by their wishes, from the cart to the order', async ({
  page,
  sandbox,
}) => {
  const [mild, safe] = [page.getByText('kurang pedas'), page.getByText('nut allergy')];
  // Same dish and same options twice; the wish is the one difference between the two lines.
  const dishes = ['kurang pedas', 'nut allergy'].map((wish) => ({ ...NASI_GORENG, wish }));
  const { orderId } = await openBasket(page, sandbox, dishes);
  await expect(mild).toBeVisible();
  await checkout(page).tap();
  await expect(confirmButton(page)).toBeEnabled();
  await removeDish(page).first().tap();
  await expect(mild).toBeHidden();
  await expect(safe).toBeVisible();
  // One dish is left: 10.90 + 3.50 = 14.40. The amount alone can't tell which line went, hence the
  // checks on both wishes before it.
  await expect(confirmButton(page)).toContainText('RM 14.40');

  await sandbox.change(`orders/${orderId}`, { status: 'cancelled' });
  await page.reload();
  await openScreen(page, 'OrderDetails', { id: orderId });
  await expect(safe).toBeVisible();
  // Exact, since a loose match would accept any text that contains "note" in either case.
  await expect(page.getByText('Note', { exact: true })).toBeHidden();
});

test('a change that fails is taken back, keeps the customer from going on, and is told of after leaving', async ({
  page,
  sandbox,
}) => {
  const { user } = await openBasket(page, sandbox);
  // One failure for the change made before the checkout, the other for the change made just before
  // the page is closed.
  await sandbox.next({ path: UPDATE, userId: user.id, status: 500, times: 2 });
  await more(page).first().tap();
  // The new number shows before the server has answered; the failure then has to undo it.
  await expect(page.getByLabel('Quantity 2')).toBeVisible();
  await checkout(page).tap();
  await expect(page.getByLabel('Quantity 2')).toHaveCount(0);
  // Back at 28.30 and still on the cart: the tap on the checkout must not lead to the confirmation
  // once the change it waited for has failed.
  await expect(total(page, '28.30')).toBeEnabled();
  await expectToast(page, 'Failed to update your cart.');
  // The message lies above the button.
  await expect(page.getByText('Failed to update your cart.')).toHaveCount(0);
  await more(page).first().tap();
  // Leaves while the second change is still under way, so its failure has to be reported on
  // whatever page comes next.
  await press(page, 'Close');
  await expectToast(page, 'Failed to update your cart.');
});

test('removing the only line removes the cart, once, even when the answer gets lost', async ({
  page,
  sandbox,
}) => {
  const { user, orderId } = await openBasket(page, sandbox, [NASI_LEMAK]);
  const path = `/orders/delete/${orderId}`;
  // Taking out the last line goes to the deletion of the whole cart, not to the update path. This
  // first attempt fails and must leave the dish there to be removed again.
  await sandbox.next({ path, userId: user.id, status: 500 });
  await removeDish(page).tap();
  await expectToast(page, 'Failed to remove order.');
  await sandbox.next({ path, userId: user.id, delayMs: 500, lose: true });
  // The answer is delayed by 500 ms so that the second tap falls into the wait.
  await doubleTap(removeDish(page));
  await expectToast(page, 'Order has been removed from your cart.');
  await expect(homeTab(page)).toBeVisible();
  // One request for the failed attempt and one for the double tap. A third would mean that the
  // second tap, or the lost answer, had sent the deletion again.
  expect(await sandbox.requests(user.id, path)).toHaveLength(2);
});

test('a cart that another phone has removed closes', async ({ page, sandbox }) => {
  const { user, orderId } = await openBasket(page, sandbox, [NASI_LEMAK]);
  // Once the page knows its cart.
  await expect(checkout(page)).not.toContainText('RM 0.00');
  // Sent with the customer's own account but outside the page, which therefore still shows the
  // dish.
  await ask(page.request, user, '/orders/clearCartByCustomerId', { userId: user.id });
  await removeDish(page).tap();
  await expectToast(page, 'Sorry, this could not be found.');
  await expect(homeTab(page)).toBeVisible();
  // Nobody knows what it would delete.
  expect(await sandbox.requests(user.id, `/orders/delete/${orderId}`)).toEqual([]);
});

test('a cart that another phone has just ordered is not removed: its order opens', async ({
  page,
  sandbox,
}) => {
  const { orderId } = await openBasket(page, sandbox);
  // Once the page knows its cart.
  await expect(checkout(page)).not.toContainText('RM 0.00');
  await sandbox.change(`orders/${orderId}`, { status: 'waiting_for_approval' });
  await press(page, 'Clear all');
  await press(page, 'DELETE');
  // The page was loaded while this was still a cart. Confirming the deletion has to notice the new
  // status and lead to the order instead.
  await expect(page.getByText('Awaiting restaurant response...')).toBeVisible();
});

test('a cart that another phone has removed leaves the list when it is opened', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  await sandbox.fillCart(user, 42, [NASI_LEMAK]);
  await openAs(page, user);
  await openScreen(page, 'OrderCart');
  const cart = page.getByText('Warung Mak Timah');
  await expect(cart).toBeVisible();
  await ask(page.request, user, '/orders/clearCartByCustomerId', { userId: user.id });
  await cart.tap();
  await expectToast(page, 'Sorry, this could not be found.');
  await expect(cart).toBeHidden();
  await expect(page.getByText('famished')).toBeVisible();
});

test('a dish that is no longer sold leaves the cart, and the customer hears of it once', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer();
  const orderId = await sandbox.fillCart(user, 42, [NASI_LEMAK, NASI_GORENG]);
  // The dish is withdrawn after it was put into the cart, so the cart holds a line that can't be
  // ordered when the page opens.
  await sandbox.change('dishes/4202', { userId: user.id, isActive: 0 });
  await openAs(page, user);
  await openScreen(page, 'MyCart', { orderId, restaurantId: 42 });
  const notice = page.getByText('Nasi Lemak Ayam Goreng is no longer available');
  await expect(notice).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).tap();
  await more(page).tap();
  // Only the other dish counts: 2 × 10.90 + 3.50 = 25.30.
  await expect(total(page, '25.30')).toBeVisible();
  await expect(notice).toHaveCount(0);
  const actions = (await bodies(sandbox, user, UPDATE)).map(({ action }: { action: string }) => action);
  // The page itself takes the withdrawn dish out on the server, before the customer's own change.
  // A second `menu_remove` would mean that the reload had found the dish again.
  expect(actions).toEqual(['menu_remove', 'menu_update']);
});

test('the editor starts from the line, and closes with the answer to its change', async ({
  page,
  sandbox,
}) => {
  const { user } = await openBasket(page, sandbox);
  await page.getByText('Nasi Lemak Ayam Goreng').tap();
  const editor = page.getByRole('dialog', { name: 'Nasi Lemak Ayam Goreng' });
  // The box is ticked because the line already carries that option; an editor starting from the
  // bare dish would lose the earlier choice on saving.
  await expect(editor.getByRole('checkbox', { name: 'Prawn Sambal' })).toBeChecked();
  await editor.getByText('Squid Sambal').tap();
  await editor.getByText('Fried Egg').tap();

  // The refusal is in the body, with no failing status set. The editor must read it as a failure
  // and stay open with the choices, since the next step taps Update again.
  await sandbox.next({ path: UPDATE, userId: user.id, body: { status: 'ERROR', message: 'Busy.' } });
  await editor.getByRole('button', { name: 'Update' }).tap();
  await expect(page.getByText('Failed to add item to cart')).toBeVisible();

  await sandbox.next({ path: UPDATE, userId: user.id, delayMs: 800 });
  await editor.getByRole('button', { name: 'Update' }).tap();
  await editor.getByRole('button', { name: 'Close' }).tap();
  // Close is tapped during the 800 ms wait and must not take effect at once. The first check sees
  // the editor still there, the second waits for the answer to close it.
  await expect(editor).toBeVisible();
  await expect(editor).toBeHidden();
  await expect(page.getByText('+ Fried egg')).toBeVisible();
  // The new choices add 4.00 to the 28.30 from before.
  await expect(total(page, '32.30')).toBeVisible();
});

test('a confirmation that opens again while it was still loading shows the note written meanwhile', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer();
  await sandbox.fillCart(user, 42, [NASI_LEMAK]);
  await openAs(page, user);
  await openScreen(page, 'Restaurant', { id: 42 });
  // Set before the checkout is tapped, so that the confirmation's first load is the one held back.
  const answer = await holdReply(page, '/orders/getOrderByOrderId');
  await press(page, /CHECKOUT$/);
  await expect(page.getByRole('progressbar')).toBeVisible();
  await press(page, 'Back');
  await press(page, /^Basket/);
  await press(page, /Coconut rice/);
  await page.getByRole('textbox', { name: 'Note to Restaurant' }).fill('NUT ALLERGY');
  await press(page, 'Update');
  const note = page.getByText('NUT ALLERGY', { exact: true });
  await expect(note).toBeVisible();
  await press(page, /CHECKOUT$/);
  await expect(page.getByText('Confirm Order')).toBeVisible();
  // Let go only now, when the confirmation is open for the second time. The held reply belongs to
  // a load that began before the note was written, and it must not replace the newer state.
  answer();
  await expect(confirmButton(page)).toBeEnabled();
  await expect(note).toBeVisible();
});

test('who has only looked at a cart is not told of late changes when another phone orders it', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer();
  const orderId = await sandbox.fillCart(user, 42, [NASI_LEMAK]);
  await openAs(page, user);
  await openScreen(page, 'MyCart', { orderId, restaurantId: 42 });
  await checkout(page).tap();
  await expect(confirmButton(page)).toBeEnabled();
  // The order differs from the cart the customer saw, 2 instead of 1, so the absence of the
  // message below is not just for want of a difference.
  const lines = [toLine({ ...NASI_LEMAK, quantity: 2 })];
  await sandbox.change(`orders/${orderId}`, { status: 'waiting_for_approval', lines });
  await reconnect(page);
  // Attached rather than visible, so that this step passes even with something lying over the
  // page; the next line then tells whether that is the message.
  await expect(page.getByText('Awaiting restaurant response...')).toBeAttached();
  await expect(page.getByText(/differs from what you last saw/)).toHaveCount(0);
});

test("a number that was saved stays, although the cart can't be loaded after it", async ({
  page,
  sandbox,
}) => {
  const { user } = await openBasket(page, sandbox, [NASI_LEMAK]);
  const loads = /getCartMenuItems/;
  const saveNumber = await holdRequest(page, UPDATE);
  // Not awaited here: listening has to start before the tap, or the request could be missed.
  const number = page.waitForRequest((request) => request.url().includes(UPDATE));
  await more(page).tap();
  await number;
  // Loads are cut off only once the update is on its way and held, so the failure hits what is
  // loaded after the save.
  await page.route(loads, (route) => route.abort());
  saveNumber();
  await expect(page.getByRole('dialog', { name: 'Loading' })).toHaveCount(0);
  await expect(page.getByLabel('Quantity 2')).toBeVisible();
  await page.unroute(loads);
  await more(page).tap();
  // 3 shows that the next tap counts on from the saved 2. Polled because the number appears on the
  // page before the request arrives.
  await expect
    .poll(async () => (await bodies(sandbox, user, UPDATE)).at(-1))
    .toMatchObject({ menuItem: { quantity: 3 } });
});

for (const screen of ['MyCart', 'ConfirmOrder'] as const) {
  // The two screens take the same order id under different parameter names.
  const open = (page: Page, orderId: number) =>
    screen === 'MyCart'
      ? openScreen(page, screen, { orderId, restaurantId: 42 })
      : openScreen(page, screen, { id: orderId });
  // Waits for one More button per line instead of the checkout, because the confirmation's main
  // button has another name.
  async function openCart(page: Page, sandbox: Sandbox, dishes = [NASI_LEMAK, NASI_GORENG]) {
    const user = await sandbox.customer();
    const orderId = await sandbox.fillCart(user, 42, dishes);
    await openAs(page, user);
    await open(page, orderId);
    await expect(more(page)).toHaveCount(dishes.length);
    return { user, orderId };
  }

  test(`the number and the note of a dish both last on a slow network, in ${screen}`, async ({
    page,
    sandbox,
  }) => {
    const { user, orderId } = await openCart(page, sandbox, [NASI_LEMAK]);
    const load = `/orders/${screen === 'MyCart' ? 'getCartMenuItems' : 'getOrderByOrderId'}/${orderId}`;
    // Paths that end with this order's id, in order of arrival, so that loads and updates of the
    // cart can be compared in one sequence.
    const ofCart = async () =>
      (await sandbox.requests(user.id))
        .map(({ path }) => path)
        .filter((path) => path.endsWith(`/${orderId}`));
    const sendNumber = await holdRequest(page, UPDATE);
    const number = page.waitForRequest((request) => request.url().includes(UPDATE));
    await more(page).tap();
    await press(page, /^(Back|Close)$/);
    await number;
    // Taken while the update is held back, so it is not yet among these.
    const before = await ofCart();
    await open(page, orderId);
    await expect(page.getByRole('progressbar')).toBeVisible();
    sendNumber();
    await expect(page.getByLabel('Quantity 2')).toBeVisible();
    // The update must be the very next request for this cart after the snapshot. With one earlier
    // request it has to stand at index 1; a load by the reopened screen that overtook it would
    // push it to 2 and could bring back the old number.
    expect((await ofCart()).indexOf(`${UPDATE}/${orderId}`)).toBe(before.length);

    // Loading again is slow, so the tap on More comes while the page may still lack the stored
    // note. The update carries the whole line, and one built from old data would wipe the note.
    await sandbox.next({ path: load, userId: user.id, delayMs: 1000, times: 2 });
    await page.getByText('Nasi Lemak Ayam Goreng').tap();
    await page.getByRole('textbox', { name: 'Note to Restaurant' }).fill('NUT ALLERGY');
    await press(page, 'Update');
    await more(page).first().tap();
    await expect(page.getByLabel('Quantity 3')).toBeVisible();
    await expect
      .poll(async () => (await bodies(sandbox, user, UPDATE)).at(-1))
      .toMatchObject({ menuItem: { quantity: 3, instructionText: 'NUT ALLERGY' } });
  });

  test(`the only dish goes without what another phone has added, in ${screen}`, async ({ page, sandbox }) => {
    const { user } = await openCart(page, sandbox, [NASI_LEMAK]);
    // Added behind the page's back: it still believes that its dish is the only one. Deleting the
    // cart on that belief would take these three portions along.
    await sandbox.fillCart(user, 42, [{ ...NASI_GORENG, quantity: 3 }]);
    await removeDish(page).tap();
    await expect(page.getByText('Nasi Goreng Kampung')).toBeVisible();
    await expect(page.getByText('Nasi Lemak Ayam Goreng')).toBeHidden();
    await expect(page.getByLabel('Quantity 3')).toBeVisible();
  });

  test(`the only dish stays while nobody knows what else is in the cart, in ${screen}`, async ({
    page,
    sandbox,
  }) => {
    const { user, orderId } = await openCart(page, sandbox, [NASI_LEMAK]);
    const load = `/orders/${screen === 'MyCart' ? 'getCartMenuItems' : 'getOrderByOrderId'}/${orderId}`;
    // Without a fresh look at the cart the page can't tell whether to remove a line or the whole
    // cart, so it has to do neither.
    await page.route(`**${load}`, (route) => route.abort());
    await removeDish(page).tap();
    await expectToast(page, 'Failed to update your cart.');
    await page.unroute(`**${load}`);
    await expect(page.getByText('Nasi Lemak Ayam Goreng')).toBeVisible();

    const answer = await holdReply(page, load);
    await removeDish(page).tap();
    // Leaves while that question is open. The removal is then given up and the customer is told on
    // the home page, even though the reply does come in the end.
    await press(page, 'Go Back');
    await expect(homeTab(page)).toBeVisible();
    answer();
    await expectToast(page, 'Failed to update your cart.');
    // Covers both attempts: neither may have sent an update or a deletion.
    for (const path of [UPDATE, '/orders/delete']) expect(await bodies(sandbox, user, path)).toEqual([]);
  });

  test(`a note that was saved lasts, although the cart can't be loaded after it, in ${screen}`, async ({
    page,
    sandbox,
  }) => {
    const { user } = await openCart(page, sandbox, [NASI_LEMAK]);
    await page.getByText('Nasi Lemak Ayam Goreng').tap();
    await page.getByRole('textbox', { name: 'Note to Restaurant' }).fill('NUT ALLERGY');
    const loads = /getCartMenuItems|getOrderByOrderId/;
    // Blocked after the screen has loaded and before the note is saved; the pattern leaves the
    // update itself alone.
    await page.route(loads, (route) => route.abort());
    await press(page, 'Update');
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await page.unroute(loads);
    await more(page).tap();
    await expect
      .poll(async () => (await bodies(sandbox, user, UPDATE)).at(-1))
      .toMatchObject({ menuItem: { quantity: 2, instructionText: 'NUT ALLERGY' } });
  });

  test(`what another phone has written about a dish stays, and its removal too, in ${screen}`, async ({
    page,
    sandbox,
  }) => {
    const { user, orderId } = await openCart(page, sandbox);
    const sent = () => bodies(sandbox, user, UPDATE);
    await more(page).first().tap();
    await expect.poll(sent).toHaveLength(1);
    // The line's id is taken from the page's own first update, so that the other phone can address
    // the same line.
    const [{ orderMenuId }] = await sent();
    // Plays the other phone. A removal passes null, as there is no line left to describe.
    const change = (action: string, menuItem: object | null) =>
      ask(page.request, user, `${UPDATE}/${orderId}`, { action, orderMenuId, menuItem });
    const write = (wish: string) => change('menu_update', toLine({ ...NASI_LEMAK, wish }));

    await write('NUT ALLERGY');
    await more(page).first().tap();
    await expect(page.getByText('NUT ALLERGY')).toBeVisible();
    // The number is the page's own, 2 after the first tap and now 3, while the note is the other
    // phone's. Sending the line as the page last knew it would erase an allergy warning.
    expect((await sent()).at(-1)).toMatchObject({
      menuItem: { quantity: 3, instructionText: 'NUT ALLERGY' },
    });

    await write('NO NUTS, NO EGG');
    const dish = page.getByText('Nasi Lemak Ayam Goreng');
    await dish.tap();
    // Opening the editor has to fetch the line anew, or saving would put the older note back.
    await expect(page.getByRole('textbox', { name: 'Note to Restaurant' })).toHaveValue('NO NUTS, NO EGG');
    await press(page, 'Cancel');

    await change('menu_remove', null);
    // The tap must not bring the dish back: the page drops the line and says why.
    await more(page).first().tap();
    await expectToast(page, 'This dish is no longer in your cart.');
    await expect(dish).toBeHidden();
  });

  test(`an order that another phone has placed without the last dish says so, in ${screen}`, async ({
    page,
    sandbox,
  }) => {
    const { user, orderId } = await openCart(page, sandbox);
    await more(page).first().tap();
    // The customer's change has to be in before the order is replaced, otherwise it could arrive
    // after the order was placed. Having changed something is also what sets this apart from the
    // customer who only looked and gets no message.
    await expect.poll(() => bodies(sandbox, user, UPDATE)).toHaveLength(1);
    // One portion of the first dish and none of the second, where the customer last saw two and
    // one.
    const lines = [toLine(NASI_LEMAK)];
    await sandbox.change(`orders/${orderId}`, { status: 'waiting_for_approval', lines });
    await reconnect(page);
    await expect(
      page.getByText(/^Your order for Warung Mak Timah .* differs from what you last saw/),
    ).toBeVisible();
    await press(page, 'OK');
    await expect(page.getByText('Awaiting restaurant response...')).toBeVisible();
  });
}
