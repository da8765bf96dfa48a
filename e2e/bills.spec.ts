/*
 * Drives the app in a browser through purchases of phone credit, data packages and game credit and
 * through bill payments. It compares what the screen shows with what the sandbox received or
 * stored. Many tests start from a sandbox customer at a provider's form, go through the review and
 * end at the wallet, a card or a bank. Replies that get lost, held back or altered have to be
 * arranged before the tap that sends the request. Requests are looked up by customer id, so a
 * count belongs to one test's customer.
 */
import type { Page } from '@playwright/test';
import type { User } from '@/core/store/records';
import {
  ask,
  button,
  expect,
  expectToast,
  holdReply,
  homeTab,
  nextPicture,
  notKnown,
  openAbove,
  openAs,
  openScreen,
  press,
  type Sandbox,
  sendHeld,
  shake,
  test,
} from './sandbox';

/**
 * The exact match keeps a longer name from matching, and `last()` settles on one element where the
 * same text stands on the page more than once, since a tap on several matches would fail.
 */
const product = (page: Page, name: string) => page.getByText(name, { exact: true }).last();

/**
 * Signs in a customer and taps a provider in the list. `fields` is spread after the defaults and
 * `kind` after the usual option, so a caller can override both: the game test replaces `rudTopup`
 * by `gameTopup` this way. The customer is returned because requests and records are looked up by
 * their id.
 */
async function openProvider(page: Page, sandbox: Sandbox, kind: object, name: string, fields: object = {}) {
  const user = await sandbox.customer({ walletBalance: 100, phoneNumber: '+60123456785', ...fields });
  await openAs(page, user);
  await openScreen(page, 'ChooseProvider', { option: 'rudTopup', type: 'topup', ...kind });
  await product(page, name).tap();
  return user;
}

const prepaid = { subType: 'prepaid' };

/**
 * Expects the review to be open already. Its "Confirm" leads to the payment methods, and choosing
 * the wallet there sends the purchase, so a reply that is to be lost must be set up before this is
 * called.
 */
async function payByWallet(page: Page) {
  await page.getByText('Confirm', { exact: true }).tap();
  await page.getByText('VuzezuZed').last().tap();
}

/** Newest first. */
const purchases = async (page: Page, user: User): Promise<{ id: number }[]> => {
  const path = '/payments/ota/my/transactions/getByUserId/50/1';
  // Asks for the records directly as the customer instead of reading them from the screen. That
  // gives a test the id of a purchase whose reply the app did not get.
  return (await ask(page.request, user, path, { user_id: user.id, status: 'all' })).data.records;
};

/**
 * The purchase requests that arrived for one customer. One whose reply was lost counts as well, so
 * the length tells a purchase that was found again (still 1) from one that was made again (2).
 */
const paid = (sandbox: Sandbox, userId: number) => sandbox.requests(userId, '/payments/ota/my/topup/bill');

test('credit for the own phone, paid from the wallet', async ({ page, sandbox }) => {
  const user = await openProvider(page, sandbox, prepaid, 'SUN MOBILE');
  const number = page.getByRole('textbox', { name: 'Prepaid Number' });
  // The stored number +60123456785 is shown in its local form, with 0 in place of +60.
  await expect(number).toHaveValue('0123456785');
  await number.tap();
  // Typing after the tap has to replace the prefilled number, not add to it: the value expected
  // next is the ten typed digits alone.
  await page.keyboard.type('0198765432');
  await expect(number).toHaveValue('0198765432');
  await number.selectText();
  // A foreign code is refused twice: by a hint at the field while typing, and by a message when
  // the customer goes on regardless. No amount is chosen yet either, so this also shows that the
  // number is checked before the amount.
  await page.keyboard.type('+65 8123 4567');
  await expect(page.getByText('Only numbers with +60 can be used here')).toBeVisible();
  await page.getByText('TOPUP NOW').tap();
  await expectToast(page, 'Please enter a valid phone number (10-12 digits)');
  await number.selectText();
  // Goes in as one piece, like a paste, instead of key by key. The two escapes are invisible marks
  // for text direction that can cling to a copied number. They have to go along with the spaces
  // and the hyphen, and +60 becomes 0.
  await page.keyboard.insertText('\u202a+60 12-345 6785\u202c');
  await expect(number).toHaveValue('0123456785');
  await page.getByText('TOPUP NOW').tap();
  await expectToast(page, 'Please enter a valid amount between RM 5.00 and RM 50.00');
  await page.getByText('RM10.00').tap();
  await page.getByText('TOPUP NOW').tap();
  // The review shows the number with its country code, while the request further down carries the
  // local form 0123456785.
  await expect(page.getByText('+60123456785')).toBeVisible();
  await sendHeld(number, '/payments/ota/my/topup/bill', () => payByWallet(page));
  await expectToast(page, 'Mobile credit topup successfully.');
  // 100.00 in the wallet less 10.00 credit and 0.50 fee leaves 89.50.
  await expect(page.getByText('RM 89.50')).toBeVisible();
  // Compares the entire list, so a second request or an additional field would fail here. `amount`
  // includes the fee: 10 + 0.5 = 10.5.
  expect((await paid(sandbox, user.id)).map(({ body }) => body)).toEqual([
    {
      userId: user.id,
      amount: 10.5,
      convenienceFee: 0.5,
      providerCode: 'CR1',
      phoneNumber: '0123456785',
      paymentTypeId: 3,
      paymentTypeName: 'vuzezuzed',
    },
  ]);

  await page.getByText('History', { exact: true }).tap();
  await page.getByText('PREPAID TOPUP').tap();
  // An exact match heeds upper and lower case, so the small first letter matters: the history
  // spells the method differently from the list of payment methods.
  await expect(page.getByText('vuzezuZed', { exact: true })).toBeVisible();
});

test('credit for a phone abroad, whose number is pasted with its code', async ({ page, sandbox }) => {
  await openAs(page, await sandbox.customer());
  await openScreen(page, 'ChooseCountry', { option: 'rudTopup', type: 'topup', subType: 'prepaid' });
  await page.getByText('Indonesia').tap();
  const number = page.getByRole('textbox', { name: 'Prepaid Number' });
  // Both the country code 62 and the 0 that is dialled inside the country have to be dropped, or
  // the number would carry them twice. What remains, 81234567890, is joined to +62 again in the
  // review.
  await number.fill('62 0812-3456-7890');
  await expect(number).toHaveValue('81234567890');
  await page.getByText('IDR 36,000').tap();
  await page.getByText('TOPUP NOW').tap();
  await expect(page.getByText('+6281234567890')).toBeVisible();
});

/**
 * Buys RM10.00 of credit while the reply is lost: the sandbox has the purchase, but the app cannot
 * know. The form stays open with its number and amount, so a caller goes on with "TOPUP NOW"
 * straight away.
 */
async function buyUnanswered(page: Page, sandbox: Sandbox) {
  const user = await openProvider(page, sandbox, prepaid, 'SUN MOBILE');
  // Applies to the next purchase request of this customer, so it has to stand before the payment.
  await sandbox.next({ path: '/payments/ota/my/topup/bill', userId: user.id, lose: true });
  await page.getByText('RM10.00').tap();
  await page.getByText('TOPUP NOW').tap();
  await payByWallet(page);
  await expectToast(page, `${notKnown} Please look at the history in your wallet before you try again.`);
  return user;
}

test('a purchase whose answer got lost is found, not made again', async ({ page, sandbox }) => {
  const user = await buyUnanswered(page, sandbox);
  // No payment follows this tap. The app has to recognise the earlier purchase and report its
  // success at once, which is why one request is expected at the end.
  await page.getByText('TOPUP NOW').tap();
  await expectToast(page, 'Mobile credit topup successfully.');
  expect(await paid(sandbox, user.id)).toHaveLength(1);
});

test('credit for a phone abroad is not bought twice when the exchange rate moves', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer({ walletBalance: 100 });
  await openAs(page, user);
  await openScreen(page, 'ChooseCountry', { option: 'rudTopup', type: 'topup', subType: 'prepaid' });
  // Goes from the list of countries to the review. It runs twice with the same number, and the
  // second run differs in the credit's label alone.
  const order = async (credit: string) => {
    await page.getByText('Indonesia').last().tap();
    await page.getByRole('textbox', { name: 'Prepaid Number' }).fill('81234567890');
    await page.getByText(credit).tap();
    await page.getByText('TOPUP NOW').tap();
  };
  await order('IDR 36,000');
  await sandbox.next({ path: '/payments/ota/my/topup/bill', userId: user.id, lose: true });
  await payByWallet(page);
  await expectToast(page, notKnown);
  await press(page, 'Back');
  // Rewrites the product details on their way to the page, as if the rate had moved: "36,000"
  // becomes "37,000" and "36000" becomes "37000", with `$1` keeping the comma if there was one. It
  // has to be in place before the country is opened again, as the details are loaded then.
  await page.route('**/topup/product/details', async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: (await response.text()).replace(/36(,?)000/g, '37$1000') });
  });
  await order('IDR 37,000');
  // Success comes without another payment: the purchase at the old rate is recognised although the
  // credit is now labelled IDR 37,000.
  await expectToast(page, 'Mobile credit topup successfully.');
  expect(await paid(sandbox, user.id)).toHaveLength(1);
});

test('hours later the customer hears of it, and can buy the same once more', async ({ page, sandbox }) => {
  const user = await buyUnanswered(page, sandbox);
  // Sets the page's date two hours ahead (2 × 3,600,000 ms) while its timers keep running.
  await page.clock.setFixedTime(Date.now() + 2 * 3_600_000);
  await page.getByText('TOPUP NOW').tap();
  // After that time the same form may well be meant as a new order. The app therefore tells of the
  // earlier purchase and leaves the choice to the customer, and the next "TOPUP NOW" goes through
  // the review again, which makes two requests.
  await expect(
    page.getByText('is confirmed. Please continue only if you want the same again.'),
  ).toBeVisible();
  await page.getByText('OK', { exact: true }).tap();
  await page.getByText('TOPUP NOW').tap();
  await payByWallet(page);
  await expectToast(page, 'Mobile credit topup successfully.');
  expect(await paid(sandbox, user.id)).toHaveLength(2);
});

test('a purchase whose answer got lost cannot arrive any more once it was turned down', async ({
  page,
  sandbox,
}) => {
  const user = await buyUnanswered(page, sandbox);
  // The newest record comes first, so this is the purchase whose reply was lost. Once it is
  // refunded, nothing is left to wait for, and "TOPUP NOW" has to lead to a new payment.
  const [bought] = await purchases(page, user);
  await sandbox.change(`billingTransactions/${bought.id}`, { status: 'REFUNDED' });
  await page.getByText('TOPUP NOW').tap();
  await payByWallet(page);
  await expectToast(page, 'Mobile credit topup successfully.');
  expect(await paid(sandbox, user.id)).toHaveLength(2);
});

test('a refunded purchase whose answer got lost is not taken for the next one', async ({ page, sandbox }) => {
  const user = await openProvider(page, sandbox, prepaid, 'SUN MOBILE');
  // The name of the button decides how the card payment ends: "Lose the reply" hides the outcome
  // from the app, "Pay" completes it. The match is exact because a name is otherwise found inside
  // longer ones too.
  const buyByCard = async (ending: string) => {
    await page.getByText('TOPUP NOW').tap();
    await page.getByText('Confirm', { exact: true }).tap();
    await page.getByText('Credit or Debit Card').last().tap();
    await page.getByRole('button', { name: ending, exact: true }).tap();
  };
  await page.getByText('RM10.00').tap();
  await buyByCard('Lose the reply');
  await expect(page.getByText('RM 10.50 for Sun Mobile (+60123456785)')).toBeVisible();
  await page.goBack();
  const [bought] = await purchases(page, user);
  await sandbox.change(`billingTransactions/${bought.id}`, { status: 'REFUNDED' });
  await buyByCard('Pay');
  await expectToast(page, 'Mobile credit topup successfully.');
  // The refunded purchase and the new one. If the app had taken the refunded one for its answer,
  // there would be a single record.
  expect(await purchases(page, user)).toHaveLength(2);
});

test('what was changed while the balance was asked for is not reviewed', async ({ page, sandbox }) => {
  await openProvider(page, sandbox, prepaid, 'SUN MOBILE');
  // Keeps the balance check unanswered, so that the amount can be changed from RM5.00 to RM30.00
  // between the tap and the answer. That answer belongs to the old amount and must not open the
  // review.
  const letThrough = await holdReply(page, '/payments/ota/my/checkbalance');
  await page.getByText('RM5.00').tap();
  // The wait starts before the tap, so the reply cannot slip past unseen.
  const answered = page.waitForResponse(/checkbalance/);
  await page.getByText('TOPUP NOW').tap();
  await page.getByText('RM30.00').tap();
  letThrough();
  await answered;
  // By the time of this reply the app has dealt with the one before.
  await page.evaluate(() => fetch('/json'));
  await expect(page.getByText('REVIEW ORDER')).toBeHidden();
  await page.getByText('TOPUP NOW').tap();
  await expect(page.getByText('REVIEW ORDER')).toBeVisible();
  // One is the amount offered in the form, the other stands in the review, which proves that the
  // review shows the later choice.
  await expect(page.getByText('RM30.00')).toHaveCount(2);
});

test('a hand that shakes on "Confirm" chooses no payment method', async ({ page, sandbox }) => {
  // Installed before the app loads, so that its timers run on a clock the test can steer.
  await page.clock.install();
  await openProvider(page, sandbox, prepaid, 'SUN MOBILE');
  await page.getByText('RM10.00').tap();
  await page.getByText('TOPUP NOW').tap();
  await shake(button(page, 'Confirm'));
  // A trial tap checks that the button is visible, enabled and not covered, but does not press it.
  // It passes if the methods are still open for a choice after the shaking.
  await button(page, /VuzezuZed/).tap({ trial: true });
});

test('a provider that takes long to open can be left, and does not open later', async ({ page, sandbox }) => {
  await page.clock.install();
  // Has to come before the provider is opened, since that tap asks for the details.
  const letThrough = await holdReply(page, '/payments/ota/my/topup/product/details');
  await openProvider(page, sandbox, prepaid, 'SUN MOBILE');
  await expect(page.getByRole('dialog', { name: 'Loading' })).toBeVisible();
  // Runs the timers of five seconds without waiting for them, after which the customer must be
  // able to go back.
  await page.clock.runFor(5000);
  await press(page, 'Go Back');
  const answer = page.waitForResponse(/product\/details/);
  letThrough();
  // Waits until the body has arrived too, so that the app could act on the late reply before the
  // next tap. Tapping the home tab then works if no provider screen has opened over it.
  await (await answer).finished();
  await homeTab(page).tap();
});

test('a data package goes to the whole number', async ({ page, sandbox }) => {
  const user = await openProvider(page, sandbox, { subType: 'data' }, 'SUN DATA');
  await page.getByText('TOPUP NOW').tap();
  await expectToast(page, 'Please select a data package first');
  const number = page.getByRole('textbox', { name: 'Prepaid Number' });
  await number.fill('0123456784');
  await page.getByText('Get Packages').tap();
  await page.getByText('1 GB for 1 day').tap();
  // Packages belong to the number they were asked for. With another number the list must go, and
  // the package chosen before must not come back with the new list, so the customer is asked to
  // select again.
  await number.fill('0123456785');
  await expect(page.getByText('1 GB for 1 day')).toBeHidden();
  await page.getByText('Get Packages').tap();
  await page.getByText('TOPUP NOW').tap();
  await expectToast(page, 'Please select a data package first');
  await page.getByText('3 GB for 3 days').tap();
  await page.getByText('TOPUP NOW').tap();
  await payByWallet(page);
  await expectToast(page, 'Mobile data subscribed successfully.');
  // Unlike ordinary credit, a data package is sent with the country code: 60123456785 instead of
  // 0123456785. Fields that are not listed here are not compared.
  expect(await paid(sandbox, user.id)).toMatchObject([
    {
      body: {
        amount: 8.5,
        phoneNumber: '60123456785',
        other_param: '3 GB for 3 days',
        convertedAmount: null,
      },
    },
  ]);
});

test('after a declined payment at a bank, all that was filled in is still there', async ({
  page,
  sandbox,
}) => {
  await openProvider(page, sandbox, prepaid, 'SUN MOBILE');
  const number = page.getByRole('textbox', { name: 'Prepaid Number' });
  await number.fill('0198765432');
  await page.getByText('RM10.00').tap();
  // The first payment is declined and the second approved. Nothing is filled in again in between,
  // so the second round gets through only if the form has kept its contents.
  for (const answer of ['Decline', 'Approve']) {
    await page.getByText('TOPUP NOW').tap();
    await page.getByText('Confirm', { exact: true }).tap();
    await page.getByText('Online Banking').last().tap();
    await page.getByRole('radio', { name: 'Sunrise Bank' }).tap();
    await press(page, 'Pay with Sunrise Bank');
    // The bank's page lies in a frame, whose buttons a locator of the page itself does not find.
    await page.frameLocator('iframe').getByRole('button', { name: answer, exact: true }).tap();
    if (answer === 'Decline') await press(page, 'Try Again');
  }
  await press(page, 'View Orders');
  await expect(page.getByText('PREPAID TOPUP')).toBeVisible();
});

test('a game gets its account and no phone number', async ({ page, sandbox }) => {
  // Spread over the defaults in `openProvider`, it replaces the option and keeps the type.
  const game = { option: 'gameTopup', subType: 'game' };
  const user = await openProvider(page, sandbox, game, 'ARENA OF CLOUDS');
  await page.getByLabel('Player ID').fill('123');
  await page.getByText('172 Diamonds').tap();
  await page.getByRole('button', { name: 'Next' }).tap();
  // The player is known, but the zone is still empty: one missing detail is enough to stop the
  // order.
  await expectToast(page, 'Please provide all required account details to proceed');
  await page.getByLabel('Zone ID').fill('45');
  await page.getByRole('button', { name: 'Next' }).tap();
  await payByWallet(page);
  await expectToast(page, 'Game topup purchased successfully.');
  // Both details travel in one string, written like a query. The phone number must be null
  // although the customer has one.
  expect(await paid(sandbox, user.id)).toMatchObject([
    { body: { data: 'userid=123&zoneid=45', phoneNumber: null, amount: 10.5 } },
  ]);
});

test('the search stays in sight when it is cleared', async ({ page, sandbox }) => {
  // A low window, so that the list is taller than the view and a shift of the search field would
  // show in its position.
  await page.setViewportSize({ width: 390, height: 400 });
  await openAs(page, await sandbox.customer());
  await openScreen(page, 'Bill');
  const search = page.getByPlaceholder('Search for provider').first();
  const place = await search.boundingBox();
  await search.fill('berry');
  await expect(product(page, 'SUN POSTPAID')).toBeHidden();
  await search.clear();
  await expect(product(page, 'SUN POSTPAID')).toBeVisible();
  await nextPicture(page);
  expect((await search.boundingBox())?.y).toBe(place?.y);
});

test('a bill is looked up and paid by card', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  await openAs(page, user);
  await openScreen(page, 'Bill');
  await page.getByText('UTILITY BILL').tap();
  await page.getByText('HARBOUR POWER FOR BUSINESS').tap();
  const account = page.getByLabel('Account Number');
  await account.fill('1234567899');
  const letThrough = await holdReply(page, 'validate/provider');
  await page.getByText('Check', { exact: true }).tap();
  // The number changes while the check of 1234567899 is under way. The message must name the
  // number that was checked, not the one now in the field.
  await account.fill('1234567898');
  letThrough();
  await expect(page.getByText('1234567899: Invalid account number.')).toBeVisible();
  await page.getByText('OK', { exact: true }).tap();
  // A network in between answers with a page of its own.
  await sandbox.next({ path: '/payments/ota/my/topup/validate/provider', userId: user.id, body: '<html>' });
  await page.getByText('Check', { exact: true }).tap();
  await expect(page.getByText('Failed to validate account.')).toBeVisible();
  await page.getByText('OK', { exact: true }).tap();
  await account.fill('1234567891');
  await page.getByText('Check', { exact: true }).tap();
  await page.getByText('OK', { exact: true }).tap();
  await expect(page.getByText('RM 45.30')).toBeVisible();
  // A text search does not look at what is typed into a field. The result names its account only
  // once the field holds another one, so that the customer can tell whose bill of RM 45.30 this
  // is.
  await expect(page.getByText('1234567891')).toBeHidden();
  await account.fill('1234567892');
  await expect(page.getByText('1234567891')).toBeVisible();

  const amount = page.getByLabel('Amount');
  await amount.fill('45.30');
  await page.getByRole('button', { name: 'Next' }).tap();
  await expectToast(page, 'Please enter whole ringgit, without sen');
  await amount.fill('900');
  await page.getByRole('button', { name: 'Next' }).tap();
  await expectToast(page, "We're temporarily out of stock for this amount.");
  await amount.selectText();
  // Pasted over the selected 900. Currency and decimals are accepted since the sen are zero,
  // whereas 45.30 was refused.
  await page.keyboard.insertText('MYR 46.00');
  await page.getByRole('button', { name: 'Next' }).tap();
  await page.getByText('Confirm', { exact: true }).tap();
  await page.getByText('Credit or Debit Card').tap();
  await page.getByRole('button', { name: 'Pay', exact: true }).click();
  await expectToast(page, 'Utility bill payed successfully.');
});

test('a product that has changed is paid for only as the customer has confirmed it', async ({
  page,
  sandbox,
}) => {
  const user = await openProvider(page, sandbox, prepaid, 'SUN MOBILE');
  // Alters the product in the sandbox while the app still holds what it loaded earlier, so the two
  // disagree until the app asks again.
  const change = (fields: object) => sandbox.change('billingProducts/1', { userId: user.id, ...fields });
  // Checks the fee that the review shows before confirming it, then chooses the card. Where that
  // leads is for the caller to check.
  const review = async (fee: string) => {
    await page.getByText('TOPUP NOW').tap();
    await expect(page.getByText(fee)).toBeVisible();
    await page.getByText('Confirm', { exact: true }).tap();
    await page.getByText('Credit or Debit Card').last().tap();
  };
  const pay = page.getByRole('button', { name: 'Pay', exact: true });
  await page.getByText('RM10.00').tap();
  await change({ convenienceFee: 2 });
  await review('RM0.50');
  // The customer confirmed 10.00 + 0.50, but the fee is 2.00 by now. The new total of 12.00 is
  // announced instead of charged, and a second review has to show the new fee.
  await expectToast(page, 'The total has changed to RM 12.00.');
  await review('RM2.00');
  await expect(pay).toBeVisible();
  // This time the fee changes with the card form already open, so the check has to happen at "Pay"
  // as well.
  await change({ convenienceFee: 3 });
  await pay.tap();
  await expect(page.getByText('The fee has changed. Please try again.')).toBeVisible();
  await page.getByText('OK', { exact: true }).tap();
  await change({ info: { code: 'CR1', status: 'MAINTENANCE', validator: {} } });
  await review('RM3.00');
  await expectToast(page, 'This provider is unavailable at the moment. Please try again.');
  // Three reviews were confirmed, yet one request for a payment is expected: a changed total or a
  // provider under maintenance has to stop the order before that.
  expect(await sandbox.requests(user.id, '/payments/stripe/createPaymentIntentsForCards')).toHaveLength(1);
});

test('a late answer waits until its screen is in front again', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  await openAs(page, user);
  await openScreen(page, 'Bill');
  // Lets a reply arrive while another screen lies above the one that asked for it. The voucher
  // screen must be visible before the reply is let through and still be there afterwards. `path`
  // also serves as a regular expression.
  const overtake = async (path: string, tap: () => Promise<void>) => {
    const letThrough = await holdReply(page, path);
    const answered = page.waitForResponse(new RegExp(path));
    await tap();
    await openAbove(page, 'RedeemVoucher');
    await expect(page.getByText('Enter Voucher Code')).toBeVisible();
    letThrough();
    await answered;
    // One more round trip gives the app time to deal with the reply just released.
    await page.evaluate(() => fetch('/json'));
    await expect(page.getByText('Enter Voucher Code')).toBeVisible();
  };
  await overtake('product/details', () => page.getByText('SUN POSTPAID').tap());
  await page.goBack();
  const account = page.getByLabel('Account/Mobile Number');
  await account.fill('0123456781');
  await overtake('validate/provider', () => page.getByText('Check', { exact: true }).tap());
  const verdict = page.getByRole('dialog').getByText('This account is valid.');
  // The result is held back while the voucher screen is in front and appears after going back, so
  // it is neither shown over the wrong screen nor lost.
  await expect(verdict).toBeHidden();
  await page.goBack();
  await expect(verdict).toBeVisible();
});
