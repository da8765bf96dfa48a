import type { Page } from '@playwright/test';
import { expect, openAs, openAsGuest, remember, test } from './sandbox';

const openTab = (page: Page) => page.getByRole('button', { name: 'Profile', exact: true }).tap();
const options = (page: Page, names: string[]) =>
  Promise.all(names.map((name) => expect(page.getByRole('button', { name, exact: true })).toBeVisible()));

test('who cannot be signed out stays signed in, and who is signed out leaves nothing of theirs', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer({ name: 'test user', isPhoneVerified: 1 });
  await openAs(page, user);
  await openTab(page);
  await expect(page.getByText(`TEST USER (#${user.id})`)).toBeVisible();
  await expect(page.getByText('Verified')).toBeVisible();

  const logOut = async () => {
    await page.getByRole('button', { name: 'Logout' }).tap();
    await page.getByText('CONFIRM').tap();
  };
  await page.evaluate(() => {
    window.__sandbox.storageFails = true;
  });
  await logOut();
  await expect(page.getByText('Failed to complete logout. Please try again.')).toBeVisible();
  await expect(page.getByText(`TEST USER (#${user.id})`)).toBeVisible();
  await page.evaluate(() => {
    window.__sandbox.storageFails = false;
  });
  await logOut();
  await expect(page.getByRole('heading', { name: 'Login Your Account' })).toBeVisible();
  const left = await page.evaluate(() => Object.keys(localStorage));
  for (const key of ['token', 'user', 'appCountryCode']) expect(left).not.toContain(key);
});

test('an account is deleted only when the backend agrees', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  await openAs(page, user);
  await openTab(page);
  const deleteAccount = async () => {
    await page.getByRole('button', { name: 'Delete Account' }).tap();
    await page.getByText('DELETE', { exact: true }).tap();
  };
  await sandbox.next({ path: '/customer/delete', userId: user.id, body: { status: 'ERROR' } });
  await deleteAccount();
  await expect(page.getByText('Failed to delete your account.')).toBeVisible();
  await deleteAccount();
  await expect(page.getByRole('heading', { name: 'Login Your Account' })).toBeVisible();
});

test('guests and customers in Brunei find what is there for them', async ({ page, context, sandbox }) => {
  await openAsGuest(page);
  await openTab(page);
  await expect(page.getByText('GUEST USER')).toBeVisible();
  await options(page, ['Help & Support', 'Invite friends', 'Language', 'Terms & Policies']);
  await expect(page.getByText('Delete Account')).toBeHidden();
  await page.getByText('Login / Signup').tap();
  await expect(page.getByRole('heading', { name: 'Login Your Account' })).toBeVisible();

  const inBrunei = await context.newPage();
  const user = await sandbox.customer();
  await remember(inBrunei, { isFirstLaunch: false, appCountryCode: 'BN', token: user['auth-token'], user });
  await inBrunei.goto('/');
  await openTab(inBrunei);
  await options(inBrunei, ['Edit Profile', 'E-Invoice', 'Promotion & Offer', 'Logout']);
  await expect(inBrunei.getByText('My Order', { exact: true })).toBeHidden();
});

test('options that lead out of the app open the right page there', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  await openAs(page, user);
  await openTab(page);
  const popup = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Terms & Policies' }).tap();
  expect((await popup).url()).toContain('/terms');
  await page.getByRole('button', { name: 'Help & Support' }).tap();
  await page.getByRole('button', { name: 'Rate Us' }).tap();
  const opened = () =>
    page.evaluate(() =>
      window.__sandbox.calls.filter(({ name }) => name === 'openLink').map(({ args }) => args[0]),
    );
  await expect
    .poll(opened)
    .toEqual([
      expect.stringMatching(/^whatsapp:\/\/send\?phone=\+60/),
      expect.stringMatching(/^market:\/\/details/),
    ]);
  await page.getByRole('button', { name: 'Invite friends' }).tap();
  await expect(page.getByRole('dialog')).toContainText(`Use referral code: ${user.id}`);
});
