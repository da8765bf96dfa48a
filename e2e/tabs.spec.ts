/*
 * Swipes, taps and tabs with the keyboard through the two rows of tabs, the main ones and those of
 * the food screen, and reads the chosen tab from `aria-selected`. Each test signs in a customer
 * from the sandbox first. Gestures go to fixed points of the window or to points measured
 * beforehand, so the layout has to be at rest before they start.
 */
import { doubleTap, expect, homeTab, middleOf, nextPicture, openAs, swipe, test } from './sandbox';

test('the main tabs follow every swipe', async ({ page, sandbox }) => {
  await openAs(page, await sandbox.customer());
  const tab = (name: string) => page.getByRole('button', { name, exact: true });
  // A trial tap presses nothing. It waits until the tab could be tapped, so that the first swipe
  // does not land on something that still covers the page.
  await homeTab(page).tap({ trial: true });
  // A `way` of -1 drags from x 345 to 45, to the left, and brings the tab on the right; 1 drags
  // from 45 to 345 and brings the one on the left.
  for (const [from, way, to] of [
    ['Home', -1, 'Rewards'],
    ['Wallet', 1, 'Rewards'],
    ['Wallet', -1, 'Orders'],
    ['Profile', 1, 'Orders'],
  ] as const) {
    await tab(from).tap();
    await expect(tab(from)).toHaveAttribute('aria-selected', 'true');
    await swipe(page, [195 - 150 * way, 620], [195 + 150 * way, 625]);
    await expect(tab(to)).toHaveAttribute('aria-selected', 'true');
  }
});

test('the next touch after a swipe between the main tabs counts at once', async ({ page, sandbox }) => {
  await openAs(page, await sandbox.customer());
  const tab = (name: string) => page.getByRole('button', { name, exact: true });
  const rewards = await tab('Rewards').elementHandle();
  // Measured before the swipe, because looking for the place afterwards would give the page time
  // to settle and hide a lost touch.
  const place = await middleOf(tab('Wallet'));
  await swipe(page, [345, 620], [45, 625]);
  // Asks at each frame, and not only now and then.
  await page.waitForFunction((button) => button?.ariaSelected === 'true', rewards);
  await page.touchscreen.tap(...place);
  await expect(tab('Wallet')).toHaveAttribute('aria-selected', 'true');
});

test('a mouse swipes from a tile of Home without opening it', async ({ page, sandbox }) => {
  await openAs(page, await sandbox.customer());
  await homeTab(page).tap({ trial: true });
  const rewards = page.getByRole('button', { name: 'Rewards', exact: true });
  // On a busy computer, the first try may be too slow for a swipe.
  await expect(async () => {
    await page.mouse.move(130, 425);
    await page.mouse.down();
    // Eleven steps from x 120 down to 20, with a new picture after each, so that the page sees a
    // movement and not a single jump.
    for (let x = 120; x > 10; x -= 10) {
      await page.mouse.move(x, 425);
      await nextPicture(page);
    }
    await page.mouse.up();
    await expect(rewards).toHaveAttribute('aria-selected', 'true', { timeout: 3000 });
  }).toPass();
});

test('the focus never pulls a tab that is out of sight into the window', async ({
  page,
  context,
  sandbox,
}) => {
  await openAs(page, await sandbox.customer());
  const wallet = page.getByRole('button', { name: 'Wallet', exact: true });
  await wallet.tap();
  await homeTab(page).tap();
  await expect(homeTab(page)).toHaveAttribute('aria-selected', 'true');

  await context.setOffline(true);
  await expect(page.getByText('No Internet Connection')).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByText('No Internet Connection')).toBeHidden();
  const title = page.getByRole('heading', { name: 'Welcome to Zavito' });
  const left = () => title.evaluate((heading) => heading.getBoundingClientRect().left);
  // Home has to rest at its margin of 16 pixels first. A browser scrolls a focused element into
  // sight, so a pulled tab would shift this heading.
  await expect.poll(left).toBeCloseTo(16);
  for (let press = 0; press < 30; press++) await page.keyboard.press('Tab');
  expect(await left()).toBeCloseTo(16);
});

test('tabs can be pressed quickly, but a double tap does not press what another tab brings', async ({
  page,
  sandbox,
}) => {
  await openAs(page, await sandbox.customer(), '/?open=FoodBottom');
  const tab = (name: string) => page.getByRole('tablist').last().getByRole('button', { name });
  // Home has a tab for orders too.
  await expect(tab('Search')).toBeVisible();
  // Both places are known before the first tap, so nothing waits between the two.
  const places = [await middleOf(tab('Orders')), await middleOf(tab('Search'))];
  for (const place of places) await page.touchscreen.tap(...place);
  await expect(tab('Search')).toHaveAttribute('aria-selected', 'true');

  // The second tap would open the carts.
  await doubleTap(page.getByRole('button', { name: 'Cancel' }));
  await page.getByRole('button', { name: 'Sort by' }).tap();
  await expect(page.getByRole('radio', { name: 'Most popular' })).toBeVisible();
});
