import type { Page } from '@playwright/test';
import type { User } from '@/core/store/records';
import type { ChatOffer } from '@/features/chat/offers';
import {
  button,
  expect,
  expectToast,
  openAbove,
  openAs,
  openScreen,
  press,
  type Sandbox,
  test,
} from './sandbox';
import { chooseVisitTime } from './visitTime';

const SEND = '/service/provider/chat/create';
const READ = '/service/provider/chat/update/allMessagesRead';
const CREATE = '/service/provider/bookings/create';
const RAJAN = { receiverId: 31, receiverName: 'Rajan Plumbing' };
const NOTICE = /^For your safety/;

const input = (page: Page) => page.getByRole('textbox', { name: 'Type a message' });

/** The provider writes. Offers are written as their JSON text. */
const write = async (sandbox: Sandbox, user: User, message: string | Partial<ChatOffer>, providerId = 31) => {
  const written = await sandbox.change('messages', {
    userId: user.id,
    orderType: 'provider',
    providerId,
    message: typeof message === 'string' ? message : JSON.stringify({ serviceId: 1, price: 90, ...message }),
    type: typeof message === 'string' ? 'normal' : 'offer',
  });
  return (written as { id: number }).id;
};

async function openChat(page: Page, sandbox: Sandbox, fields: object = {}) {
  const user = await sandbox.customer({ lat: 3.139, lng: 101.6869, ...fields });
  await openAs(page, user);
  await openScreen(page, 'ServicesStack', { screen: 'ServiceChat', params: RAJAN });
  await expect(page.getByText(NOTICE)).toBeVisible();
  return user;
}

async function send(page: Page, text: string) {
  await input(page).fill(text);
  await press(page, 'Send');
}

test('customer and provider write to each other, and the list of chats keeps up', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer({ name: 'Aina' });
  await openAs(page, user);
  await openScreen(page, 'ServicesStack', { screen: 'Services', params: { screen: 'ServiceChatList' } });
  await expect(page.getByText('No conversations yet')).toBeVisible();
  await write(sandbox, user, 'Hello Aina!');
  await expect(page.getByText('Hello Aina!')).toBeVisible();
  await write(sandbox, user, 'I am near your house.');
  await expect(
    page.getByRole('button', { name: /^Rajan Plumbing.* I am near your house. 2$/ }),
  ).toBeVisible();

  await page.getByText('I am near your house.').tap();
  await expect(page.getByText(NOTICE)).toBeVisible();
  await expect(button(page, 'View')).toBeHidden();
  await send(page, '  Please come in  ');
  await expect.poll(async () => (await sandbox.requests(user.id, SEND)).length).toBe(1);
  await write(sandbox, user, 'On my way up');
  await expect(page.getByText('On my way up').last()).toBeVisible();
  await write(sandbox, user, 'Your lights are ready', 42);
  await expect(button(page, 'View')).toBeVisible();
  expect((await sandbox.requests(user.id, SEND)).map(({ body }) => body)).toMatchObject([
    {
      message: 'Please come in',
      senderId: user.id,
      receiverType: 'provider',
      receiverId: 31,
      type: 'normal',
      userName: 'Aina',
    },
  ]);

  await press(page, 'Back');
  await expect(page.getByText('Your lights are ready')).toBeVisible();
  await expect(page.getByText('On my way up')).toBeVisible();
  await expect(page.getByText('2', { exact: true })).toBeHidden();
  await expect.poll(async () => (await sandbox.requests(user.id, READ)).length).toBe(2);

  await press(page, 'Services');
  await write(sandbox, user, 'Shall I come again?');
  await press(page, 'View');
  await expect(page.getByRole('heading', { name: 'Rajan Plumbing' })).toBeInViewport();
});

test('photos and places are sent, and a text that could not be sent comes back', async ({
  page,
  sandbox,
}) => {
  const user = await openChat(page, sandbox);
  await press(page, 'Share');
  const chosen = page.waitForEvent('filechooser');
  await press(page, 'Gallery');
  await (await chosen).setFiles('sandbox/pictures/photos/leaking-tap.webp');
  await expect(page.getByRole('button', { name: /^Picture/ })).toBeVisible();
  await press(page, 'Share');
  await press(page, 'Location');
  await expect(page.getByText('Jalan Damansara, 50566 Kuala Lumpur')).toBeVisible();
  await press(page, 'SEND LOCATION');
  await expect(
    page.getByRole('link', { name: 'https://www.google.com/maps?q=3.139,101.6869' }),
  ).toBeVisible();

  await sandbox.next({ path: SEND, userId: user.id, status: 500 });
  await send(page, 'Can you see it?');
  await expectToast(page, 'Failed to send message.');
  await expect(input(page)).toHaveValue('Can you see it?');
  await expect(page.getByText('Sending...')).toBeHidden();

  await sandbox.next({ path: SEND, userId: user.id, lose: true });
  await press(page, 'Send');
  await expect(page.getByText('Can you see it?').last()).toBeVisible();
  await expect(page.getByText('Sending...')).toBeHidden();
  await expect(input(page)).toHaveValue('');
});

/** From the chat to the checkout of its only offer. */
async function checkOutOffer(page: Page, method = 'VuzezuZed') {
  await page.getByText('Book Now').last().tap();
  await chooseVisitTime(page);
  await page.getByRole('textbox', { name: 'Explain the issue' }).fill('As we said.');
  await press(page, 'Next');
  await choose(page, method);
}

async function choose(page: Page, method: string) {
  await press(page, 'Change');
  await page.getByText(method, { exact: true }).tap();
  await expect(page.getByRole('heading', { name: 'Select Payment Method' })).toBeHidden();
}

test('an offer is booked at its own price, and then reads "Booked"', async ({ page, sandbox }) => {
  const user = await openChat(page, sandbox, { walletBalance: 200 });
  const id = await write(sandbox, user, { title: 'Two new taps' });
  await checkOutOffer(page);
  await press(page, 'Checkout');
  await expect(page.getByRole('heading', { name: 'My Bookings' })).toBeVisible();
  await expect(page.getByText('RM 90', { exact: true })).toBeVisible();
  const booked = (await sandbox.requests(user.id, CREATE)).map(({ body }) => body);
  expect(booked).toMatchObject([{ orderPrice: 90, pricePlanId: null, providerServiceId: 1 }]);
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
  const user = await openChat(page, sandbox, { walletBalance: 200 });
  const id = await write(sandbox, user, { title: 'Two new taps' });
  await checkOutOffer(page);
  for (let number = 1; number <= 25; number += 1) await write(sandbox, user, `Message ${number}`);
  await sandbox.change(`providerMessages/${id}`, { offer: { price: 110 } });
  await press(page, 'Checkout');
  await expectToast(page, 'The total has changed to RM 110.00.');
  await expect(page.getByText('RM 110.00').last()).toBeVisible();
  await sandbox.change(`providerMessages/${id}`, { offer: { isWithdrawn: true } });
  await press(page, 'Checkout');
  await expect(page.getByText('The provider has withdrawn this offer.')).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByRole('heading', { name: 'Rajan Plumbing' })).toBeVisible();
  expect(await sandbox.requests(user.id, CREATE)).toEqual([]);
});

test('an offer is booked once, and a toast says for when', async ({ page, sandbox }) => {
  const user = await openChat(page, sandbox, { walletBalance: 200 });
  await write(sandbox, user, { title: 'Two new taps' });
  await checkOutOffer(page);
  await sandbox.next({ path: CREATE, userId: user.id, lose: true });
  await press(page, 'Checkout');
  await expectToast(page, 'Please check your internet connection.');
  await press(page, 'Back');
  const time = page.getByRole('button', { name: 'Date And Time' });
  const [booked] = /\w+, .* [AP]M/.exec((await time.getAttribute('aria-label')) ?? '') ?? [];
  await time.tap();
  await press(page, 'Next month');
  await press(page, / 15, \d+$/);
  await press(page, 'Confirm');
  await expect(time).not.toHaveAccessibleName(new RegExp(`${booked}`));
  await press(page, 'Next');
  await press(page, 'Checkout');
  await expectToast(page, `Your visit on ${booked} is booked.`);
  expect(await sandbox.requests(user.id, CREATE)).toHaveLength(1);
});

test('an offer stays booked when the chat could not be told, and is told again', async ({
  page,
  sandbox,
}) => {
  const user = await openChat(page, sandbox, { walletBalance: 200 });
  const id = await write(sandbox, user, { title: 'Two new taps' });
  await checkOutOffer(page);
  const path = `/service/provider/chat/update/byId/${id}`;
  await sandbox.next({ path, userId: user.id, times: 2, status: 500 });
  await press(page, 'Checkout');
  await expect(page.getByRole('heading', { name: 'My Bookings' })).toBeVisible();
  const marks = () => sandbox.requests(user.id, path);
  await expect.poll(marks).toHaveLength(1);
  for (const sent of [2, 3]) {
    await page.reload();
    await openScreen(page, 'ServicesStack', { screen: 'ServiceChat', params: RAJAN });
    await expect(page.getByText('Booked', { exact: true })).toBeVisible();
    await expect.poll(marks).toHaveLength(sent);
  }
  await page.reload();
  await openScreen(page, 'ServicesStack', { screen: 'ServiceChat', params: RAJAN });
  await expect(page.getByText('Booked', { exact: true })).toBeVisible();
  expect(await marks()).toHaveLength(3);
});

test('who pays twice for an offer gets one payment back, even if the chat could not be told at once', async ({
  page,
  sandbox,
}) => {
  const user = await openChat(page, sandbox, { walletBalance: 200 });
  const id = await write(sandbox, user, { title: 'Two new taps' });
  await checkOutOffer(page, 'Credit or Debit Card');
  await sandbox.next({ path: CREATE, userId: user.id, status: 500 });
  await press(page, 'Checkout');
  await press(page, 'Pay');
  await press(page, 'Close sheet');
  await choose(page, 'VuzezuZed');
  await sandbox.next({ path: `/service/provider/chat/update/byId/${id}`, userId: user.id, status: 500 });
  await press(page, 'Checkout');
  await press(page, 'PAY AGAIN');
  await expect(page.getByText(/Your payment has been refunded.$/)).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByText('RM 90', { exact: true })).toHaveCount(1);
});

test('a lost booking of an offer comes to light with the next one of another visit', async ({
  page,
  sandbox,
}) => {
  const user = await openChat(page, sandbox, { walletBalance: 200 });
  await write(sandbox, user, { title: 'Two new taps' });
  await checkOutOffer(page, 'Credit or Debit Card');
  await press(page, 'Checkout');
  await press(page, 'Lose the reply');
  await press(page, 'Close sheet');
  await openAbove(page, 'ServicesStack', { screen: 'ServiceDetails', params: { id: 31, name: 'Cleaning' } });
  await press(page, 'Book Now');
  await chooseVisitTime(page);
  await page.getByRole('textbox', { name: 'Explain the issue' }).last().fill('The whole flat.');
  await press(page, 'Next');
  await choose(page, 'VuzezuZed');
  await press(page, 'Checkout');
  await expect(page.getByText(/is confirmed. What this page shows is not paid yet.$/)).toBeVisible();
  await press(page, 'OK');
  await press(page, 'Checkout');
  await expect(page.getByRole('heading', { name: 'My Bookings' })).toBeVisible();
  await openAbove(page, 'ServicesStack', { screen: 'ServiceChat', params: RAJAN });
  await expect(page.getByText('Booked', { exact: true })).toBeVisible();
});

test('only open offers of the provider can be booked, and odd ones do no harm', async ({ page, sandbox }) => {
  const user = await openChat(page, sandbox);
  await send(page, '{"serviceId":1,"price":1,"title":"My own price"}');
  await expect(page.getByText('My own price')).toBeVisible();
  await write(sandbox, user, { title: 'Withdrawn', isWithdrawn: true });
  await write(sandbox, user, { title: 'Without a price', price: 'ask me' });
  await write(sandbox, user, { title: { en: 'Tap' } as never, description: 'Without a title' });
  await expect(page.getByText('Without a title')).toBeVisible();
  await expect(page.getByText('Without a price')).toBeVisible();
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
  const total = page.getByText(/^RM /).last();
  await expect(total).toHaveText('RM 45.00');
  await write(sandbox, user, { title: 'Two new taps' });
  await press(page, 'View');
  await expect(page.getByText('Two new taps')).toBeVisible();
  await checkOutOffer(page);
  await expect(total).toHaveText('RM 90.00');
  await press(page, 'Back');
  await press(page, 'Back');
  await expect(page.getByText('Two new taps')).toBeVisible();
  await press(page, 'Back');
  await expect(total).toHaveText('RM 45.00');
  await press(page, 'Back');
  await expect(issue).toHaveValue('The whole flat.');
});

test('a chat of 2000 messages stays quick, and what was missed is loaded', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  await sandbox.change('longChat', { userId: user.id, providerId: 31 });
  await openAs(page, user);
  await openScreen(page, 'ServicesStack', { screen: 'ServiceChat', params: RAJAN });
  await expect(page.getByText('2000. On my way')).toBeInViewport();
  await page.mouse.move(200, 400);
  await expect(async () => {
    await page.mouse.wheel(0, -800);
    await expect(page.getByText('1950. On my way')).toBeInViewport({ timeout: 100 });
  }).toPass();
  expect(await page.getByText(/^\d+\. On my way/).count()).toBeLessThan(40);

  await page.context().setOffline(true);
  await write(sandbox, user, 'Where are you?');
  await page.context().setOffline(false);
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    await expect(page.getByText('Where are you?')).toBeInViewport({ timeout: 100 });
  }).toPass();
});
