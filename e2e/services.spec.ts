/*
 * Drives the app in a browser through finding a service, opening it, marking it as a favourite and
 * starting a booking. A test usually creates its own customer first, because the id of that
 * customer ties changed records, prepared answers and logged requests to it. Prepared answers have
 * to be in place before the tap or the opening that sends the request. Most checks read the page;
 * where it matters what was sent, the request log is compared as well, after a wait on the page
 * has shown that the request is through.
 */
import type { Page } from '@playwright/test';
import type { User } from '@/core/store/records';
import type { PricePlan } from '@/features/services/types';
import { doubleTap, expect, openAs, openAsGuest, openScreen, test } from './sandbox';
import { chooseVisitTime } from './visitTime';

const SEARCH = '/algolia-search/services';
/**
 * Serves both to prepare an answer and to count how often the service was read.
 */
const DETAILS = '/service/provider/services/getById/1';
/**
 * Adding a favourite posts to this path plus `/create`, yet the log is asked with the bare path
 * and returns those requests too.
 */
const FAVOURITES = '/service/provider/favorites';
/**
 * The refusal is in the body; no HTTP status is set along with it, unlike the tests elsewhere that
 * prepare a 500.
 */
const REFUSED = { status: 'ERROR', message: '', data: null };

/**
 * Goes straight to the details without passing through a list. The page must have been opened
 * before, for a customer or for a guest.
 */
async function openTapService(page: Page): Promise<void> {
  const params = { id: 1, name: 'Leaking tap plumbing' };
  await openScreen(page, 'ServicesStack', { screen: 'ServiceDetails', params });
}

/**
 * This and `heart` return locators, which look the element up again at each use, so they stay
 * valid after a reload of the data.
 */
const bookButton = (page: Page) => page.getByRole('button', { name: 'Book Now' });
const heart = (page: Page) => page.getByRole('switch', { name: 'Favourite' });
/**
 * Taps at once and returns the promise, so it has to be awaited. `last()` settles which button is
 * meant if several match.
 */
const cancelSearch = (page: Page) => page.getByRole('button', { name: 'Cancel' }).last().tap();

/**
 * Ends only when the screen has its content, so callers can tap right away. Without `exact` the
 * text would also match "Preferred Services", since the default ignores case and accepts parts.
 */
async function openServices(page: Page, user: User): Promise<void> {
  await openAs(page, user);
  await page.getByText('SERVICES', { exact: true }).tap();
  await expect(page.getByText('Preferred Services')).toBeVisible();
}

test('a plumber is found by category, and the search above it leads back there', async ({
  page,
  sandbox,
}) => {
  await openServices(page, await sandbox.customer());
  // A name is matched by parts unless `exact` is set, and "Plumbing Shower plumbing" contains this
  // one too.
  await page.getByRole('button', { name: 'Plumbing', exact: true }).tap();
  await expect(page.getByText('Taps and showers')).toBeVisible();

  await page.getByRole('button', { name: 'Search services in this category' }).tap();
  await page.getByRole('button', { name: 'AC Repair' }).tap();
  await page.getByRole('button', { name: 'AC repair and gas refill' }).tap();
  await expect(page.getByRole('link', { name: 'Sejuk Aircon' })).toBeVisible();
  // Back closes the result and uncovers the search, still with its popular entries; Cancel then
  // closes the search. The next tap proves where that leads: its button belongs to the plumbing
  // category, although the search had gone to AC repair.
  await page.getByRole('button', { name: 'Back' }).last().tap();
  await expect(page.getByText('Popular Searches')).toBeVisible();
  await cancelSearch(page);

  await page.getByRole('button', { name: 'Plumbing Shower plumbing' }).tap();
  await page.getByRole('link', { name: 'Rajan Plumbing' }).tap();
  await expect(page.getByText('Services (10)')).toBeVisible();
  await expect(page.getByText('4.8 (187)')).toBeVisible();
});

test('a double tap opens one page, and nothing on it', async ({ page, sandbox }) => {
  await openServices(page, await sandbox.customer());
  const operated = page.getByText('Operated by Zavito');
  // The second time, the list has its rows at once.
  await operated.tap();
  await expect(page.getByText('Kilat Fibre').last()).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().tap();
  // Waits until the first list is gone. Otherwise the check after the double tap could be met by
  // the old page.
  await expect(page.getByText('Kilat Fibre')).toHaveCount(0);
  await doubleTap(operated);
  await expect(page.getByText('Kilat Fibre').last()).toBeVisible();
  // If the second tap had gone through to a row of the new list, a service with this button would
  // have opened.
  await expect(page.getByRole('button', { name: 'Book Now' })).toHaveCount(0);
});

test('a search waits for a pause and for three letters, and loads more while one scrolls', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer();
  await openServices(page, user);
  await page.getByRole('button', { name: 'Search', exact: true }).tap();
  // Cuts the path off and leaves the query, so the expected list below shows just what was
  // searched and which page was asked for.
  const asked = async () =>
    (await sandbox.requests(user.id, SEARCH)).map(({ path }) => path.replace(`${SEARCH}?`, ''));

  const field = page.getByPlaceholder('Search for services');
  // 600 ms between letters is a pause after each one. "c" and "cl" are too short to be sent, so
  // five letters give three requests: "cle", "clea" and "clean".
  await field.pressSequentially('clean', { delay: 600 });
  await field.fill('');
  // At 50 ms per letter there is no pause before the end, so "plu" and "plum" are not sent
  // although they are long enough.
  await field.pressSequentially('plumb', { delay: 50 });
  await expect(page.getByText('Leaking tap plumbing')).toBeVisible();
  // The wheel acts on what lies under the pointer, so the pointer has to be over the list first.
  await page.mouse.move(200, 500);
  // Scrolls again until the row from a later page is there. The short inner timeout keeps one
  // round from waiting long before the next scroll.
  await expect(async () => {
    await page.mouse.wheel(0, 1000);
    await expect(page.getByText('Weekend plumber')).toBeVisible({ timeout: 100 });
  }).toPass();
  // Compares order and number as well: clearing the field sent nothing new, and no page was asked
  // for twice.
  expect(await asked()).toEqual([
    'page=1&limit=10',
    'q=cle&page=1&limit=10',
    'q=clea&page=1&limit=10',
    'q=clean&page=1&limit=10',
    'q=plumb&page=1&limit=10',
    'q=plumb&page=2&limit=10',
    'q=plumb&page=3&limit=10',
  ]);

  await field.fill('xyz');
  await expect(page.getByText('No Services Found')).toBeVisible();
  await cancelSearch(page);
  await expect(page.getByText('Preferred Services')).toBeVisible();
});

test('of 500 services only those in sight are drawn', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  // Has to come before the services are opened, so that the long list is what gets loaded.
  await sandbox.change('bigTown', { userId: user.id });
  await openServices(page, user);
  await page.getByRole('button', { name: 'Categories' }).tap();
  await page.getByRole('button', { name: 'PLUMBING' }).tap();
  const rows = page.getByRole('button', { name: 'RM' });
  // An empty list would also have fewer than 30 rows, so the count is worth something only once a
  // row is visible.
  await expect(rows.first()).toBeVisible();
  await page.mouse.move(300, 500);
  // Both checks must pass in the same round: the far row is reached while the document holds fewer
  // than 30 buttons with a price.
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    expect(await rows.count()).toBeLessThan(30);
    await expect(page.getByText('Weekend plumber by Makcik Senah')).toBeVisible({ timeout: 50 });
  }).toPass();
});

test('the plan that reads "Selected" is booked, whatever is loaded meanwhile', async ({ page, sandbox }) => {
  const user = await sandbox.customer({ lat: 3.139, lng: 101.6869 });
  await openAs(page, user);
  await openTapService(page);
  // Looked up anew at each check, so it follows the selection. Two checked radios would make the
  // check fail.
  const selected = page.getByRole('radio', { checked: true });
  const express = { id: 19, name: 'Express', price: 90, description: '' };
  const standard = { id: 12, name: 'Standard', price: 110, description: '' };
  // The refused favourite makes the app read the service again, and that brings in the new plans.
  // The refusal also resets the heart, so a second call starts from the same state. The number of
  // radios shows when the plans have arrived.
  async function reloadWith(plans: PricePlan[]) {
    await sandbox.change('services/1', { plans, userId: user.id });
    await sandbox.next({ path: FAVOURITES, userId: user.id, body: REFUSED });
    await heart(page).tap();
    await expect(page.getByRole('radio')).toHaveCount(plans.length);
  }
  await expect(selected).toContainText('Basic');
  // Basic now stands third, and two plans share the name Express under the ids 19 and 20. A
  // selection kept by position would land on another plan.
  await reloadWith([
    express,
    standard,
    { id: 11, name: 'Basic', price: 70, description: '' },
    { ...express, id: 20 },
  ]);
  await expect(selected).toContainText('Basic');
  await page.getByRole('radio', { name: 'Standard' }).tap();
  await reloadWith([express, standard]);
  await expect(selected).toContainText('110.00');

  await bookButton(page).tap();
  await chooseVisitTime(page);
  await page.getByRole('textbox', { name: 'Explain the issue' }).fill('It drips.');
  await page.getByRole('button', { name: 'Next' }).tap();
  await expect(page.getByText('RM 110.00').last()).toBeVisible();
  // The log is read once, without retrying, so the wait for the price above has to come first. Id
  // 12 is Standard, whose price of 110 is the RM 110.00 on the page.
  const [price] = await sandbox.requests(user.id, '/service/provider/bookings/calculatePrice');
  expect(price).toMatchObject({ body: { providerServiceId: 1, pricePlanId: 12 } });
});

test('the button follows the provider, who may go offline at any time', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  await openAs(page, user);
  await openTapService(page);
  // Changes the provider's record while the page stays open. The test does not reload, so the page
  // has to pick the change up by itself.
  const setAvailable = (isAvailableForWork: number) =>
    sandbox.change('providers/31', { isAvailableForWork, userId: user.id });

  await expect(bookButton(page)).toHaveCSS('opacity', '1');
  await setAvailable(0);
  await expect(bookButton(page)).toHaveCSS('opacity', '0.5');
  // The faded button still takes a tap and answers with the reason instead of starting a booking.
  await bookButton(page).tap();
  await expect(page.getByText("We're sorry, but Rajan Plumbing is currently not available")).toBeVisible();
  await page.getByRole('button', { name: 'OK', exact: true }).tap();
  await setAvailable(1);
  await expect(bookButton(page)).toHaveCSS('opacity', '1');
});

test('a provider who could not be loaded appears when the page is pulled down', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  await openAs(page, user);
  // Replaces one answer. The refresh below gets the regular one, which is why the provider then
  // appears.
  await sandbox.next({ path: '/service/provider/getDetails/31', userId: user.id, body: REFUSED });
  const params = { providerId: 31, providername: 'Rajan Plumbing' };
  await openScreen(page, 'ServicesStack', { screen: 'ServiceStore', params });
  await expect(page.getByText('Unable to load provider details. Pull to try again.')).toBeVisible();
  await page.getByRole('button', { name: 'Refresh' }).tap();
  await expect(page.getByText('Available for work')).toBeVisible();
});

test('a service that could not be loaded offers nothing but a retry', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  await openAs(page, user);
  await sandbox.next({ path: DETAILS, userId: user.id, body: REFUSED });
  await openTapService(page);
  await expect(page.getByText('Something Went Wrong')).toBeVisible();
  // Hidden also holds for a page that is still loading, so the error text is awaited before these
  // two checks.
  await expect(bookButton(page)).toBeHidden();
  await expect(heart(page)).toBeHidden();
  await page.getByRole('button', { name: 'Try Again' }).tap();
  await expect(bookButton(page)).toBeVisible();
});

test('a picture that can not be loaded leaves no gap', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  const earlierWork = [{ id: 1, imageURL: '/pictures/none.webp' }];
  await sandbox.change('services/1', { earlierWork, description: '', userId: user.id });
  await openAs(page, user);
  await page.route('**/none.webp', (route) => route.abort());
  // Listening starts before the page opens, or the failure could pass unnoticed. The heading is
  // checked only after it, when the service has arrived, since the picture's address comes with
  // it.
  const failed = page.waitForEvent('requestfailed');
  await openTapService(page);
  await failed;
  await expect(page.getByText('SERVICE DETAILS')).toBeHidden();
});

test('what a reply leaves out is missing on the page too', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  const reply = (path: string, data: object) =>
    sandbox.next({ path, userId: user.id, body: { status: 'OK', data } });
  await reply('/banners/getNearByBanners', {});
  // Neither a price nor a provider's name is given. The card is then found as "Tap From RM 0.00",
  // so a price left out reads as zero.
  await reply('/algolia-search/recommended/services', {
    records: [{ id: 1, name: 'Tap', providerName: null }],
  });
  await reply(DETAILS, {
    service: { id: 1, name: 'Tap', providerId: 31, serviceRatingCount: 2, positiveReviewPercent: null },
    pricePlans: null,
    previousServiceImagesProof: null,
    faqs: [{ id: 1, question: 'Why?', answer: null }],
  });
  await openServices(page, user);
  await page.getByRole('button', { name: 'Tap From RM 0.00' }).tap();
  // The question comes with the details, so the search for stray words starts only when they are
  // drawn.
  await expect(page.getByText('Q: Why?')).toBeVisible();
  await expect(page.getByText(/null|undefined/)).toHaveCount(0);
});

test('guests can look at everything, and are asked to sign in for a booking', async ({ page }) => {
  await openAsGuest(page);
  await openTapService(page);
  const login = page.getByRole('button', { name: 'Login to booking' });
  // Awaited first, so that the hidden heart and chat button are judged on a loaded page.
  await expect(login).toBeVisible();
  await expect(heart(page)).toBeHidden();
  await expect(page.getByRole('button', { name: 'Chat', exact: true })).toBeHidden();
  await login.tap();
  await expect(page.getByText('Please login to book this service')).toBeVisible();
});

/** How a change ends, and what the heart shows once it has. */
const changes = [
  ['is kept', {}, true],
  ['is undone when it is refused', { body: REFUSED }, false],
  ['stays when only its answer got lost', { lose: true }, true],
  ['is looked up when the answer lacks its id', { body: { status: 'OK', data: null } }, false],
] as const;

// Makes one test per entry: how it ends, what is changed in the prepared answer, and whether the
// service is a favourite afterwards.
for (const [ending, disturbance, isFavourite] of changes) {
  test(`a new favourite ${ending}`, async ({ page, sandbox }) => {
    const user = await sandbox.customer();
    await openAs(page, user);
    await openTapService(page);
    // The delay leaves time to see the heart filled before the answer is there. The disturbance is
    // spread last and adds to it: an empty one leaves an answer that is merely late.
    await sandbox.next({ path: `${FAVOURITES}/create`, userId: user.id, delayMs: 300, ...disturbance });
    await heart(page).tap();
    await expect(heart(page)).toBeChecked();
    // Unless the backend has confirmed it, the service is read again.
    const reads = async () => (await sandbox.requests(user.id, DETAILS)).length;
    // One read belongs to opening the page. The three other endings add a second one, which
    // decides what the heart shows.
    await expect.poll(reads).toBe(ending === 'is kept' ? 1 : 2);
    await expect(heart(page)).toBeChecked({ checked: isFavourite });

    // Taps are ignored until the backend has answered and the favourite's id is known.
    await expect(async () => {
      // The round that sees the heart change ends the loop, so it is not tapped back.
      await heart(page).tap();
      await expect(heart(page)).toBeChecked({ checked: !isFavourite, timeout: 100 });
    }).toPass();
    const methods = async () => (await sandbox.requests(user.id, FAVOURITES)).map(({ method }) => method);
    // Exactly two requests, however many taps the loop needed. A kept favourite is deleted; one
    // that was undone is posted again.
    await expect.poll(methods).toEqual(['POST', isFavourite ? 'DELETE' : 'POST']);
    expect(await reads()).toBe(ending === 'is kept' ? 1 : 2);
  });
}
