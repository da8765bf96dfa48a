/*
 * Checks that the app can be worked from the keyboard: choosing with the space bar, getting the
 * focus back after a dialog, and keeping hidden row actions out of the tab order.
 */
import { button, expect, openAs, openScreen, swipe, test } from './sandbox';

test('the space bar chooses', async ({ page, sandbox }) => {
  await openAs(page, await sandbox.customer(), '/menu/4201');
  const mild = page.getByRole('radio', { name: 'Mild' });
  await mild.press('Space');
  await expect(mild).toBeChecked();
});

test("a dialog's own button gives the focus back to what opened the dialog", async ({ page, sandbox }) => {
  await openAs(page, await sandbox.customer({ like: 8 }));
  await openScreen(page, 'OrderCart');
  const remove = button(page, 'Remove Warung Mak Timah');
  await remove.press('Enter');
  // A trial tap waits until the button could be tapped but does not tap it, so Enter is pressed on
  // a dialog that has settled.
  await button(page, 'CANCEL').tap({ trial: true });
  await button(page, 'CANCEL').press('Enter');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(remove).toBeFocused();
});

test('the action of a row can only be reached when the row is swiped open', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  const orderId = await sandbox.fillCart(user, 42, [{ menuId: 4204, options: [11] }]);
  await openAs(page, user);
  await openScreen(page, 'MyCart', { orderId, restaurantId: 42 });
  const dish = page.getByRole('button', { name: /^Nasi Goreng/ });
  // Tries the neighbours on both sides of the dish; press puts the focus back on the dish first.
  for (const key of ['Tab', 'Shift+Tab']) {
    await dish.press(key);
    expect(await page.evaluate(() => document.activeElement?.textContent)).not.toContain('Delete');
  }

  await dish.tap({ trial: true });
  // Goes 200 pixels to the left with a drift of 5 downwards, so a slightly slanted swipe must
  // still open the row.
  await swipe(page, [300, 120], [100, 125]);
  await button(page, 'Delete').press('Enter');
  await expect(dish).toHaveCount(0);
});
