/** @jest-environment node */
import type { OrderChatMessage } from '@/features/chat/types';
import { openTestClient } from '../../testClient';
import { parcels } from '../parcels/parcels';

let client: Awaited<ReturnType<typeof openTestClient>>;
beforeAll(async () => {
  // One client serves the whole file and is closed at the end.
  client = await openTestClient();
});
afterAll(() => client.close());

test('a rider and a customer write to each other until the parcel has arrived', async () => {
  // The new customer starts with parcels like those of customer 8, so the test can change them
  // freely.
  const { id: userId, 'auth-token': token } = await client.newCustomer({ like: 8 });
  const parcelOf = (status: string) => parcels.all(userId).find((one) => one.status === status);
  const parcel = parcelOf('out_for_delivery');
  // The defaults only satisfy the types. If no parcel is out for delivery, the ids are 0 and the
  // test fails at the first check.
  const { orderId = 0, id = 0, riderId: receiverId } = { ...parcel };
  // Reads the store anew on each call, so it shows what the last step changed.
  const unread = () => parcels.get(id, userId).pendingChatReadCount;
  const message = { senderId: userId, receiverType: 'rider', orderId, receiverId, orderType: 'parcel' };
  const send = (fields: object) =>
    client.call('POST /chats/create', { ...message, message: 'Hello', ...fields }, token);
  const newest = async () => {
    const { data } = await client.call(`POST /chats/getByOrderId/${orderId}/20/1`, {}, token);
    return (data as { records: OrderChatMessage[] }).records[0];
  };

  expect(unread()).toBe(3);
  // Writes as the rider, which raises the unread count from 3 to 4.
  await client.command('POST /messages', { userId, orderType: 'parcel', orderId, message: 'Hi' });
  expect(unread()).toBe(4);
  expect(await newest()).toMatchObject({ message: 'Hi', senderId: receiverId });
  await client.call('POST /chats/update/allMessagesRead', { orderId }, token);
  expect(unread()).toBe(0);

  expect(await send({})).toMatchObject({ status: 'OK' });
  expect(await newest()).toMatchObject({ message: 'Hello', senderId: userId });
  // Each entry spoils one field of a message that was accepted just before, so a refusal can only
  // come from that field.
  for (const wrong of [
    { message: ' ' },
    { orderType: 'food' },
    { receiverId: 99 },
    { senderId: 7 },
    { orderId: parcelOf('pending')?.orderId },
  ]) {
    // The entry stands on both sides so that a failure shows which one it was.
    expect([wrong, await send(wrong)]).toEqual([wrong, expect.objectContaining({ status: 'ERROR' })]);
  }
  // The same message as before is now refused, because the parcel has arrived.
  await client.command(`POST /parcels/${id}`, { status: 'delivered' });
  expect(await send({})).toMatchObject({ status: 'ERROR' });
});
