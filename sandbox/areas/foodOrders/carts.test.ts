/** @jest-environment node */
import type { LocalOrderAction, LocalOrderMenuItem } from '@/features/restaurant/types';
import { openTestClient } from '../../testClient';
import { usualLine } from './lines';

let client: Awaited<ReturnType<typeof openTestClient>>;
beforeAll(async () => {
  client = await openTestClient();
});
afterAll(() => client.close());

async function newShopper() {
  const { id: userId, 'auth-token': token } = await client.newCustomer();
  return {
    userId,
    add: (restaurantId: number, ...menuData: LocalOrderMenuItem[]) =>
      client.call('POST /orders/add', { status: 'local', menuData, restaurantId, userId }, token),
    change: (orderId: number, action: LocalOrderAction, menuItem: LocalOrderMenuItem | null, line?: number) =>
      client.call(
        `POST /orders/update/local/menudata/${orderId}`,
        { action, restaurantId: 42, userId, orderId, orderMenuId: line, menuItem },
        token,
      ),
    read: async <Data>(path: string) => (await client.call(`GET ${path}`, undefined, token)).data as Data,
    remove: (orderId: number) => client.call(`DELETE /orders/delete/${orderId}`, undefined, token),
  };
}

test('a restaurant has one cart, whose lines change one by one', async () => {
  const me = await newShopper();
  const { data } = await me.add(42, usualLine(4202));
  const { id } = data as { id: number };
  expect(await me.add(42, usualLine(4201, 2))).toMatchObject({ data: { id } });
  await me.change(id, 'menu_added', usualLine(4219));
  const lines = () => me.read<{ id: number; menuId: number }[]>(`/orders/getCartMenuItems/${id}`);
  const [chicken, plain, tea] = await lines();

  await me.change(id, 'menu_update', { ...usualLine(4202, 3), addonsIdz: [3] }, chicken.id);
  await me.change(id, 'menu_update', usualLine(4201, 0), plain.id);
  await me.change(id, 'menu_remove', null, tea.id);
  expect(await lines()).toMatchObject([
    { id: chicken.id, quantity: 3, addons: [{ addonId: 3 }], commissionedPrice: 46.2 },
  ]);
  expect(await me.read('/orders/checkLocalOrdeExist/42')).toEqual({ id, itemsCount: 3, totalPayable: 49.7 });
  expect(await me.read(`/customer/${me.userId}`)).toMatchObject({ basketCount: 1 });

  expect(await me.remove(id)).toMatchObject({ status: 'OK' });
  expect(await me.remove(id)).toMatchObject({ status: 'ERROR' });
  expect(await me.read('/orders/checkLocalOrdeExist/42')).toBeNull();
  expect(await me.read(`/customer/${me.userId}`)).toMatchObject({ basketCount: 0 });
});

test('a cart takes only what its restaurant sells, and only from its owner', async () => {
  const me = await newShopper();
  const other = await newShopper();
  const { data } = await me.add(42, usualLine(4202));
  const { id } = data as { id: number };

  const refused = [
    await me.add(42, usualLine(5001)),
    await me.add(42, { ...usualLine(4202), menuOptionDetailIdz: [201, 999] }),
    await me.add(42, usualLine(4202, 1.5)),
    await me.change(id, 'menu_added', usualLine(5001)),
    await other.change(id, 'menu_added', usualLine(4202)),
    await other.remove(id),
  ];
  expect(refused.map(({ status }) => status)).toEqual(refused.map(() => 'ERROR'));
  expect(await me.read('/orders/checkLocalOrdeExist/42')).toMatchObject({ itemsCount: 1 });
});
