/*
 * Takes service bookings through the app from the form to the visit, its rating and a dispute,
 * with the sandbox playing both server and provider. `openForm` and `openCheckout` lead to a new
 * booking, `openBooking` to an existing one. Tests then change records behind the app's back, lose
 * or delay replies, or hold back the customer's position. They check the screen as well as the
 * requests and records, mainly to show that a booking is neither made twice nor made with outdated
 * data. Such disturbances have to be set up before the tap they are meant for.
 */
import type { Page } from '@playwright/test';
import type { User } from '@/core/store/records';
import type { ServiceBookingRequest } from '@/features/bookings/placingApi';
import type { BookingGroup, ServiceBooking } from '@/features/bookings/types';
import {
  ask,
  button,
  doubleTap,
  expect,
  expectToast,
  holdPosition,
  holdReply,
  middleOf,
  notKnown,
  openAbove,
  openAs,
  openScreen,
  press,
  type Sandbox,
  swipe,
  test,
} from './sandbox';
import { chooseVisitTime } from './visitTime';

/**
 * These paths have to match the app's requests exactly: they select the reply to disturb and the
 * requests to count. If one were out of date, a check for no requests would pass without proving
 * anything.
 */
const CREATE = '/service/provider/bookings/create';
const PRICE = '/service/provider/bookings/calculatePrice';
const UPDATE = '/service/provider/bookings/update';
const UPLOAD = '/files/upload/multiple/file/service/zavito';
const DISPUTE = '/service/provider/booking/dispute';

const issue = (page: Page) => page.getByRole('textbox', { name: 'Explain the issue' });
/**
 * Seeing this heading is how the tests tell that a booking went through, since the app moves on to
 * the list afterwards.
 */
const bookingsTab = (page: Page) => page.getByRole('heading', { name: 'My Bookings' });

/** The customer's bookings, newest first. */
async function bookingsOf(page: Page, user: User, bookingType: BookingGroup): Promise<ServiceBooking[]> {
  const url = '/service/provider/bookings/getAllByCustomerId/50/1';
  // Comes directly from the records, so that the app's own lists can be held against it.
  return (await ask(page.request, user, url, { user_id: user.id, bookingType })).data.records;
}

/** Fills in the form for service 1 of provider 31, which costs RM 60.00. */
async function openForm(page: Page, sandbox: Sandbox, fields: Partial<User> = {}) {
  // `fields` wins over the defaults, even with undefined: passing `lat: undefined` gives a
  // customer without a position.
  const user = await sandbox.customer({ lat: 3.139, lng: 101.6869, walletBalance: 200, ...fields });
  await openAs(page, user);
  const params = { id: 1, name: 'Leaking tap' };
  await openScreen(page, 'ServicesStack', { screen: 'ServiceDetails', params });
  await press(page, 'Book Now');
  // The form is left complete, with a time and an issue, so that a caller can press "Next" right
  // away.
  await chooseVisitTime(page);
  await issue(page).fill('The tap drips.');
  // A function and not a list, because the requests have to be read after the test has acted.
  // `user.id` keeps other customers' requests out.
  const bodies = async (path: string): Promise<ServiceBookingRequest[]> =>
    (await sandbox.requests(user.id, path)).map(({ body }) => body);
  return { user, bodies };
}

async function addPhotos(page: Page, ...names: string[]) {
  await button(page, /^Add Image/).tap();
  // The wait for the file dialog has to begin before the tap that opens it, or the event could be
  // missed.
  const chosen = page.waitForEvent('filechooser');
  await page.getByText('Choose from Gallery').tap();
  await (await chosen).setFiles(names.map((name) => `sandbox/pictures/photos/${name}.webp`));
}

/**
 * Fills in the form and picks the payment method by its full name.
 */
async function openCheckout(page: Page, sandbox: Sandbox, method: string) {
  const booking = await openForm(page, sandbox);
  await press(page, 'Next');
  await press(page, 'Change: Payment Method');
  await page.getByText(method, { exact: true }).tap();
  // The list of methods has to be gone and the button enabled before a caller goes on, or its
  // first tap could miss the checkout.
  await expect(page.getByText('Select Payment Method')).toBeHidden();
  await expect(button(page, 'Checkout')).toBeEnabled();
  return booking;
}

/** Opens a past or coming booking of a customer like Aina. */
async function openBooking(
  page: Page,
  sandbox: Sandbox,
  group: BookingGroup,
  isWanted = (_: ServiceBooking) => true,
) {
  const user = await sandbox.customer({ like: 7 });
  // Takes the newest booking of the group that fits. Without a condition that is simply the newest
  // one.
  const booking = (await bookingsOf(page, user, group)).find(isWanted);
  // Ends the test with a clear message if the customer's records hold no such booking, instead of
  // failing later on a missing id.
  if (!booking) throw new Error('There is no such booking.');
  await openAs(page, user);
  // Hands over the id alone, so the page has to load the rest of the booking itself.
  await openScreen(page, 'ServicesStack', { screen: 'BookingDetails', params: { item: { id: booking.id } } });
  await expect(page.getByText(`#${booking.id}`)).toBeVisible();
  return { user, booking };
}

test('a visit is booked, followed with its PIN, and rated', async ({ page, sandbox }) => {
  const { user, bodies } = await openCheckout(page, sandbox, 'VuzezuZed');
  // Two quick taps must make one booking. The empty `others` and the single request below both
  // depend on it.
  await doubleTap(button(page, 'Checkout'));
  await expect(bookingsTab(page)).toBeVisible();
  await expect(page.getByText('RM 60')).toBeVisible();
  const [booking, ...others] = await bookingsOf(page, user, 'pending');
  expect(others).toEqual([]);
  // The time is compared in the form in which it is sent: a record with 2031-05-04T15:30:00Z would
  // give "2031-05-04 15:30:00", the first 19 characters with a space for the T. A wallet payment
  // has no payment key.
  expect(await bodies(CREATE)).toEqual([
    {
      providerId: 31,
      providerServiceId: 1,
      pricePlanId: 11,
      userId: user.id,
      bookingTime: booking.bookingTime?.slice(0, 19).replace('T', ' '),
      lat: 3.139,
      lng: 101.6869,
      address: expect.any(String),
      issueDetails: 'The tap drips.',
      isRedeemedPoint: false,
      note: '',
      tip: 0,
      paymentTypeId: 3,
      paymentTypeName: 'wallet',
      paymentKey: null,
    },
  ]);

  await page.getByText('Rajan Plumbing').tap();
  // Stands for the provider accepting the visit. The open page must follow by itself, showing the
  // PIN and withdrawing the button to cancel.
  await sandbox.change(`bookings/${booking.id}`, { status: 'accepted' });
  await expect(page.getByText('Completion PIN')).toBeVisible();
  await expect(button(page, 'Cancel Booking')).toBeHidden();
  await sandbox.change(`bookings/${booking.id}`, { status: 'completed' });
  await press(page, 'Rate Provider');
  // Without stars there is nothing to submit, so the button stays disabled until one is chosen.
  await expect(button(page, 'Submit Review')).toBeDisabled();
  await page.getByRole('radio', { name: '4 stars' }).tap();
  await press(page, 'Submit Review');
  await expect(button(page, 'Dispute')).toBeVisible();
  await expect(button(page, 'Rate Provider')).toBeHidden();

  // Back leads to the list and then home, not into the checkout that was already paid.
  await press(page, 'Back');
  await expect(page.getByText('No pending bookings')).toBeVisible();
  await press(page, 'Back');
  await expect(button(page, 'Home')).toBeVisible();
});

/**
 * Narrows down the ongoing group, because the tests that use it need a visit which shows its PIN.
 */
const isAccepted = ({ status }: ServiceBooking) => status === 'accepted';

test('a visit that its provider calls off is told until the customer has read it', async ({
  page,
  sandbox,
}) => {
  const { user, booking } = await openBooking(page, sandbox, 'ongoing', isAccepted);
  const [other] = await bookingsOf(page, user, 'pending');
  // Matches the beginning of the message, so an empty text finds news about any booking. The curly
  // apostrophe is part of the match.
  const news = (text: string) => page.getByText(`We’re sorry, but your booking with ${text}`);
  const pin = page.getByText('Completion PIN');
  await expect(pin).toBeVisible();
  await sandbox.change(`bookings/${booking.id}`, { status: 'cancelled' });
  const callOff = `, 8:00 AM at ${booking.address} has been cancelled`;
  await expect(news(`${booking.providerName} on `)).toContainText(callOff);
  await press(page, 'OK');
  await expect(pin).toBeHidden();

  // The push message about it comes later.
  const data = { type: 'booking_rejected', bookingId: String(booking.id) };
  // Repeats news that the customer has already confirmed. The check at the end, that no such
  // message is left, would fail if this brought it up again.
  await page.evaluate((message) => window.__sandbox.receivePush(message), data);
  // With the connection cut, the app may miss the moment of the rejection and has to learn of it
  // once it is connected again.
  await sandbox.disconnect(user.id);
  await sandbox.change(`bookings/${other.id}`, { status: 'rejected' });
  const rejection = news(`${other.providerName} on `);
  await expect(rejection).toBeVisible();
  // Otherwise a notification would have told it.
  await page.addInitScript(() => {
    // An init script runs before the page's own scripts, but only from the next load on, so these
    // refusals take effect with the reload below.
    const refusal = { notifications: 'denied' };
    window.__sandbox = { permissions: refusal, onRequest: refusal } as unknown as typeof window.__sandbox;
  });
  // The rejection was seen but not confirmed with "OK", so it has to survive the reload. Once
  // confirmed, it must be gone.
  await page.reload();
  await expect(rejection).toBeVisible();
  await press(page, 'OK');
  await expect(news('')).toBeHidden();
});

test('a PIN can be read without the network, also after the phone was put away', async ({
  page,
  context,
  sandbox,
}) => {
  const { booking } = await openBooking(page, sandbox, 'ongoing', isAccepted);
  const failures: string[] = [];
  // Has to listen before the network goes, so that the failed attempts to load the booking can be
  // counted.
  page.on('requestfailed', (request) => failures.push(request.url()));
  const isOffline = page.getByText('No Internet Connection');
  await context.setOffline(true);
  await press(page, 'Show Page');
  await expect(isOffline).toBeHidden();
  // Coming back to the foreground makes the app ask for the booking again. The PIN is checked
  // after those attempts have failed, which is when a page could have replaced it by an error.
  await page.evaluate(() => window.__sandbox.setAppState('background'));
  await page.evaluate(() => window.__sandbox.setAppState('active'));
  // As often as a record is asked for.
  await expect.poll(() => failures.filter((url) => url.endsWith(`/${booking.id}`)).length).toBe(3);
  await expect(page.getByText(String(booking.pin), { exact: true })).toBeVisible();
  await context.setOffline(false);
  // Choosing "Show Page" holds for one loss of the network. After it was back, the next loss must
  // be announced again.
  await context.setOffline(true);
  await expect(isOffline).toBeVisible();
});

test('a visit that its provider has moved and then accepted stands in the lists as it is now', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer({ like: 7 });
  const [{ id }] = await bookingsOf(page, user, 'pending');
  await openAs(page, user);
  await openScreen(page, 'ServicesStack', { screen: 'Services', params: { screen: 'MyServiceBookings' } });
  const row = page.getByRole('button').filter({ hasText: `#${id}` });
  await expect(row).toBeVisible();
  // Moves the visit while the list still shows the old time. Opening the details loads the new
  // one, and the row must have taken it over on the way back: 15:30 in the record reads 3:30 PM.
  await sandbox.change(`bookings/${id}`, { bookingTime: '2031-05-04T15:30:00Z' });
  await row.tap();
  await expect(page.getByText(/2031/).last()).toBeVisible();
  await press(page, 'Back');
  await expect(row).toContainText('04 May 2031, 3:30 PM');

  const ongoing = page.getByText('Ongoing', { exact: true });
  // Opens the ongoing list once before the visit is accepted, so that it is already loaded without
  // this booking. Later it must show the change in spite of that.
  await ongoing.tap();
  await expect(page.getByText('Accepted').first()).toBeVisible();
  await press(page, 'Back');
  await press(page, 'Back');
  await openScreen(page, 'ServicesStack', { screen: 'BookingDetails', params: { item: { id } } });
  await expect(page.getByText(`#${id}`)).toBeVisible();
  // Accepted while the details are open and neither list is. Both have to agree afterwards: the
  // pending one is empty and the ongoing one has the row.
  await sandbox.change(`bookings/${id}`, { status: 'accepted' });
  await expect(page.getByText('Completion PIN')).toBeVisible();
  await press(page, 'Back');
  await openScreen(page, 'ServicesStack', { screen: 'Services', params: { screen: 'MyServiceBookings' } });
  await expect(page.getByText('No pending bookings')).toBeVisible();
  await ongoing.tap();
  await expect(row).toBeVisible();
});

test('a booking whose answer got lost is found, not paid again', async ({ page, sandbox }) => {
  const { user, bodies } = await openCheckout(page, sandbox, 'VuzezuZed');
  // Puts the list above the checkout instead of leaving it, so the unfinished order is still there
  // after going back.
  const openList = () =>
    openAbove(page, 'ServicesStack', { screen: 'Services', params: { screen: 'MyServiceBookings' } });
  /** Back leads from a tab to the first one, and then out of the tabs. */
  async function leaveList() {
    await press(page, 'Back');
    await expect(page.getByText('Preferred Services')).toBeVisible();
    await press(page, 'Back');
  }
  await openList();
  // Seen empty before the purchase, so the booking found later cannot come from a list that was
  // loaded for the first time.
  await expect(page.getByText('No pending bookings')).toBeVisible();
  await leaveList();
  await sandbox.next({ path: CREATE, userId: user.id, lose: true });
  await press(page, 'Checkout');
  await expectToast(page, notKnown);
  await openList();
  // The app does not know how its request ended, yet the list has to be loaded anew and show the
  // booking.
  await expect(button(page, /Master plumber/)).toBeVisible();
  await leaveList();
  await press(page, 'Back');
  // Alters the order after the reply was lost. The booking already made cannot contain this photo,
  // so the customer has to be told that the change came too late.
  await addPhotos(page, 'leaking-tap');
  // One photo of five is used.
  await expect(page.getByText('4 remaining')).toBeVisible();
  await press(page, 'Next');
  await press(page, 'Checkout');
  await expect(page.getByText('Your last changes came too late for it.')).toBeVisible();
  await press(page, 'OK');
  await expect(bookingsTab(page)).toBeVisible();
  expect(await bodies(CREATE)).toHaveLength(1);
  expect(await bookingsOf(page, user, 'pending')).toHaveLength(1);
});

test('a visit that arrives late is not taken for the same one at another place', async ({
  page,
  sandbox,
}) => {
  const { user, bodies } = await openCheckout(page, sandbox, 'VuzezuZed');
  // The request is stopped in the browser and does not reach the sandbox, unlike one whose reply
  // is lost. Its body is kept so that it can be delivered later.
  await page.route(`**${CREATE}`, (route) => route.abort());
  const sent = page.waitForRequest(`**${CREATE}`);
  await press(page, 'Checkout');
  const late = (await sent).postDataJSON();
  await expectToast(page, notKnown);
  await press(page, 'Back');
  await press(page, 'Choose from map');
  // The second order differs from the first in its place, which is all the app has to tell them
  // apart by.
  await button(page, /^Bangsar Village/).tap();
  await press(page, 'Next');
  await expect(issue(page)).toBeVisible();
  await press(page, 'Next');
  await press(page, 'Checkout');
  await press(page, 'CONTINUE');
  await expectToast(page, notKnown);

  // Delivers the first order now. It does not go through the page, so the route that stops the
  // page's requests leaves it alone.
  await ask(page.request, user, CREATE, late);
  await press(page, 'Checkout');
  // The booking that has turned up is named by its own address, and the customer learns that the
  // order on the screen is a different one, still unpaid.
  await expect(page.getByText(late.address)).toContainText('What this page shows is not paid yet.');
  // The one delivered by hand; the page's own attempts were stopped before they arrived.
  expect(await bodies(CREATE)).toHaveLength(1);
});

test('a visit can be paid by card', async ({ page, sandbox }) => {
  const { user } = await openCheckout(page, sandbox, 'Credit or Debit Card');
  await press(page, 'Checkout');
  await press(page, 'Pay');
  await expect(bookingsTab(page)).toBeVisible();
  expect(await bookingsOf(page, user, 'pending')).toMatchObject([{ paymentTypeName: 'stripe' }]);
});

test('a rejected visit can be booked again, even if its answer got lost', async ({ page, sandbox }) => {
  const { user } = await openCheckout(page, sandbox, 'Credit or Debit Card');
  await press(page, 'Checkout');
  await press(page, 'Lose the reply');
  await expect(button(page, 'FINISH IT')).toBeVisible();
  await page.goBack();
  const [{ id }] = await bookingsOf(page, user, 'pending');
  // Settles the unknown outcome: the first booking exists but was turned down, so the next
  // "Checkout" must start a new payment and not point to the old booking.
  await sandbox.change(`bookings/${id}`, { status: 'rejected' });
  await press(page, 'OK');
  await press(page, 'Checkout');
  await press(page, 'Pay');
  await expect(bookingsTab(page)).toBeVisible();
  // The rejected booking has left this group, so the one found is the new one.
  expect(await bookingsOf(page, user, 'pending')).toHaveLength(1);
});

test('a visit can be paid at a bank, also when it declined the first payment', async ({ page, sandbox }) => {
  await openCheckout(page, sandbox, 'Online Banking (FPX)');
  // The order is not filled in again after the refusal; "Try Again" has to lead back to a checkout
  // that can still be used.
  for (const answer of ['Decline', 'Approve']) {
    await press(page, 'Checkout');
    await page.getByRole('radio', { name: 'Sunrise Bank' }).tap();
    await press(page, 'Pay with Sunrise Bank');
    await page.frameLocator('iframe').getByRole('button', { name: answer, exact: true }).tap();
    if (answer === 'Decline') await press(page, 'Try Again');
  }
  await press(page, 'View Orders');
  await expect(bookingsTab(page)).toBeVisible();
  await expect(page.getByText('Rajan Plumbing')).toBeVisible();
  // Leads home, not back to the bank or the checkout.
  await press(page, 'Back');
  await expect(button(page, 'Home')).toBeVisible();
});

test('nothing is paid to a provider who is away, nor for a visit whose time has passed', async ({
  page,
  sandbox,
}) => {
  // Installed before the page loads, so that the jump in time further down reaches the app's
  // timers too.
  await page.clock.install();
  const { user, bodies } = await openCheckout(page, sandbox, 'VuzezuZed');
  await sandbox.change('providers/31', { userId: user.id, isAvailableForWork: 0 });
  await press(page, 'Checkout');
  await expect(page.getByText('Provider Unavailable')).toBeVisible();
  await press(page, 'OK');
  // Makes the provider available again, which leaves the time as the one reason to refuse the next
  // attempt.
  await sandbox.change('providers/31', { userId: user.id, isAvailableForWork: 1 });
  // The checkout stays open for three hours, so a time that was fine when chosen no longer lies an
  // hour ahead. It has to be checked again when paying.
  await page.clock.fastForward('03:00:00');
  await press(page, 'Checkout');
  await expectToast(page, /^Please select a time at least one hour from now\.$/);
  // Neither refusal may come after the order was sent.
  expect(await bodies(CREATE)).toEqual([]);
});

test('the hour that the wheel is turned to is chosen, unless it has passed', async ({ page, sandbox }) => {
  // At ten past ten in the morning, 12 AM of that day is past and 11 PM is still to come, which
  // the two turns below rely on.
  await page.clock.install({ time: new Date('2027-03-01T10:10:00+08:00') });
  await openForm(page, sandbox);
  const field = button(page, /^Date And Time/);
  await field.tap();
  const wheel = page.getByRole('radiogroup', { name: 'Hour' });
  // Drags from the middle of the wheel, far enough to reach its end: upwards to the late hours
  // with 1, downwards to the early ones with -1.
  const turnToEnd = async (name: string, way: 1 | -1) => {
    const [x, y] = await middleOf(wheel);
    await swipe(page, [x, y], [x, y - way * 1500]);
    await expect(wheel.getByRole('radio', { name })).toBeInViewport();
  };
  await turnToEnd('11 PM', 1);
  await expect(wheel.getByRole('radio', { checked: true })).toHaveText('11 PM');
  // Midnight can be turned to, but it has passed, so the wheel must go back to 11 PM and leave the
  // choice as it was.
  await turnToEnd('12 AM', -1);
  await expect(wheel.getByRole('radio', { name: '11 PM' })).toBeInViewport();
  await press(page, 'Confirm');
  await expect(field).toHaveAccessibleName(/Mon, 01 Mar 2027, 11:30 PM/);

  // Whoever confirms at once gets what the wheel comes to show.
  await field.tap();
  // Sets another hour first. Otherwise 11:30 PM would be left over from before, and the check
  // would prove nothing about the last swipe.
  await wheel.getByRole('radio', { name: '10 PM' }).tap();
  const [x, y] = await middleOf(wheel);
  await swipe(page, [x, y], [x, y - 1500]);
  // In browsers, the first tap would only stop the wheel.
  await button(page, 'Confirm').click();
  await expect(wheel).toBeHidden();
  await expect(field).toHaveAccessibleName(/11:30 PM/);
});

test('only the price on the screen is paid', async ({ page, sandbox }) => {
  const { user, bodies } = await openForm(page, sandbox);
  // Two failures for two attempts: one when the checkout opens, the other at the first "Checkout".
  await sandbox.next({ path: PRICE, userId: user.id, times: 2, body: { status: 'ERROR' } });
  await press(page, 'Next');
  await expectToast(page, 'Failed to calculate cost');
  await press(page, 'Change: Payment Method');
  await page.getByText('VuzezuZed', { exact: true }).tap();
  await expect(page.getByText('Select Payment Method')).toBeHidden();
  // The first message has to disappear before the next attempt, or the check after it could find
  // the old one.
  await expect(page.getByText('Failed to calculate cost')).toHaveCount(0);
  await press(page, 'Checkout');
  await expectToast(page, 'Failed to calculate cost');
  // Raises the plan from 60 to 75. As the customer has not agreed to that total, "Checkout"
  // announces it and sends nothing; it takes another press to pay RM 75.
  await sandbox.change('services/1', { userId: user.id, plans: [{ id: 11, name: 'Basic', price: 75 }] });
  await press(page, 'Checkout');
  await expectToast(page, 'The total has changed to RM 75.00.');
  expect(await bodies(CREATE)).toEqual([]);
  await press(page, 'Checkout');
  await expect(bookingsTab(page)).toBeVisible();
  await expect(page.getByText('RM 75', { exact: true })).toBeVisible();
});

test('photos are uploaded once and keep their order, and losing them is told', async ({ page, sandbox }) => {
  const { user, bodies } = await openForm(page, sandbox, { walletBalance: 0 });
  // Two of five photos, so three places remain.
  await addPhotos(page, 'leaking-tap', 'receipt');
  await expect(page.getByText('3 remaining')).toBeVisible();
  await press(page, 'Next');
  await press(page, 'Change: Payment Method');
  await page.getByText('VuzezuZed', { exact: true }).tap();
  // The photos are uploaded before the booking is refused for lack of money, so they are already
  // stored when the customer tries again.
  await press(page, 'Checkout');
  await expectToast(page, 'Insufficient wallet balance.');
  await press(page, 'Back');
  await addPhotos(page, 'shoes');
  await expect(page.getByText('2 remaining')).toBeVisible();
  await press(page, 'Next');
  await sandbox.change(`customers/${user.id}`, { walletBalance: 100 });
  // Fails the upload of the third photo, the only one that still has to be sent. The booking goes
  // through without it, but the customer is told.
  await sandbox.next({ path: UPLOAD, userId: user.id, status: 500 });
  await press(page, 'Checkout');
  await expectToast(page, 'Your photos could not be sent.');
  await expect(bookingsTab(page)).toBeVisible();
  const stored = [expect.stringMatching(/^http.*leaking-tap/), expect.stringMatching(/^http.*receipt/)];
  // Both attempts, the refused and the successful one, carry the same two stored pictures in the
  // order in which they were chosen.
  expect(await bodies(CREATE)).toMatchObject([{ problemImages: stored }, { problemImages: stored }]);
  // One upload for the first two photos and one for the third. A third request would mean that
  // photos were sent again.
  expect(await bodies(UPLOAD)).toHaveLength(2);
});

test('the provider is not sent to a place without a point', async ({ page, sandbox }) => {
  // Has to be set before the form opens the page, so that the app finds the position silent from
  // its start.
  await page.addInitScript('window.__sandbox = { positionSilent: true }');
  await openForm(page, sandbox, { lat: undefined, lng: undefined });
  await expect(page.getByText('Select Location')).toBeVisible();
  // With neither a stored position nor one from the phone, there is no point to send a provider
  // to, and the form cannot be left.
  await expect(button(page, 'Next')).toBeDisabled();
  await page.evaluate(() => {
    // From here on a position is delivered, and asking for it by hand must be enough to complete
    // the form.
    window.__sandbox.positionSilent = false;
  });
  await press(page, 'Use my location');
  await expect(page.getByText('Jalan Damansara, 50566 Kuala Lumpur')).toBeVisible();
  await expect(button(page, 'Next')).toBeEnabled();
});

test('the provider gets the address of a place whose first lookup has failed', async ({ page, sandbox }) => {
  await page.route('**/reverse?*', (route) => route.abort());
  const { bodies } = await openCheckout(page, sandbox, 'VuzezuZed');
  await expect(page.getByText('Unknown Location').last()).toBeVisible();
  await page.unroute('**/reverse?*');
  await press(page, 'Checkout');
  await expect(bookingsTab(page)).toBeVisible();
  expect(await bodies(CREATE)).toMatchObject([{ address: 'Jalan Damansara, 50566 Kuala Lumpur' }]);
});

test('a place whose address was not found gets one when the map opens', async ({ page, sandbox }) => {
  await page.route('**/reverse?*', (route) => route.abort());
  await openForm(page, sandbox);
  await expect(page.getByText('Unknown Location')).toBeVisible();
  await page.unroute('**/reverse?*');
  // Opening the map repeats the lookup, and going straight back without choosing anything must be
  // enough to keep its result.
  await press(page, 'Choose from map');
  await press(page, 'Back');
  await expect(page.getByText('Jalan Damansara, 50566 Kuala Lumpur')).toBeVisible();
});

test('the form waits for where the customer is, unless they choose from the map', async ({
  page,
  sandbox,
}) => {
  const { bodies } = await openForm(page, sandbox);
  // From here on a position arrives when the test hands one over, which keeps the form waiting for
  // as long as needed.
  const findPosition = await holdPosition(page);
  await press(page, 'Use my location');
  await expect(button(page, 'Next')).toBeDisabled();
  // Turning to the map gives up the wait, so even after going back unchanged the form can be used
  // with the place it had.
  await press(page, 'Choose from map');
  await press(page, 'Back');
  await expect(button(page, 'Next')).toBeEnabled();

  await press(page, 'Use my location');
  await expect(button(page, 'Next')).toBeDisabled();
  // Holds back the address but not the position: the customer may go on once the point is known,
  // and the address follows on the checkout.
  const letThrough = await holdReply(page, '/reverse');
  await findPosition(3.15, 101.7);
  await press(page, 'Next');
  letThrough();
  await expect(page.getByText('Jalan Raja, 50050 Kuala Lumpur').last()).toBeVisible();
  await press(page, 'Change: Payment Method');
  await page.getByText('VuzezuZed', { exact: true }).tap();
  await press(page, 'Checkout');
  await expect(bookingsTab(page)).toBeVisible();
  // The new point must go with its own address. Mixing it with the one from before would send the
  // provider elsewhere.
  expect(await bodies(CREATE)).toMatchObject([{ lat: 3.15, address: 'Jalan Raja, 50050 Kuala Lumpur' }]);
});

test('on a map, where the customer is counts before its address is known', async ({ page, sandbox }) => {
  await openForm(page, sandbox);
  await press(page, 'Choose from map');
  const map = page.getByTestId('map');
  await expect(map).toHaveAttribute('data-lat', '3.139');
  // Position and address are held back separately, because the first is enough to go on and the
  // second is not needed for it.
  const letThrough = await holdReply(page, '/reverse');
  const findPosition = await holdPosition(page);
  await press(page, 'Use my location');
  await expect(button(page, 'Next').last()).toBeDisabled();
  await findPosition(3.15, 101.7);
  await expect(map).toHaveAttribute('data-lat', '3.15');
  await press(page, 'Next');
  // Dots stand in for the address until the lookup is answered, and then they must give way to it.
  await expect(page.getByText('...', { exact: true })).toBeVisible();
  letThrough();
  await expect(page.getByText('...', { exact: true })).toBeHidden();
});

test('a pending booking is cancelled once, also when the answer gets lost', async ({ page, sandbox }) => {
  const { user, booking } = await openBooking(page, sandbox, 'pending');
  // The delay leaves time to see the button busy, and the lost reply makes the app find out for
  // itself whether the cancellation worked.
  await sandbox.next({ path: UPDATE, userId: user.id, delayMs: 500, lose: true });
  await press(page, 'Cancel Booking');
  await expect(page.getByText('Are you sure you want to cancel this booking?')).toBeVisible();
  // The question has a button of the same name as the page below it, and the later one is the one
  // to confirm with.
  const confirm = button(page, 'Cancel Booking').last();
  await doubleTap(confirm);
  await expect(confirm).toHaveAttribute('aria-busy', 'true');
  await expectToast(page, 'Booking cancelled successfully');
  await expect(button(page, 'Home')).toBeVisible();
  // Neither the second tap nor the lost reply may lead to another request.
  expect(await sandbox.requests(user.id, UPDATE)).toHaveLength(1);
  expect((await bookingsOf(page, user, 'past')).map(({ id }) => id)).toContain(booking.id);
});

test('a dispute is sent once, with its photo, and leads back to the bookings', async ({ page, sandbox }) => {
  // Looks for a past visit that may still be disputed, as others would not offer the button.
  const { user } = await openBooking(page, sandbox, 'past', ({ canDispute }) => canDispute === 1);
  await press(page, 'Dispute');
  await page.getByRole('radio', { name: 'Poor quality' }).tap();
  await press(page, 'Submit Dispute');
  await expectToast(page, 'Please share what happened so we can help you.');
  await page.getByRole('textbox', { name: 'Details' }).fill('It drips again.');
  const chosen = page.waitForEvent('filechooser');
  await press(page, 'Take Photo');
  await (await chosen).setFiles('sandbox/pictures/photos/leaking-tap.webp');
  // Makes the photo's upload fail once. The dispute must not go out without its photo, so the
  // first attempt ends in a message.
  await sandbox.next({ path: '/files/upload/image/dispute', userId: user.id, body: { status: 'ERROR' } });
  await press(page, 'Submit Dispute');
  await expectToast(page, 'Failed to submit dispute.');
  await doubleTap(button(page, 'Submit Dispute'));
  await expect(page.getByText('Dispute Submitted')).toBeVisible();
  const sent = (await sandbox.requests(user.id, DISPUTE)).map(({ body }) => body);
  // The list has one entry in spite of a failed attempt and a double tap. Its picture is an
  // address on the server, which shows that the photo was uploaded first.
  expect(sent).toMatchObject([{ reason: 'Poor quality', imageURL: expect.stringMatching(/^http/) }]);

  await press(page, 'Back to Bookings');
  await expect(bookingsTab(page)).toBeVisible();
  await press(page, 'Back');
  await expect(button(page, 'Home')).toBeVisible();
});

test('a rating whose answer got lost has arrived, and a slow dispute tells its result everywhere', async ({
  page,
  sandbox,
}) => {
  // Needs a visit that can still be both rated and disputed, since the test does one after the
  // other.
  const { user, booking } = await openBooking(
    page,
    sandbox,
    'past',
    ({ canDispute, isRated }) => canDispute === 1 && isRated === 0,
  );
  await press(page, 'Rate Provider');
  await page.getByRole('radio', { name: '4 stars' }).tap();
  await sandbox.next({ path: '/service/provider/reviews/create', userId: user.id, lose: true });
  await press(page, 'Submit Review');
  // The reply to the rating was lost, but the page has to find out that it counted and stop
  // offering it.
  await expect(button(page, 'Dispute')).toBeVisible();
  await expect(button(page, 'Rate Provider')).toBeHidden();

  await press(page, 'Dispute');
  await page.getByRole('radio', { name: 'Poor quality' }).tap();
  await page.getByRole('textbox', { name: 'Details' }).fill('It drips again.');
  // Slow enough for the customer to move on to another screen before the result is known.
  await sandbox.next({ path: DISPUTE, userId: user.id, delayMs: 2000 });
  await press(page, 'Submit Dispute');
  await openAbove(page, 'Topup');
  await expectToast(page, 'Dispute Submitted');
  // Away from the dispute, the message has to say which service it is about.
  await expect(page.getByText(booking.serviceName ?? '').last()).toBeVisible();
  // The dispute's own page must also have reached its final state while it was covered.
  await press(page, 'Back');
  await expect(button(page, 'Back to Bookings')).toBeVisible();
});

test('what has changed while the connection was lost shows in the lists', async ({ page, sandbox }) => {
  const user = await sandbox.customer({ like: 7 });
  const [{ id }] = await bookingsOf(page, user, 'pending');
  await openAs(page, user);
  await openScreen(page, 'ServicesStack', { screen: 'Services', params: { screen: 'MyServiceBookings' } });
  await expect(page.getByText(`ID: #${id}`)).toBeVisible();
  // Counts how often this customer's app has connected. The number has to be read before the
  // connection is cut, or a quick reconnection would go unnoticed.
  const connections = async () => (await sandbox.requests(user.id, 'init')).length;
  const before = await connections();
  await sandbox.disconnect(user.id);
  // Changed right after the cut, so the list cannot count on being told. It has to be loaded anew
  // after the reconnection, which is awaited first.
  await sandbox.change(`bookings/${id}`, { status: 'accepted' });
  await expect.poll(connections).toBeGreaterThan(before);
  await expect(page.getByText('No pending bookings')).toBeVisible();
});
