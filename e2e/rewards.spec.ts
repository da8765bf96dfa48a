import type { Page } from '@playwright/test';
import { expect, homeTab, openAbove, openAs, press, test } from './sandbox';

const CONVERSION = '/payments/rewardpoints/redeemedRewardPoints';

test.use({ hasTouch: true });

async function choosePoints(page: Page, choice: string) {
  await press(page, 'Convert');
  await page.getByRole('radio', { name: choice }).tap();
}

test('points are turned into money, and every screen shows both new balances', async ({ page, sandbox }) => {
  const user = await sandbox.customer({ like: 7 });
  await openAs(page, user);
  await press(page, 'Rewards');
  await choosePoints(page, '100 pts');
  await expect(page.getByRole('radio', { name: '500 pts' })).toBeDisabled();
  await sandbox.next({ path: CONVERSION, userId: user.id, delayMs: 500 });
  await press(page, 'Convert 100 pts → RM 0.10');
  // The sheet belongs to its screen, and comes back with the outcome.
  await openAbove(page, 'EditProfile');
  await expect(page.getByText('Convert Points')).toBeHidden();
  await page.goBack();
  await expect(page.getByText('RM 0.10 has been added to your wallet')).toBeVisible();
  await press(page, 'Done');
  await expect(page.getByText('150 (RM 0.15)')).toBeVisible();
  await page.getByRole('tab', { name: 'Spent' }).tap();
  await expect(page.getByText('Converted 100 points to RM 0.10')).toBeVisible();

  await homeTab(page).tap();
  await expect(page.getByRole('button', { name: 'Rewards 150 pts' })).toBeVisible();
  await page.getByRole('button', { name: 'Wallet RM 50.10' }).tap();
  await expect(page.getByText('+ RM 0.10')).toBeVisible();
});

test('closing the sheet early or losing the answer still ends in the right balances', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer({ like: 7 });
  await openAs(page, user);
  await press(page, 'Wallet');
  await sandbox.next({ path: CONVERSION, userId: user.id, lose: true });
  await choosePoints(page, '100 pts');
  await press(page, 'Convert 100 pts → RM 0.10');
  await expect(page.getByText('RM 0.10 has been added to your wallet')).toBeVisible();
  await press(page, 'Done');

  await sandbox.next({ path: CONVERSION, userId: user.id, delayMs: 800 });
  await choosePoints(page, 'All');
  await press(page, 'Convert 150 pts → RM 0.15');
  await press(page, 'Close');
  await expect(page.getByText('150 pts')).toHaveCount(0);
  await expect(page.getByText('RM 50.25')).toHaveCount(2);
});

test('points worth less than a sen cannot be converted', async ({ page, sandbox }) => {
  await openAs(page, await sandbox.customer({ like: 7, rewardPoints: 4 }));
  await press(page, 'Rewards');
  await choosePoints(page, 'All');
  await expect(page.getByRole('button', { name: 'Convert 4 pts → RM 0.00' })).toBeDisabled();
});

test('points lead to the order that they were earned with', async ({ page, sandbox }) => {
  await openAs(page, await sandbox.customer({ like: 7 }));
  await press(page, 'Rewards');
  await page.getByText('27 points received by ordering food.').tap();
  await expect(page.getByRole('heading', { name: 'Lorong Kopi' })).toBeVisible();
});
