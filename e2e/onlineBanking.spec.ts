/*
 * Plays top-ups by online banking through the app and checks what the customer is told, where they
 * end up and what the wallet holds. A shared helper goes from the top-up form to the bank's page,
 * which runs in an iframe, and the tests then pick an outcome there: approval, refusal, delay,
 * silence or a broken page. A second helper builds on the first and leaves the app still looking
 * for a payment. The last test opens the bank list directly instead.
 */
import type { Page } from '@playwright/test';
import { expect, openAbove, openAs, openScreen, press, type Sandbox, test } from './sandbox';

test.use({ hasTouch: true });

const bank = (page: Page) => page.frameLocator('iframe');

/** Tops up the wallet by RM 50.00, up to the bank's page. */
async function openBank(page: Page) {
  await openScreen(page, 'Topup');
  await page.getByRole('radio', { name: 'RM 50.00' }).tap();
  await press(page, 'CONTINUE');
  await page.getByRole('button', { name: 'Online Banking' }).tap();
  await page.getByRole('radio', { name: 'Sunrise Bank' }).tap();
  await press(page, 'Pay with Sunrise Bank');
  // The amount inside the frame shows that the bank's page has loaded with this payment, so
  // callers can use its buttons at once.
  await expect(bank(page).getByText('RM 50.00')).toBeVisible();
}

test('each top-up at a bank fills the wallet and leads there', async ({ page, sandbox }) => {
  await openAs(page, await sandbox.customer({ like: 7 }));
  // The balances add up over the rounds: RM 50.00 becomes 100.00 after the first approval and
  // 150.00 after the second. Object.entries keeps this order; with the entries swapped, the first
  // round would expect 150.00 too early.
  const topUps = { Approve: 'RM 100.00', 'Approve with a JSON return': 'RM 150.00' };
  for (const [approve, balance] of Object.entries(topUps)) {
    await openBank(page);
    // Without exact, 'Approve' would also match the longer button names that begin with it, and a
    // tap on several matches fails.
    await bank(page).getByRole('button', { name: approve, exact: true }).tap();
    await expect(page.getByText('Payment Successful')).toBeVisible();
    await expect(page.getByText('SRB0101')).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(page.getByRole('heading', { name: 'VuzezuZed' })).toBeVisible();
    await expect(page.getByText(balance).last()).toBeVisible();
  }
  // One step back in the browser's history has to be enough after two payments, so neither a bank
  // page nor a receipt may stay behind in it.
  await page.goBack();
  await expect(page.getByText('More Services')).toBeVisible();
});

test('a declined payment leaves the wallet and the form as they were', async ({ page, sandbox }) => {
  await openAs(page, await sandbox.customer({ walletBalance: 7 }));
  await openBank(page);
  await bank(page).getByRole('button', { name: 'Decline' }).tap();
  await expect(page.getByText('Payment Failed')).toBeVisible();
  await press(page, 'Try Again');
  // The form comes back with the chosen 50, and the wallet keeps its RM 7.00; a credited payment
  // would make it RM 57.00.
  await expect(page.getByLabel('Amount')).toHaveValue('50');
  await expect(page.getByText('RM 7.00').last()).toBeVisible();
});

test('a payment that the bank has not decided yet is neither paid nor failed', async ({ page, sandbox }) => {
  await openAs(page, await sandbox.customer());
  await openBank(page);
  await bank(page).getByRole('button', { name: 'Wait for a second approval' }).tap();
  await expect(page.getByText('Payment Pending')).toBeVisible();
  const text =
    'Your bank has not confirmed it yet. If you approved it, your order will still be processed automatically.';
  await expect(page.getByText(text)).toBeVisible();
  await press(page, 'View Orders');
  await expect(page.getByRole('heading', { name: 'VuzezuZed' })).toBeVisible();
});

test('the receipt of a pending payment closes once the bank has approved it', async ({ page, sandbox }) => {
  await openAs(page, await sandbox.customer());
  await openBank(page);
  // nth counts from zero, so this is the second definition on the bank's page. It is read before
  // the tap, which takes the app on to the receipt.
  const orderNo = await bank(page).getByRole('definition').nth(1).textContent();
  await bank(page).getByRole('button', { name: 'Approve in 20 seconds' }).tap();
  await expect(page.getByText('Payment Pending')).toBeVisible();
  // Marks the order as paid directly, so the test need not sit out the 20 seconds in the button's
  // name.
  await sandbox.change(`temporaryOrders/${orderNo}`, { status: 'paid' });
  await expect(page.getByText('Your payment of RM 50.00 for your top-up is confirmed.')).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByRole('heading', { name: 'VuzezuZed' })).toBeVisible();
  await expect(page.getByText('RM 50.00').last()).toBeVisible();
});

test('leaving a bank that does not answer asks first, then another one can be chosen until it is paid', async ({
  page,
  sandbox,
}) => {
  await openAs(page, await sandbox.customer());
  await openBank(page);
  await bank(page).getByRole('button', { name: 'No answer' }).tap();
  await press(page, 'Back');
  await expect(page.getByText('Payment In Progress')).toBeVisible();
  await press(page, 'Stay');
  await expect(bank(page).getByText('Please wait...')).toBeVisible();
  // The phone's own button.
  await page.keyboard.press('Escape');
  await press(page, 'Go Back');
  await page.getByRole('radio', { name: 'Harbour Savings' }).tap();
  await press(page, 'Pay with Harbour Savings');
  await expect(bank(page).getByRole('heading', { name: 'Harbour Savings' })).toBeVisible();
  await bank(page).getByRole('button', { name: 'Approve without an answer' }).tap();
  await press(page, 'Back');
  await press(page, 'Go Back');
  await expect(page.getByText('Your payment of RM 50.00 for your top-up is confirmed.')).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByRole('heading', { name: 'VuzezuZed' })).toBeVisible();
});

/** Comes back from a bank that has approved without an answer, and the app looks for the payment. */
async function leaveBankUnanswered(page: Page, sandbox: Sandbox) {
  const user = await sandbox.customer();
  await openAs(page, user);
  await openBank(page);
  await bank(page).getByRole('button', { name: 'Approve without an answer' }).tap();
  await expect(bank(page).getByText('Please wait...')).toBeVisible();
  const path = '/payments/wallet/getWalletAmount';
  // Has to be in place before Back, as leaving the bank starts the search. Nine answers held for
  // 1.5 s each stretch it to 13.5 s if they come one by one, which gives callers time to move
  // elsewhere.
  await sandbox.next({ path, userId: user.id, delayMs: 1500, times: 9 });
  await press(page, 'Back');
  await press(page, 'Go Back');
  await expect.poll(() => sandbox.requests(user.id, path).then((all) => all.length)).toBeGreaterThan(1);
  return { path, told: page.getByText('Your payment of RM 50.00 for your top-up is confirmed.') };
}

test('who goes Home while the app still looks for the payment hears of it once', async ({
  page,
  sandbox,
}) => {
  const { path, told } = await leaveBankUnanswered(page, sandbox);
  // Registered before leaving, so that no request slips by. Awaiting its response further down
  // gives the app the chance to announce the payment a second time; after the one OK, another
  // notice would fail the toBeHidden check.
  const look = page.waitForRequest((request) => request.url().endsWith(path));
  await press(page, 'Back');
  await press(page, 'Back');
  await expect(told.first()).toBeVisible();
  await (await look).response();
  await press(page, 'OK');
  await expect(told).toBeHidden();
});

test('a page opened while the app still looks for the payment stays', async ({ page, sandbox }) => {
  const { told } = await leaveBankUnanswered(page, sandbox);
  // The confirmation has to appear over the voucher page without closing it, and Back from there
  // must not return to the finished top-up.
  await openAbove(page, 'RedeemVoucher');
  await expect(told).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByText('Enter Voucher Code')).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByRole('heading', { name: 'VuzezuZed' })).toBeVisible();
});

test('when a page of the bank fails, nobody is told that they have not paid', async ({ page, sandbox }) => {
  await openAs(page, await sandbox.customer());
  await openBank(page);
  await page.evaluate(() => Object.assign(window.__sandbox, { pageFails: true }));
  // Evaluating on the frame's body makes location the iframe's own, so the bank's page reloads and
  // not the app. The flag is set first, for the reload to fail.
  await bank(page)
    .locator('body')
    .evaluate(() => location.reload());
  await expect(page.getByText('Payment Interrupted')).toBeVisible();
  await expect(page.getByText('If you approved it')).toBeVisible();
});

test('banks are found by their full names, and an offline one cannot be chosen', async ({
  page,
  sandbox,
}) => {
  await openAs(page, await sandbox.customer());
  await openScreen(page, 'FpxBankSelection', {
    sellerOrderNo: '1',
    amount: 12.5,
    buyerName: '',
    buyerEmail: '',
    productDesc: '',
    callbackRoute: 'FpxPaymentReceipt',
    confirmParams: { orderType: 'food' },
  });
  await expect(page.getByText('RM 12.5', { exact: true })).toBeVisible();
  await expect(page.getByRole('radio', { name: 'Rainforest Bank (Offline)' })).toBeDisabled();
  const search = page.getByLabel('Search your bank...');
  // The letters 'hbb' do not occur in a row in the label Hornbill Bank, so the search must look at
  // more than the text shown.
  await search.fill('hbb');
  await expect(page.getByText('1 bank available')).toBeVisible();
  await page.getByRole('radio', { name: 'Hornbill Bank' }).tap();
  // A search without results must not drop the choice made before: the pay button still names
  // Hornbill Bank.
  await search.fill('nowhere');
  await expect(page.getByText('No banks match "nowhere". Try a different search term.')).toBeVisible();
  await press(page, 'Pay with Hornbill Bank');
  // The temporary order does not exist.
  await expect(page.getByText('Payment Initiation Failed')).toBeVisible();
});
