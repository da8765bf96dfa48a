import type { Page } from '@playwright/test';
import { expect, homeTab, openAs, test } from './sandbox';

const add = (page: Page) => page.getByRole('button', { name: 'ADD TO CART' });
const choose = async (page: Page, ...names: string[]) => {
  for (const name of names) await page.getByText(name, { exact: true }).click();
};

test('a dish comes into the cart once, however fast the taps and slow the network', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer();
  await openAs(page, user, '/menu/4202');
  await choose(page, 'Coconut Rice', 'Prawn Sambal');
  await expect(add(page)).toBeDisabled();
  await choose(page, 'Squid Sambal', 'Stir-fried Kangkung', 'Extra Cucumber', 'Fried Egg');
  await page.getByRole('button', { name: 'More' }).click();
  await page.getByLabel('Note to Restaurant (Optional)').last().fill('Less spicy');

  await sandbox.next({ path: '/orders/checkLocalOrdeExist/42', userId: user.id, delayMs: 300 });
  await sandbox.next({ path: '/orders/add', userId: user.id, delayMs: 600 });
  await add(page).dblclick();
  await expect(homeTab(page)).toBeVisible();
  const sent = await sandbox.requests(user.id, '/orders/add');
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
  await openAs(page, await sandbox.customer(), '/restaurant/42');
  for (const total of ['17.40', '31.30']) {
    await page.getByRole('button', { name: 'Nasi Lemak Ayam Goreng' }).first().click();
    await choose(page, 'Coconut Rice', 'Prawn Sambal', 'Stir-fried Kangkung');
    await add(page).click();
    await expect(page.getByRole('button', { name: `RM ${total} - CHECKOUT` })).toBeVisible();
  }
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('button', { name: 'Orders' })).toContainText('1');
});

test('a dish whose reply got lost is not added again by the second attempt', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  await openAs(page, user, '/menu/4203');
  await choose(page, 'Mild');
  await sandbox.next({ path: '/orders/add', userId: user.id, lose: true });
  await add(page).click();
  await expect(page.getByText('Please check your internet connection.')).toBeVisible();
  await add(page).click();
  await expect(homeTab(page)).toBeVisible();
  const sent = await sandbox.requests(user.id);
  expect(sent.filter(({ path }) => /^\/orders\/(add|update)/.test(path))).toHaveLength(1);
});

test('a refused dish stays as it was chosen, and joins the cart that there is', async ({ page, sandbox }) => {
  const user = await sandbox.customer({ like: 8 });
  await openAs(page, user, '/menu/4203');
  await choose(page, 'Medium');
  const refusal = { status: 'ERROR', message: 'This dish has just run out.' };
  await sandbox.next({ path: '/orders/update/local/menudata', userId: user.id, body: refusal });
  await add(page).click();
  await expect(page.getByText(refusal.message)).toBeVisible();
  await expect(page.getByRole('radio', { name: 'Medium' })).toBeChecked();
  await add(page).click();
  await expect(homeTab(page)).toBeVisible();
});

test('a dish that arrives late closes its own screen, not the one above it', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  await openAs(page, user, '/menu/4203');
  await choose(page, 'Mild');
  await sandbox.next({ path: '/orders/add', userId: user.id, delayMs: 1000 });
  await add(page).click();
  await expect(page.getByLabel('Loading').first()).toBeVisible();
  await page.evaluate(() => window.__sandbox.openPush({ type: 'specific_restaurant', restaurantId: '50' }));
  await expect(add(page)).toBeHidden();
  // Screens beneath another one stay in the page.
  await expect(page.getByText('ADD TO CART')).toHaveCount(0);
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(homeTab(page)).toBeVisible();
});

test('only an accepted report is thanked for', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  await openAs(page, user, '/menu/4203');
  await expect(add(page)).toBeVisible();
  const report = async () => {
    await page.getByRole('button', { name: 'Report', exact: true }).click();
    await page.getByText('Other Issues').click();
    await page.getByRole('button', { name: 'Report Issue' }).click();
  };
  const thanks = page.getByText('Report submitted successfully.');
  const path = '/settings/reports/menuitem';

  await sandbox.next({ path, userId: user.id, body: { status: 'ERROR' } });
  await report();
  await expect.poll(async () => (await sandbox.requests(user.id, path)).length).toBe(1);
  await expect(thanks).toBeHidden();
  await report();
  await expect(thanks).toBeVisible();
  const [, accepted] = await sandbox.requests(user.id, path);
  expect(accepted).toMatchObject({ body: { userId: user.id, reason: 'other', menuId: 4203 } });
});
