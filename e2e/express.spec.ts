/*
 * Runs the parcel service from choosing two points to rating the delivery, and above all the ways
 * in which placing an order can go wrong. openRequest signs a customer in and opens the request
 * sheet; openCheckout builds on it, fills in points and contacts through the store, and hands back
 * a function that opens the checkout. Tests queue failures in the sandbox before the step that
 * meets them, then compare the screen with the recorded request bodies. Those records tell whether
 * a tap sent nothing, one order or two.
 */
import type { Page } from '@playwright/test';
import {
  setPaymentMethod,
  setReceiverAddressDetails,
  setRiderTip,
  setSenderAddressDetails,
} from '@/core/store/onDemandParcelSlice';
import type { User } from '@/core/store/records';
import type { ParcelOrderPayload, ParcelPriceRequest } from '@/features/express/types';
import {
  doubleTap,
  expect,
  expectToast,
  holdReply,
  notKnown,
  openAbove,
  openAs,
  openAsGuest,
  openScreen,
  press,
  type Sandbox,
  test,
} from './sandbox';

const DISTANCE = '/address/getDistanceFromRest';
const PRICE = '/parcel/calculatePrice';
const CREATE = '/parcel/create';

const sentral = { address: 'KL Sentral', lat: 3.1343, lng: 101.6861 };
const bangsar = { address: 'Bangsar Village', lat: 3.1305, lng: 101.6712 };

const placeButton = (page: Page) => page.getByRole('button', { name: 'PLACE ORDER' });
const upcoming = (page: Page) => page.getByRole('tab', { name: 'Upcoming' });

/** Opens the request sheet of a customer with RM 50.00 and 250 points. */
async function openRequest(page: Page, sandbox: Sandbox, fields: Partial<User> = {}) {
  // The given fields come last and replace the defaults, so a test can ask for an unverified phone
  // or another number without repeating the rest.
  const user = await sandbox.customer({
    name: 'Aina',
    phoneNumber: '+60123456789',
    isPhoneVerified: 1,
    walletBalance: 50,
    rewardPoints: 250,
    ...fields,
  });
  await openAs(page, user);
  await openScreen(page, 'ExpressService');
  // The steps that follow rely on a vehicle being chosen. Waiting for the car keeps them from
  // running before the vehicles have loaded.
  await expect(page.getByRole('radio', { name: /^CAR/ })).toBeChecked();
  return {
    user,
    bodies: async <Body>(path: string) =>
      (await sandbox.requests(user.id, path)).map(({ body }) => body as Body),
  };
}

/**
 * The actions are made in the test and dispatched in the page, one after the other. They cross
 * over as copies, so they have to be plain data; a thunk would not survive the trip.
 */
const choose = (page: Page, ...choices: { type: string }[]) =>
  page.evaluate((all) => {
    for (const one of all) window.__sandbox.dispatch(one);
  }, choices);

/** Both points, without the map. */
const choosePoints = (page: Page) =>
  choose(page, setSenderAddressDetails(sentral), setReceiverAddressDetails(bangsar));

/** RM 7.71: the car for RM 6.00, and 1.71 km. */
async function openCheckout(page: Page, sandbox: Sandbox, fields?: Partial<User>) {
  const customer = await openRequest(page, sandbox, fields);
  await choosePoints(page);
  // These actions carry no coordinates. They are merged into the points chosen just before, which
  // the price still needs.
  await choose(
    page,
    setSenderAddressDetails({ name: 'Aina', contactNumber: '+60123456789' }),
    setReceiverAddressDetails({ name: 'Haji Bakar', contactNumber: '+6737123456' }),
  );
  // Opening is left to the test, because the checkout asks for a price as soon as it opens and a
  // failure has to be queued before that.
  const open = () => openAbove(page, 'OnDemandParcelCheckout');
  return { ...customer, open };
}

/**
 * The match is exact, so an amount inside a longer text does not count as the total.
 */
const total = (page: Page, amount: string) => expect(page.getByText(amount, { exact: true })).toBeVisible();

test('a parcel goes to the doors under the pin, at the price shown, and is followed there', async ({
  page,
  sandbox,
}) => {
  const { user, bodies } = await openRequest(page, sandbox);
  const map = page.getByTestId('map');
  const pointUnderPin = async () =>
    [await map.getAttribute('data-lat'), await map.getAttribute('data-lng')].map(Number);

  await press(page, /^PICKUP - POINT/);
  // The drag may start only once the map stands at its first position; otherwise the check after
  // it could not tell a drag from the map still loading.
  await expect(map).toHaveAttribute('data-lat', /^3\.139/);
  // Hovering puts the mouse on the middle of the map, which gives the drag its starting point.
  await map.hover();
  await page.mouse.down();
  await page.mouse.move(120, 420, { steps: 4 });
  await page.mouse.up();
  await expect(map).not.toHaveAttribute('data-lat', '3.139');
  // Read after the drag has taken effect. The order must carry these very numbers as the sender's
  // point, not the position at which the map opened.
  const start = await pointUnderPin();
  await press(page, 'Next');
  await press(page, /^DROP - POINT/);
  await page.getByRole('button', { name: /^Bangsar Village/ }).tap();
  await press(page, 'Next');
  await expect(page.getByRole('button', { name: 'DROP - POINT: Bangsar Village' })).toBeVisible();
  await press(page, 'Next');

  await expect(page.getByLabel("Sender's Name*")).toHaveValue('Aina');
  await press(page, 'Next');
  await page.getByLabel("Receiver's Name*").fill(' Haji Bakar ');
  // The country decides which numbers are valid. For Brunei, the six digits 712345 are refused and
  // the seven digits 7123456 pass, and the order then holds +673 followed by those seven. The
  // spaces typed around the name must be gone by then too.
  await press(page, 'Malaysia +60');
  await page.getByRole('radio', { name: /^Brunei/ }).tap();
  await page.getByLabel("Receiver's Contact Number*").fill('712345');
  await expect(page.getByText('Please enter a valid phone number')).toBeVisible();
  await page.getByLabel("Receiver's Contact Number*").fill('7123456');
  await page.getByLabel('Special Delivery Instructions').fill('Ring twice');
  await press(page, 'Next');

  await page.getByRole('radio', { name: 'RM 5' }).tap();
  // Redeems the 250 points that openRequest gave the customer, which take RM 0.25 off.
  await page.getByRole('switch').tap();
  await expect(page.getByText('-RM 0.25')).toBeVisible();
  await doubleTap(placeButton(page));
  await expect(page.getByText('Order Placed', { exact: true })).toBeVisible();

  // The button was tapped twice, so anything left over after the first body would be a second
  // parcel.
  const [order, ...more] = await bodies<ParcelOrderPayload>(CREATE);
  expect(more).toEqual([]);
  expect(order).toMatchObject({
    senderLat: start[0],
    senderLng: start[1],
    senderPhone: '+60123456789',
    recipientName: 'Haji Bakar',
    recipientPhone: '+6737123456',
    recipientLat: bangsar.lat,
    recipientAddress: 'Bangsar Village, 1 Jalan Telawi, 59100 Kuala Lumpur',
    deliveryInstructions: 'Ring twice',
    riderTip: 5,
    isRedeemedPoint: true,
    vehicleTypeId: 2,
    paymentTypeId: 3,
    paymentTypeName: 'vuzezuzed',
  });
  // The latest price request has to hold the same tip, points and vehicle as the order. Otherwise
  // the customer would have agreed to a price for something else.
  const price = (await bodies<ParcelPriceRequest>(PRICE)).at(-1);
  expect(price).toMatchObject({ riderTip: 5, isRedeemedPoint: true, vehicleTypeId: 2 });

  const [{ parcelId }] = await sandbox.orders(user, 'active_with_parcel');
  await press(page, 'Live Tracking');
  await expectToast(page, /^Rider is not assigned/);
  // Tracking is refused until a courier is assigned. The new status has to reach the open list by
  // itself, as nothing here reloads it.
  await sandbox.change(`parcels/${parcelId}`, { status: 'pickup_assigned' });
  await expect(page.getByText('Courier Assigned')).toBeVisible();
  await press(page, 'Live Tracking');
  await expect(page.getByTestId('courier')).toBeAttached();
  await press(page, 'Back');
  // Delivery takes the parcel out of the upcoming list, which is then empty, and the test finds it
  // again under Completed.
  await sandbox.change(`parcels/${parcelId}`, { status: 'delivered' });
  await expect(page.getByText('No records found')).toBeVisible();
  await page.getByRole('tab', { name: 'Completed' }).tap();
  await press(page, 'View Details');
  await page.getByText('View Proof of Delivery').tap();
  await press(page, 'Close');
  await press(page, 'RATING');
  await page.getByRole('radio', { name: /4/ }).tap();
  await press(page, 'Submit');
  await expect(page.getByRole('button', { name: 'RATING' })).toBeHidden();
});

test.describe('only points that are close enough lead on', () => {
  test('one request for two taps, and none without both points', async ({ page, sandbox }) => {
    const { user, bodies } = await openRequest(page, sandbox);
    await press(page, 'Next');
    await expectToast(page, 'Please add both pickup and receiver address.');
    // The missing points have to be noticed before the backend is asked, hence no recorded
    // request.
    expect(await bodies(DISTANCE)).toEqual([]);
    await choosePoints(page);
    // The limit applies to the exact distance: 30.04 is shown as 30.0 and is still too far for a
    // range of 30.
    const farAway = { status: 'OK', data: { distance: '30.04' } };
    // The delay keeps the first request under way while the second tap lands, which is when a
    // duplicate could be sent.
    await sandbox.next({ path: DISTANCE, userId: user.id, body: farAway, delayMs: 500 });
    await doubleTap(page.getByRole('button', { name: 'Next' }));
    await expectToast(page, /\(30\.0 KM\) exceeds our maximum delivery range of 30 KM\./);
    await sandbox.next({ path: DISTANCE, userId: user.id, status: 500 });
    await press(page, 'Next');
    await expectToast(page, 'Failed to check distance. Please try again.');
    // One request for the double tap and one for the failed check. The next press meets no queued
    // reply and gets the real distance, which is short enough to lead on.
    expect(await bodies(DISTANCE)).toHaveLength(2);
    await press(page, 'Next');
    await expect(page.getByRole('heading', { name: 'Pickup Details' })).toBeVisible();
  });

  test('an answer about other points comes too late', async ({ page, sandbox }) => {
    await openRequest(page, sandbox);
    await choosePoints(page);
    // Holds back the distance between KL Sentral and Bangsar until letThrough is called, so that
    // the receiver can be changed in between.
    const letThrough = await holdReply(page, DISTANCE);
    const next = page.getByRole('button', { name: 'Next' });
    await next.tap();
    await choose(page, setReceiverAddressDetails({ address: 'Miri', lat: 4.3995, lng: 113.9914 }));
    await expect(next).toBeDisabled();
    letThrough();
    // The late answer frees the button but must not open the next step, since it says nothing
    // about Miri. The next tap asks again and learns that Miri is too far.
    await expect(next).toBeEnabled();
    await expect(page.getByRole('heading', { name: 'Send Package' })).toBeVisible();
    await next.tap();
    await expectToast(page, /exceeds our maximum delivery range/);
  });
});

test('the address is there soon after the map has been moved many times', async ({ page, sandbox }) => {
  await openRequest(page, sandbox);
  await press(page, /^PICKUP - POINT/);
  const map = page.getByTestId('map');
  await expect(map).toHaveAttribute('data-lat', /^3/);
  // The listener is added after the map has its first position, so that the count is about the
  // moves below: four chosen places and six drags.
  const lookups: number[] = [];
  page.on('request', (request) => request.url().includes('/reverse?') && lookups.push(Date.now()));
  for (const place of ['KL Sentral', 'Muzium Negara', 'KL Sentral', 'Muzium Negara']) {
    await page.getByRole('button', { name: new RegExp(`^${place}`) }).tap();
  }
  await map.hover();
  for (const end of [300, 100, 300, 100, 300, 100]) {
    await page.mouse.down();
    await page.mouse.move(end, 300, { steps: 3 });
    await page.mouse.up();
  }
  // Pressed right after the last drag, so the address may still be missing when the map closes and
  // has to arrive on the request sheet.
  await press(page, 'Next');
  await expect(page.getByRole('button', { name: /^PICKUP - POINT: Jalan/ })).toBeVisible({ timeout: 4000 });
  // Ten moves with fewer than five lookups show that the address is not looked up for each move.
  expect(lookups.length).toBeLessThan(5);
});

test('Back waits for a flicked map, which chooses the place where it comes to rest', async ({
  page,
  sandbox,
}) => {
  await openRequest(page, sandbox);
  const map = page.getByTestId('map');
  // On a busy computer, the first try may be too slow for a flick.
  await expect(async () => {
    await press(page, /^PICKUP - POINT/);
    await map.hover();
    await page.mouse.down();
    await page.mouse.move(60, 300, { steps: 4 });
    await page.mouse.up();
    await page.keyboard.press('Escape');
    // A single look straight after Escape, without waiting: the map must still be there because it
    // is gliding. If it has closed already, the whole block runs again, starting with opening the
    // map.
    expect(await map.count()).toBe(1);
  }).toPass();
  // Nothing more is pressed, so the earlier Escape has to close the map once it has come to rest.
  await expect(map).toHaveCount(0);
});

test('a form opened again knows the country, and leaves emptied fields alone', async ({ page, sandbox }) => {
  // The number is stored without a plus and with spaces. The form still has to split it into
  // Brunei's code and 7123456.
  const { user } = await openRequest(page, sandbox, { phoneNumber: '673 712 3456' });
  await choosePoints(page);
  await press(page, 'Next');
  const name = page.getByLabel("Sender's Name*");
  const number = page.getByLabel("Sender's Contact Number*");
  await expect(number).toHaveValue('7123456');
  await name.fill('');
  // A change to the user is what could bring the saved name back into the emptied field. The name
  // is checked after another field was edited as well, since that is a second chance for it to
  // return.
  await sandbox.emit(user.id, { event_name: 'ON_WALLET_UPDATE', userId: user.id, walletBalance: 20 });
  await number.fill('7123457');
  await expect(name).toHaveValue('');
  await name.fill('Mak');
  await press(page, 'Back');
  await press(page, 'Next');
  await expect(page.getByRole('button', { name: 'Brunei +673' })).toBeVisible();
  // Going back and forth builds the form anew from the store, so the country must be found again
  // from the saved number, and the edited last digit kept.
  await expect(number).toHaveValue('7123457');
});

test.describe('nothing is paid', () => {
  test('at a price that is not known', async ({ page, sandbox }) => {
    const { user, open, bodies } = await openCheckout(page, sandbox);
    // Two failures, so that the press on the button finds no price either.
    await sandbox.next({ path: PRICE, userId: user.id, status: 500, times: 2 });
    await open();
    await expectToast(page, 'Failed to calculate cost');
    await placeButton(page).tap();
    await expect(placeButton(page)).toBeEnabled();
    expect(await bodies(CREATE)).toEqual([]);
    await page.getByRole('radio', { name: 'RM 2' }).tap();
    // The new tip leads to another price request, which succeeds: RM 7.71 and the tip of RM 2.00
    // make RM 9.71.
    await total(page, 'RM 9.71');
    await placeButton(page).tap();
    await expect(upcoming(page)).toBeVisible();
  });

  test('for a way that nobody knows, until it is known', async ({ page, sandbox }) => {
    const { user, open, bodies } = await openCheckout(page, sandbox);
    const unknown = { status: 'OK', data: { distance: null } };
    await sandbox.next({ path: DISTANCE, userId: user.id, body: unknown, times: 2 });
    await open();
    // Opening the checkout and the first tap each meet a missing distance. The second tap gets a
    // real one, but RM 7.71 was not on the screen when the button was pressed, so the customer is
    // told about it and no order is sent.
    for (const _press of [1, 2]) {
      await expectToast(page, 'Failed to calculate cost');
      await placeButton(page).tap();
    }
    await expectToast(page, 'The total has changed to RM 7.71.');
    expect(await bodies(CREATE)).toEqual([]);
  });

  test('while all couriers are busy', async ({ page, sandbox }) => {
    // The clock has to be replaced before the app starts, or timers set earlier would run on real
    // time and fastForward would not reach them.
    await page.clock.install();
    const { user, open, bodies } = await openCheckout(page, sandbox);
    await open();
    await total(page, 'RM 7.71');
    // Set after the total is shown, so that it is the press that finds the couriers busy.
    await sandbox.change('couriers/1', { userId: user.id, areBusy: 1 });
    await placeButton(page).tap();
    await expectToast(page, 'Please try placing the order again in a while.');
    await expect(placeButton(page)).toBeDisabled();
    expect(await bodies(CREATE)).toEqual([]);
    await sandbox.change('couriers/1', { userId: user.id, areBusy: 0 });
    // A bare number in a string counts as seconds. After these 21 seconds the button has to be
    // usable again without a new visit to the checkout.
    await page.clock.fastForward('21');
    await expect(placeButton(page)).toBeEnabled();
  });

  test('by a guest, who is asked to sign in', async ({ page }) => {
    // openRequest would sign a customer in, so its steps are repeated here for a guest, who sees
    // the same price but gets another button.
    await openAsGuest(page);
    await openScreen(page, 'ExpressService');
    await expect(page.getByRole('radio', { name: /^CAR/ })).toBeChecked();
    await choosePoints(page);
    await openAbove(page, 'OnDemandParcelCheckout');
    await total(page, 'RM 7.71');
    await press(page, 'Login to place order');
    await expect(page.getByText('Please login to place order')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Login to place order' })).toBeHidden();
  });

  test('by a method that is no longer offered', async ({ page, sandbox }) => {
    const { open, bodies } = await openCheckout(page, sandbox);
    await open();
    // Puts a method into the store that the checkout does not list. It must count as no choice at
    // all, both in the label and when the button is pressed.
    await choose(page, setPaymentMethod('crypto'));
    await expect(page.getByText('Select payment method')).toBeVisible();
    await placeButton(page).tap();
    await expectToast(page, 'Please select a payment method');
    expect(await bodies(CREATE)).toEqual([]);
  });

  test('by somebody whose phone number was not verified', async ({ page, sandbox }) => {
    const { open } = await openCheckout(page, sandbox, { isPhoneVerified: 0 });
    await open();
    await placeButton(page).tap();
    await press(page, 'OPEN PROFILE');
    await expect(page.getByRole('heading', { name: 'Edit Profile' })).toBeVisible();
  });
});

test('a parcel whose answer got lost is in the list, and found by the next press', async ({
  page,
  sandbox,
}) => {
  const { user, open, bodies } = await openCheckout(page, sandbox);
  // Loads the list of orders while it is still empty. The parcel must show up there later,
  // although the reply that would have announced it never arrives.
  await press(page, 'Orders');
  await expect(page.getByText('No records found')).toBeVisible();
  await press(page, 'Back');
  await open();
  await total(page, 'RM 7.71');
  // The order reaches the backend and only the reply is lost, which is why the parcel can be seen
  // in the list below.
  await sandbox.next({ path: CREATE, userId: user.id, lose: true });
  await placeButton(page).tap();
  await expectToast(page, notKnown);
  await openAbove(page, 'ExpressOrders');
  await expect(page.getByText('Order Placed', { exact: true })).toBeVisible();
  await press(page, 'Back');
  // The phone's position has moved by a metre.
  await choose(page, setRiderTip(2), setSenderAddressDetails({ lat: sentral.lat + 0.00001 }));
  // The tip adds RM 2.00 to RM 7.71; the metre does not change the price.
  await total(page, 'RM 9.71');
  await placeButton(page).tap();
  await expect(page.getByText('Your last changes came too late for it.')).toBeVisible();
  await press(page, 'OK');
  await expect(upcoming(page)).toBeVisible();
  // The second press found the first parcel instead of sending another. That parcel was placed
  // without the tip, hence the message about changes that came too late.
  expect(await bodies(CREATE)).toHaveLength(1);
  expect(await sandbox.orders(user, 'active_with_parcel')).toHaveLength(1);
});

test('who sends another parcel reads first which one may still arrive', async ({ page, sandbox }) => {
  const { user, open, bodies } = await openCheckout(page, sandbox);
  await open();
  await total(page, 'RM 7.71');
  // Counted once the total is on the screen, as the starting point for the comparison further
  // down.
  const asked = (await bodies(PRICE)).length;
  await sandbox.next({ path: CREATE, userId: user.id, status: 504 });
  await placeButton(page).tap();
  await expectToast(page, notKnown);
  // Another receiver makes it another parcel, so the press cannot simply look for the earlier one
  // as if it were the same order.
  await choose(page, setReceiverAddressDetails({ name: 'Siti' }));
  await placeButton(page).tap();
  await expect(page.getByText(/^Your last try may still arrive: your parcel to Haji Bakar/)).toBeVisible();
  // Another request for the price could fail, and cover what nobody has read yet.
  expect(await bodies(PRICE)).toHaveLength(asked + 1);
  await press(page, 'CONTINUE');
  await expect(upcoming(page)).toBeVisible();
  // Both orders are sent, in this order: the unanswered one to Haji Bakar, and the one to Siti
  // once the customer has read the warning.
  expect(await bodies(CREATE)).toMatchObject([{ recipientName: 'Haji Bakar' }, { recipientName: 'Siti' }]);
});

test('a cancelled parcel can be sent again, even if its answer got lost', async ({ page, sandbox }) => {
  const { user, open } = await openCheckout(page, sandbox);
  await open();
  await press(page, 'Change: Payment Method');
  await press(page, /^Credit or Debit Card/);
  await placeButton(page).tap();
  await press(page, 'Lose the reply');
  await expect(page.getByRole('button', { name: 'FINISH IT' })).toBeVisible();
  await page.goBack();
  const [{ parcelId }] = await sandbox.orders(user, 'active_with_parcel');
  // An active parcel would be taken for the result of the next press. Once cancelled it must not
  // be, so the customer is asked to pay again for a new one.
  await sandbox.change(`parcels/${parcelId}`, { status: 'cancelled' });
  await press(page, 'OK');
  await placeButton(page).tap();
  await press(page, 'Pay');
  await expect(page.getByText('Order Placed', { exact: true })).toBeVisible();
});

// The method is the label on the screen and also begins the button's name; the second entry is
// what the order must carry as its payment type name.
for (const [method, typeName] of [
  ['Credit or Debit Card', 'stripe'],
  ['Google Pay', 'google'],
] as const) {
  test(`a parcel paid by ${method}`, async ({ page, sandbox }) => {
    const { open, bodies } = await openCheckout(page, sandbox);
    // The address of the point is still being looked up.
    await choose(page, setSenderAddressDetails({ address: '' }));
    await open();
    await press(page, 'Change: Payment Method');
    await press(page, new RegExp(`^${method}`));
    await placeButton(page).tap();
    // The two payment sheets name their way out differently, and either one has to end in the same
    // message.
    await press(page, /^(Close|Decline)$/);
    await expectToast(page, 'Failed to initialize payment');
    await placeButton(page).tap();
    await press(page, 'Pay');
    await expect(upcoming(page)).toBeVisible();
    // One order for two tries: the abandoned payment created none. The sender's address was empty
    // when the checkout opened, so the order has to include the one found in the meantime.
    expect(await bodies(CREATE)).toMatchObject([
      {
        paymentTypeId: 2,
        paymentTypeName: typeName,
        paymentKey: expect.stringMatching('pi_'),
        senderAddress: expect.stringMatching(/^Jalan/),
      },
    ]);
  });
}

test('a parcel whose payment was declined can be paid at once, and is then among the orders', async ({
  page,
  sandbox,
}) => {
  const { open } = await openCheckout(page, sandbox);
  await open();
  await press(page, 'Change: Payment Method');
  await press(page, /^Online Banking/);
  // The bank's page sits in a frame of its own, which locators on the page do not reach into. The
  // payment method is not chosen here, so the second call also shows that Online Banking was kept.
  const payAtBank = async (answer: string) => {
    await placeButton(page).tap();
    await page.getByRole('radio', { name: 'Sunrise Bank' }).tap();
    await press(page, 'Pay with Sunrise Bank');
    await page.frameLocator('iframe').getByRole('button', { name: answer, exact: true }).tap();
  };
  await payAtBank('Decline');
  await press(page, 'Try Again');
  // Trying again leads back to the request sheet with its points intact, from where the checkout
  // has to be opened once more.
  await expect(page.getByRole('button', { name: 'DROP - POINT: Bangsar Village' })).toBeVisible();
  await open();
  await payAtBank('Approve');
  await press(page, 'View Orders');
  await expect(upcoming(page)).toBeVisible();
  await expect(page.getByText('Order Placed', { exact: true })).toBeVisible();
});
