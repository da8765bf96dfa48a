/*
 * Tops up the wallet and redeems vouchers through the page, then compares what the customer sees
 * with the requests that the sandbox recorded. `openTopup` leads to a chosen amount and `payBy`
 * from there to a payment method, after which the test decides how the payment ends. INTENT starts
 * a payment and CREDIT adds the paid sum to the wallet, so their counts for a user show whether
 * something was paid or sent twice. A reply that is to fail or to wait has to be arranged before
 * the payment begins.
 */
import type { Page } from '@playwright/test';
import type { User } from '@/core/store/records';
import {
  closeSheet,
  expect,
  holdReply,
  homeTab,
  openAbove,
  openAs,
  openScreen,
  press,
  sendHeld,
  test,
} from './sandbox';

const CREDIT = '/payments/transctionsLogs/create';
const INTENT = '/payments/stripe/createPaymentIntentsForCards';
const notPaid = 'Payment failed or canceled';

test.use({ hasTouch: true });

/**
 * Leaves the page on the top-up screen with the amount chosen. `amount` is the full label of a
 * radio button, so it has to be written as the page writes it.
 */
async function openTopup(page: Page, user: User, amount = 'RM 20.00') {
  await openAs(page, user);
  await openScreen(page, 'Topup');
  await page.getByRole('radio', { name: amount }).tap();
}

/**
 * Expects the top-up screen in front with a valid amount, and stops at the chosen method without
 * paying. If CONTINUE brings a question about an earlier payment instead, the method is not there
 * and the tap fails.
 */
async function payBy(page: Page, method: string) {
  await press(page, 'CONTINUE');
  await page.getByRole('button', { name: method }).tap();
}

test('a top-up by card shows the new balance on every screen', async ({ page, sandbox }) => {
  const user = await sandbox.customer({ like: 7 });
  await openTopup(page, user);
  await page.getByLabel('Amount').fill('10 99');
  await expect(page.getByText('Please enter an amount such as 10.50')).toBeVisible();
  // A comma counts as the decimal point, so 10,99 is sent as 10.99, while the gap in 10 99 is
  // refused.
  await page.getByLabel('Amount').fill('10,99');
  await sendHeld(page.getByLabel('Amount'), INTENT, () => payBy(page, 'Credit or Debit Card'));
  await press(page, 'Pay');
  await expect(page.getByText('Amount topup successfully in your account.')).toBeVisible();
  await expect(homeTab(page)).toBeVisible();
  // The customer starts with RM 50.00, and 50.00 + 10.99 makes 60.99.
  await expect(page.getByText('RM 60.99')).toBeVisible();
  const paid = { amount: 10.99, paymentMethod: 'stripe', paymentKey: expect.stringMatching('pi_') };
  // A list in `toMatchObject` must also match in length, so this proves a single credit besides
  // its contents.
  expect(await sandbox.requests(user.id, CREDIT)).toMatchObject([{ body: paid }]);
});

// Makes two tests, one for each button that ends the payment sheet without paying.
for (const ending of ['Decline', 'Close']) {
  test(`"${ending}" in the payment sheet charges nothing and keeps the amount`, async ({ page, sandbox }) => {
    const user = await sandbox.customer();
    await openTopup(page, user);
    await payBy(page, 'Google Pay');
    await press(page, ending);
    await expect(page.getByText(notPaid)).toBeVisible();
    // The field holds the bare number, although the radio button says RM 20.00.
    await expect(page.getByLabel('Amount')).toHaveValue('20');
    expect(await sandbox.requests(user.id, CREDIT)).toEqual([]);
  });
}

test('a top-up whose answer got lost is found later, and neither paid nor sent again', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer({ walletBalance: 1.5 });
  await openTopup(page, user);
  await payBy(page, 'Credit or Debit Card');
  await press(page, 'Lose the reply');
  const question = 'You have already paid RM 20.00 for your top-up, but the purchase was not confirmed.';
  await expect(page.getByText(question)).toBeVisible();
  // The payment may have been credited already, so paying a second time is not offered while that
  // is unknown.
  await expect(page.getByRole('button', { name: 'PAY AGAIN' })).toBeHidden();

  await closeSheet(page);
  // The same button now finds the earlier top-up instead of starting a payment: 1.50 + 20.00 makes
  // 21.50.
  await press(page, 'CONTINUE');
  await expect(page.getByText('Amount topup successfully in your account.')).toBeVisible();
  await expect(page.getByText('RM 21.50').last()).toBeVisible();

  // One credit and one intent in total show that the second CONTINUE neither repeated the credit
  // nor started another payment.
  expect(await sandbox.requests(user.id, CREDIT)).toHaveLength(1);
  expect(await sandbox.requests(user.id, INTENT)).toHaveLength(1);
});

test('who wants to pay again does so as usual', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  await openTopup(page, user);
  // Has to be set before the payment, since it applies to the next credit request of this user.
  // The card is charged, but the credit fails.
  await sandbox.next({ path: CREDIT, userId: user.id, status: 500 });
  await payBy(page, 'Credit or Debit Card');
  await press(page, 'Pay');
  await closeSheet(page);
  await press(page, 'CONTINUE');
  await press(page, 'PAY AGAIN');
  await page.getByRole('button', { name: 'Google Pay' }).tap();
  await press(page, 'Pay');
  await expect(page.getByText('Amount topup successfully in your account.')).toBeVisible();
  // One intent for the card and one for Google Pay: paying again really starts a second payment.
  expect(await sandbox.requests(user.id, INTENT)).toHaveLength(2);
  // The success message has to be gone before the screen is opened again, or it could be mistaken
  // for a result of the steps below.
  await expect(page.getByText('Amount topup successfully in your account.')).toHaveCount(0);
  await openScreen(page, 'Topup');
  // Another amount than the RM 20.00 still open from the first payment, so that the message below
  // can be told to speak of the old one.
  await page.getByRole('radio', { name: 'RM 10.00' }).tap();
  await press(page, 'CONTINUE');
  await press(page, 'FINISH IT');
  const confirmed =
    'Your payment of RM 20.00 for your top-up is confirmed. What this page shows is not paid yet.';
  await expect(page.getByText(confirmed)).toBeVisible();
  await press(page, 'OK');
  // Still two, so FINISH IT confirmed the first payment without starting a third.
  expect(await sandbox.requests(user.id, INTENT)).toHaveLength(2);
  await press(page, 'CONTINUE');
  await expect(page.getByRole('button', { name: 'Google Pay' })).toBeVisible();
  await expect(page.getByLabel('Amount')).toHaveValue('10');
});

test('a refunded payment says so, and is not taken again without a question', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  await openTopup(page, user);
  const message = 'Your payment has been refunded.';
  // An answer that arrives properly but carries an error. Unlike a lost reply it settles the
  // matter: the money went back.
  const refund = { status: 'ERROR', message, data: { code: 'REFUND_COMPLETED', message } };
  await sandbox.next({ path: CREDIT, userId: user.id, body: refund });
  await payBy(page, 'Credit or Debit Card');
  await press(page, 'Pay');
  await expect(page.getByText(message)).toBeVisible();
  await press(page, 'OK');
  // The method changes, yet the refusal is still remembered and shown before a new payment may
  // start.
  await payBy(page, 'Google Pay');
  await expect(page.getByText(`This was refused a moment ago: ${message}`)).toBeVisible();
  await press(page, 'TRY AGAIN');
  await press(page, 'Pay');
  await expect(page.getByText('Amount topup successfully in your account.')).toBeVisible();
});

test('a late answer to a top-up leaves the screens opened meanwhile alone', async ({ page, sandbox }) => {
  const user = await sandbox.customer({ walletBalance: 1.5 });
  await openTopup(page, user);
  // The hold must be in place before paying. `letThrough` releases the reply later, which makes
  // the order of the two screens certain instead of a matter of speed.
  const letThrough = await holdReply(page, CREDIT);
  await payBy(page, 'Credit or Debit Card');
  await press(page, 'Pay');
  // Shows that the credit is still being waited for when the other screen opens.
  await expect(page.getByRole('button', { name: 'CONTINUE' })).toHaveAttribute('aria-busy', 'true');
  await openAbove(page, 'RedeemVoucher');
  await expect(page.getByText('Enter Voucher Code')).toBeVisible();
  letThrough();
  await expect(page.getByText('Amount topup successfully in your account.')).toBeVisible();
  // Checked again after the success message, because that is the moment when a careless return to
  // Home would close this screen.
  await expect(page.getByText('Enter Voucher Code')).toBeVisible();
  await expect(page.getByText('RM 21.50').last()).toBeVisible();
});

test('a voucher is judged as it is typed or brought, and redeemed once', async ({ page, sandbox }) => {
  const user = await sandbox.customer({ like: 7 });
  await openAs(page, user);
  await openScreen(page, 'RedeemVoucher', { voucherCode: 'ABCD1234XY' });
  const redeem = page.getByRole('button', { name: 'Redeem', exact: true });
  // Nine characters, one short of the least allowed. With the ending added below there are twelve,
  // so the button works and the server gets to judge the code.
  await page.getByLabel('Voucher code').fill('used-1234');
  await expect(page.getByText('Voucher code must be between 10 and 20 characters')).toBeVisible();
  await expect(redeem).toBeDisabled();
  await page.getByLabel('Voucher code').fill('used-1234 xy');
  await redeem.tap();
  await expect(page.getByText('This voucher code has already been used.')).toBeVisible();
  // The same code that the screen was opened with, now in small letters: the case does not matter.
  await page.getByLabel('Voucher code').fill('abcd1234xy');
  await redeem.tap();
  await expect(page.getByText('RM 10.00 has been added to your VuzezuZed wallet')).toBeVisible();
  await expect(homeTab(page)).toBeVisible();
  await expect(page.getByText('RM 60.00')).toBeVisible();
});

/**
 * Ways to receive exactly RM 10.00 without a top-up. The sum equals the abandoned top-up below, so
 * a check that merely compared amounts would confuse them.
 */
const otherMoney = {
  'a voucher': async (page: Page) => {
    await openScreen(page, 'RedeemVoucher', { voucherCode: 'ABCD1234XY' });
    await press(page, 'Redeem');
  },
  'converted points': async (page: Page) => {
    await press(page, 'Wallet');
    await press(page, 'Convert');
    await page.getByRole('radio', { name: 'All' }).tap();
    await press(page, 'Convert 10000 pts → RM 10.00');
  },
};

for (const [name, receive] of Object.entries(otherMoney)) {
  test(`not taken for a top-up that was given up at the bank: ${name}`, async ({ page, sandbox }) => {
    const user = await sandbox.customer({ like: 7, rewardPoints: 10000 });
    await openTopup(page, user, 'RM 10.00');
    await payBy(page, 'Online Banking');
    await page.getByRole('radio', { name: 'Sunrise Bank' }).tap();
    await press(page, 'Pay with Sunrise Bank');
    await expect(page.frameLocator('iframe').getByText('RM 10.00')).toBeVisible();
    // Steps back from the bank's page, through the question that asks to confirm leaving, and out
    // of the screens beneath it. The payment stays unfinished.
    await press(page, 'Back');
    await press(page, 'Go Back');
    await press(page, 'Back');
    await press(page, 'Back');
    await receive(page);
    await expect(page.getByText('RM 10.00 has been added to your')).toBeVisible();
    await openScreen(page, 'Topup');
    await page.getByRole('radio', { name: 'RM 10.00' }).tap();
    await payBy(page, 'Credit or Debit Card');
    // The payment sheet opens directly. Had the other RM 10.00 been taken for the top-up, CONTINUE
    // would have reported a success instead of leading to the methods.
    await expect(page.getByRole('button', { name: 'Pay', exact: true })).toBeVisible();
  });
}
