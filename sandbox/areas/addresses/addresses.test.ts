/** @jest-environment node */
import type { PagedRecords } from '@/core/api/types';
import type { SavedAddress } from '@/features/profile/types';
import { openTestClient } from '../../testClient';

let client: Awaited<ReturnType<typeof openTestClient>>;
beforeAll(async () => {
  client = await openTestClient();
});
afterAll(() => client.close());

type List = PagedRecords<SavedAddress> & { deliveryAddress: SavedAddress | null };

async function newResident() {
  const { id: userId, 'auth-token': token } = await client.newCustomer({ like: 7 });
  const send = (route: string, body?: object) => client.call(route.replace(' ', ' /address'), body, token);
  return {
    userId,
    send,
    async list(search_text = '') {
      return (await send('POST /getAddressByUserId/20/1', { userId, search_text })).data as List;
    },
    user: async () => (await client.call(`GET /customer/${userId}`, undefined, token)).data,
  };
}

test('an address that is chosen becomes the place of delivery, until it is deleted', async () => {
  const me = await newResident();
  const other = await newResident();
  const [gym] = (await me.list('GYM')).records;
  const choice = { addressId: gym.id, isSelected: true, userId: me.userId };

  expect(
    (await other.send(`POST /updateAddress/${gym.id}`, { ...choice, userId: other.userId })).status,
  ).toBe('ERROR');
  expect((await me.send(`POST /updateAddress/${gym.id}`, choice)).status).toBe('OK');
  expect((await me.list('Library')).deliveryAddress).toEqual(gym);
  const { lat, lng, address } = gym;
  expect(await me.user()).toMatchObject({ lat, lng, address });

  await me.send(`DELETE /deleteAddress/${gym.id}`);
  expect(await me.list()).toMatchObject({ deliveryAddress: null, total: 10 });
});

test('new texts leave an address where it is, and a new one needs a place', async () => {
  const me = await newResident();
  const [home] = (await me.list()).records;
  const { id, lat, lng, ...texts } = home;
  const changed = { ...texts, name: 'Old home' };
  await me.send(`POST /updateAddress/${id}`, { ...changed, addressId: id, lat: 1, lng: 1 });
  expect((await me.list()).records[0]).toEqual({ id, lat, lng, ...changed });

  expect((await me.send('POST /addNewAddress', texts)).status).toBe('ERROR');
  expect((await me.send('POST /addNewAddress', { ...texts, lat: 3.1, lng: 101.6 })).status).toBe('OK');
  expect((await me.list()).records[0]).toMatchObject({ ...texts, lat: 3.1, lng: 101.6 });
});
