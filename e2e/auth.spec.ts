/*
 * Browser tests for the ways into the app: registration, e-mail, guest, phone code, Google, Apple
 * and a password reset. Tests that skip the introduction put their settings into storage through
 * `openLogin` before the app starts. They usually end on the main tabs and then compare the stored
 * user, since the tabs look alike for a guest and a customer. Double taps and lost or late answers
 * are mixed in, with replies queued and responses awaited before the tap they belong to.
 */
import type { Page } from '@playwright/test';
import { doubleTap, expect, expectToast, homeTab, press, remember, sendHeld, test } from './sandbox';

/**
 * Exact, because 'Password' would otherwise also match 'Confirm Password', and 'Phone' would match
 * 'Phone number'.
 */
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

const expectMainTabs = (page: Page) => expect(homeTab(page)).toHaveAttribute('aria-selected', 'true');

/** The signed-in user, as stored on the phone. */
const storedUser = (page: Page) => page.evaluate(() => JSON.parse(localStorage.getItem('user') ?? 'null'));

/**
 * Storage is filled before the page opens, since the app decides at its start whether to show the
 * slides. Values in `stored` come last and replace the defaults.
 */
async function openLogin(page: Page, stored = {}) {
  await remember(page, { isFirstLaunch: false, appCountryCode: 'MY', ...stored });
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Login Your Account' })).toBeVisible();
}

test('a new user gets from the first slide to the main tabs', async ({ page, sandbox }) => {
  // Exists only to own an e-mail address that the new user then tries to register with.
  const known = await sandbox.customer();
  await page.goto('/');
  for (const heading of ['Hassle-Free Checkout.', 'Track Order in Real Time.', 'Connect with fellow.']) {
    await press(page, 'NEXT');
    // Waits until the slide is completely in view, so that the next tap does not come while it is
    // still moving.
    await expect(page.getByText(heading)).toBeInViewport({ ratio: 1 });
  }
  await press(page, 'NEXT');
  await page.getByRole('link', { name: 'Sign Up' }).tap();

  await field(page, 'Name').fill('Mei Ling');
  await field(page, 'Email').fill(known.email);
  await field(page, 'Password').fill('secret');
  // Listens before the form is sent and is read afterwards. The exact comparison also shows that
  // nothing else is sent along.
  const account = page.waitForRequest('**/customer/add');
  await sendHeld(field(page, 'Name'), '/customer/add', () => press(page, 'SIGN UP'));
  await expect(page.getByText('This e-mail address already has an account.')).toBeVisible();
  expect((await account).postDataJSON()).toEqual({
    email: known.email,
    name: 'Mei Ling',
    password: 'secret',
  });

  // The spaces must not reach the account: at the end the stored address is expected without them.
  await field(page, 'Email').fill(` new-${known.email} `);
  // No user id here, as the account does not exist yet. It is created all the same, so the second
  // SIGN UP meets an address already taken, by this very user, and still has to lead into the app.
  await sandbox.next({ path: '/customer/add', lose: true });
  await press(page, 'SIGN UP');
  await expect(page.getByText('Failed to complete registration.')).toBeVisible();
  await press(page, 'SIGN UP');
  await expect(page.getByRole('heading', { name: 'Enable Your Location' })).toBeVisible();
  const refusal = { fineLocation: 'denied', coarseLocation: 'denied' } as const;
  await page.evaluate((refusal) => {
    // `permissions` gets a copy, so that what is granted now and what a request answers are two
    // separate objects.
    Object.assign(window.__sandbox, { permissions: { ...refusal }, onRequest: refusal });
  }, refusal);
  await press(page, 'CONTINUE');
  await press(page, 'Open Settings');
  // Plays a visit to the settings: the refusals disappear while the app is in the background. The
  // app has to notice on its return, since no further button is pressed.
  await page.evaluate(() => {
    window.__sandbox.setAppState('background');
    window.__sandbox.permissions = {};
    window.__sandbox.setAppState('active');
  });
  await expectMainTabs(page);
  expect(await storedUser(page)).toMatchObject({ name: 'Mei Ling', email: `new-${known.email}` });
});

test('a sign-in by e-mail survives a restart, and its fields are filled in next time', async ({
  page,
  sandbox,
}) => {
  const { id, email } = await sandbox.customer({ password: 'right one' });
  await openLogin(page);
  await field(page, 'Email').fill(email);
  await field(page, 'Password').fill('wrong one');
  await press(page, 'SIGN IN');
  await expect(page.getByText('Wrong e-mail or password.')).toBeVisible();

  await field(page, 'Password').fill('right one');
  await page.getByRole('checkbox', { name: 'Remember me' }).tap();
  // The second tap must not send another sign-in.
  await doubleTap(page.getByRole('button', { name: 'SIGN IN' }));
  await expectMainTabs(page);
  // One attempt with the wrong password and one with the right one. A double tap that counted
  // twice would make it three.
  expect(await sandbox.requests(id, '/customer/login')).toHaveLength(2);
  await page.reload();
  await expectMainTabs(page);

  // Ends the session but leaves what was remembered, so the reload leads to the login form with
  // its fields filled in.
  await page.evaluate(() => localStorage.removeItem('token'));
  await page.reload();
  await expect(field(page, 'Email')).toHaveValue(email);
  await expect(field(page, 'Password')).toHaveValue('right one');
  // Searches everything in the storage: the password can fill the field, yet it must not be there
  // in readable form.
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('right one');

  // Nobody can read it: there is no eye, and an edit replaces all of it.
  const eye = page.getByRole('button', { name: 'Show password' });
  await expect(eye).toBeHidden();
  await field(page, 'Password').tap();
  // With the cursor at the end, an ordinary edit would give 'right onenew'. Here the first key has
  // to replace the whole password.
  await page.keyboard.press('End');
  await page.keyboard.type('new');
  await expect(field(page, 'Password')).toHaveValue('new');
  await expect(eye).toBeVisible();

  // Somebody else who signs in would take the place of what is remembered.
  const rememberMe = page.getByRole('checkbox', { name: 'Remember me' });
  await expect(rememberMe).toBeChecked();
  // Another address no longer fits the remembered password, so the tick is removed and has to be
  // set again on purpose.
  await field(page, 'Email').fill(`not-${email}`);
  await expect(rememberMe).not.toBeChecked();
});

test('a tap anywhere in the box of a text field focuses it', async ({ page }) => {
  await openLogin(page);
  const email = field(page, 'Email');
  // Taps nothing, but waits until the field stands still, so that the position measured next is
  // right.
  await email.tap({ trial: true });
  const [x, y] = await email.evaluate((input) => {
    const { left, top, height } = input.getBoundingClientRect();
    return [left, top + height / 2];
  });
  // Counted from the middle of the input's left edge: one point 10 pixels to its left, the other
  // 50 to the right and 20 below. They aim at the box around the input, which a tap on the locator
  // itself would not test.
  for (const place of [
    [x - 10, y],
    [x + 50, y + 20],
  ] as const) {
    await page.touchscreen.tap(...place);
    await expect(email).toBeFocused();
    // Without this the second point would pass on the focus left by the first.
    await email.blur();
  }
});

test('a guest comes in and may sign in later', async ({ page, sandbox }) => {
  const { id, email } = await sandbox.customer();
  await openLogin(page);
  const refusal = { json: { status: 'ERROR', message: 'Not now.' } };
  // Only the first request is refused. The second tap reaches the sandbox and gets its token.
  await page.route('**/token/refreshToken', (request) => request.fulfill(refusal), { times: 1 });
  await press(page, 'Continue As Guest');
  await expectToast(page, 'Failed to get token');
  await press(page, 'Continue As Guest');
  await expectMainTabs(page);
  expect(await storedUser(page)).toMatchObject({ id: -1, name: 'Guest' });

  // A guest who opens the wallet is led to the login form.
  await press(page, 'Wallet');
  await field(page, 'Email').fill(email);
  await field(page, 'Password').fill('pass 12');
  await press(page, 'SIGN IN');
  await expectMainTabs(page);
  // Polls, because the main tabs may already be visible while the stored guest is still being
  // replaced.
  await expect.poll(() => storedUser(page)).toMatchObject({ id });
});

test('a code opens the account that holds the phone number', async ({ page, sandbox }) => {
  const customer = await sandbox.customer({ isPhoneVerified: 1 });
  const { id } = customer;
  const phoneNumber = String(customer.phoneNumber);
  // Comes before the app loads, so that the countdown for a new code runs on a clock the test can
  // move.
  await page.clock.install();
  await openLogin(page);
  await press(page, 'CONTINUE WITH PHONE');
  await field(page, 'Phone number').fill('99999999');
  await press(page, 'Continue');
  await expect(page.getByText('This number is not linked with any verified account.')).toBeVisible();

  // Entered as people write it at home: +60123456789 becomes 0123456789. The app has to find the
  // account stored with the country code.
  await field(page, 'Phone number').fill(phoneNumber.replace('+60', '0'));
  await press(page, 'Continue');
  await page.getByRole('button', { name: 'WhatsApp' }).tap();
  await expect(field(page, 'Digit 1')).toBeFocused();
  const firstCode = await sandbox.code(phoneNumber);
  // The real code could happen to be 0000, in which case 1111 is the wrong one.
  await page.keyboard.type(firstCode === '0000' ? '1111' : '0000');
  await expect(page.getByText('This code is wrong or has expired.')).toBeVisible();

  // The phone's clock is set back meanwhile.
  await page.clock.setSystemTime(Date.now() - 3_600_000);
  // Setting the time runs no timers. This second lets the countdown see the earlier clock, and the
  // minute after it has to be enough. A countdown to a fixed time of day would go on for another
  // hour.
  await page.clock.runFor(1000);
  await page.clock.fastForward('01:00');
  await press(page, 'Resend code');
  await page.getByRole('button', { name: 'SMS' }).tap();
  await expect(page.getByText('OTP Resent')).toBeVisible();
  await expect(page.getByText('Resend in')).toBeVisible();
  // Inserts the whole code at once, as pasting does, and into the second box. It has to spread
  // over all the boxes from the first one on.
  await field(page, 'Digit 2').focus();
  await page.keyboard.insertText(await sandbox.code(phoneNumber));
  await expectMainTabs(page);
  expect(await storedUser(page)).toMatchObject({ id });
});

// Each provider runs on its own platform. They also differ in where a first sign-in ends: Google
// on the main tabs, Apple on a page that can be skipped.
for (const { name, variant, button, opens } of [
  { name: 'Google', variant: 'android', button: 'CONTINUE WITH GOOGLE', opens: 'Home' },
  { name: 'Apple', variant: 'ios', button: 'CONTINUE WITH APPLE', opens: 'Skip for now' },
] as const) {
  test(`an account of ${name} signs up and signs in`, async ({ page }) => {
    // The time makes the account new to the sandbox in each run, so the first sign-in really
    // registers it.
    const id = `${name}-${Date.now()}`;
    const accounts = [{ id, email: `${id}@example.com`, name: 'Ravi' }];
    // Runs before the app's own scripts, and again on each reload.
    await page.addInitScript((phone) => Object.assign(window, { __sandbox: phone }), {
      variant,
      accounts: { google: accounts, apple: accounts },
    });
    await openLogin(page);
    await page.getByRole('link', { name: 'Sign Up' }).tap();
    await press(page, button);
    await press(page, 'Cancel');
    await expect(page.getByText(`Failed to continue with ${name}.`)).toBeVisible();
    // Cut off once, after the provider has already given name and e-mail. For Apple this is the
    // only time they are told.
    await page.route('**/customer/socialAuth', (request) => request.abort(), { times: 1 });
    await press(page, button);
    await press(page, accounts[0].email);
    await expect(page.getByText(`Failed to continue with ${name}.`)).toBeVisible();
    // The second time, Apple tells only who it is.
    await page.evaluate(
      (apple) => Object.assign(window.__sandbox.accounts, { apple }),
      [{ id, email: null, name: null }],
    );
    // Apple now gives neither name nor e-mail, yet the stored user must have both, so the app has
    // to have kept them from the attempt that failed.
    await press(page, button);
    // Without an e-mail, the account is listed by its id.
    await press(page, name === 'Apple' ? id : accounts[0].email);
    await expect(page.getByRole('button', { name: opens, exact: true })).toBeVisible();
    const user = await storedUser(page);
    expect(user).toMatchObject({ name: 'Ravi', email: accounts[0].email });

    await page.evaluate(() => localStorage.removeItem('token'));
    await page.reload();
    await press(page, button);
    // The reload has run the initial script again, so Apple's account is listed by its e-mail once
    // more.
    await press(page, accounts[0].email);
    await expectMainTabs(page);
    // The same id as before: the second sign-in opens the existing account instead of creating
    // another.
    expect(await storedUser(page)).toMatchObject({ id: user.id });
  });
}

for (const way of ['SMS', 'Email'] as const) {
  test(`a password is reset by ${way}, once for a double tap`, async ({ page, sandbox }) => {
    const customer = await sandbox.customer({ isPhoneVerified: 1 });
    const { id, email } = customer;
    const phoneNumber = String(customer.phoneNumber);
    // The old password is remembered here so that the end of the test can show that the reset
    // clears it.
    await openLogin(page, { rememberedCredentials: JSON.stringify({ email, password: 'old one' }) });
    await expect(field(page, 'Password')).toHaveValue('old one');
    await page.getByRole('link', { name: 'Forgot password' }).tap();
    await press(page, `Reset via ${way}`);
    if (way === 'SMS') {
      // Without the country code and without a leading zero, unlike in the test of the phone code.
      await field(page, 'Phone').fill(phoneNumber.replace('+60', ''));
      await press(page, 'SEND OTP');
      await page.getByRole('button', { name: 'SMS Standard text message' }).tap();
    } else {
      await field(page, 'Email').fill(email);
      await sendHeld(field(page, 'Email'), '/customer/sendEmailOTPCode', () =>
        doubleTap(page.getByRole('button', { name: 'SEND OTP' })),
      );
    }
    await expect(field(page, 'Digit 1')).toBeFocused();
    // Codes are kept by recipient, so the same way has to be asked for that was chosen above.
    await page.keyboard.type(await sandbox.code(way === 'SMS' ? phoneNumber : email));

    await field(page, 'Password').fill('new one');
    await field(page, 'Confirm Password').fill('new one');
    const isLost = way === 'Email';
    // The delay keeps the first request open while the second tap of the double tap arrives.
    // Losing the answer is tried for the e-mail way only.
    await sandbox.next({ path: '/customer/resetPassword', userId: id, delayMs: 300, lose: isLost });
    await doubleTap(page.getByRole('button', { name: 'RESET PASSWORD' }));
    if (isLost) {
      await expectToast(page, 'Failed to update password.');
      await press(page, 'RESET PASSWORD');
    }
    await expect(page.getByText('Password reset successful')).toBeVisible();
    // By SMS the double tap counts once. By e-mail the repeated press adds a second request, which
    // has to succeed although the password was already changed by the first.
    expect(await sandbox.requests(id, '/customer/resetPassword')).toHaveLength(isLost ? 2 : 1);

    await press(page, 'LOGIN');
    await expect(field(page, 'Email')).toHaveValue(email);
    // The e-mail address stays, but the remembered password is no longer valid and must not be
    // offered.
    await expect(field(page, 'Password')).toHaveValue('');
    // Leaves the app instead of returning to the finished reset.
    await page.goBack();
    // The blank page is where the browser was before the app opened, so no step of the reset is
    // left in the history.
    await expect(page).toHaveURL('about:blank');
    await page.goForward();
    await field(page, 'Email').fill(email);
    await field(page, 'Password').fill('new one');
    await press(page, 'SIGN IN');
    await expectMainTabs(page);
  });
}

test('a late answer does not sign in a user who has left the form', async ({ page, sandbox }) => {
  const { id, email } = await sandbox.customer();
  const signIn = async () => {
    await field(page, 'Email').fill(email);
    await field(page, 'Password').fill('pass 12');
    await press(page, 'SIGN IN');
  };
  // One entry delays one answer, so it is called again before each attempt that should be late.
  const oneLateReply = () => sandbox.next({ path: '/customer/login', userId: id, delayMs: 2000 });

  await openLogin(page);
  await oneLateReply();
  let reply = page.waitForResponse('**/customer/login');
  await signIn();
  // Leaves the form while its answer is still under way, and goes on as a guest before it arrives.
  await page.getByRole('link', { name: 'Forgot password' }).tap();
  await press(page, 'Back');
  await press(page, 'Continue As Guest');
  await expectMainTabs(page);
  // Only after this has the late answer had its chance to replace the guest.
  await reply;

  await press(page, 'Wallet');
  await oneLateReply();
  reply = page.waitForResponse('**/customer/login');
  await signIn();
  // The same again from inside the app, where the form was opened over the tabs and is left by
  // going back.
  await page.goBack();
  await reply;
  await press(page, 'Home');
  await expectMainTabs(page);
  // Still the guest, after both late answers.
  expect(await storedUser(page)).toMatchObject({ id: -1 });

  await press(page, 'Wallet');
  // Not delayed this time. Ignoring the earlier answers must not keep a later sign-in from
  // working.
  await signIn();
  await expectMainTabs(page);
  expect(await storedUser(page)).toMatchObject({ id });
});
