/*
 * Checks that money and purchases stay in step when a payment is interrupted, arrives late, is
 * made twice or no longer fits its order. Top-ups start with pressTopup and orders with
 * openCheckout, and then the test breaks the flow by reloading, holding a reply, losing it or
 * charging the card without telling the app. Afterwards the checkout, the receipt or Home has to
 * confirm the purchase, ask what to do or report a refund. Recorded requests and wallet balances
 * show that nothing was bought twice.
 */
import type { Page, Route } from '@playwright/test';
import type { User } from '@/core/store/records';
import { DISHES, footer, goToCheckout, openCheckout, payBy, tracking } from './foodCheckout';
import {
  ask,
  doubleTap,
  expect,
  expectToast,
  holdReply,
  notKnown,
  openAbove,
  openAs,
  openScreen,
  payLate,
  press,
  type Sandbox,
  test,
} from './sandbox';

const CREDIT = '/payments/transctionsLogs/create';
const INTENT = '/payments/stripe/createPaymentIntentsForCards';
const ADD = '/orders/add';
/**
 * This text appears when the checkout finishes a top-up itself. The next two come later: one
 * confirms a top-up that was found to be made, the other asks about money that has no purchase
 * yet.
 */
const credited = 'Amount topup successfully in your account.';
const confirmed = 'Your payment of RM 20.00 for your top-up is confirmed.';
const alreadyPaid = 'You have already paid RM 20.00 for your top-up, but the purchase was not confirmed.';

// tap() fails in a browser context without touch.
test.use({ hasTouch: true });

/** Up to the choice of a payment method, if nothing is left from earlier. */
async function pressTopup(page: Page, amount = 'RM 20.00') {
  await openScreen(page, 'Topup');
  await page.getByRole('radio', { name: amount }).tap();
  await press(page, 'CONTINUE');
}

const byCard = (page: Page) => page.getByRole('button', { name: 'Credit or Debit Card' });
/**
 * Tells only that the sandbox has received the request. The app may still be waiting for the
 * reply, which is the state that many tests want.
 */
const arrived = (sandbox: Sandbox, user: User, path: string) =>
  expect.poll(async () => (await sandbox.requests(user.id, path)).length).toBeGreaterThan(0);

/** The provider takes the money, and the app is closed before it hears of it. */
async function payUnseen(page: Page, sandbox: Sandbox) {
  // The sheet has to be open first, because charge reads the payment from the call that set the
  // sheet up.
  await expect(page.getByRole('dialog', { name: 'Card payment' })).toBeVisible();
  await charge(page, sandbox);
}

/** What the customer's bank approves after the payment sheet has closed. */
async function charge(page: Page, sandbox: Sandbox) {
  // Takes the first sheet that was set up on this page, even if it has been closed since or others
  // have followed.
  const [sheet] = await page.evaluate(() =>
    window.__sandbox.calls.filter(({ name }) => name === 'setUpCardSheet'),
  );
  const { clientSecret } = sheet.args[0] as { clientSecret: string };
  // Marks the payment as paid at the provider only. The page gets no callback, so the app still
  // believes that nothing was paid.
  await sandbox.change('pay', { clientSecret, outcome: 'paid' });
}

/** From the checkout. Returns the bank's page. */
async function orderAtBank(page: Page) {
  await footer(page).tap();
  await page.getByRole('radio', { name: 'Sunrise Bank' }).tap();
  await press(page, 'Pay with Sunrise Bank');
  // A frame locator is resolved when it is used, so the bank's page need not have loaded yet.
  return page.frameLocator('iframe');
}

/**
 * One point at which the app is closed. closeApp brings the payment there, and next tells what the
 * customer meets after the reload.
 */
type Moment = {
  when: string;
  closeApp: (page: Page, sandbox: Sandbox, user: User) => Promise<unknown>;
  next: 'choose a method' | 'answer a question' | 'read that it was made';
};

const moments: Moment[] = [
  {
    when: 'while the payment begins',
    async closeApp(page, sandbox, user) {
      // Set before the tap, or the reply could slip through. Without it no card sheet can open, so
      // no money has moved yet.
      await holdReply(page, INTENT);
      await byCard(page).tap();
      await arrived(sandbox, user, INTENT);
    },
    next: 'choose a method',
  },
  {
    when: 'above the open payment sheet',
    async closeApp(page) {
      await byCard(page).tap();
      // The sheet is open but nobody has paid, so a new try may start without a question.
      await expect(page.getByRole('dialog', { name: 'Card payment' })).toBeVisible();
    },
    next: 'choose a method',
  },
  {
    when: 'just after the card was charged',
    async closeApp(page, sandbox) {
      await byCard(page).tap();
      // The money is taken while the top-up has not been asked for, which leaves a payment without
      // a purchase.
      await payUnseen(page, sandbox);
    },
    next: 'answer a question',
  },
  {
    when: 'while the top-up is on its way',
    async closeApp(page, sandbox, user) {
      // The request for the top-up arrives and only its reply is held, so after the restart there
      // is nothing left to ask.
      await holdReply(page, CREDIT);
      await byCard(page).tap();
      await press(page, 'Pay');
      await arrived(sandbox, user, CREDIT);
    },
    next: 'read that it was made',
  },
  {
    when: 'at the bank, after approving',
    async closeApp(page, sandbox, user) {
      await page.getByRole('button', { name: 'Online Banking' }).tap();
      await page.getByRole('radio', { name: 'Sunrise Bank' }).tap();
      await press(page, 'Pay with Sunrise Bank');
      await arrived(sandbox, user, '/fpx/initiate');
      const [{ body }] = await sandbox.requests(user.id, '/fpx/initiate');
      const { sellerOrderNo } = body as { sellerOrderNo: string };
      // Approves from outside the page, as the bank would, using the number that the app sent.
      // ok() is checked because a request refused by the server does not throw by itself.
      expect((await page.request.post(`/fpx/${sellerOrderNo}/paid`)).ok()).toBe(true);
    },
    next: 'read that it was made',
  },
];

for (const { when, closeApp, next } of moments) {
  test(`who closes the app ${when} pays once`, async ({ page, sandbox }) => {
    const user = await sandbox.customer({ walletBalance: 1.5 });
    await openAs(page, user);
    await pressTopup(page);
    await closeApp(page, sandbox, user);
    // The reload stands for closing and starting the app: whatever was kept only in the page's
    // memory is gone.
    await page.reload();

    if (next === 'choose a method') {
      // Gets to the choice of a method only if no question about the earlier try comes up.
      await pressTopup(page);
      await byCard(page).tap();
      await press(page, 'Pay');
      await expect(page.getByText(credited)).toBeVisible();
    } else {
      if (next === 'answer a question') {
        await expect(page.getByText(alreadyPaid)).toBeVisible();
        await press(page, 'FINISH IT');
      }
      await expect(page.getByText(confirmed)).toBeVisible();
      await press(page, 'OK');
    }
    // 1.50 + 20.00 = 21.50. A top-up made twice would show 41.50, a lost one 1.50.
    await expect(page.getByText('RM 21.50').last()).toBeVisible();
  });
}

// In both cases the sheet reports that it was not completed although the money has arrived, so the
// app can't go by what the sheet says.
for (const ending of ['Pay, then fail', 'Pay, then close']) {
  test(`"${ending}": a payment that has arrived all the same counts`, async ({ page, sandbox }) => {
    await openAs(page, await sandbox.customer({ walletBalance: 1.5 }));
    await pressTopup(page);
    await byCard(page).tap();
    await press(page, ending);
    await expect(page.getByText(credited)).toBeVisible();
    await expect(page.getByText('RM 21.50').last()).toBeVisible();
  });
}

test('who was charged for nothing hears of it at the next starts, without pressing anything', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer({ walletBalance: 1.5 });
  await openAs(page, user);
  await pressTopup(page);
  await byCard(page).tap();
  await payLate(page, sandbox, user);
  // Another amount, so the first payment can't simply be used for it. The app asks, and going on
  // without it leaves two payments open at once.
  await page.getByRole('radio', { name: 'RM 50.00' }).tap();
  await press(page, 'CONTINUE');
  await press(page, 'CONTINUE WITHOUT IT');
  await byCard(page).tap();
  await payLate(page, sandbox, user);
  await expect(page.getByText('Payment failed or canceled')).toBeVisible();

  const second = page.getByText(/^You have already paid RM 50.00/);
  await page.reload();
  await expect(page.getByText(alreadyPaid)).toBeVisible();
  // That sentence belongs to questions about orders and would be wrong for a top-up.
  await expect(page.getByText(/^This orders it now/)).toBeHidden();
  await press(page, 'FINISH IT');
  await expect(page.getByText(confirmed)).toBeVisible();
  await press(page, 'OK');
  await expect(second).toBeVisible();
  // Putting the question off does not drop it: it is back after the next start.
  await press(page, 'NOT NOW');

  await page.reload();
  await expect(second).toBeVisible();
  await press(page, 'FINISH IT');
  // Only the first "20" is replaced, which turns "RM 20.00" into "RM 50.00".
  await expect(page.getByText(confirmed.replace('20', '50'))).toBeVisible();
  await press(page, 'OK');
  // 1.50 + 20.00 + 50.00, so each of the two payments was credited exactly once.
  await expect(page.getByText('RM 71.50')).toBeVisible();
});

test('what arrives after the app has stopped waiting is not ordered again unasked, and told on Home', async ({
  page,
  sandbox,
}) => {
  const { user } = await openCheckout(page, sandbox, { status: 'cancelled' });
  const cart = await sandbox.fillCart(user, 42, DISHES);
  let late: object = {};
  // Keeps the order's body and answers 504 without passing it on. The sandbox knows nothing of the
  // order until the test sends the body itself.
  const slow = (route: Route) => {
    late = route.request().postDataJSON();
    return route.fulfill({ status: 504, body: 'Gateway Timeout' });
  };
  // Only the first try is caught, so the second one reaches the sandbox.
  await page.route(`**${ADD}`, slow, { times: 1 });
  await footer(page).tap();
  await expectToast(page, notKnown);
  // The same dishes, but another order.
  await sandbox.change(`orders/${cart}`, { status: 'waiting_for_approval' });
  await footer(page).tap();
  await expect(
    page.getByText(/^Your last try may still arrive: Warung Mak Timah .* Look at your orders first./),
  ).toBeVisible();
  await press(page, 'ORDER AGAIN');
  await expect(tracking(page)).toBeVisible();

  // Now the first try arrives after all, when the same dishes have already been ordered again.
  await ask(page.request, user, ADD, late);
  await press(page, 'Back');
  await press(page, 'Home');
  const told = page.getByText(/^Your order for Warung Mak Timah .* You have bought this again since.$/);
  await expect(told).toBeVisible();
  await press(page, 'OK');
  await press(page, 'Wallet');
  await press(page, 'Home');
  // Home has to be on screen before the next check, which would otherwise pass merely because
  // nothing is drawn yet.
  await expect(page.getByText('More Services')).toBeVisible();
  await expect(told).toBeHidden();
});

test('a question about a paid order says what it lacks, and comes back to Home an hour after it was closed', async ({
  page,
  sandbox,
}) => {
  const method = 'Credit or Debit Card';
  const { user } = await openCheckout(page, sandbox, { method, status: 'cancelled' });
  await footer(page).tap();
  await payLate(page, sandbox, user);
  // A change made after paying. The question must still speak of the RM 28.30 that were paid and
  // say that this change is left out.
  await page.getByRole('radio', { name: 'RM 5' }).tap();
  await footer(page).tap();
  const question = page.getByText(/^You have already paid RM 28.30 for Warung Mak Timah \(88 Jalan Ipoh/);
  await expect(question).toContainText('Your last changes are not in it.');
  await press(page, 'NOT NOW');
  // Presses "Back" twice. The names only tell which screen is being left.
  for (const _screen of ['Payment', 'Confirmation']) await press(page, 'Back');
  await expect(page.getByText('More Services')).toBeVisible();
  async function comeBack() {
    // Sends the app to the background and back without a reload, so what it holds in memory stays.
    await page.evaluate(() => window.__sandbox.setAppState('background'));
    await page.evaluate(() => window.__sandbox.setAppState('active'));
  }
  await comeBack();
  await expect(question).toBeHidden();
  // One hour in milliseconds. The return just before came too soon for the question; this one must
  // bring it back.
  await page.clock.setFixedTime(Date.now() + 3_600_000);
  await comeBack();
  await expect(question).toBeVisible();
  await expect(page.getByText(/^This orders it now/)).toBeVisible();
});

test('a card that is charged after its cart was paid from the wallet gets the money back unasked', async ({
  page,
  sandbox,
}) => {
  await openCheckout(page, sandbox, { method: 'Credit or Debit Card' });
  await footer(page).tap();
  // Closes the card sheet unpaid, but its payment still exists at the provider and can be charged
  // later.
  await press(page, 'Close');
  await payBy(page, 'VuzezuZed');
  await footer(page).tap();
  await expect(tracking(page)).toBeVisible();
  // The cart has been paid from the wallet by now, so this second payment of RM 28.30 has nothing
  // left to buy.
  await charge(page, sandbox);
  await press(page, 'Back');
  await press(page, 'Home');
  await expect(page.getByText(/^You had paid twice for Warung Mak Timah .* RM 28.30 has been/)).toBeVisible();
});

test('while Home finishes a purchase, other checkouts wait but can be left', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  await openAs(page, user);
  await pressTopup(page);
  await byCard(page).tap();
  await payLate(page, sandbox, user);
  await expect(page.getByText('Payment failed or canceled')).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByText(/^You have already paid RM 20.00/)).toBeVisible();
  // Holds the reply so that Home is still busy with the top-up while the other checkout is opened.
  const letThrough = await holdReply(page, CREDIT);
  await press(page, 'FINISH IT');
  await openAbove(page, 'OnDemandParcelCheckout');
  // The button shows that it is waiting, so a second purchase can't start in the meantime, but the
  // screen can still be left.
  await expect(page.getByRole('button', { name: 'Place Order' })).toHaveAttribute('aria-busy', 'true');
  await press(page, 'Back');
  await expect(page.getByText('More Services')).toBeVisible();
  letThrough();
  await expect(page.getByText(confirmed)).toBeVisible();
});

test('who signs out while Home finishes a purchase hears of it after signing in again', async ({
  page,
  sandbox,
}) => {
  // A known password is needed because the test signs in through the form later.
  const user = await sandbox.customer({ password: 'secret' });
  await openAs(page, user);
  await pressTopup(page);
  await byCard(page).tap();
  await payUnseen(page, sandbox);
  await page.reload();
  const letThrough = await holdReply(page, CREDIT);
  await press(page, 'FINISH IT');
  // Signing out must come after the request has gone, so that its reply is still due when the user
  // is no longer there.
  await arrived(sandbox, user, CREDIT);
  await openAbove(page, 'Main', { screen: 'Profile' });
  await press(page, 'Logout');
  await press(page, 'CONFIRM');
  await page.getByRole('textbox', { name: 'Email' }).fill(user.email);
  await page.getByRole('textbox', { name: 'Password' }).fill('secret');
  await press(page, 'SIGN IN');
  // The first reply is still held here, so the confirmation can't come from it.
  await expect(page.getByText(confirmed)).toBeVisible();
  // The old reply arrives only now and must not bring up the same confirmation a second time.
  letThrough();
  await press(page, 'OK');
  await expect(page.getByText(confirmed)).toBeHidden();
});

test('the next user on this phone is not asked about the payments of the one before', async ({
  page,
  sandbox,
}) => {
  const [aina, ben] = [await sandbox.customer(), await sandbox.customer()];
  // Swaps the stored user and reloads, with no sign-out in between, so nothing gets the chance to
  // clear what the user before left behind. The user is passed as an argument because the inner
  // function runs in the page.
  const signIn = async (user: User) => {
    await page.evaluate((user) => {
      localStorage.setItem('token', JSON.stringify(user['auth-token']));
      localStorage.setItem('user', JSON.stringify(user));
    }, user);
    await page.reload();
  };
  await openAs(page, aina);
  await pressTopup(page);
  await byCard(page).tap();
  await payUnseen(page, sandbox);
  await signIn(ben);
  await pressTopup(page);
  // The choice of a method shows at once, so the open payment of the first customer has not led to
  // a question.
  await expect(byCard(page)).toBeVisible();
  await signIn(aina);
  // The payment was kept for its owner and not thrown away when the other customer came.
  await expect(page.getByText(alreadyPaid)).toBeVisible();
});

test('who leaves while the payment begins pays nothing', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  await openAs(page, user);
  await pressTopup(page);
  const letThrough = await holdReply(page, INTENT);
  // Set up before the tap, so that the reply can't be missed.
  const answer = page.waitForResponse((reply) => reply.url().endsWith(INTENT));
  await byCard(page).tap();
  await arrived(sandbox, user, INTENT);
  await openAbove(page, 'RedeemVoucher');
  await expect(page.getByText('Enter Voucher Code')).toBeVisible();
  letThrough();
  // The reply must have reached the page before the checks, or they would pass simply because
  // nothing had happened yet.
  await answer;
  await press(page, 'Back');
  await expectToast(page, 'Nothing was ordered.');
  await expect(page.getByRole('button', { name: 'CONTINUE' })).toBeEnabled();
  await expect(page.getByRole('dialog', { name: 'Card payment' })).toBeHidden();
  // The hidden dialog shows only the present moment; the recorded calls prove that the sheet was
  // not opened in between either.
  expect(await page.evaluate(() => window.__sandbox.calls.map(({ name }) => name))).not.toContain(
    'showCardSheet',
  );
});

test('an earlier order placed again is found after a restart, and can be ordered once more', async ({
  page,
  sandbox,
}) => {
  const { user, id, bodies } = await openCheckout(page, sandbox, {
    status: 'cancelled',
    method: 'VuzezuZed',
  });
  // A starting count, so the checks hold however many orders the preparation has sent.
  const before = (await bodies(ADD)).length;
  await holdReply(page, ADD);
  await doubleTap(footer(page));
  // One more request and not two, although the button was tapped twice.
  await expect.poll(async () => (await bodies(ADD)).length).toBe(before + 1);
  await page.reload();

  await expect(
    page.getByText(/^Your payment of RM 28.30 for Warung Mak Timah .* is confirmed.$/),
  ).toBeVisible();
  await press(page, 'OK');
  await goToCheckout(page, id, user, { status: 'cancelled' });
  await footer(page).tap();
  await expect(tracking(page)).toBeVisible();
  // Ordering again after the confirmation is a new purchase and must send its own request, even
  // though the dishes are the same.
  expect(await bodies(ADD)).toHaveLength(before + 2);
});

for (const method of ['Credit or Debit Card', 'VuzezuZed'] as const) {
  test(`an order by ${method} that was cancelled before Home could confirm it is not called confirmed`, async ({
    page,
    sandbox,
  }) => {
    const { user } = await openCheckout(page, sandbox, { method, status: 'cancelled' });
    // A wallet order loses its reply on the way from the sandbox; the card order loses it through
    // a button of the payment sheet below.
    if (method === 'VuzezuZed') await sandbox.next({ path: ADD, userId: user.id, lose: true });
    await footer(page).tap();
    if (method === 'VuzezuZed') {
      await expectToast(page, notKnown);
    } else {
      await press(page, 'Lose the reply');
      await expect(page.getByRole('button', { name: 'FINISH IT' })).toBeVisible();
    }
    const [{ id }] = await sandbox.orders(user, 'active_with_parcel');
    // The order was made and has ended before the app could tell of it. Calling it confirmed after
    // the reload would be misleading.
    await sandbox.change(`orders/${id}`, { status: 'cancelled' });
    await page.reload();
    await expect(
      page.getByText(/ was confirmed, and it has ended since. Your orders and your wallet show more.$/),
    ).toBeVisible();
  });
}

test('who closed the app before a refund was told hears of it from Home', async ({ page, sandbox }) => {
  const method = 'Credit or Debit Card';
  const { user, bodies } = await openCheckout(page, sandbox, { method, status: 'cancelled' });
  const before = (await bodies(ADD)).length;
  await footer(page).tap();
  await expect(page.getByRole('dialog', { name: 'Card payment' })).toBeVisible();
  // The sheet was opened for the old price. With the dearer delivery the paid amount no longer
  // covers the order, so the money has to go back.
  await sandbox.change('restaurants/42', { userId: user.id, deliveryCharges: 9 });
  await holdReply(page, ADD);
  await press(page, 'Pay');
  // The order must have arrived before the reload, so that the refund happens without the app
  // hearing of it.
  await expect.poll(async () => (await bodies(ADD)).length).toBe(before + 1);
  await page.reload();
  await press(page, 'FINISH IT');
  await expect(page.getByText('The price has changed. Your payment has been refunded.')).toBeVisible();
});

test('a cart that was ordered elsewhere meanwhile: the refund, then the order', async ({ page, sandbox }) => {
  const { id } = await openCheckout(page, sandbox, { method: 'Credit or Debit Card' });
  await footer(page).tap();
  await expect(page.getByRole('dialog', { name: 'Card payment' })).toBeVisible();
  // The cart turns into a placed order while the card sheet is open, so the payment that follows
  // has nothing to buy.
  await sandbox.change(`orders/${id}`, { status: 'waiting_for_approval' });
  await press(page, 'Pay');
  await expect(
    page.getByText('This order has been placed already. Your payment has been refunded.'),
  ).toBeVisible();
  await press(page, 'OK');
  // After the refund the customer is led to the order that exists and not back to a cart that is
  // gone.
  await expect(tracking(page)).toBeVisible();
});

test('who pays again for a cart gets the first payment back', async ({ page, sandbox }) => {
  const { user } = await openCheckout(page, sandbox, { method: 'Credit or Debit Card' });
  await footer(page).tap();
  await payLate(page, sandbox, user);
  await footer(page).tap();
  // The first payment is still open, so the app asks before it takes money again. After the second
  // one has gone through, the first is returned.
  await press(page, 'PAY AGAIN');
  await press(page, 'Pay');
  await expect(page.getByText(/^You had paid twice for Warung Mak Timah/)).toBeVisible();
  await press(page, 'OK');
  await expect(tracking(page)).toBeVisible();
});

test('what costs nothing is paid from the wallet', async ({ page, sandbox }) => {
  await openCheckout(page, sandbox, {
    method: 'Credit or Debit Card',
    async choose(user) {
      // More points than the order can cost, so the switch brings the price down to nothing.
      await sandbox.change(`customers/${user.id}`, { rewardPoints: 1_000_000 });
      await page.getByRole('switch').tap();
      await expect(page.getByRole('button', { name: /^Confirm Payment/ })).toContainText('RM 0.00');
    },
  });
  await footer(page).tap();
  // There is no amount to charge to a card, so the order is not sent and the customer is pointed
  // to the wallet.
  await expect(page.getByText('Nothing is left to pay. Please choose VuzezuZed.')).toBeVisible();
});

for (const staysOnReceipt of [true, false]) {
  const who = staysOnReceipt ? 'the receipt says so' : 'Home tells whoever has left the receipt';
  test(`when the bank has the money but the order is not made, ${who}, once`, async ({ page, sandbox }) => {
    await page.clock.install();
    const { user } = await openCheckout(page, sandbox, { method: 'Online Banking' });
    const bank = await orderAtBank(page);
    const approve = bank.getByRole('button', { name: 'Approve', exact: true });
    await expect(approve).toBeVisible();
    // The fee rises after the bank's page was opened for the old amount. The bank can still take
    // the money, but the order no longer fits it.
    await sandbox.change('restaurants/42', { userId: user.id, deliveryCharges: 9 });
    // The question whether to leave the bank goes with the bank's page.
    await press(page, 'Back');
    await expect(page.getByText('Payment In Progress')).toBeVisible();
    // The bank's page is no longer in front, and a tap would wait until the button can be reached.
    // A dispatched event does not need that.
    await approve.dispatchEvent('click');
    await expect(page.getByText('Payment Successful')).toBeVisible();
    await expect(page.getByText('Payment In Progress')).toBeHidden();
    const missing = page.getByText(/^Your payment for Warung Mak Timah .* has arrived, but your order could/);
    // The payment has only just arrived, so the receipt must not call the order missing yet. It
    // does so after 20 more seconds.
    await expect(missing).toBeHidden();
    if (staysOnReceipt) {
      await page.clock.fastForward(20_000);
      await expect(missing).toBeVisible();
    }
    await press(page, 'View Orders');
    await press(page, 'Home');
    await expect(page.getByText('More Services')).toBeVisible();
    // runFor fires every timer on its way, so Home's regular checks really run. After the first
    // minute nothing may be told yet; by the end of the second, whoever left the receipt early
    // must have heard.
    await page.clock.runFor(60_000);
    await expect(missing).toBeHidden();
    await page.clock.runFor(60_000);
    if (!staysOnReceipt) {
      await expect(missing).toBeVisible();
      await press(page, 'OK');
      // Once answered, the notice must not come back with the next start.
      await page.reload();
      await expect(page.getByText('More Services')).toBeVisible();
    }
    await expect(missing).toBeHidden();
  });
}

test('an earlier order that could not be placed again is told whenever the customer comes back', async ({
  page,
  sandbox,
}) => {
  await page.clock.install();
  const { user, id } = await openCheckout(page, sandbox, { status: 'cancelled', method: 'Online Banking' });
  // Its own cancellation would be told too.
  await sandbox.change(`orders/${id}`, { dateAdded: '2026-01-05T12:00:00Z' });
  const bank = await orderAtBank(page);
  const approve = bank.getByRole('button', { name: 'Approve', exact: true });
  await expect(approve).toBeVisible();
  await sandbox.change('restaurants/42', { userId: user.id, deliveryCharges: 9 });
  await approve.tap();
  await expect(page.getByText('Payment Successful')).toBeVisible();
  // Moves the page's time on by 20 minutes before the reload, so the customer returns long after
  // the payment.
  await page.clock.setSystemTime(Date.now() + 20 * 60_000);
  await page.reload();
  await expect(page.getByText(/^Your payment for Warung Mak Timah .* has arrived, but/)).toBeVisible();
});

test('a cart whose payment waits for a second approval says so, and after half an hour Home does', async ({
  page,
  sandbox,
}) => {
  await page.clock.install();
  const { id } = await openCheckout(page, sandbox, { method: 'Online Banking' });
  const bank = await orderAtBank(page);
  await bank.getByRole('button', { name: 'Wait for a second approval' }).tap();
  await press(page, 'View Orders');
  // The same notice has to show both in the cart and on the page for confirming it, so that nobody
  // pays again unawares.
  const notice = page.getByText(/^Your bank may still approve RM 28.30 for this./);
  await openAbove(page, 'MyCart', { orderId: id, restaurantId: 42 });
  await expect(notice).toBeVisible();
  await press(page, 'Close');
  await openAbove(page, 'ConfirmOrder', { id });
  await expect(notice).toBeVisible();
  await press(page, 'Back');
  await press(page, 'Home');
  // Half an hour of page time with all its timers, after which Home stops waiting silently and
  // speaks up.
  await page.clock.runFor(30 * 60_000);
  await expect(page.getByText(/^We have not heard from your bank about .*Warung Mak Timah/)).toBeVisible();
});

test('a cart that is open when its bank approves the payment leads to the order', async ({
  page,
  sandbox,
}) => {
  const { id } = await openCheckout(page, sandbox, { method: 'Online Banking' });
  const bank = await orderAtBank(page);
  // The second entry of the bank's list, as nth counts from 0. It names the waiting payment that
  // is approved below.
  const orderNo = await bank.getByRole('definition').nth(1).textContent();
  await bank.getByRole('button', { name: 'Wait for a second approval' }).tap();
  await press(page, 'View Orders');
  await openAbove(page, 'MyCart', { orderId: id, restaurantId: 42 });
  await expect(page.getByText(/^Your bank may still approve/)).toBeVisible();
  // The approval comes while the cart is on screen. The app has to leave the cart for the order by
  // itself, without a tap.
  await sandbox.change(`temporaryOrders/${orderNo}`, { status: 'paid' });
  await expect(page.getByText('Awaiting restaurant response...')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'My Cart' })).toBeHidden();
});
