/*
 * Browser tests for a form that registers a parcel by its tracking number, from the city and
 * collection point to the placed order. The first two tests fill it in by hand, the others put the
 * details straight into the app's store. Three of the four count the calls to
 * `/ruvotandle/create`, since a lost, held or repeated answer must not lead to a second order.
 * Replies are queued or held before the tap that needs them, and listeners for responses and
 * popups are set up before what triggers them.
 */
import type { Page } from '@playwright/test';
import { setHelpStoreDetails } from '@/core/store/helpStoreSlice';
import {
  expect,
  expectToast,
  holdReply,
  openAbove,
  openAs,
  openScreen,
  press,
  type Sandbox,
  test,
} from './sandbox';

/**
 * The options open over the form and come later in the page, so `last` finds the option even when
 * the field already shows the same text.
 */
async function choose(page: Page, field: string, option: string) {
  await page.getByLabel(field).first().tap();
  await page.getByText(option, { exact: true }).last().tap();
}

/** Everything that the form asks for. */
const fillIn = (page: Page, trackingNumber: string) =>
  page.evaluate(
    (action) => window.__sandbox.dispatch(action),
    setHelpStoreDetails({
      selectedCityId: 1,
      selectedWarehouseId: 2,
      selectedShoppingPlatformId: 1,
      selectedCourierProviderId: 1,
      trackingNumber,
    }),
  );

/**
 * The phone number is verified from the start, so PLACE ORDER sends at once, without the detour
 * through the profile. The details follow after the screen is open, because the store lives in the
 * running page.
 */
async function openFilledIn(page: Page, sandbox: Sandbox) {
  const user = await sandbox.customer({ isPhoneVerified: 1 });
  await openAs(page, user);
  await openScreen(page, 'RuvoTandleHelpStoreCheckout');
  await fillIn(page, 'MY12345');
  return user;
}

test('a request is checked, placed and not placed again when its answer gets lost', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer();
  await openAs(page, user);
  await openScreen(page, 'RuvoTandle');
  await page.getByText('I Acknowledge').tap();
  const next = page.getByText('Next', { exact: true });
  await next.tap();
  await expect(page.getByText('Please select your shipping city.')).toBeVisible();
  // The message covers the button, but does not block it.
  await next.tap({ trial: true });

  const collectionPoint = page.getByLabel('Select Collection Point').first();
  await choose(page, 'Select Your Shipping City', 'Miri');
  await collectionPoint.tap();
  await page.getByText('27, Jalan Merbau').tap();
  await page.getByText('Confirm Collection Point').tap();
  await expect(collectionPoint).toHaveAccessibleName(/27, Jalan Merbau/);
  // Collection points belong to a city, so choosing another city has to clear the one from Miri.
  // Otherwise the request could combine a city with a point elsewhere.
  await choose(page, 'Select Your Shipping City', 'Kuala Lumpur');
  await expect(collectionPoint).not.toHaveAccessibleName(/27, Jalan Merbau/);

  await collectionPoint.tap();
  // The same 2 must arrive as `warehouseId` in the request below.
  await page.getByTestId('collection point 2').tap();
  await page.getByText('Confirm Collection Point').tap();
  await choose(page, 'Select Shopping Platform', 'Pasar Pintar');
  await choose(page, 'Select Courier Service Provider', 'Pantas Express');
  // Typed in small letters on purpose. The order page and the request both have to show MY12345.
  await page.getByLabel('Enter Tracking Number').fill('my12345');
  await next.tap();
  await page.getByText('WhatsApp').tap();
  // Waits for the first request that is really sent. The next tap sends none, as the phone number
  // is not verified yet, so it is the tap after the profile that loses its answer.
  await sandbox.next({ path: '/ruvotandle/create', userId: user.id, lose: true });
  const placed = () => sandbox.requests(user.id, '/ruvotandle/create');
  await page.getByText('PLACE ORDER').tap();
  // On another phone, while this one waits.
  await sandbox.change(`customers/${user.id}`, { isPhoneVerified: 1 });
  // The profile loads the customer again and finds the number verified, so it no longer offers to
  // verify it.
  await press(page, 'OPEN PROFILE');
  await expect(page.getByLabel('Phone number', { exact: true })).toBeVisible();
  await expect(page.getByText('Verify Phone Number')).toBeHidden();
  await press(page, 'Back');
  expect(await placed()).toEqual([]);
  await page.getByText('PLACE ORDER').tap();
  // Polls, because the tap returns before the request is recorded. Only then does the missing
  // success message say anything.
  await expect.poll(async () => (await placed()).length).toBe(1);
  await expect(page.getByText('Order Placed Successfully!')).toHaveCount(0);
  // The order exists by now. This tap has to find it and show it, and the single body below shows
  // that it was not sent again.
  await page.getByText('PLACE ORDER').tap();
  await page.getByText('View Order Details').tap();
  // Listens before the tap, as the popup could open before a later listener is ready.
  const courier = page.waitForEvent('popup');
  await page.getByText('MY12345').tap();
  await expect((await courier).locator('body')).toContainText('Parcel tracking');
  // A list of one also checks the number of requests. The fields left empty arrive as null for the
  // picture and as an empty text for the deadline.
  expect(await placed()).toMatchObject([
    {
      body: {
        cityId: 1,
        warehouseId: 2,
        trackingId: 'MY12345',
        contactPreference: 'whatsapp',
        orderDetailImageUrl: null,
        platformRefundTime: '',
      },
    },
  ]);
});

test('a collection point without coordinates can be chosen, and a deadline begins today after midnight', async ({
  page,
  sandbox,
}) => {
  // Two minutes before midnight, and set before the app loads, so that the form is opened on 5
  // March.
  await page.clock.install({ time: new Date('2027-03-05T23:58:00+08:00') });
  const user = await sandbox.customer();
  await openAs(page, user);
  await openScreen(page, 'HelpStoreProcessing');
  await choose(page, 'Select Your Shipping City', 'Kuala Lumpur');
  const records = [{ id: 1, address: 'Lot 1', lat: '3.1', lng: '101.7', isEnabled: 1 }];
  // A copy with another id and an empty latitude, which gives no position for a map. It has to
  // remain selectable by its address.
  records.push({ ...records[0], id: 2, address: 'Lot 2', lat: '' });
  const path = '/ruvotandle/warehouse/getAll/byCityId';
  await sandbox.next({ path, userId: user.id, body: { status: 'OK', data: { records } } });
  const collectionPoint = page.getByLabel('Select Collection Point').first();
  await collectionPoint.tap();
  await page.getByText('Lot 2').tap();
  await page.getByText('Confirm Collection Point').tap();
  await expect(collectionPoint).toHaveAccessibleName(/Lot 2$/);

  // Switched on before midnight, so a first day worked out now would be 5 March.
  await page.getByRole('switch').tap();
  // Five minutes on from 23:58 it is 00:03 on 6 March. Confirming without picking a day has to
  // give the 6th.
  await page.clock.fastForward('05:00');
  const deadline = page.getByLabel('Shopping Platform Refund Deadline').first();
  await deadline.tap();
  await press(page, 'Confirm');
  await expect(deadline).toHaveAccessibleName(/06 Mar 2027$/);
});

test('a request that was changed after its answer got lost opens as it is registered', async ({
  page,
  sandbox,
}) => {
  const user = await openFilledIn(page, sandbox);
  await sandbox.next({ path: '/ruvotandle/create', userId: user.id, lose: true });
  await press(page, 'PLACE ORDER');
  await expectToast(page, 'Error');
  // The form now differs from what the server stored with the first attempt, so the app cannot
  // simply treat both as the same request.
  await page.getByText('Phone Call').tap();
  // The second attempt first looks for an existing order. Holding that answer lets another screen
  // open while the search is under way.
  const letThrough = await holdReply(page, '/ruvotandle/getByUserId');
  const answer = page.waitForResponse(/getByUserId/);
  await press(page, 'PLACE ORDER');
  // A notification leads elsewhere meanwhile.
  await openAbove(page, 'RedeemVoucher');
  await expect(page.getByText('Enter Voucher Code')).toBeVisible();
  letThrough();
  // Waits for the whole body, so that the app has its answer while the other screen is still on
  // top.
  await (await answer).finished();
  await press(page, 'Back');
  // The order opens as the server has it, and the customer is told so, because the change to a
  // phone call was not registered.
  await expectToast(page, 'Already Registered');
  await expect(page.getByText('Shipped to')).toBeVisible();
  const placed = () => sandbox.requests(user.id, '/ruvotandle/create');
  expect(await placed()).toHaveLength(1);

  await openAbove(page, 'RuvoTandleHelpStoreCheckout');
  // Spaces do not make another number: this is recognised as MY12345 and leads to a question
  // instead of a second order.
  await fillIn(page, 'MY 12345 ');
  await press(page, 'PLACE ORDER');
  await expect(page.getByText('the tracking number MY12345 is already registered')).toBeVisible();
  expect(await placed()).toHaveLength(1);
  // Only this explicit consent sends the same tracking number again, which brings the count to
  // two.
  await press(page, 'Register');
  await expect(page.getByText('Order Placed Successfully!')).toBeVisible();
  expect(await placed()).toHaveLength(2);
});

test('a request that is still on its way when the customer comes back is not sent again', async ({
  page,
  sandbox,
}) => {
  const user = await openFilledIn(page, sandbox);
  // This time the order itself is held, so it is neither confirmed nor failed when the form is
  // opened again.
  const letThrough = await holdReply(page, '/ruvotandle/create');
  const answer = page.waitForResponse(/create/);
  await press(page, 'PLACE ORDER');
  await openAbove(page, 'RuvoTandleOrders');
  // Opens the form anew instead of going back to it, so a request under way must be known beyond
  // the screen that sent it.
  await openAbove(page, 'RuvoTandleHelpStoreCheckout');
  await press(page, 'PLACE ORDER');
  letThrough();
  await answer;
  await expect(page.getByText('Order Placed Successfully!')).toBeVisible();
  // Both taps end in one success message and one request: the second waits for the first instead
  // of sending its own.
  expect(await sandbox.requests(user.id, '/ruvotandle/create')).toHaveLength(1);
});
