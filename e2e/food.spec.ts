/*
 * Checks how restaurants are found: the nearby list with its sorting, filters and paging, the
 * hearts, the search, and the cards of places that are closed. Most of it starts with openFood,
 * which signs in and waits for the first restaurants. From there a test acts on the page and
 * compares what it shows with the requests the sandbox recorded for that customer. Pages stay in
 * the document beneath the one opened last, which is why many locators take the last match.
 */
import type { Page } from '@playwright/test';
import type { User } from '@/core/store/records';
import { ask, expect, homeTab, openAs, openScreen, test } from './sandbox';

const NEARBY = '/restaurant/getNearBy/filtered/10';

/**
 * Returns once a restaurant from the first page is visible, so the first nearby request has been
 * recorded by then and tests can count from it.
 */
async function openFood(page: Page, user: User): Promise<void> {
  await openAs(page, user);
  await page.getByText('FOOD DELIVERY').tap();
  await expect(page.getByText('Warung Mak Timah')).toBeVisible();
}

test('the restaurants stay where they are while the page above them loads', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  // The tags and banners above the list are delayed so that the restaurants appear first. Their
  // position is then measured before and after the two arrive.
  await sandbox.next({ path: '/restaurant/foodTags', userId: user.id, delayMs: 1500 });
  await sandbox.next({ path: '/banners/getNearByBanners', userId: user.id, delayMs: 1500 });
  await openFood(page, user);
  const place = () => page.getByText('Warung Mak Timah').boundingBox();
  const first = await place();
  await expect(page.getByRole('button', { name: 'Noodles' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Promotion' }).first()).toBeVisible();
  expect(await place()).toEqual(first);
});

test('the nearby restaurants can be sorted and filtered, and show at once what was loaded before', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer();
  await openFood(page, user);
  // Keeps the three fields that the choices change, so the exact comparison below does not depend
  // on the rest of the body.
  const asked = async () =>
    (await sandbox.requests(user.id, NEARBY)).map(({ body: { sortBy, filters, tagId } }) => ({
      sortBy,
      filters,
      tagId,
    }));

  await page.getByText('Sort by').tap();
  await page.getByRole('radio', { name: 'Delivery time' }).tap();
  await page.getByText('Offers', { exact: true }).tap();
  await page.getByText('Free Delivery', { exact: true }).first().tap();
  await expect(page.getByText('Sakura Lane Sushi')).toBeVisible();
  await expect(page.getByText('Golden Lantern Dim Sum')).toBeHidden();
  await page.getByRole('button', { name: 'Delivery time' }).tap();
  await page.getByRole('radio', { name: 'Default' }).tap();
  await page.getByText('Offers', { exact: true }).tap();
  await page.getByText('Free Delivery', { exact: true }).first().tap();
  await expect(page.getByText('Warung Mak Timah')).toBeVisible();
  await page.getByText('Noodles').tap();
  await expect(page.getByText('Golden Lantern Dim Sum').last()).toBeVisible();

  // The filters are sent in a fixed order, although Offers was tapped first. Removing the last
  // filter brings back the default sorting with no filters, which was the first request; it is
  // shown from what was loaded, so the next entry is already the one for Noodles.
  expect(await asked()).toEqual([
    { sortBy: 'default', filters: [], tagId: null },
    { sortBy: 'delivery_time', filters: [], tagId: null },
    { sortBy: 'delivery_time', filters: ['offers'], tagId: null },
    { sortBy: 'delivery_time', filters: ['free_delivery', 'offers'], tagId: null },
    { sortBy: 'default', filters: ['free_delivery', 'offers'], tagId: null },
    { sortBy: 'default', filters: ['free_delivery'], tagId: null },
    { sortBy: 'default', filters: [], tagId: 2 },
  ]);
});

test('a town of 500 restaurants loads as one scrolls and keeps few cards', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  await sandbox.change('bigTown', { userId: user.id });
  await openFood(page, user);
  const pages = async () => (await sandbox.requests(user.id, NEARBY)).length;
  expect(await pages()).toBe(1);

  // Wheel events go to whatever lies under the mouse, so it has to be over the list first.
  await page.mouse.move(200, 500);
  // Scrolls until more than five pages were asked for. Each card has one switch, its heart, so the
  // pass that ends the loop must also find fewer than 15 cards in the document.
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    expect(await page.getByRole('switch').count()).toBeLessThan(15);
    expect(await pages()).toBeGreaterThan(5);
  }).toPass({ intervals: [50] });
  // The upper bound catches a list that runs ahead and loads far more than the scrolling calls
  // for.
  expect(await pages()).toBeLessThan(10);
});

test('a restaurant that comes with two pages is listed once', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  await sandbox.change('bigTown', { userId: user.id });
  // Asks for the first page directly, to learn which restaurant is second there. The made-up
  // second page then repeats it beside a new one.
  const { data } = await ask(page.request, user, `${NEARBY}/1`, { lat: 3.139, lng: 101.6869, filters: [] });
  const [, second] = data.records;
  await sandbox.next({
    path: `${NEARBY}/2`,
    userId: user.id,
    body: {
      status: 'OK',
      data: { ...data, page: 2, records: [second, { ...second, id: 1, name: 'The next one' }] },
    },
  });
  await openFood(page, user);
  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 500);
    // The short timeout keeps the scrolling going instead of waiting at one position.
    await expect(page.getByText('The next one')).toBeVisible({ timeout: 100 });
  }).toPass();
  // By now the second card of the first page has scrolled away and been removed. A repeated one
  // would stand right next to the new restaurant, so none may be found.
  await expect(page.getByText(second.name, { exact: true })).toHaveCount(0);
});

test('a heart is the same on every page, and gives way when the backend refuses', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer();
  await openFood(page, user);
  const heart = page.getByRole('switch', { name: 'Favourite Restoran Bistari Maju' });
  await heart.tap();
  await page.getByText('Noodles').tap();
  await expect(heart.last()).toBeChecked();

  // The refusal is in the body, not in the HTTP status. The delay leaves time to see the heart
  // switch off at once, before the refusal turns it on again.
  await sandbox.next({
    path: '/restaurant/favorites/delete',
    userId: user.id,
    body: { status: 'ERROR' },
    delayMs: 500,
  });
  await heart.last().tap();
  await expect(heart.last()).not.toBeChecked();
  await page.getByRole('button', { name: 'Back' }).last().tap();
  await expect(heart).toBeChecked();
});

test('a restaurant that closes says so at once, and cannot be opened once it takes no orders at all', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer();
  await openFood(page, user);
  const card = page.getByRole('button', { name: 'Warung Mak Timah' });
  const closed = { isOpen: 0, closureType: 'close_until_reopen', formattedOpeningTime: 'Temporarily closed' };
  await sandbox.change('restaurants/42', { userId: user.id, ...closed });
  await expect(card).toContainText('Order For Later');
  // Still the one request from opening the page, so the card changed without the list being loaded
  // again.
  expect(await sandbox.requests(user.id, NEARBY)).toHaveLength(1);

  await page.getByRole('button', { name: 'Refresh' }).tap();
  await expect(card).toContainText('Temporarily Closed');
  await expect(card).toBeDisabled();
});

test('the search waits for a pause, finds restaurants and dishes, and tells how a restaurant was found', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer();
  await openFood(page, user);
  await page.getByRole('button', { name: 'Search' }).tap();
  // Ten characters come 50 ms apart, too fast to count as a pause, so the one recorded search must
  // hold the whole text.
  await page.getByRole('textbox', { name: 'Search' }).pressSequentially('nasi lemak', { delay: 50 });
  await expect(page.getByText('Menu Items', { exact: true })).toBeVisible();
  const searches = await sandbox.requests(user.id, '/algolia-search/restaurant-and-menu');
  expect(searches.map(({ path }) => new URLSearchParams(path.split('?')[1]).get('q'))).toEqual([
    'nasi lemak',
  ]);

  await page.getByRole('button', { name: 'Warung Mak Timah' }).last().tap();
  const clicks = () => sandbox.requests(user.id, 'REST_CLICK_TRAFFIC_LOG');
  // The click is logged apart from opening the restaurant and may arrive later, hence the polling.
  await expect
    .poll(clicks)
    .toMatchObject([{ body: { visitorType: 'restaurant_list_click', restaurantId: 42 } }]);
  await page.goBack();
  await expect(page.getByText('Popular Searches')).toBeVisible();
  await page.getByRole('button', { name: 'Satay' }).tap();
  await expect(page.getByText('Satay Pak Din')).toBeVisible();
  await page.getByText('Cancel').tap();
  await expect(page.getByText('Sort by')).toBeVisible();
});

test('a mouse swipes a row sideways without opening what it pulls, and a far tag is in sight on its page', async ({
  page,
  sandbox,
}) => {
  await openFood(page, await sandbox.customer());
  const drinks = page.getByRole('button', { name: 'Drinks', exact: true });
  await expect(drinks).not.toBeInViewport();
  await page.getByRole('button', { name: 'Pizza' }).hover();
  await page.mouse.down();
  // Drags the row to the left, from the Pizza tag to x = 120, until the last tag comes into sight.
  await page.mouse.move(120, 150, { steps: 5 });
  await page.mouse.up();
  await expect(drinks).toBeInViewport({ ratio: 1 });
  // Letting go of the mouse ends in a click on the pulled tag. The sorting is still visible, so
  // that click opened nothing.
  await expect(page.getByText('Sort by')).toBeVisible();
  await drinks.tap();
  await expect(page.getByRole('heading', { name: 'Categories' })).toBeVisible();
  await expect(drinks.last()).toBeInViewport({ ratio: 1 });
});

test('a search reply that is nothing but its lists is shown too', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  const hit = {
    id: 42,
    name: 'Warung Baru',
    menuOptions: 'Rice',
    avgRating: 4,
    totalRating: 9,
    distance: '1 km',
  };
  // The lists stand at the top level here, without the status and data that wrap other replies.
  await sandbox.next({ path: '/algolia-search', userId: user.id, body: { restaurants: [hit] } });
  await openAs(page, user);
  await openScreen(page, 'Search');
  await page.getByRole('textbox', { name: 'Search' }).fill('warung');
  await expect(page.getByText('Warung Baru')).toBeVisible();
});

test('the search bar works above an empty result', async ({ page, sandbox }) => {
  await openAs(page, await sandbox.customer());
  await openScreen(page, 'Search');
  const field = page.getByRole('textbox', { name: 'Search' });
  const nothing = page.getByText('No Results Found');
  await field.fill('qqqq');
  await expect(nothing).toBeVisible();
  await page.getByRole('button', { name: 'Clear' }).tap();
  await expect(field).toHaveValue('');
  await field.fill('奶茶');
  await expect(nothing).toBeVisible();
  // The field and Cancel have to stay within reach while the message about no results is shown.
  await field.tap();
  await page.getByText('Cancel').tap();
  await expect(homeTab(page)).toBeVisible();
});

test('a popular brand that takes no orders can be looked at', async ({ page, sandbox }) => {
  await openAs(page, await sandbox.customer());
  const restaurants = [{ id: 42, name: 'Mak Timah', isHomeChef: 0, closureType: 'close_until_reopen' }];
  await openScreen(page, 'PopularBrandsList', { restaurants });
  const card = page.getByRole('button', { name: 'Mak Timah' });
  // Nothing in front of it, such as a "0" from a missing home chef badge.
  await expect(card).toHaveText(/^Temporarily ClosedMak Timah/);
  // Unlike in the nearby list, a closed restaurant can be opened from here. The heading has the
  // full name, which was not among the values handed to the list.
  await card.tap();
  await expect(page.getByRole('heading', { name: 'Warung Mak Timah' })).toBeVisible();
});
