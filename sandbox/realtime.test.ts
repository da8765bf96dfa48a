/** @jest-environment node */
import { io } from 'socket.io-client';
import { openTestClient } from './testClient';

/**
 * One sandbox client serves the whole file and is closed at the end.
 */
let client: Awaited<ReturnType<typeof openTestClient>>;
beforeAll(async () => {
  client = await openTestClient();
});
afterAll(() => client.close());

async function connect(sender: { sender_id: string; token?: string }) {
  // `forceNew` gives every caller a connection of its own, although all use the same address.
  const socket = io(client.url, { transports: ['websocket'], forceNew: true });
  const events: unknown[] = [];
  // Listening starts before `init`, so no event sent right after it is missed.
  socket.on('emit_event', (event) => events.push(event));
  const { status_code } = await socket.emitWithAck('init', sender);
  return { socket, events, status_code };
}

test('the channel knows a customer by any token that was ever theirs, and nobody else hears them', async () => {
  const me = await client.newCustomer();
  const other = await client.newCustomer();
  // Expires the token that `me` still holds, which must identify its owner on the channel all the
  // same.
  await client.command('POST /expire', { userId: me.id });

  const mine = await connect({ sender_id: `user_${me.id}`, token: me['auth-token'] });
  const guest = await connect({ sender_id: 'user_-1' });
  // A valid token, but for a different customer than the one named.
  const impostor = await connect({ sender_id: `user_${me.id}`, token: other['auth-token'] });
  const stranger = await connect({ sender_id: `user_${me.id}` });
  expect([mine, guest, impostor, stranger].map(({ status_code }) => status_code)).toEqual([
    'user_connected',
    'user_connected',
    'user_unknown',
    'user_unknown',
  ]);

  await client.command('POST /emit', { userId: me.id, event: { event_name: 'ON_WALLET_UPDATE' } });
  for (const { socket } of [mine, guest, impostor, stranger]) {
    // Messages on a socket keep their order, so once this answer is back, an event sent before it
    // has arrived too. That makes the zero counts below meaningful without a waiting time.
    await socket.emitWithAck('init', {});
    socket.close();
  }
  expect([mine, guest, impostor, stranger].map(({ events }) => events.length)).toEqual([1, 0, 0, 0]);
});
