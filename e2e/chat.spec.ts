/*
 * Plays the chat between a customer and the rider in a browser, against a sandbox server whose
 * replies and records the tests can change. Tests set out from `begin`, which signs in a customer
 * with a food order and a parcel on their way. What the rider says enters on the server's side
 * through `write`, and the customer's texts go through the page with `send`. `sandbox.next` bends
 * a reply that is still to come, so it has to stand before the action that causes the request.
 * Afterwards `sandbox.requests` shows what reached the server, which the screen alone cannot
 * prove.
 */
import type { Page, Route } from '@playwright/test';
import type { User } from '@/core/store/records';
import type { ChatMessageType } from '@/features/chat/types';
import {
  button,
  expect,
  expectToast,
  holdPosition,
  homeTab,
  openAbove,
  openAs,
  openScreen,
  press,
  type Sandbox,
  swipe,
  test,
} from './sandbox';

/**
 * Serves both as the parameters of the `OrderChat` screen and as the target of `write`. A chat
 * without `isParcel` counts as a food chat, so the food order gets by with its `orderId`.
 */
type Chat = { orderId: number; isParcel?: boolean; trackingNumber?: string; parcelId?: number };

const input = (page: Page) => page.getByRole('textbox', { name: 'Type a message' });
/** Not the copy that only screen readers find. */
const message = (page: Page, text: string) => page.getByText(text, { exact: true });
/**
 * Begins a text that is in the chat from the start. Seeing it means that the history has loaded,
 * which is why tests wait for it before they act.
 */
const messages = /^Hi! I am at the restaurant/;

/** A customer like Ben, with a food order and a parcel on their way. */
async function begin(page: Page, sandbox: Sandbox) {
  const user = await sandbox.customer({ like: 8 });
  const orders = await sandbox.orders(user, 'active_with_parcel');
  // The two orders are told apart by status alone, as each kind has its own word for being under
  // way.
  const food = orders.find(({ status }) => status === 'rider_picked');
  const parcel = orders.find(({ status }) => status === 'out_for_delivery');
  // `find` may return undefined. Throwing here stops the test with a clear reason and narrows both
  // types for the lines below.
  if (!food || !parcel) throw new Error('Nothing is on its way.');
  await openAs(page, user);
  const { id: orderId, parcelId, trackingNumber } = parcel;
  return { user, food: { orderId: food.id }, parcel: { orderId, parcelId, trackingNumber, isParcel: true } };
}

/**
 * Writes as the rider, straight into the sandbox and past the page, so the app has to learn of the
 * message by itself. Without `type` the field is passed on as undefined.
 */
const write = (
  sandbox: Sandbox,
  user: User,
  { orderId, isParcel }: Chat,
  message: string,
  type?: ChatMessageType,
) => {
  const orderType = isParcel ? 'parcel' : 'food';
  return sandbox.change('messages', { userId: user.id, orderType, orderId, message, type });
};

/**
 * `fill` replaces whatever stands in the input, also a text that came back after a failure. The
 * function returns after the tap and does not wait for the reply, so callers can still look at the
 * pending state.
 */
async function send(page: Page, text: string) {
  await input(page).fill(text);
  await button(page, 'Send').tap();
}

test('customer and rider write to each other', async ({ page, sandbox }) => {
  const { user, food, parcel } = await begin(page, sandbox);
  await openScreen(page, 'TrackOrder', { id: food.orderId });
  await expect(page.getByText('10 - 15 mins')).toBeVisible();
  await write(sandbox, user, food, 'Are you at home?');
  await expect(page.getByText('1 NEW MESSAGE')).toBeVisible();
  // The requests that mark messages as read get their replies 30 seconds late, four of them.
  // Opening the chat and writing in it therefore must not wait for these replies.
  await sandbox.next({ path: '/chats/update/allMessagesRead', userId: user.id, delayMs: 30_000, times: 4 });
  await button(page, 'View').tap();

  await expect(message(page, 'Are you at home?')).toBeVisible();
  // Without the delay, "Sending..." could be gone before the next check looks for it.
  await sandbox.next({ path: '/chats/create', userId: user.id, delayMs: 300 });
  await send(page, '  Yes, come in  ');
  await expect(page.getByText('Sending...')).toBeVisible();
  await expect(page.getByText('Sending...')).toBeHidden();
  // A count of one shows that the sent message has replaced the pending one instead of standing
  // beside it. The request list below shows that the spaces around the text were cut off.
  await expect(page.getByText('Yes, come in')).toHaveCount(1);
  // Here the server gets the message and only its answer is lost. The text must appear once and
  // must not come back to the input, or the customer would send it twice.
  await sandbox.next({ path: '/chats/create', userId: user.id, lose: true });
  await send(page, 'Second floor');
  await expect(page.getByText('Sending...')).toBeHidden();
  await expect(page.getByText('Second floor')).toHaveCount(1);
  await expect(input(page)).toHaveValue('');
  // A refusal is the opposite case: nothing was stored, so the text returns to the input.
  await sandbox.next({ path: '/chats/create', userId: user.id, status: 500 });
  await send(page, 'Second floor');
  await expect(input(page)).toHaveValue('Second floor');
  await write(sandbox, user, food, 'On my way');
  await expect(message(page, 'On my way')).toBeVisible();
  // A message for the chat in front appears in it directly, with no notice that offers to view it.
  // One for the parcel, below, does bring the notice, as the food chat is open then.
  await expect(button(page, 'View')).toBeHidden();

  await write(sandbox, user, parcel, 'I have your parcel');
  await button(page, 'View').tap();
  await expect(page.getByText('Zavito Express')).toBeVisible();
  await send(page, 'Great');
  await write(sandbox, user, parcel, 'Nearly there');
  await expect(message(page, 'Nearly there')).toBeVisible();
  await expect(button(page, 'View')).toBeHidden();
  const sent = await sandbox.requests(user.id, '/chats/create');
  const common = { senderId: user.id, receiverType: 'rider', receiverId: expect.any(Number) };
  // "Second floor" is listed twice because both the lost and the refused attempt reached the
  // server. `toEqual` also rejects extra fields, so a food message must not carry a `parcelId`.
  expect(sent.map(({ body }) => body)).toEqual([
    { ...common, message: 'Yes, come in', orderId: food.orderId, orderType: 'food' },
    { ...common, message: 'Second floor', orderId: food.orderId, orderType: 'food' },
    { ...common, message: 'Second floor', orderId: food.orderId, orderType: 'food' },
    { ...common, message: 'Great', orderId: parcel.orderId, orderType: 'parcel', parcelId: parcel.parcelId },
  ]);

  // The parcel chat was opened above the food chat, so the first Back shows the food chat and the
  // second the tracking page, where the count of new messages is gone.
  await button(page, 'Back').tap();
  await expect(page.getByText(`Order code ${food.orderId}`)).toBeVisible();
  await button(page, 'Back').tap();
  await expect(page.getByText('10 - 15 mins')).toBeVisible();
  await expect(page.getByText('NEW MESSAGE')).toBeHidden();
});

test('every text that cannot be sent comes back to the input', async ({ page, sandbox }) => {
  const { user, food } = await begin(page, sandbox);
  await openScreen(page, 'OrderChat', food);
  await expect(page.getByText(messages)).toBeVisible();
  const requests: Route[] = [];
  // Keeps the requests in the browser, unanswered, until the test lets each go with `continue`.
  // That way the test decides in which order they fail.
  await page.route('**/chats/create', (request) => void requests.push(request));
  await send(page, 'One');
  await send(page, 'Two');
  await input(page).fill('Three');
  await expect(page.getByText('Sending...')).toHaveCount(2);
  // The pending texts may show before the handler has run, so the number of caught requests is
  // polled before they are used by index.
  await expect.poll(() => requests.length).toBe(2);
  const next = { path: '/chats/create', userId: user.id };
  await sandbox.next({ ...next, status: 500 });
  // The second text fails first. The input must still end up in the order of writing, with the
  // unsent draft last: "One", "Two", "Three", each on its own line.
  await requests[1].continue();
  await expectToast(page, 'Failed to send message.');
  await sandbox.next({ ...next, body: { status: 'ERROR', message: 'Please stay polite.' } });
  await requests[0].continue();
  await expectToast(page, 'Please stay polite.');
  await expect(input(page)).toHaveValue('One\nTwo\nThree');
  await expect(page.getByText('Sending...')).toHaveCount(0);
});

test('a text that fails after the chat was left stands in the input next time', async ({ page, sandbox }) => {
  const { user, food } = await begin(page, sandbox);
  await openScreen(page, 'OrderChat', food);
  await expect(page.getByText(messages)).toBeVisible();
  // Half a second leaves time to tap Back before the failure arrives, so the text has to be kept
  // while its chat is closed.
  await sandbox.next({ path: '/chats/create', userId: user.id, status: 500, delayMs: 500 });
  await send(page, 'Ring twice');
  await button(page, 'Back').tap();
  await expectToast(page, 'Failed to send message.');
  await openScreen(page, 'OrderChat', food);
  await expect(input(page)).toHaveValue('Ring twice');
  await expect(page.getByText('Sending...')).toHaveCount(0);
});

test('a photo that fails is reported with its order, as another chat may be open by then', async ({
  page,
  sandbox,
}) => {
  const { user, food, parcel } = await begin(page, sandbox);
  await openScreen(page, 'OrderChat', food);
  await expect(page.getByText(messages)).toBeVisible();
  // The wait begins before the tap, as the event could otherwise be missed. It is awaited only
  // later, because awaiting it here would block the tap that causes it.
  const chosen = page.waitForEvent('filechooser');
  await sandbox.next({ path: '/files', userId: user.id, status: 500, delayMs: 500 });
  await button(page, 'Choose a photo').tap();
  await (await chosen).setFiles('sandbox/pictures/photos/receipt.webp');
  await expect(page.getByText('Sending...')).toBeVisible();
  // Opens the parcel chat while the upload for the food chat still runs. The toast then has to
  // name the food order, or the customer would take the failure for the parcel's.
  await openAbove(page, 'OrderChat', parcel);
  await expectToast(page, 'Failed to send message.');
  await expectToast(page, `Order ${food.orderId}`);
});

test('photos and places are sent too', async ({ page, sandbox }) => {
  const { user, food } = await begin(page, sandbox);
  await openScreen(page, 'OrderChat', food);
  await expect(page.getByText(messages)).toBeVisible();
  const chosen = page.waitForEvent('filechooser');
  // Long enough to leave the chat and open it again during the upload, which must go on and end
  // without its screen.
  await sandbox.next({ path: '/files', userId: user.id, delayMs: 1000 });
  await button(page, 'Choose a photo').tap();
  await (await chosen).setFiles('sandbox/pictures/photos/receipt.webp');
  await expect(page.getByText('Sending...')).toBeVisible();
  await button(page, 'Back').tap();
  await openScreen(page, 'OrderChat', food);
  await expect(page.getByText('Sending...')).toBeHidden();
  await expect(page.getByRole('button', { name: /: Picture/ })).toHaveCount(2);

  await button(page, 'Share location').tap();
  await expect(page.getByText('Jalan Damansara, 50566 Kuala Lumpur')).toBeVisible();
  await sandbox.next({ path: '/chats/create', userId: user.id, status: 500 });
  await button(page, 'SEND LOCATION').tap();
  await expectToast(page, 'Failed to send location.');
  // The failed attempt leaves the map open, so the same button can be tapped again. This is why
  // the link is listed twice among the requests.
  await button(page, 'SEND LOCATION').tap();
  const place = 'https://www.google.com/maps?q=3.139,101.6869';
  await expect(page.getByRole('link', { name: place })).toBeVisible();

  const sent = await sandbox.requests(user.id, '/chats/create');
  // A photo travels as the address that its upload returned, not as the name of the chosen file.
  expect(sent.map(({ body }) => body)).toMatchObject([
    { type: 'image', message: expect.stringMatching(/^http.*image\.jpg$/) },
    { type: 'link', message: place },
    { type: 'link', message: place },
  ]);
});

test('a place is sent once the customer is found or has moved the map', async ({
  page,
  context,
  sandbox,
}) => {
  const { food } = await begin(page, sandbox);
  await openScreen(page, 'OrderChat', food);
  // Without the permission the app cannot find the customer. As long as the map was not moved
  // either, there is no place to send, and the button stays disabled.
  await context.clearPermissions();
  await button(page, 'Share location').tap();
  await expect(page.getByText('Move the map to choose a place.')).toBeVisible();
  await expect(button(page, 'SEND LOCATION')).toBeDisabled();
  // A trial tap does not touch the map. It only waits until the map could be tapped, so that the
  // swipe does not go astray.
  await page.getByTestId('map').tap({ trial: true });
  await swipe(page, [200, 500], [200, 300]);
  await expect(button(page, 'SEND LOCATION')).toBeEnabled();

  // Holds the position back until `findPosition` is called. In between, the place chosen by hand
  // no longer counts and the button is disabled again.
  const findPosition = await holdPosition(page);
  await button(page, 'Use my location').tap();
  await expect(button(page, 'SEND LOCATION')).toBeDisabled();
  await findPosition(3.15, 101.7);
  await button(page, 'SEND LOCATION').tap();
  await expect(page.getByRole('link', { name: 'q=3.15,101.7' })).toBeVisible();
});

test('without a known rider no text can be sent, and a photo is refused with a message', async ({
  page,
  sandbox,
}) => {
  const { user, food } = await begin(page, sandbox);
  await sandbox.next({ path: '/chats/getChatInfo', userId: user.id, body: { status: 'ERROR' } });
  await openScreen(page, 'OrderChat', food);
  await expect(page.getByText(messages)).toBeVisible();
  await input(page).fill('Hello?');
  await expect(button(page, 'Send')).toBeDisabled();
  const chosen = page.waitForEvent('filechooser');
  await button(page, 'Choose a photo').tap();
  await (await chosen).setFiles('sandbox/pictures/photos/receipt.webp');
  await expectToast(page, 'Failed to send message.');
  // The photo is refused before its upload, as no message could be addressed with it afterwards.
  expect(await sandbox.requests(user.id, '/files')).toEqual([]);
});

test('a link opens pages and nothing else', async ({ page, sandbox }) => {
  const { user, food } = await begin(page, sandbox);
  await openScreen(page, 'OrderChat', food);
  for (const address of ['javascript:alert(1)', 'tel:+60123456789']) {
    await write(sandbox, user, food, address, 'link');
    await page.getByRole('link', { name: address }).tap();
    await expectToast(page, 'Failed to open link.');
  }
  // Built from the page's own address, so the popup opens a page of the running app and needs no
  // other site.
  await write(sandbox, user, food, new URL('/faq', page.url()).href, 'link');
  const opened = page.waitForEvent('popup');
  await page.getByRole('link', { name: '/faq' }).tap();
  expect((await opened).url()).toContain('/faq');
});

test('a chat that cannot be loaded is asked for again', async ({ page, sandbox }) => {
  const { user, food } = await begin(page, sandbox);
  await sandbox.next({ path: '/chats/getByOrderId', userId: user.id, body: { status: 'ERROR' } });
  await openScreen(page, 'OrderChat', food);
  await page.getByText('Tap to retry').tap();
  await expect(page.getByText(messages)).toBeVisible();
});

test('a chat comes to the front with its newest message, and closes with all above it when the order arrives', async ({
  page,
  sandbox,
}) => {
  const { user, food } = await begin(page, sandbox);
  await openScreen(page, 'OrderChat', food);
  await expect(page.getByText('Got it, see you soon!')).toBeInViewport();
  await button(page, 'Share location').tap();
  await expect(button(page, 'SEND LOCATION')).toBeVisible();
  await write(sandbox, user, food, 'Which house is it?');
  // The map covers the chat, so the message is announced by a notice. Viewing it brings the chat
  // below to the front, scrolled to that message.
  await button(page, 'View').tap();
  await expect(message(page, 'Which house is it?')).toBeInViewport();

  await button(page, 'Share location').tap();
  await expect(button(page, 'SEND LOCATION')).toBeVisible();
  await sandbox.change(`orders/${food.orderId}`, { status: 'delivered' });
  // Closes the rating that opens on delivery. Home must come directly after it, so neither the map
  // nor the chat may be left below.
  await button(page, 'Close').tap();
  await page.getByText('YES', { exact: true }).tap();
  await expect(homeTab(page)).toBeVisible();
});

test('what the rider writes last can be read although the chat closes and the rating opens', async ({
  page,
  sandbox,
}) => {
  const { user, food } = await begin(page, sandbox);
  await openScreen(page, 'OrderChat', food);
  await expect(page.getByText(messages)).toBeVisible();
  // Written just before the delivery closes the chat. The notice has to outlive that, and reading
  // the message must not cost the customer the stars already given.
  await write(sandbox, user, food, 'I left it at unit 3-14');
  await sandbox.change(`orders/${food.orderId}`, { status: 'delivered' });
  await expect(page.getByRole('heading', { name: 'Rate Courier' })).toBeVisible();
  await page.getByRole('radio', { name: '5 star' }).tap();
  await button(page, 'View').tap();
  await expect(message(page, 'I left it at unit 3-14')).toBeInViewport();
  await button(page, 'Back').tap();
  await expect(page.getByRole('radio', { name: '5 star' })).toBeChecked();
});

test('a place goes to the chat that it was picked for', async ({ page, sandbox }) => {
  const { user, food, parcel } = await begin(page, sandbox);
  await openScreen(page, 'OrderChat', food);
  await expect(page.getByText(messages)).toBeVisible();
  await button(page, 'Share location').tap();
  await write(sandbox, user, parcel, 'Where are you?');
  await button(page, 'View').tap();
  await expect(page.getByText('Zavito Express')).toBeVisible();
  // Opens a second map, above the parcel chat. The two Backs remove that map and its chat, so the
  // button pressed last belongs to the first map and must send to the food order.
  await press(page, 'Share location');
  await press(page, 'Back');
  await press(page, 'Back');
  await press(page, 'SEND LOCATION');
  await expect(page.getByRole('link', { name: 'q=3.139,101.6869' })).toBeVisible();
  const sent = await sandbox.requests(user.id, '/chats/create');
  const receiver = { orderId: food.orderId, orderType: 'food', receiverId: expect.any(Number) };
  expect(sent).toMatchObject([{ body: receiver }]);
});

for (const kind of ['food', 'parcel'] as const) {
  test(`a chat closes once the end of its ${kind} order is known, and stays when opened later`, async ({
    page,
    sandbox,
  }) => {
    const { user, ...orders } = await begin(page, sandbox);
    const order = orders[kind];
    // A parcel's state is kept under its `parcelId`, a food order's under its `orderId`. Only the
    // parcel has the former field, so its presence decides.
    const record = 'parcelId' in order ? `parcels/${order.parcelId}` : `orders/${order.orderId}`;
    const open = async () => {
      // The chat must have heard the order's state before the test goes on. Otherwise the first
      // part could deliver the order too early, and the second could end before the chat had a
      // reason to close.
      const told = page.waitForResponse(/getOrderByOrderId|parcel\/\d/);
      await openScreen(page, 'OrderChat', order);
      await told;
    };
    await open();
    // The connection is cut right before the change, so the chat cannot rely on a live message to
    // learn of the delivery.
    await sandbox.disconnect(user.id);
    await sandbox.change(record, { status: 'delivered' });
    await expect(homeTab(page)).toBeVisible();

    await open();
    await button(page, 'Share location').tap();
    await expect(button(page, 'SEND LOCATION')).toBeVisible();
    await button(page, 'Back').tap();
    await expect(input(page)).toBeVisible();
  });
}

test('a long chat stays at its end, loads while scrolling, and then a new message does not move it', async ({
  page,
  sandbox,
}) => {
  const { user, food } = await begin(page, sandbox);
  await sandbox.change('longChat', { userId: user.id, orderId: food.orderId });
  await openScreen(page, 'OrderChat', food);
  const rows = page.getByText(/^\d+\. On my way/);
  await expect(page.getByText('2000. On my way')).toBeInViewport();
  // The lower height stands for a screen whose keyboard is open. The end of the chat must stay in
  // view when the room shrinks.
  const [wholeScreen, withKeyboard] = [844, 500].map((height) => ({ width: 390, height }));
  await page.setViewportSize(withKeyboard);
  await expect(page.getByText('2000. On my way')).toBeInViewport();
  // Both are sent at the same time, so their order is not certain and only their presence is
  // checked.
  await Promise.all(['One', 'Two'].map((text) => write(sandbox, user, food, text)));
  await expect(page.getByText('One', { exact: true })).toBeInViewport();
  await expect(page.getByText('Two', { exact: true })).toBeInViewport();
  await page.setViewportSize(wholeScreen);
  // Wheel events go to whatever is under the pointer, so it has to be over the list first.
  await page.mouse.move(200, 400);
  const read = page.getByText('1950. On my way');
  // Scrolls up in steps of 800 pixels until the row is in view. The short timeout inside lets the
  // next step follow quickly.
  await expect(async () => {
    await page.mouse.wheel(0, -800);
    await expect(read).toBeInViewport({ timeout: 100 });
  }).toPass();
  // Of 2000 messages only the rows near the view may be in the page, or long chats would become
  // slow.
  expect(await rows.count()).toBeLessThan(40);

  const loads = async () => (await sandbox.requests(user.id, '/chats/getByOrderId')).length;
  // Older messages that are still loading could move the row or raise the count, so both are taken
  // only after that.
  await expect(page.getByLabel('Loading')).toBeHidden();
  const [place, before] = [await read.boundingBox(), await loads()];
  await write(sandbox, user, food, 'News');
  await expect.poll(loads).toBe(before + 1);
  // The new message causes one more load but must not shift the row that is being read. Scrolling
  // down to it afterwards may not load again.
  expect(await read.boundingBox()).toEqual(place);
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(page.getByText('News')).toBeInViewport({ timeout: 100 });
  }).toPass();
  expect(await loads()).toBe(before + 1);
});
