/*
 * Browser tests of the app's profile area: signing out, deleting the account, editing the profile,
 * verifying a phone, changing the password, language and favourites. Customers come from the
 * sandbox fixture, and a test opens the app as one of them, works the screen by role and label,
 * and then checks what the page shows or which requests the backend got. Replies that fail, come
 * late or get lost are arranged through the sandbox before the tap that triggers the request, so
 * that order has to stay.
 */
import type { Page } from '@playwright/test';
import {
  ask,
  button,
  expect,
  expectToast,
  holdReply,
  holdRequest,
  openAs,
  openAsGuest,
  openScreen,
  press,
  remember,
  sendHeld,
  shake,
  test,
} from './sandbox';

/**
 * Without exact, the name would match as a part of longer ones, such as "Profile Image", and the
 * tap would fail on finding two buttons.
 */
const openTab = (page: Page) => page.getByRole('button', { name: 'Profile', exact: true }).tap();
/**
 * Checks only that the named buttons are there. Extra buttons go unnoticed, so an option that must
 * be missing needs its own toBeHidden check.
 */
const options = (page: Page, names: string[]) =>
  Promise.all(names.map((name) => expect(page.getByRole('button', { name, exact: true })).toBeVisible()));

test('a failed sign-out changes nothing, and a successful one leaves no data behind', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer({ name: 'test user', isPhoneVerified: 1 });
  await openAs(page, user);
  await openTab(page);
  // A plain string in getByText ignores case, so this finds the name and the id but does not prove
  // the capitals.
  await expect(page.getByText(`TEST USER (#${user.id})`)).toBeVisible();
  await expect(page.getByText('Verified')).toBeVisible();

  const logOut = async () => {
    await page.getByRole('button', { name: 'Logout' }).tap();
    await page.getByText('CONFIRM').tap();
  };
  // The flag sits on the window of the running page, so it is set once the app is open, and
  // reloading the page would drop it.
  await page.evaluate(() => {
    window.__sandbox.storageFails = true;
  });
  await logOut();
  await expectToast(page, 'Failed to complete logout. Please try again.');
  // Checked after the toast, when the attempt is over: the customer must still be shown as signed
  // in.
  await expect(page.getByText(`TEST USER (#${user.id})`)).toBeVisible();
  await page.evaluate(() => {
    window.__sandbox.storageFails = false;
  });
  await logOut();
  await expect(page.getByRole('heading', { name: 'Login Your Account' })).toBeVisible();
  // The keys are read once, without retrying, so the login heading has to be awaited first. Keys
  // other than the three below may stay.
  const left = await page.evaluate(() => Object.keys(localStorage));
  for (const key of ['token', 'user', 'appCountryCode']) expect(left).not.toContain(key);
});

// Each row becomes a test of its own. The first attempt at deleting fails as the row's second
// entry says, and the third decides whether the answer to the next attempt is lost. In both rows
// the customer must end up at the login screen.
for (const [answer, failure, lose] of [
  ['arrives', { body: { status: 'ERROR' } }, false],
  ['gets lost', { status: 500 }, true],
] as const) {
  test(`an account is closed once the backend has deleted it, when the answer ${answer}`, async ({
    page,
    sandbox,
  }) => {
    const user = await sandbox.customer({ walletBalance: 86 });
    // Path and customer together single out the request, so both arranged replies can be built
    // from this one object.
    const deletion = { path: '/customer/delete', userId: user.id };
    await openAs(page, user);
    await openTab(page);
    // The confirmation names what would be forfeited: a balance of 86 appears as "RM 86.00".
    // DELETE needs exact, because otherwise the text "Delete Account" would match too.
    const deleteAccount = async () => {
      await page.getByRole('button', { name: 'Delete Account' }).tap();
      await expect(page.getByText(/^RM 86.00 is left in your wallet. Your orders, addresses/)).toBeVisible();
      await page.getByText('DELETE', { exact: true }).tap();
    };
    await sandbox.next({ ...deletion, ...failure });
    await deleteAccount();
    await expectToast(page, 'Failed to delete your account.');
    // In the first row lose is false and the deletion is simply answered. In the second the app
    // has to reach the login screen without having received that answer.
    await sandbox.next({ ...deletion, lose });
    await deleteAccount();
    await expect(page.getByRole('heading', { name: 'Login Your Account' })).toBeVisible();
  });
}

test.describe('in a small window', () => {
  test.use({ viewport: { width: 360, height: 640 } });

  test('a hand that shakes on "Delete Account" deletes nothing', async ({ page, sandbox }) => {
    const user = await sandbox.customer({ walletBalance: 86 });
    // The clock is replaced before the app loads, since timers that the page had already started
    // would stay real ones.
    await page.clock.install();
    await openAs(page, user);
    await openTab(page);
    await shake(page.getByRole('button', { name: 'Delete Account' }));
    // A trial tap waits until the button is visible, stable and not covered, but does not press
    // it. It proves that the confirmation did open, so the empty list below means that the shaking
    // hand did not confirm, not that nothing happened at all.
    await page.getByRole('button', { name: 'DELETE', exact: true }).tap({ trial: true });
    expect(await sandbox.requests(user.id, '/customer/delete')).toEqual([]);
  });
});

test('guests and customers in Brunei see only the options meant for them', async ({
  page,
  context,
  sandbox,
}) => {
  await openAsGuest(page);
  await openTab(page);
  await expect(page.getByText('GUEST USER')).toBeVisible();
  // Waiting for these first gives the next check its worth: toBeHidden also passes for an element
  // that does not exist yet, as on a page still loading.
  await options(page, ['Help & Support', 'Invite friends', 'Language', 'Terms & Policies']);
  await expect(page.getByText('Delete Account')).toBeHidden();
  await page.getByText('Login / Signup').tap();
  await expect(page.getByRole('heading', { name: 'Login Your Account' })).toBeVisible();

  // A second page in the same context shares local storage with the guest's page, so the values
  // below have to cover what the guest left there.
  const inBrunei = await context.newPage();
  const user = await sandbox.customer();
  // The country and the signed-in customer are handed over before goto, so that the app finds them
  // when it starts.
  await remember(inBrunei, { isFirstLaunch: false, appCountryCode: 'BN', token: user['auth-token'], user });
  await inBrunei.goto('/');
  await openTab(inBrunei);
  await options(inBrunei, ['Edit Profile', 'My Order', 'E-Invoice', 'Promotion & Offer', 'Logout']);
  await expect(inBrunei.getByText('Favourite', { exact: true })).toBeHidden();
});

test('options that lead out of the app open the right page there', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  await openAs(page, user);
  await openTab(page);
  // The wait begins before the tap and is awaited only afterwards. Started after the tap, it could
  // miss a popup that opens at once.
  const popup = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Terms & Policies' }).tap();
  expect((await popup).url()).toContain('/terms');
  await page.getByRole('button', { name: 'Help & Support' }).tap();
  await page.getByRole('button', { name: 'Rate Us' }).tap();
  // Reads the recorded calls afresh on every poll and keeps the first argument of each openLink
  // call.
  const opened = () =>
    page.evaluate(() =>
      window.__sandbox.calls.filter(({ name }) => name === 'openLink').map(({ args }) => args[0]),
    );
  // Polled because a link may be opened some time after the tap. toEqual wants exactly these two
  // in this order, which also shows that the terms were not opened through openLink.
  await expect
    .poll(opened)
    .toEqual([
      expect.stringMatching(/^whatsapp:\/\/send\?phone=\+60/),
      expect.stringMatching(/^market:\/\/details/),
    ]);
  await page.getByRole('button', { name: 'Invite friends' }).tap();
  await expect(page.getByRole('dialog')).toContainText(`Use referral code: ${user.id}`);
});

test.describe('west of UTC', () => {
  // A date without a time is read as midnight UTC. In New York, 1996-04-18 would then be 8 pm on
  // April 17, so a careless conversion would show or save the day before.
  test.use({ timezoneId: 'America/New_York' });

  test('a saved profile changes nothing but what was edited', async ({ page, sandbox }) => {
    const user = await sandbox.customer({ like: 7 });
    await openAs(page, user);
    await openScreen(page, 'EditProfile');
    const name = page.getByLabel('Name', { exact: true });
    const update = page.getByRole('button', { name: 'UPDATE' });
    // Two spaces must count as an empty name.
    await name.fill('  ');
    await update.tap();
    await expectToast(page, 'Name cannot be empty.');

    await name.fill('Aina Binti Rahman');
    await expect(page.getByRole('button', { name: 'Birthday Apr 18, 1996' })).toBeVisible();
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: 'Profile Image' }).tap();
    await page.getByText('Choose from Gallery').tap();
    await (await chooser).setFiles('src/assets/visuals/user.png');
    // The upload is answered with OK but without any data about the file, and the app must treat
    // that as a failure instead of saving the profile.
    await sandbox.next({ path: '/files/upload/image/customers', userId: user.id, body: { status: 'OK' } });
    await update.tap();
    await expectToast(page, 'Failed to update profile.');
    // The half second keeps the save under way while the points change to 777 below, both in the
    // stored customer and by an event. If the finished save put back the customer as it was
    // before, the rewards button would not show 777.
    await sandbox.next({ path: '/customer/update', userId: user.id, delayMs: 500 });
    await update.tap();
    await sandbox.change(`customers/${user.id}`, { rewardPoints: 777 });
    await sandbox.emit(user.id, {
      event_name: 'ON_REWARD_UPDATE',
      userId: user.id,
      points: 777,
      amount: 0.77,
    });
    await expectToast(page, 'Profile updated successfully.');

    // Only the last request counts here. Name and photo are new, while gender and birthday must go
    // out as they were, the birthday still as 1996-04-18.
    const sent = await sandbox.requests(user.id, '/customer/update');
    expect(sent.at(-1)).toMatchObject({
      body: {
        id: user.id,
        name: 'Aina Binti Rahman',
        gender: 'female',
        dateOfBirth: '1996-04-18',
        profileUrl: expect.stringContaining('/uploads/'),
      },
    });
    await expect(page.getByRole('button', { name: 'Rewards 777 pts' })).toBeVisible();
    await openTab(page);
    await expect(page.getByText('AINA BINTI RAHMAN')).toBeVisible();
  });
});

test('a profile that is saved late, or after another phone, takes no newer change back', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer({ like: 7 });
  // What the other phone will save: the same name and birthday as the second save on this page, to
  // which the call below adds another gender.
  const fields = { id: user.id, name: 'Aina Lim', dateOfBirth: user.dateOfBirth };
  // Asks the backend directly, so the checks do not depend on what the page believes it has saved.
  const saved = async () => {
    const headers = { authorization: `Bearer ${user['auth-token']}` };
    return (await (await page.request.get(`/v1/customer/${user.id}`, { headers })).json()).data;
  };
  const name = page.getByLabel('Name', { exact: true });
  // Works only while a request is held back, or the loading dialog could vanish before it is seen.
  // Five seconds pass on the fake clock before the form is left, and the form is then opened anew
  // for the next edit.
  const saveAndLeave = async () => {
    await press(page, 'UPDATE');
    await expect(page.getByRole('dialog', { name: 'Loading' })).toBeVisible();
    await page.clock.runFor(5000);
    await press(page, 'Go Back');
    await expect(name).toBeHidden();
    await openScreen(page, 'EditProfile');
  };
  await page.clock.install();
  await openAs(page, user);
  await openScreen(page, 'EditProfile');
  await name.fill('Aina Lin');
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Profile Image');
  await page.getByText('Choose from Gallery').tap();
  await (await chooser).setFiles('src/assets/visuals/user.png');
  // Holds the upload until the returned function is called. The first save, with "Aina Lin" and
  // the photo, is stuck here while "Aina Lim" is saved from the reopened form and the gender
  // "male" from elsewhere.
  const upload = await holdRequest(page, '/files/upload/image/customers');
  await saveAndLeave();
  await name.fill(fields.name);
  await press(page, 'UPDATE');
  await expectToast(page, 'Profile updated successfully.');
  await ask(page.request, user, '/customer/update', { ...fields, gender: 'male' });
  upload();
  // The photo's arrival marks the end of the late save, so it is polled for. Only then does the
  // single look below mean anything: the photo is added, but name and gender keep their newer
  // values.
  await expect.poll(saved).toMatchObject({ profileUrl: expect.stringContaining('/uploads/') });
  expect(await saved()).toMatchObject({ ...fields, gender: 'male' });

  await openScreen(page, 'EditProfile');
  await name.fill('Aina Ng');
  // Now the profile update itself is held. "Aina Ng" is saved first and the gender from a reopened
  // form second, and after the release both edits must have survived.
  const update = await holdRequest(page, '/customer/update');
  await saveAndLeave();
  // A pattern, because the button's name may go on after the word "Gender".
  await press(page, /^Gender/);
  await page.getByText('Female', { exact: true }).tap();
  await saveAndLeave();
  update();
  await expect.poll(saved).toMatchObject({ name: 'Aina Ng', gender: 'female' });
});

test('phone and e-mail are verified, and the password changed', async ({ page, sandbox }) => {
  const user = await sandbox.customer({ like: 9 });
  await openAs(page, user);
  await openScreen(page, 'EditProfile');
  await page.getByText('Verify email').tap();
  await expectToast(page, /^Verification email sent successfully/);

  const verify = page.getByText('Verify Phone Number');
  // Each number belongs to one account only.
  const number = String(8_000_000 + user.id);
  // Six digits are too few here. The number built above has seven: an id of 12 gives 8000012.
  await page.getByLabel('Phone number').fill('712345');
  await expect(page.getByText('Please enter a valid phone number')).toBeVisible();
  await page.getByLabel('Phone number').fill(number);
  await verify.tap();
  // Closes the verification without finishing it, so the number is still unverified when UPDATE is
  // tapped.
  await page.getByRole('button', { name: 'Close' }).tap();
  // Saving the other fields asks for the code too, since the number would be lost.
  await page.getByRole('button', { name: 'UPDATE' }).tap();
  await sendHeld(page.getByLabel('Phone number'), '/customer/sendOTPCode', () =>
    page.getByText('SMS', { exact: true }).tap(),
  );
  await expect(page.getByText('Enter 4 digit code')).toBeVisible();
  // The code is looked up under the full number, country prefix included.
  const code = await sandbox.code(`+673${number}`);
  // The first answer to the code is lost, so the app reports a failure. Entering the same code
  // again must still end in a verified number.
  await sandbox.next({ path: '/customer/verifyOTPCode', userId: user.id, lose: true });
  // The keyboard types into whatever has the focus, so the first digit must have it, also on the
  // second attempt after the failure.
  const enterCode = async () => {
    await expect(page.getByLabel('Digit 1')).toBeFocused();
    await page.keyboard.type(code);
  };
  await enterCode();
  await expectToast(page, 'Failed to verify OTP.');
  await enterCode();
  await expect(verify).toBeHidden();

  await page.getByRole('button', { name: 'Password' }).tap();
  // The profile form has an UPDATE button too, and last() takes the one that comes later in the
  // document.
  const update = page.getByRole('button', { name: 'UPDATE' }).last();
  const enter = async (password: string, confirmation: string) => {
    await page.getByLabel('New Password').fill(password);
    await page.getByLabel('Confirm Password').fill(confirmation);
    await update.tap();
  };
  // Seven characters with the space, one short of the limit. The next pair is long enough, at 10
  // and 11 characters, so only the mismatch can stop it.
  await enter('7 chars', '7 chars');
  await expectToast(page, 'Password must be at least 8 characters');
  await enter('new secret', 'new secrets');
  await expectToast(page, 'Passwords do not match');
  // The profile form posts to this path as well, so the password is named besides path and
  // customer.
  const change = { path: '/customer/update', userId: user.id, holds: 'new secret' };
  await sandbox.next({ ...change, body: { status: 'ERROR' } });
  await sendHeld(page.getByLabel('New Password'), change.path, () => enter('new secret', 'new secret'));
  await expectToast(page, 'Failed to update password');
  // The failure is set for two requests although UPDATE is tapped once. With no clear answer the
  // app must not claim either outcome.
  await sandbox.next({ ...change, times: 2, status: 500 });
  await update.tap();
  await expectToast(page, "We don't know yet whether your password has changed. Press again to find out.");
  // Even with an answer lost, the app must find out that the password has changed and say so.
  await sandbox.next({ ...change, lose: true });
  await update.tap();
  await expectToast(page, 'Password updated successfully!');
  // Logging in straight at the backend proves that the new password is really in force, whatever
  // the toast says.
  const login = await page.request.post('/v1/customer/login', {
    data: { email: user.email, password: 'new secret' },
  });
  expect(await login.json()).toMatchObject({ status: 'OK' });
});

test('a phone number that another phone has verified is shown, but not over what is typed', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer();
  const verifyElsewhere = (digits: string) =>
    sandbox.change(`customers/${user.id}`, { phoneNumber: `+60${digits}`, isPhoneVerified: 1 });
  // Goes to the background first, so that becoming active is a real change. The state is passed as
  // an argument because the function runs inside the page and cannot see variables of the test.
  const comeBack = async () => {
    for (const state of ['background', 'active'] as const) {
      await page.evaluate((state) => window.__sandbox.setAppState(state), state);
    }
  };
  await openAs(page, user);
  await openTab(page);
  await openScreen(page, 'EditProfile');
  const number = page.getByLabel('Phone number');
  const verify = page.getByText('Verify Phone Number');
  // Each number belongs to one account only.
  const [first, second] = [13, 14].map((start) => start + String(user.id).padStart(7, '0'));
  // A half-typed number that must survive the news. The two verified ones are strings: for id 42
  // they are 130000042 and 140000042.
  await number.fill('12345');
  await verifyElsewhere(first);
  await comeBack();
  // Waits until the news has reached the page, as otherwise the check of the field could pass too
  // early. Being attached is enough, so the label may be out of sight.
  await expect(page.getByText('Verified', { exact: true })).toBeAttached();
  await expect(number).toHaveValue('12345');
  // Typing the verified number itself leaves nothing to verify. The field now holds no unsaved
  // input, so the second number may replace it.
  await number.fill(first);
  await expect(verify).toBeHidden();
  await verifyElsewhere(second);
  await comeBack();
  await expect(number).toHaveValue(second);
  await expect(verify).toBeHidden();
});

test('a form that takes long to send can be left, and its outcome is told', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  await page.clock.install();
  await openAs(page, user);
  await openScreen(page, 'ChangePassword');
  await page.getByLabel('New Password').fill('new secret');
  await page.getByLabel('Confirm Password').fill('new secret');
  // Holds back the reply to the password change, so the form stays busy until letThrough is
  // called.
  const letThrough = await holdReply(page, '/customer/update', 'new secret');
  await press(page, 'UPDATE');
  await expect(page.getByRole('dialog', { name: 'Loading' })).toBeVisible();
  // Going back this early must not leave the form. Only after five seconds on the fake clock does
  // "Go Back" do so.
  await page.goBack();
  await expect(button(page, 'UPDATE')).toBeAttached();
  await page.clock.runFor(5000);
  await press(page, 'Go Back');
  await expect(button(page, 'UPDATE')).toBeHidden();
  // The reply comes when the form is already gone, and its outcome must be told all the same.
  letThrough();
  await expectToast(page, 'Password updated successfully!');
});

test('a language applies once it is saved, also to the thanks for suggesting another', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer();
  await openAs(page, user);
  await openTab(page);
  await page.getByRole('button', { name: 'Language' }).tap();
  await page.getByRole('radio', { name: 'Malay' }).tap();
  await page.getByPlaceholder('Enter a language').fill('Tamil');
  await page.getByRole('switch').tap();
  await page.getByRole('button', { name: 'SAVE' }).tap();
  // The thanks are in Malay already, so the language was applied before they were shown.
  await expectToast(page, 'Permintaan bahasa anda telah dihantar!');
  await expect(page.getByText('PROFIL PENGGUNA')).toBeVisible();
  const [request] = await sandbox.requests(user.id, '/customer/language/add');
  // The request itself carries the new language in its header, and notify_me is true because the
  // switch was tapped.
  expect(request).toMatchObject({
    headers: { language: 'ms' },
    body: { user_id: user.id, language_name: 'Tamil', notify_me: true },
  });
});

test('a favourite leaves the list once it is removed, and stays when that fails', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer({ like: 7 });
  await openAs(page, user);
  await openScreen(page, 'Favourite');
  const heart = page.getByRole('switch', { name: 'Favourite Cendol Pak Long' });
  const path = '/restaurant/favorites/delete';
  await sandbox.next({ path, userId: user.id, body: { status: 'ERROR' } });
  await heart.tap();
  await expectToast(page, 'Failed to remove favourite restaurant.');
  await expect(heart).toBeChecked();

  // The list is slow to reload, so the removed favourite can still be on screen when its heart is
  // tapped again.
  await sandbox.next({ path: '/restaurant/favorites/getByUserId', userId: user.id, delayMs: 1000 });
  await heart.tap();
  await expectToast(page, /removed from your favorites list/);
  await heart.tap();
  await expect(heart).toBeHidden();
  // Three taps but two requests: the refused one and the successful one. The tap on the already
  // removed favourite must send nothing.
  expect(await sandbox.requests(user.id, path)).toHaveLength(2);
  await page.getByText('Restoran Bistari Maju').tap();
  // The name matches as a part, so several switches may fit, and last() takes the latest in the
  // document.
  await expect(page.getByRole('switch', { name: 'Favourite' }).last()).toBeChecked();
});
