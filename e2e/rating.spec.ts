import type { Page } from '@playwright/test';
import type { User } from '@/core/store/records';
import { expect, expectToast, homeTab, openAs, openScreen, press, type Sandbox, test } from './sandbox';

const RIDER = '/rider/rating/add/';
const RESTAURANT = '/restaurant/rating/add/';
const PHOTOS = '/files/upload/image/rating/images';

/** A copy of Ben, who has an order on its way. */
async function newDiner(sandbox: Sandbox) {
  const user = await sandbox.customer({ like: 8 });
  const orders = await sandbox.orders(user, 'active_with_parcel');
  const id = orders.find(({ status }) => status === 'rider_picked')?.id;
  return { user, id, deliver: () => sandbox.change(`orders/${id}`, { status: 'delivered' }) };
}

const stars = (page: Page, count: number) => page.getByRole('radio', { name: `${count} star` }).tap();
const submit = (page: Page) => page.getByRole('button', { name: 'Submit' }).tap();
const chosen = (page: Page) => page.getByRole('checkbox', { checked: true });

async function decline(page: Page) {
  await page.getByRole('button', { name: 'Close' }).tap();
  await page.getByText('YES', { exact: true }).tap();
}

async function addPhotos(page: Page, count: number) {
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Photos' }).tap();
  await page.getByText('Choose from Gallery').tap();
  await (await chooser).setFiles(Array(count).fill('src/assets/visuals/user.png'));
}

test('the app starts with the order that waits for its rating, and goes on to its tabs', async ({
  page,
  sandbox,
}) => {
  const { user, id, deliver } = await newDiner(sandbox);
  await deliver();
  await openAs(page, user);
  await expect(page.getByRole('heading', { name: 'Rate Courier' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Submit' })).toBeDisabled();
  await stars(page, 2);
  await expect(page.getByText('What could be improved?')).toBeVisible();
  await expect(chosen(page)).toHaveCount(2);
  await page.getByRole('textbox').fill('He sang all the way');
  await sandbox.next({ path: RIDER, userId: user.id, body: { status: 'ERROR', message: 'Not today.' } });
  await submit(page);
  await expectToast(page, 'Not today.');
  await expect(page.getByRole('textbox')).toHaveValue('He sang all the way');
  await submit(page);

  await expect(page.getByRole('heading', { name: 'Rate Shop & Items' })).toBeVisible();
  await stars(page, 5);
  await expect(page.getByRole('textbox')).toHaveValue('');
  await addPhotos(page, 4);
  await expect(page.getByRole('button', { name: 'Photos 4/6' })).toBeVisible();
  await addPhotos(page, 3);
  await expectToast(page, 'Only 2 images were added (max 6)');
  await page.getByRole('button', { name: 'Photos 6/6' }).tap();
  await expectToast(page, 'You can only select up to 6 images');
  await page.getByRole('button', { name: 'Remove photo' }).first().tap();
  await expect(page.getByRole('button', { name: 'Photos 5/6' })).toBeVisible();
  await sandbox.next({ path: PHOTOS, userId: user.id, status: 500 });
  await submit(page);
  await expectToast(page, 'Thank you for your feedback! Your photos could not be sent.');
  await expect(homeTab(page)).toBeVisible();

  const rating = { orderId: id, ratingStatus: 'rated' };
  const two = [expect.any(Number), expect.any(Number)];
  const rider = { ...rating, rating: 2, review: 'He sang all the way', selectedRiderTagsIdz: two };
  expect(await sandbox.requests(user.id, RIDER)).toMatchObject([{ body: rider }, { body: rider }]);
  const restaurant = {
    ...rating,
    rating: 5,
    review: '',
    selectedRestTagsIdz: two,
    menuSelectedTags: [5001, 5009].map((menuId) => ({ menuId, tagIdz: two })),
    restaurantRatingImages: [],
  };
  expect(await sandbox.requests(user.id, RESTAURANT)).toMatchObject([{ body: restaurant }]);

  await page.getByRole('button', { name: 'Orders' }).tap();
  await openScreen(page, 'OrderRating', { orderId: id });
  await decline(page);
  await expect(page.getByRole('heading', { name: 'Orders' })).toBeVisible();
});

test('a rating opens when the order arrives, and declining leads back to the screen before', async ({
  page,
  sandbox,
}) => {
  const { user, id, deliver } = await newDiner(sandbox);
  await openAs(page, user);
  await page.getByRole('button', { name: 'Orders' }).tap();
  await expect(page.getByText('Picked', { exact: true })).toBeVisible();
  await deliver();
  await expect(page.getByRole('heading', { name: 'Rate Courier' })).toBeVisible();
  await decline(page);
  await expect(page.getByRole('heading', { name: 'Orders' })).toBeVisible();
  await expect
    .poll(() => sandbox.requests(user.id, '/restaurant/order/updateCancelStatus'))
    .toMatchObject([{ body: { orderId: id } }]);
});

const occupations: Record<
  string,
  (page: Page, sandbox: Sandbox, user: User) => Promise<() => Promise<void>>
> = {
  async 'a payment at a bank'(page) {
    await openScreen(page, 'Topup');
    await page.getByRole('radio', { name: 'RM 50.00' }).tap();
    await press(page, 'CONTINUE');
    await page.getByRole('button', { name: 'Online Banking' }).tap();
    await expect(page.getByText('Select Your Bank')).toBeVisible();
    return () => press(page, 'Back');
  },
  async 'a text that is being written'(page) {
    await openScreen(page, 'ServicesStack', { screen: 'ServiceChat', params: { receiverId: 31 } });
    await page.getByRole('textbox').fill('The gate code is 12');
    return async () => {
      await expect(page.getByRole('textbox')).toHaveValue('The gate code is 12');
      await page.getByRole('textbox').blur();
    };
  },
  async 'a form, also between its fields'(page) {
    await openScreen(page, 'Einvoice', { orderId: 1 });
    await page.getByLabel('Legal Name').fill('Aina Trading');
    await press(page, /^Registration Type/);
    return async () => {
      await page.keyboard.press('Escape');
      await press(page, 'Back');
    };
  },
  async "the review of a parcel's courier"(page, sandbox, user) {
    const orders = await sandbox.orders(user, 'active_with_parcel');
    const id = orders.find(({ parcelId }) => parcelId)?.parcelId ?? 0;
    await sandbox.change(`parcels/${id}`, { status: 'delivered' });
    await openScreen(page, 'OnDemandParcelDetails', { id });
    await press(page, 'RATING');
    await stars(page, 5);
    await page.getByLabel('Write Your Review').fill('He sang');
    return async () => {
      await expect(page.getByLabel('Write Your Review')).toHaveValue('He sang');
      await press(page, 'Cancel');
    };
  },
};

for (const [what, occupy] of Object.entries(occupations)) {
  test(`a rating waits for the end of ${what}`, async ({ page, sandbox }) => {
    const { user, deliver } = await newDiner(sandbox);
    await openAs(page, user);
    const finish = await occupy(page, sandbox, user);
    await deliver();
    const news = page.getByText(/^Your order \d+ has been Delivered$/);
    await expect(news).toBeVisible();
    await expect(news).toBeHidden();
    await expect(page.getByRole('heading', { name: 'Rate Courier' })).toBeHidden();
    await finish();
    await expect(page.getByRole('heading', { name: 'Rate Courier' })).toBeVisible();
  });
}

test('food that was picked up has no rider, and its rating reaches the order and the reviews', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer({ like: 7 });
  const [{ id }] = await sandbox.orders(user, 'history');
  await sandbox.change(`orders/${id}`, { orderType: 'pickup' });
  await openAs(page, user);
  await openScreen(page, 'OrderDetails', { id });
  await sandbox.next({ path: '/orders/details/getOrderForRatingById', userId: user.id, delayMs: 1500 });
  await page.getByRole('button', { name: 'RATING' }).tap();
  await stars(page, 4);
  await expect(page.getByRole('heading', { name: 'Rate Courier' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Submit' })).toBeDisabled();
  await page.getByRole('textbox').fill('Worth the walk');
  await expect(page.getByRole('heading', { name: 'Rate Shop & Items' })).toBeVisible();
  const dish = page.getByRole('group', { name: 'Teh Tarik' });
  await dish.getByRole('checkbox', { checked: true }).first().tap();
  await dish.getByRole('checkbox', { checked: true }).first().tap();
  await dish.getByRole('checkbox', { name: 'Cold' }).tap();
  await addPhotos(page, 1);
  await sandbox.next({ path: RESTAURANT, userId: user.id, lose: true });
  await submit(page);
  await expectToast(page, /^Thank you for your feedback!$/);
  await expect(page.getByRole('button', { name: 'Re order', exact: true })).toBeVisible();
  await expect(page.getByRole('button', { name: 'RATING' })).toBeHidden();

  const sent = {
    menuSelectedTags: [{}, {}, { menuId: 4219, tagIdz: [5] }],
    restaurantRatingImages: [expect.stringContaining('/uploads/')],
  };
  expect(await sandbox.requests(user.id, RESTAURANT)).toMatchObject([{ body: sent }]);

  await page.getByRole('button', { name: 'Back' }).tap();
  await openScreen(page, 'Restaurant', { id: 42 });
  await page.getByRole('button', { name: /^\(\d+ reviews\)$/ }).tap();
  await expect(page.getByText('Worth the walk')).toBeVisible();
});
