/*
 * Applies vouchers on the discounts screen and in the checkout, and checks which are accepted,
 * refused or dropped again. The same screen behaves in two ways: opened with CHECKOUT it measures
 * vouchers against that sum, and opened without it a voucher leads to a restaurant or its terms.
 * The later tests go through a real cart, where changing the order can take a voucher away.
 */
import { identityOf } from '@/core/store/checkoutSlice';
import { DISHES, footer, goToCheckout, tracking } from './foodCheckout';
import { expect, homeTab, openAs, openScreen, test } from './sandbox';

/**
 * Stands in for a checkout, so the first tests need no cart. Against a minimum of RM 30.00, a sum
 * of 25.50 leaves the 4.50 named in the message below.
 */
const CHECKOUT = { openFromCheckout: identityOf(1), restaurantId: 42, totalPayable: 25.5 };
const TOO_LITTLE = 'This voucher requires a minimum order of RM 30.00. Add RM 4.50 more to use it.';

test.describe('for a checkout of RM 25.50', () => {
  test.beforeEach(async ({ page, sandbox }) => {
    await openAs(page, await sandbox.customer());
    await openScreen(page, 'Discounts', CHECKOUT);
  });

  test('a code is checked, and leads back to the checkout when it is right', async ({ page }) => {
    const code = page.getByPlaceholder('Please enter voucher code');
    // Spaces alone count as no code at all, and those around a real code are ignored further down.
    await code.fill('  ');
    await code.press('Enter');
    await expect(page.getByText('Please enter a voucher code')).toBeVisible();
    await code.fill('NOSUCH');
    await code.press('Enter');
    await expect(page.getByText('Voucher is not valid.')).toBeVisible();
    await code.fill(' TIMAH10 ');
    await page.getByRole('button', { name: 'Add', exact: true }).tap();
    await expect(page.getByText('Voucher applied successfully.')).toBeVisible();
    await expect(homeTab(page)).toBeVisible();
  });

  test('a code for larger orders is refused, without a word of success', async ({ page }) => {
    await page.getByPlaceholder('Please enter voucher code').fill('SAVE5');
    await page.getByRole('button', { name: 'Add', exact: true }).tap();
    await expect(page.getByText(TOO_LITTLE)).toBeVisible();
    // Comes after the refusal is visible, because a success that had not appeared yet would pass
    // as hidden.
    await expect(page.getByText('Voucher applied successfully.')).toBeHidden();
    await expect(homeTab(page)).toBeVisible();
  });

  test('a card for larger orders is refused, and another one applied', async ({ page }) => {
    await page.getByText('RM 5 off from RM 30').tap();
    await expect(page.getByText(TOO_LITTLE)).toBeVisible();
    await page.getByText('10% off your meal').tap();
    await expect(homeTab(page)).toBeVisible();
    // The short limit shows that the accepted voucher takes the refusal away, rather than the
    // message running out by itself in its own time.
    await expect(page.getByText(TOO_LITTLE)).toBeHidden({ timeout: 1000 });
  });
});

test('a voucher leads to its restaurant, or else to its terms', async ({ page, sandbox }) => {
  await openAs(page, await sandbox.customer());
  await openScreen(page, 'Discounts');
  await expect(page.getByText('Promotion & Offer')).toBeVisible();
  await page.getByText('RM 5 off from RM 30').tap();
  await expect(page.getByText('Your order must come to at least RM 30.00.')).toBeVisible();
  // The terms lie above the discounts, and both may have such a button; the last one belongs to
  // the page on top.
  await page.getByRole('button', { name: 'Back' }).last().tap();
  await page.getByText('10% off your meal').tap();
  await expect(page.getByText('Handpicked for you.')).toBeVisible();
});

test('a free delivery counts the sum before points, and goes when the food is picked up', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer({ like: 7, rewardPoints: 5000 });
  const id = await sandbox.fillCart(user, 42, DISHES);
  // Used twice, because choosing pick-up removes the voucher and going back to delivery does not
  // restore it.
  const addVoucher = async () => {
    await page.getByText('Add Voucher').tap();
    await page.getByRole('button', { name: /^Free delivery/ }).tap();
    await expect(page.getByText('Voucher discounts')).toBeVisible();
  };
  await openAs(page, user);
  await goToCheckout(page, id, user, {
    method: 'VuzezuZed',
    async choose() {
      // Spends the 5000 points, worth RM 5.00, before the voucher is added. The voucher must be
      // accepted all the same, since its minimum is compared with the sum before that deduction.
      await page.getByRole('switch').tap();
      await expect(page.getByText('-RM 5.00')).toBeVisible();
      await addVoucher();
      await page.getByRole('radio', { name: 'Choose self pick-up' }).tap();
      await expect(page.getByText('Your voucher does not apply to this order')).toBeVisible();
      await expect(page.getByText('Vouchers available')).toBeVisible();
      await page.getByRole('radio', { name: 'Choose home delivery' }).tap();
      await addVoucher();
    },
  });
  // The price after both deductions, with delivery chosen again. It would differ if either the
  // points or the second voucher had been lost on the way.
  await expect(footer(page)).toHaveText('PLACE ORDER  •  RM 19.80');
  await footer(page).tap();
  await expect(tracking(page)).toBeVisible();
});

test('the code of another restaurant does not stay on an order that it cannot lower', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer();
  await openAs(page, user);
  // The cart is of restaurant 42, and the code typed below belongs to another one.
  await openScreen(page, 'ConfirmOrder', { id: await sandbox.fillCart(user, 42, DISHES) });
  await page.getByText('Add Voucher').tap();
  await page.getByPlaceholder('Please enter voucher code').fill('BISTARI');
  await page.getByRole('button', { name: 'Add', exact: true }).tap();
  await expect(page.getByText('Your voucher does not apply to this order')).toBeVisible();
  // The checkout offers vouchers again, which shows that the code was removed and not just
  // reported.
  await expect(page.getByText('Vouchers available')).toBeVisible();
});
