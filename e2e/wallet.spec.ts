import type { Page } from '@playwright/test';
import { button, expect, homeTab, openAs, openAsGuest, openScreen, press, test } from './sandbox';

const AMOUNT = '/payments/wallet/getWalletAmount';
const LOGS = '/payments/transctionsLogs/getTransctionLogsByUserId/10/1';

// Dates must be the backend's, wherever the phone is.
test.use({ hasTouch: true, timezoneId: 'Pacific/Auckland' });

const openWallet = (page: Page) => button(page, 'Wallet').tap();

test('a changed balance shows on every screen at once, with its transaction', async ({ page, sandbox }) => {
  const user = await sandbox.customer({ like: 7 });
  await openAs(page, user);
  await openWallet(page);
  await expect(page.getByText('RM 50.00')).toHaveCount(2);
  await button(page, 'View All').tap();
  const rows = page.getByText(/^[+-] RM/);
  await expect(page.getByText('Zavito Express')).toBeVisible();
  const before = await rows.count();

  await sandbox.change(`customers/${user.id}`, { walletBalance: 12.5 });
  await sandbox.emit(user.id, { event_name: 'ON_WALLET_UPDATE', userId: user.id, walletBalance: 12.5 });
  await expect(page.getByText('- RM 37.50').last()).toBeVisible();
  // The tab below still shows five.
  expect(await rows.count()).toBe(before + 1);
  await button(page, 'Back').tap();
  await expect(page.getByText('- RM 37.50')).toBeVisible();
  await expect(page.getByText('RM 12.50')).toHaveCount(2);
});

test('a late reply does not bring an old balance back', async ({ page, sandbox }) => {
  const user = await sandbox.customer({ like: 7 });
  await openAs(page, user);
  await sandbox.next({ path: AMOUNT, userId: user.id, delayMs: 1500 });
  const answered = page.waitForResponse(/getWalletAmount/);
  await openWallet(page);
  await expect.poll(() => sandbox.requests(user.id, AMOUNT)).toHaveLength(1);
  await sandbox.change(`customers/${user.id}`, { walletBalance: 80 });
  await sandbox.emit(user.id, { event_name: 'ON_WALLET_UPDATE', userId: user.id, walletBalance: 80 });
  await expect(page.getByText('RM 80.00')).toHaveCount(2);
  await answered;
  await expect(page.getByText('Lorong Kopi')).toBeVisible();
  await expect(page.getByText('RM 80.00')).toHaveCount(2);
});

test('the history shows two weeks and can be narrowed to what went out', async ({ page, sandbox }) => {
  const user = await sandbox.customer({ like: 7 });
  await openAs(page, user);
  await openScreen(page, 'Transactions');
  await expect(page.getByText('+ RM 20.00')).toBeVisible();
  await button(page, 'All Status').tap();
  await page.getByRole('radio', { name: 'Money Out' }).tap();
  await expect(page.getByText('+ RM 20.00')).toBeHidden();
  await expect(page.getByText('- RM 27.00')).toBeVisible();

  const day = (daysAgo: number) => {
    const date = new Date(Date.now() - daysAgo * 24 * 60 * 60_000);
    return date.toLocaleDateString('en-CA', { timeZone: 'Pacific/Auckland' });
  };
  const search = { user_id: user.id, start_date: day(14), end_date: day(0), payment_method_id: 3 };
  const bodies = (await sandbox.requests(user.id, LOGS)).map(({ body }) => body);
  expect(bodies).toEqual([
    { ...search, transaction_type: 'all' },
    { ...search, transaction_type: 'debit' },
  ]);
});

test('transactions that stay open overnight show the new day too', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  await page.clock.install({ time: '2027-03-05T12:00:00Z' });
  await openAs(page, user);
  await openScreen(page, 'Transactions');
  const searches = async () =>
    (await sandbox.requests(user.id, LOGS)).map(({ body }) => Object.values(body).slice(1, 3));
  await expect.poll(searches).toEqual([['2027-02-20', '2027-03-06']]);
  await page.clock.fastForward('24:00:00');
  await expect.poll(searches).toContainEqual(['2027-02-21', '2027-03-07']);
  await press(page, '21/02/27 - 07/03/27');
  await expect(page.getByRole('heading', { name: 'Feb 21, 2027 - Mar 07, 2027' })).toBeVisible();
});

for (const [what, title, facts] of [
  [
    'a dish that had run out',
    'Sakura Lane Sushi',
    ["We've processed a partial refund for the removed item", 'Amount RefundedRM 19.00', 'Prawn Tempura'],
  ],
  ['a parcel', 'Zavito Express', ['Daniel Chong', 'Rider TipRM 2.00', 'Total PaymentRM 13.33']],
] as const) {
  test(`a transaction opens what it was for: ${what}`, async ({ page, sandbox }) => {
    await openAs(page, await sandbox.customer({ like: 7 }));
    await openScreen(page, 'Transactions');
    await page.getByRole('button', { name: title }).tap();
    await expect(page.getByRole('heading', { name: 'Transaction Details' })).toBeVisible();
    for (const fact of facts) await expect(page.locator('body')).toContainText(fact);
  });
}

test('a wallet that cannot be loaded keeps its last balance and says so', async ({ page, sandbox }) => {
  const user = await sandbox.customer({ like: 7 });
  await sandbox.next({ path: AMOUNT, userId: user.id, status: 500, times: 3 });
  await openAs(page, user);
  await openWallet(page);
  await expect(page.getByText('Failed to load transaction history')).toBeVisible();
  await expect(page.getByText("You haven't made any transactions yet")).toBeHidden();
  await expect(page.getByText('RM 50.00')).toHaveCount(2);
  await button(page, 'Tap to retry').tap();
  await expect(page.getByText('Lorong Kopi')).toBeVisible();
});

test('a guest who comes to the wallet is asked to sign in before anything is paid', async ({ page }) => {
  await openAsGuest(page);
  for (const name of ['Top Up', /^Redeem Voucher/, 'Games PIN']) {
    await openScreen(page, 'Main', { screen: 'Wallet' });
    await button(page, name).tap();
    await expect(page.getByRole('heading', { name: 'Login Your Account' })).toBeVisible();
    await page.goBack();
    await expect(homeTab(page)).toBeVisible();
  }
});
