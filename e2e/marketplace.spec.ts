/*
 * Walks through the marketplace, from its tabs and the screens above them to the collapsing header
 * and the search. The hook opens the marketplace for a new customer and waits for its Home before
 * a test goes on. Cart, wishlist and recent searches build up within a test, so the later steps
 * rely on the counts left by the earlier ones.
 */
import type { Page } from '@playwright/test';
import { doubleTap, expect, openAs, test } from './sandbox';

/**
 * Takes the last tablist in the page, so that names such as Home and Cart are not looked up in one
 * that stands earlier.
 */
const tab = (page: Page, name: string) => page.getByRole('tablist').last().getByRole('button', { name });

test.beforeEach(async ({ page, sandbox }) => {
  await openAs(page, await sandbox.customer(), '/?open=MarketplaceBottom');
  await expect(page.getByText('Top Picks for You')).toBeVisible();
});

test('the tabs live on under the screens above them', async ({ page }) => {
  await tab(page, 'Cart').tap();
  // The double tap may remove no more than this one product: the total here and the count of 4
  // further down would both give away a second removal.
  await doubleTap(page.getByRole('button', { name: 'Remove Non-Slip Yoga Mat 6mm' }));
  await expect(page.getByText('RM 234.90').last()).toBeVisible();

  await tab(page, 'Home').tap();
  await page.getByText('Electronics', { exact: true }).tap();
  await expect(page.getByText('3 items')).toBeVisible();
  await page.getByRole('button', { name: 'Cart' }).last().tap();
  await expect(page.getByText('My Cart (4)')).toBeVisible();

  await page.getByText('Checkout (4)').tap();
  await expect(page.getByText('Payable')).toBeVisible();
  await page.getByText('Place Order').tap();
  await expect(page.getByText('ORD-20241201-001')).toBeVisible();
  await page.getByText('Completed').tap();
  await page.getByRole('button', { name: 'ORD-20241115-004' }).tap();
  await expect(page.getByText('Total Paid')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('ORD-20241115-004')).toBeVisible();
  // The cart still counts 4 after the order and the screens above the tabs, so the tabs kept their
  // state.
  await tab(page, 'Cart').tap();
  await expect(page.getByText('My Cart (4)')).toBeVisible();
});

test('the header collapses with the list, also after coming back from a product', async ({ page }) => {
  // Steps up to the parent because the fading is done there. Opacity is not inherited as a
  // computed style, so the button itself would not show it.
  const searchButton = page.getByRole('button', { name: 'Search', exact: true }).first().locator('..');
  const laptopStand = page.getByText('Adjustable Laptop Stand');
  await expect(searchButton).toHaveCSS('opacity', '0');
  await page.getByText('Vitamin C Brightening Serum').scrollIntoViewIfNeeded();
  await expect(searchButton).toHaveCSS('opacity', '1');

  await laptopStand.tap();
  await expect(page.getByText('Buy Now · RM 45.00')).toBeVisible();
  await page.getByRole('button', { name: 'Add to wishlist' }).last().tap();
  await page.getByRole('button', { name: 'Back' }).tap();
  await expect(laptopStand).toBeInViewport();
  // Coming back must restore the scroll position and the collapsed header together.
  await expect(searchButton).toHaveCSS('opacity', '1');

  // The invisible search field must not take the taps meant for the title row.
  await page.getByRole('button', { name: 'Wishlist, 1' }).tap();
  await expect(page.getByText('Clear', { exact: true })).toBeVisible();
  await page.getByText('Clear', { exact: true }).tap();
  await expect(page.getByText('No items in your wishlist')).toBeVisible();
});

test('the search finds while the user types, and remembers what was searched for', async ({ page }) => {
  await page.getByText('Search products, brands...').tap();
  const field = page.getByRole('textbox', { name: 'Search products, brands...' });
  // No Enter is pressed, so the results have to follow the typing.
  await field.fill('ing');
  await expect(page.getByText('3 results')).toBeVisible();
  await page.getByText('Relevance').tap();
  await page.getByText('Price: Low – High').tap();
  // The other tabs show some of these prices too.
  const list = page.getByText('3 results').locator('xpath=ancestor::*[contains(., "RM")][1]');
  // The list is the innermost ancestor of the count whose text contains "RM", as ancestors are
  // numbered from the inside out. The array also fixes the order, so 129.00 before 89.90 would
  // fail.
  const prices = list.getByText(/^RM (55|89|129)\./);
  await expect(prices).toHaveText(['RM 55.00', 'RM 89.90', 'RM 129.00']);

  await field.fill('Sofa');
  await field.press('Enter');
  await page.getByText('Clear Search').tap();
  // The field has been cleared, and text lookups do not see what is typed in a field anyway, so
  // this word comes from the remembered searches.
  await expect(page.getByText('Sofa')).toBeVisible();
  await page.getByText('Smart Watch').first().tap();
  await expect(page.getByText('No results found')).toBeVisible();
});
