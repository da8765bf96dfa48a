import type { Locator } from '@playwright/test';
import { expect, nextPicture, openAbove, openAs, openScreen, press, swipe, test } from './sandbox';

const WARUNG = '/restaurant/42';
const DETAILS = '/restaurant/detail/necessary/info';
const REVIEWS = '/restaurant/getRating/42/10';

async function gapBetween(upper: Locator, lower: Locator): Promise<number> {
  const [above, below] = await Promise.all([upper.boundingBox(), lower.boundingBox()]);
  return above && below ? below.y - above.y - above.height : Number.NaN;
}

test('the tabs of a long menu lead its list and follow it', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  await sandbox.change('bigMenu', { userId: user.id, restaurantId: 42 });
  await openAs(page, user, WARUNG);
  const active = page.getByRole('tab', { selected: true }).last();

  for (const name of ['Sushi', 'Soups', 'Small plates']) {
    await page.getByRole('tab', { name, exact: true }).tap();
    const heading = page.getByRole('heading', { name: `${name} (` });
    await expect.poll(() => gapBetween(active, heading)).toBeCloseTo(17, -1);
    await expect(active).toHaveText(name);
    await expect(active).toBeInViewport({ ratio: 1 });
  }
  expect(await page.getByText('From RM').count()).toBeLessThan(40);

  await page.mouse.move(200, 600);
  await page.mouse.wheel(0, 100_000);
  await expect(active).toHaveText('Fruit');
  await expect(active).toBeInViewport({ ratio: 1 });
  await page.mouse.wheel(0, -100_000);
  await expect(active).toHaveText('Recommended');
});

test('a tapped tab stays marked and its dishes in place, also after one of them was looked at', async ({
  page,
  sandbox,
}) => {
  await openAs(page, await sandbox.customer(), '/restaurant/59');
  for (const [name, dish] of [
    ['Shakes and drinks', 'Strawberry Shake'],
    ['Popular Dishes', 'Rendang Burger'],
  ]) {
    await page.getByRole('tab', { name }).tap();
    const heading = page.getByRole('heading', { name }).last();
    await expect(heading).toBeInViewport({ ratio: 1 });
    await expect(async () => {
      const place = await heading.boundingBox();
      await nextPicture(page);
      expect(await heading.boundingBox()).toEqual(place);
    }).toPass();
    await page.getByRole('button', { name: dish }).last().tap();
    await expect(page.getByText('ADD TO CART')).toBeVisible();
    await page.goBack();
    await expect(page.getByRole('tab', { selected: true })).toHaveText(name);
    await expect(heading).toBeInViewport({ ratio: 1 });
  }
});

test('a busy restaurant says so once, and its menu can be looked through', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  const busy = { isOpen: 0, closureType: 'busy_now', formattedOpeningTime: '5:00 PM' };
  await sandbox.change('restaurants/42', { ...busy, userId: user.id });
  await openAs(page, user, WARUNG);
  await expect(page.getByText('Restaurant is currently busy until 5:00 PM')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).tap();
  await expect(page.getByText('This restaurant is busy until 5:00 PM')).toBeVisible();
  await page.getByRole('button', { name: 'Onde-onde' }).first().tap();
  await expect(page.getByRole('button', { name: 'ADD TO CART' })).toBeVisible();
});

test('a closed restaurant opens on its page and in the confirmation', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  const id = await sandbox.fillCart(user, 42, [{ menuId: 4204, options: [11] }]);
  const closed = { isOpen: 0, closureType: 'close_until_reopen' };
  await sandbox.change('restaurants/42', { ...closed, userId: user.id });
  await openAs(page, user, WARUNG);
  const note = page.getByText('This restaurant is currently closed.');
  await expect(note).toBeVisible();
  await openAbove(page, 'ConfirmOrder', { id });
  const confirm = page.getByRole('button', { name: /^Confirm Payment/ });
  await expect(confirm).toBeDisabled();
  await sandbox.change('restaurants/42', { isOpen: 1, closureType: null, userId: user.id });
  await expect(confirm).toBeEnabled();
  await press(page, 'Back');
  await expect(confirm).toBeHidden();
  await expect(note).toBeHidden();
});

test('the heart shows a tap at once, keeps it and takes back what failed', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  const heart = page.getByRole('switch', { name: 'Favourite', exact: true });
  const favourites = { path: '/restaurant/favorites', userId: user.id };
  await openAs(page, user, WARUNG);
  await expect(page.getByText('From RM').first()).toBeVisible();

  await sandbox.next({ ...favourites, status: 500, delayMs: 700 });
  await heart.tap();
  await expect(heart).toBeChecked();
  await expect(heart).not.toBeChecked();
  await heart.tap();
  await expect(heart).toBeChecked();
  await expect.poll(async () => (await sandbox.requests(user.id, favourites.path)).length).toBe(2);

  // The list shows the heart before it has reloaded.
  await page.goBack();
  await expect(heart).toBeHidden();
  await sandbox.next({ path: DETAILS, userId: user.id, delayMs: 1500 });
  await page.evaluate(() => window.__sandbox.openPush({ type: 'specific_restaurant', restaurantId: '42' }));
  await expect(heart).toBeChecked();
  await expect(page.getByText('From RM').first()).toBeHidden();
});

test('a restaurant that fails to load is tried again; without a menu it still shows', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer({ like: 8 });
  const menu = '/restaurant/menuItem/getAllAndCategoriesByRestId/42';
  for (const path of [DETAILS, menu]) await sandbox.next({ path, userId: user.id, status: 500, times: 3 });
  await openAs(page, user, WARUNG);
  await expect(page.getByText('Failed to load restaurant details')).toBeVisible();
  await page.getByText('Tap to retry').tap();
  await expect(page.getByRole('heading', { name: 'Warung Mak Timah' })).toBeVisible();
  await expect(page.getByRole('button', { name: /^RM \d+\.\d\d - CHECKOUT$/ })).toBeVisible();
});

test('vouchers, opening hours and reviews are a tap away', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  await openAs(page, user, WARUNG);
  await page.getByRole('button', { name: '10% off your meal' }).tap();
  await expect(page.getByText('Ten percent off everything that Mak Timah cooks.')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).tap();

  await page.getByRole('button', { name: 'Information' }).tap();
  await expect(page.getByTestId('map')).toHaveAttribute('data-lat', /^3\.149/);
  await expect(page.getByText('7:00 AM - 10:00 PM').first()).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).tap();

  await page.getByRole('button', { name: /^\(\d+ reviews\)$/ }).tap();
  for (const name of [/^WITH PHOTO/, /^3 stars/, /^ALL/]) {
    await page.getByRole('radio', { name }).tap();
    await expect(page.getByRole('img', { name: 'of 5 stars' }).nth(1)).toBeVisible();
  }
  const asked = await sandbox.requests(user.id, REVIEWS);
  expect(asked.map(({ body: { ratingFilter } }) => ratingFilter)).toEqual([null, 0, 3]);
});

test('a swipe on the map or over the dishes of a review does not turn the page', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer();
  await openAs(page, user);
  const dish = { menuImage: null, soldCount: 1, commissionedPrice: 5 };
  const menus = [1, 2, 3].map((menuId) => ({ ...dish, menuId, menuName: `Dish ${menuId}` }));
  const review = { id: 1, name: 'Aina', rating: 5, formatedDate: 'today', menus: JSON.stringify(menus) };
  const data = { records: [review], page: 1, limit: 10, total: 1 };
  await sandbox.next({ path: REVIEWS, userId: user.id, body: { status: 'OK', data } });
  await openScreen(page, 'RestaurantInfo', { id: 42 });
  const openPage = page.getByRole('tab', { selected: true });

  const map = page.getByTestId('map');
  await map.tap({ trial: true });
  const place = await map.getAttribute('data-lng');
  await swipe(page, [300, 300], [60, 305]);
  await expect(map).toBeInViewport({ ratio: 1 });
  await expect(map).not.toHaveAttribute('data-lng', place ?? '');
  await swipe(page, [300, 700], [60, 705]);
  await expect(openPage).toHaveText('Review');

  const last = page.getByText('Dish 3');
  await last.scrollIntoViewIfNeeded();
  const { y } = (await last.boundingBox()) ?? { y: 0 };
  await swipe(page, [60, y], [300, y + 5]);
  await expect(last).not.toBeInViewport();
  await expect(page.getByText('Dish 2')).toBeInViewport();
  await expect(openPage).toHaveText('Review');
});
