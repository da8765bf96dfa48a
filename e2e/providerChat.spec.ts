/*
 * Tests of the chat between a customer and a service provider, from the list of chats to a
 * conversation of 2000 messages. The customer acts through the page, while the provider's messages
 * are written straight into the sandbox by the write helper. What the customer sent is checked in
 * the page or against the requests that the backend received.
 */
import { input, NOTICE, openChat, RAJAN, send, write } from './providerChat';
import { button, expect, expectToast, openAs, openScreen, press, test } from './sandbox';

const SEND = '/service/provider/chat/create';
const READ = '/service/provider/chat/update/allMessagesRead';

test('customer and provider write to each other, and the list of chats keeps up', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer({ name: 'Aina' });
  await openAs(page, user);
  await openScreen(page, 'ServicesStack', { screen: 'Services', params: { screen: 'ServiceChatList' } });
  await expect(page.getByText('No conversations yet')).toBeVisible();
  // Written while the list is open, so the message has to appear without the screen being opened
  // again.
  await write(sandbox, user, 'Hello Aina!');
  await expect(page.getByText('Hello Aina!')).toBeVisible();
  await write(sandbox, user, 'I am near your house.');
  // The name of the row must end in the latest message and the number of unread ones, here 2.
  await expect(
    page.getByRole('button', { name: /^Rajan Plumbing.* I am near your house. 2$/ }),
  ).toBeVisible();

  await page.getByText('I am near your house.').tap();
  await expect(page.getByText(NOTICE)).toBeVisible();
  await expect(button(page, 'View')).toBeHidden();
  // The spaces around the text must be gone in the request checked below.
  await send(page, '  Please come in  ');
  // Waits until the message has reached the backend, so the provider's reply surely comes after
  // it.
  await expect.poll(async () => (await sandbox.requests(user.id, SEND)).length).toBe(1);
  await write(sandbox, user, 'On my way up');
  await expect(page.getByText('On my way up').last()).toBeVisible();
  // Comes from provider 42, not the one whose chat is open, so this time "View" is offered.
  await write(sandbox, user, 'Your lights are ready', 42);
  await expect(button(page, 'View')).toBeVisible();
  // Comparing with a list of one also proves that the message was sent just once.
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
  // Provider 31 wrote three messages, but two were unread on opening the chat, so two reports of
  // reading are enough.
  await expect.poll(async () => (await sandbox.requests(user.id, READ)).length).toBe(2);

  await press(page, 'Services');
  // The earlier offer must be gone, or the press below could hit that one instead of the new
  // message's.
  await expect(button(page, 'View')).toBeHidden();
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
  await expect(page.getByRole('button', { name: /: Picture/ })).toBeVisible();
  await press(page, 'Share');
  await press(page, 'Location');
  // Waits for the address, so the place is known before it is sent. The coordinates in the link
  // are those that openChat gives the customer.
  await expect(page.getByText('Jalan Damansara, 50566 Kuala Lumpur')).toBeVisible();
  await press(page, 'SEND LOCATION');
  await expect(
    page.getByRole('link', { name: 'https://www.google.com/maps?q=3.139,101.6869' }),
  ).toBeVisible();

  await sandbox.next({ path: SEND, userId: user.id, status: 500 });
  await send(page, 'Can you see it?');
  await expectToast(page, 'Failed to send message.');
  // The text returns to the field, which is why the next attempt presses Send without typing it
  // again.
  await expect(input(page)).toHaveValue('Can you see it?');
  await expect(page.getByText('Sending...')).toBeHidden();

  // This time the answer is lost. The message must end up in the chat, with the field empty and
  // nothing left as sending.
  await sandbox.next({ path: SEND, userId: user.id, lose: true });
  await press(page, 'Send');
  await expect(page.getByText('Can you see it?').last()).toBeVisible();
  await expect(page.getByText('Sending...')).toBeHidden();
  await expect(input(page)).toHaveValue('');
});

test('a chat of 2000 messages stays quick, and what was missed is loaded', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  await sandbox.change('longChat', { userId: user.id, providerId: 31 });
  await openAs(page, user);
  await openScreen(page, 'ServicesStack', { screen: 'ServiceChat', params: RAJAN });
  await expect(page.getByText('2000. On my way')).toBeInViewport();
  // Wheel events go to whatever is under the mouse, so it is moved over the messages first.
  await page.mouse.move(200, 400);
  // Scrolls until message 1950 is in view. The short timeout lets a miss lead quickly to the next
  // turn of the wheel.
  await expect(async () => {
    await page.mouse.wheel(0, -800);
    await expect(page.getByText('1950. On my way')).toBeInViewport({ timeout: 100 });
  }).toPass();
  // Of 2000 messages, fewer than 40 may be in the document at once, even after scrolling.
  expect(await page.getByText(/^\d+\. On my way/).count()).toBeLessThan(40);

  // The message is written while the page is cut off, so it must be fetched after the connection
  // returns.
  await page.context().setOffline(true);
  await write(sandbox, user, 'Where are you?');
  await page.context().setOffline(false);
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    await expect(page.getByText('Where are you?')).toBeInViewport({ timeout: 100 });
  }).toPass();
});
