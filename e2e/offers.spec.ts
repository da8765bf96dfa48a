/*
 * Books offers that a provider writes in a chat, and checks that none is booked at an outdated
 * price, paid twice unnoticed or forgotten. Most tests start at the checkout of a fresh offer,
 * which the helpers reach through the chat and the visit form. Its message id is then used to
 * change or withdraw the offer behind the app's back. Booking takes two requests, one that creates
 * the booking and one that marks the chat message, and the tests make either of them fail. They
 * count the requests to tell a repeated attempt from a single one.
 */
import type { Page } from '@playwright/test';
import { openChat, RAJAN, send, write } from './providerChat';
import {
  closeSheet,
  expect,
  expectToast,
  notKnown,
  openAbove,
  openAs,
  openScreen,
  press,
  type Sandbox,
  test,
} from './sandbox';
import { chooseVisitTime } from './visitTime';

const CREATE = '/service/provider/bookings/create';

/** From a chat with one offer. */
async function checkOutOffer(page: Page, method = 'VuzezuZed') {
  // Takes the last button in the page, as screens further down may hold others.
  await page.getByText('Book Now').last().tap();
  await chooseVisitTime(page);
  await page.getByRole('textbox', { name: 'Explain the issue' }).fill('As we said.');
  await press(page, 'Next');
  await choose(page, method);
}

async function choose(page: Page, method: string) {
  await press(page, 'Change: Payment Method');
  await page.getByText(method, { exact: true }).tap();
  // Waits until the sheet is gone, so that it cannot catch the tap on Checkout that usually
  // follows.
  await expect(page.getByRole('heading', { name: 'Select Payment Method' })).toBeHidden();
}

/** The checkout of a new offer for RM 90.00. The customer has RM 200.00. */
async function openOffer(page: Page, sandbox: Sandbox, method?: string) {
  const user = await openChat(page, sandbox, { walletBalance: 200 });
  // The id returned here identifies the offer in the changes and in the path that marks it as
  // booked.
  const id = await write(sandbox, user, { title: 'Two new taps' });
  await checkOutOffer(page, method);
  return { user, id };
}

test('an offer is booked at its own price, and then reads "Booked"', async ({ page, sandbox }) => {
  const { user, id } = await openOffer(page, sandbox);
  await press(page, 'Checkout');
  await expect(page.getByRole('heading', { name: 'My Bookings' })).toBeVisible();
  await expect(page.getByText('RM 90', { exact: true })).toBeVisible();
  const booked = (await sandbox.requests(user.id, CREATE)).map(({ body }) => body);
  // The price is that of the offer, and no price plan may come along with it.
  expect(booked).toMatchObject([{ orderPrice: 90, pricePlanId: null, providerServiceId: 1 }]);
  // The mark in the chat is a request of its own and may still be under way when My Bookings
  // appears, hence the poll.
  await expect
    .poll(() => sandbox.requests(user.id, `/service/provider/chat/update/byId/${id}`))
    .toHaveLength(1);

  await press(page, 'Back');
  await openScreen(page, 'ServicesStack', { screen: 'ServiceChat', params: RAJAN });
  await expect(page.getByText('Booked', { exact: true })).toBeVisible();
  await expect(page.getByText('Book Now')).toBeHidden();
});

test('an offer that is changed or withdrawn meanwhile is not paid, however old it is', async ({
  page,
  sandbox,
}) => {
  const { user, id } = await openOffer(page, sandbox);
  // Pushes the offer 25 messages back, so looking at the latest few would not find its current
  // state.
  for (let number = 1; number <= 25; number += 1) await write(sandbox, user, `Message ${number}`);
  await sandbox.change(`providerMessages/${id}`, { offer: { price: 110 } });
  await press(page, 'Checkout');
  // A change of the price alone keeps the customer at the checkout with the new total. A withdrawn
  // offer, below, leads back to the chat.
  await expectToast(page, 'The total has changed to RM 110.00.');
  await expect(page.getByText('RM 110.00').last()).toBeVisible();
  await sandbox.change(`providerMessages/${id}`, { offer: { isWithdrawn: true } });
  await press(page, 'Checkout');
  await expect(page.getByText('The provider has withdrawn this offer.')).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByRole('heading', { name: 'Rajan Plumbing' })).toBeVisible();
  expect(await sandbox.requests(user.id, CREATE)).toEqual([]);
});

test('an offer that promises something else meanwhile is read again before it is paid', async ({
  page,
  sandbox,
}) => {
  const { user, id } = await openOffer(page, sandbox);
  // The title changes along with the price, so a new total is not enough: the customer has to
  // return to the chat and read the offer again.
  await sandbox.change(`providerMessages/${id}`, { offer: { title: 'A look at one tap', price: 40 } });
  await press(page, 'Checkout');
  await expect(page.getByText('This offer has changed. Please read it again.')).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByText('A look at one tap', { exact: true })).toBeVisible();
  expect(await sandbox.requests(user.id, CREATE)).toEqual([]);
  await page.getByText('Book Now').tap();
  // The form is not filled in again. The request below still says "As we said.", so the earlier
  // entries must have survived the detour.
  await press(page, 'Next');
  await expect(page.getByText('RM 40.00').last()).toBeVisible();
  await press(page, 'Checkout');
  await expect(page.getByRole('heading', { name: 'My Bookings' })).toBeVisible();
  const booked = (await sandbox.requests(user.id, CREATE)).map(({ body }) => body);
  expect(booked).toMatchObject([{ orderPrice: 40, issueDetails: 'As we said.' }]);
});

test('an offer is booked once, and a toast says for when', async ({ page, sandbox }) => {
  const { user } = await openOffer(page, sandbox);
  // The booking is made but its reply never comes, so the app cannot tell whether it worked.
  await sandbox.next({ path: CREATE, userId: user.id, lose: true });
  await press(page, 'Checkout');
  await expectToast(page, notKnown);
  await press(page, 'Back');
  const time = page.getByRole('button', { name: 'Date And Time' });
  // Cuts the time of the visit out of the button's label, from a word with a comma up to AM or PM.
  // Without a match, booked is undefined and the toast further down is not found.
  const [booked] = /\w+, .* [AP]M/.exec((await time.getAttribute('aria-label')) ?? '') ?? [];
  await time.tap();
  await press(page, 'Next month');
  // Picks the 15th whatever the month and year are called, because the name ends in the day and
  // the year. Moving on a month makes the date differ from the booked one.
  await press(page, / 15, \d+$/);
  await press(page, 'Confirm');
  await expect(time).not.toHaveAccessibleName(new RegExp(`${booked}`));
  await press(page, 'Next');
  await press(page, 'Checkout');
  // The toast must name the time of the booking that exists, not the one chosen since. The count
  // below shows that no second request went out.
  await expectToast(page, `Your visit on ${booked} is booked.`);
  expect(await sandbox.requests(user.id, CREATE)).toHaveLength(1);
});

test('an offer is not booked again unasked while the first try may still arrive', async ({
  page,
  sandbox,
}) => {
  const { user } = await openOffer(page, sandbox);
  // A gateway timeout leaves open whether the booking went through, so the next Checkout has to
  // ask before it sends anything.
  await sandbox.next({ path: CREATE, userId: user.id, status: 504 });
  await press(page, 'Checkout');
  await expectToast(page, notKnown);
  await press(page, 'Checkout');
  await press(page, 'ORDER AGAIN');
  await expect(page.getByRole('heading', { name: 'My Bookings' })).toBeVisible();
});

test('an offer stays booked when the chat could not be told, and is told again', async ({
  page,
  sandbox,
}) => {
  const { user, id } = await openOffer(page, sandbox);
  const path = `/service/provider/chat/update/byId/${id}`;
  // Two failures cover the mark sent after booking and the one sent when the chat is first opened
  // again; the third gets through.
  await sandbox.next({ path, userId: user.id, times: 2, status: 500 });
  await press(page, 'Checkout');
  await expect(page.getByRole('heading', { name: 'My Bookings' })).toBeVisible();
  const marks = () => sandbox.requests(user.id, path);
  await expect.poll(marks).toHaveLength(1);
  for (const sent of [2, 3]) {
    await page.reload();
    await openScreen(page, 'ServicesStack', { screen: 'ServiceChat', params: RAJAN });
    // Reads Booked although the backend has not accepted a mark yet, so the app must remember the
    // booking by itself, even across a reload.
    await expect(page.getByText('Booked', { exact: true })).toBeVisible();
    await expect.poll(marks).toHaveLength(sent);
  }
  await page.reload();
  await openScreen(page, 'ServicesStack', { screen: 'ServiceChat', params: RAJAN });
  await expect(page.getByText('Booked', { exact: true })).toBeVisible();
  // The third mark was accepted, so opening the chat a fourth time sends none.
  expect(await marks()).toHaveLength(3);
});

test('who pays twice for an offer gets one payment back, even if the chat could not be told at once', async ({
  page,
  sandbox,
}) => {
  const { user, id } = await openOffer(page, sandbox, 'Credit or Debit Card');
  // The card is charged but the booking fails, which leaves one payment without a visit.
  await sandbox.next({ path: CREATE, userId: user.id, status: 500 });
  await press(page, 'Checkout');
  await press(page, 'Pay');
  await closeSheet(page);
  await choose(page, 'VuzezuZed');
  // The mark in the chat fails too, so the refund must not depend on it.
  await sandbox.next({ path: `/service/provider/chat/update/byId/${id}`, userId: user.id, status: 500 });
  await press(page, 'Checkout');
  await press(page, 'PAY AGAIN');
  // Two payments of RM 90.00 were made for one visit, so one is returned and a single booking
  // remains.
  await expect(
    page.getByText(/^You had paid twice for Two new taps on .* RM 90.00 has been refunded.$/),
  ).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByText('RM 90', { exact: true })).toHaveCount(1);
});

test('a lost booking of an offer comes to light with the next one of another visit', async ({
  page,
  sandbox,
}) => {
  await openOffer(page, sandbox, 'Credit or Debit Card');
  await press(page, 'Checkout');
  // The offer is booked, but the app does not learn of it before the next checkout.
  await press(page, 'Lose the reply');
  await closeSheet(page);
  await openAbove(page, 'ServicesStack', { screen: 'ServiceDetails', params: { id: 31, name: 'Cleaning' } });
  await press(page, 'Book Now');
  await chooseVisitTime(page);
  // The form of the offer may still be in the page underneath, so the last field is the one on the
  // screen.
  await page.getByRole('textbox', { name: 'Explain the issue' }).last().fill('The whole flat.');
  await press(page, 'Next');
  await choose(page, 'VuzezuZed');
  await press(page, 'Checkout');
  await expect(page.getByText(/is confirmed. What this page shows is not paid yet.$/)).toBeVisible();
  await press(page, 'OK');
  // The first Checkout brought the lost booking to light and paid nothing for this visit, so it
  // has to be pressed again.
  await press(page, 'Checkout');
  await expect(page.getByRole('heading', { name: 'My Bookings' })).toBeVisible();
  await openAbove(page, 'ServicesStack', { screen: 'ServiceChat', params: RAJAN });
  await expect(page.getByText('Booked', { exact: true })).toBeVisible();
});

test('only open offers of the provider can be booked, and odd ones do no harm', async ({ page, sandbox }) => {
  const user = await openChat(page, sandbox);
  // The customer sends text that is shaped like an offer. It must appear as an offer with no way
  // to book it.
  await send(page, '{"serviceId":1,"price":1,"title":"My own price"}');
  await expect(page.getByText('My own price')).toBeVisible();
  await write(sandbox, user, { title: 'Withdrawn', isWithdrawn: true });
  await write(sandbox, user, { title: 'Without a price', price: 'ask me' });
  await write(sandbox, user, { title: { en: 'Tap' } as never, description: 'Without a title' });
  // Waits for the later messages, as counting the buttons before they arrive would prove nothing.
  await expect(page.getByText('Without a title')).toBeVisible();
  await expect(page.getByText('Without a price')).toBeVisible();
  // The customer's own offer, the withdrawn one and the one priced "ask me" get no button. The
  // broken title does not stop the last one, which makes 1.
  await expect(page.getByText('Book Now')).toHaveCount(1);
});

test('a booking stays as it was while an offer is booked above it', async ({ page, sandbox }) => {
  const user = await sandbox.customer({ lat: 3.139, lng: 101.6869 });
  await openAs(page, user);
  await openScreen(page, 'ServicesStack', { screen: 'ServiceDetails', params: { id: 31, name: 'Cleaning' } });
  await press(page, 'Book Now');
  const issue = page.getByRole('textbox', { name: 'Explain the issue' });
  await chooseVisitTime(page);
  await issue.fill('The whole flat.');
  await press(page, 'Next');
  // Looked up anew at each check, so it means the total that stands last in the page: 45.00 for
  // the cleaning, 90.00 for the offer above it, and 45.00 again once that is closed.
  const total = page.getByText(/^RM /).last();
  await expect(total).toHaveText('RM 45.00');
  await write(sandbox, user, { title: 'Two new taps' });
  await press(page, 'View');
  await expect(page.getByText('Two new taps')).toBeVisible();
  await checkOutOffer(page);
  await expect(total).toHaveText('RM 90.00');
  // Two steps lead from the offer's checkout over its form to the chat. The third uncovers the
  // first checkout, and the fourth its form.
  await press(page, 'Back');
  await press(page, 'Back');
  await expect(page.getByText('Two new taps')).toBeVisible();
  await press(page, 'Back');
  await expect(total).toHaveText('RM 45.00');
  await press(page, 'Back');
  // The locator must match a single field, so this also fails if the form of the offer is still in
  // the page.
  await expect(issue).toHaveValue('The whole flat.');
});
