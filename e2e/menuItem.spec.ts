/*
 * Follows a dish from its choices to the cart, through slow, lost, refused and failing replies.
 * The tests queue such a reply in the sandbox for one path and one customer, act on the page, and
 * then compare the screen with the requests sent or the cart that the backend holds. Queued
 * replies have to be in place before the tap that uses them. The rest covers the basket, the price
 * of a shared dish and reports.
 */
import type { Page } from '@playwright/test';
import type { OrderMenuLine } from '@/features/restaurant/types';
import {
  doubleTap,
  expect,
  expectToast,
  holdReply,
  homeTab,
  openAs,
  press,
  reconnect,
  test,
} from './sandbox';

const add = (page: Page) => page.getByRole('button', { name: 'ADD TO CART' });
/**
 * Taps the names one after the other, in the order given. The match is exact, so a name that is
 * part of a longer text is not hit by mistake.
 */
const choose = async (page: Page, ...names: string[]) => {
  for (const name of names) await page.getByText(name, { exact: true }).tap();
};

test('a dish comes into the cart once, however fast the taps and slow the network', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer();
  await openAs(page, user, '/menu/4202');
  await choose(page, 'Coconut Rice', 'Prawn Sambal');
  // Two choices are not enough: the button stays disabled until the rest of what the dish requires
  // has been chosen.
  await expect(add(page)).toBeDisabled();
  await choose(page, 'Squid Sambal', 'Stir-fried Kangkung', 'Extra Cucumber', 'Fried Egg');
  // Raises the quantity from 1 to 2, which is the quantity expected in the request below.
  await page.getByRole('button', { name: 'More' }).tap();
  const note = page.getByLabel('Note to Restaurant (Optional)').last();
  await note.fill('Less spicy');

  // Both the look-up of an existing cart and the adding are slowed down. That leaves time for the
  // second tap and the extra typing to do harm while the dish is on its way.
  await sandbox.next({ path: '/orders/checkLocalOrdeExist/42', userId: user.id, delayMs: 600 });
  await sandbox.next({ path: '/orders/add', userId: user.id, delayMs: 600 });
  await doubleTap(add(page));
  await note.focus();
  await page.keyboard.type(', please');
  // The note must not change while the dish is being sent, or the screen would show something else
  // than the request contains.
  await expect(note).toHaveValue('Less spicy');
  await expect(homeTab(page)).toBeVisible();
  await expectToast(page, 'Added to your cart');
  const sent = await sandbox.requests(user.id, '/orders/add');
  // The list is compared as a whole, so a second request from the double tap would fail here.
  expect(sent.map(({ body }) => body)).toEqual([
    {
      status: 'local',
      restaurantId: 42,
      userId: user.id,
      menuData: [
        {
          menuId: 4202,
          quantity: 2,
          cancelResolutionId: 1,
          instructionText: 'Less spicy',
          menuOptionDetailIdz: [72, 73, 201],
          addonsIdz: [3, 9],
        },
      ],
    },
  ]);
});

test('the basket below the menu and the badge of the orders follow what is added', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer();
  await openAs(page, user, '/restaurant/42');
  const addNasiLemak = async () => {
    await page.getByRole('button', { name: 'Nasi Lemak Ayam Goreng' }).first().tap();
    await choose(page, 'Coconut Rice', 'Prawn Sambal', 'Stir-fried Kangkung');
    await add(page).tap();
  };
  // The entries give 0 with 17.40 and 1 with 31.30, hence count + 1 for the number of dishes. The
  // second dish adds 13.90 and does not double the total.
  for (const [count, total] of ['17.40', '31.30'].entries()) {
    await addNasiLemak();
    await expect(page.getByRole('button', { name: `RM ${total} - CHECKOUT` })).toBeVisible();
    // For screen readers.
    await expect(page.getByText(`Basket, ${count + 1}, RM ${total}`)).toBeAttached();
  }

  const cart = { path: '/orders/checkLocalOrdeExist/42', userId: user.id };
  // Adding a dish looks up the cart too.
  await sandbox.next(cart);
  // The plain entry before this one is used up by the look-up that belongs to adding. These three
  // failures are then left for the look-ups that the menu makes afterwards; in the other order,
  // the adding itself would meet them.
  await sandbox.next({ ...cart, status: 500, times: 3 });
  await addNasiLemak();
  await expect(page.getByRole('heading', { name: 'Warung Mak Timah' })).toBeVisible();
  await expect(page.getByText('CHECKOUT')).toBeHidden();

  await page.getByRole('button', { name: 'Back' }).tap();
  // Three dishes went into one cart, and the badge counts that as 1.
  await expect(page.getByRole('button', { name: 'Orders' })).toContainText('1');
});

const SAMBAL = {
  menuId: 4202,
  quantity: 1,
  cancelResolutionId: 1,
  instructionText: '',
  menuOptionDetailIdz: [72, 73, 201],
  addonsIdz: [],
};

// In each row, first is what happens to the first attempt, meanwhile is what changes before the
// second, and cart is what the backend must hold in the end. A lost reply means that the dish did
// arrive, while a 500 means that it did not.
for (const { name, first, meanwhile, cart } of [
  { name: 'is in the cart already', first: { lose: true }, cart: ['4203 x1'] },
  { name: 'takes the choices made since', first: { lose: true }, meanwhile: 'More', cart: ['4203 x2'] },
  {
    name: 'never came in, though another one did',
    first: { status: 500 },
    meanwhile: 'elsewhere',
    cart: ['4202 x1', '4203 x1'],
  },
]) {
  test(`a dish added again after a lost reply ${name}`, async ({ page, sandbox }) => {
    const user = await sandbox.customer();
    const headers = { authorization: `Bearer ${user['auth-token']}` };
    await openAs(page, user, '/menu/4203');
    await choose(page, 'Mild');
    await sandbox.next({ path: '/orders/add', userId: user.id, ...first });
    await add(page).tap();
    await expect(page.getByText('Error', { exact: true })).toBeVisible();

    // The second attempt then asks for 2. The cart must hold 2 and not 1 + 2 = 3, so the retry has
    // to replace what the first attempt left.
    if (meanwhile === 'More') await page.getByRole('button', { name: 'More' }).tap();
    if (meanwhile === 'elsewhere') {
      const data = { status: 'local', restaurantId: 42, userId: user.id, menuData: [SAMBAL] };
      // Posts past the app, which therefore does not know of this cart. Finding a cart must not be
      // taken as proof that the first attempt came in: 4203 is still missing from it.
      await page.request.post('/v1/orders/add', { headers, data });
    }
    await add(page).tap();
    await expect(homeTab(page)).toBeVisible();
    // Asks the backend directly, so the result does not depend on what the app shows.
    const read = async (path: string) =>
      (await (await page.request.get(`/v1/orders/${path}`, { headers })).json()).data;
    const { id } = await read('checkLocalOrdeExist/42');
    const lines: OrderMenuLine[] = await read(`getCartMenuItems/${id}`);
    expect(lines.map(({ menuId, quantity }) => `${menuId} x${quantity}`)).toEqual(cart);
  });
}

test('a dish keeps its choices when it is loaded again or refused, and can be added to the existing cart', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer({ like: 8 });
  await openAs(page, user, '/menu/4203');
  await choose(page, 'Medium');
  await sandbox.change('dishes/4203', { userId: user.id, minCommissionedPrice: 12 });
  await reconnect(page);
  // The new price proves that the dish was loaded again; without this wait, the check of the
  // choice could run on the old data.
  await expect(page.getByText('RM 12.00')).toBeVisible();
  // The refusal sits in the body and no failing status is set, so the app has to read the body to
  // notice it.
  const refusal = { status: 'ERROR', message: 'This dish has just run out.' };
  await sandbox.next({ path: '/orders/update/local/menudata', userId: user.id, body: refusal });
  await add(page).tap();
  await expect(page.getByText(refusal.message)).toBeVisible();
  await expect(page.getByRole('radio', { name: 'Medium' })).toBeChecked();
  await add(page).tap();
  await expect(homeTab(page)).toBeVisible();
});

test('a dish that arrives late closes its own screen, not the one above it', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  await openAs(page, user, '/menu/4203');
  await choose(page, 'Mild');
  // One second leaves time to open another screen above this one before the reply comes.
  await sandbox.next({ path: '/orders/add', userId: user.id, delayMs: 1000 });
  await add(page).tap();
  await expect(page.getByLabel('Loading').first()).toBeVisible();
  await page.evaluate(() => window.__sandbox.openPush({ type: 'specific_restaurant', restaurantId: '50' }));
  await expect(add(page)).toBeHidden();
  // Covered screens stay in the page.
  await expect(page.getByText('ADD TO CART')).toHaveCount(0);
  // A single step back must lead Home. If the dish had closed the restaurant, or had stayed open
  // itself, this would end somewhere else.
  await page.getByRole('button', { name: 'Back' }).tap();
  await expect(homeTab(page)).toBeVisible();
});

test('a dish that takes long to arrive can be left, and is told of once it is there', async ({
  page,
  sandbox,
}) => {
  // Installed before the app opens so that its timers run on this clock, and five seconds can pass
  // at once further down.
  await page.clock.install();
  await openAs(page, await sandbox.customer(), '/restaurant/42');
  await page.getByRole('button', { name: 'Nasi Lemak Ayam Goreng' }).first().tap();
  await choose(page, 'Coconut Rice', 'Prawn Sambal', 'Stir-fried Kangkung');
  // Returns the function that releases the reply. Holding it back, with no fixed delay, guarantees
  // that the screen has been left before the dish arrives.
  const letThrough = await holdReply(page, '/orders/add');
  await add(page).tap();
  await expect(page.getByRole('dialog', { name: 'Loading' })).toBeVisible();
  await page.clock.runFor(5000);
  await press(page, 'Go Back');
  await expect(add(page)).toBeHidden();
  letThrough();
  await expectToast(page, 'Added to your cart');
  await expect(page.getByRole('heading', { name: 'Warung Mak Timah' })).toBeVisible();
});

test('a dish from a shared link is shared on with the price that customers pay', async ({
  page,
  sandbox,
}) => {
  await openAs(page, await sandbox.customer(), '/menu/4204');
  await expect(page.getByText('RM 10.90')).toBeVisible();
  await page.getByRole('button', { name: 'Share' }).tap();
  await expect(page.getByText('Starting from RM 10.90')).toBeVisible();
});

test('a report is thanked for only once it is accepted', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  await openAs(page, user, '/menu/4203');
  await expect(add(page)).toBeVisible();
  const report = async () => {
    await page.getByRole('button', { name: 'Report', exact: true }).tap();
    await page.getByText('Other Issues').tap();
    await page.getByRole('button', { name: 'Report Issue' }).tap();
  };
  const thanks = page.getByText('Report submitted successfully.');
  const path = '/settings/reports/menuitem';

  await sandbox.next({ path, userId: user.id, body: { status: 'ERROR' } });
  await report();
  // Waits until the refused report has been sent, since the thanks are hidden before that as well.
  await expect.poll(async () => (await sandbox.requests(user.id, path)).length).toBe(1);
  await expect(thanks).toBeHidden();
  await report();
  await expect(thanks).toBeVisible();
  // Skips the first request, which was refused, and looks at the second.
  const [, accepted] = await sandbox.requests(user.id, path);
  expect(accepted).toMatchObject({ body: { userId: user.id, reason: 'other', menuId: 4203 } });
});
