/** @jest-environment node */
import type { PagedRecords } from '@/core/api/types';
import type { RestaurantSummary } from '@/features/food/types';
import { openTestClient } from '../../testClient';

/**
 * Opened once for all tests, so changes stay from one test to the next. Each test therefore makes
 * its own customers.
 */
let client: Awaited<ReturnType<typeof openTestClient>>;
beforeAll(async () => {
  client = await openTestClient();
});
afterAll(() => client.close());

/**
 * Makes a new customer and returns helpers tied to their token, so that two customers can act side
 * by side in one test.
 */
async function newVisitor() {
  const { id, 'auth-token': token } = await client.newCustomer();
  const post = async (path: string, body: object) => (await client.call(`POST ${path}`, body, token)).data;
  return {
    id,
    post,
    // Returns the whole reply, unlike `post`, because the tests look at its `status`.
    unmark: (favouriteId: number) =>
      client.call(`DELETE /restaurant/favorites/delete/${favouriteId}`, undefined, token),
    // Looks only at the first page of 50 and gives undefined if the restaurant is not on it.
    async nearby(restaurantId: number, point = { lat: 3.1, lng: 101.7 }) {
      const search = { ...point, sortBy: 'default', filters: [] };
      const page = (await post(
        '/restaurant/getNearBy/filtered/50/1',
        search,
      )) as PagedRecords<RestaurantSummary>;
      return page.records.find(({ id }) => id === restaurantId);
    },
    details: (restaurantId: number) =>
      post('/restaurant/detail/necessary/info', { user_id: id, rest_id: restaurantId }),
  };
}

test('a favourite is its customer’s own', async () => {
  const [me, other] = [await newVisitor(), await newVisitor()];
  const mark = () => me.post('/restaurant/favorites/create', { restaurantId: 42 });
  const { id: fvrtId } = (await mark()) as { id: number };

  // Marking again must return the same id, not a second mark.
  expect(await mark()).toEqual({ id: fvrtId });
  expect(await me.nearby(42)).toMatchObject({ isFavorite: 1, fvrtId });
  expect(await me.details(42)).toMatchObject({ isFavorite: 1, fvrtId });
  expect(await other.nearby(42)).toMatchObject({ isFavorite: 0, fvrtId: null });
  // The other customer tries first. That the owner can still remove the mark afterwards shows that
  // it was left in place.
  expect(await other.unmark(fvrtId)).toMatchObject({ status: 'ERROR' });
  expect(await me.unmark(fvrtId)).toMatchObject({ status: 'OK' });
  expect(await me.details(42)).toMatchObject({ isFavorite: 0, fvrtId: null });
});

test('lists, details and the check before an order agree on why a restaurant is closed', async () => {
  const [me, other] = [await newVisitor(), await newVisitor()];
  const busy = { isOpen: 0, closureType: 'busy_now', formattedOpeningTime: '8:15 PM' };
  // Changed for one customer only; further down, the other one must still find restaurant 42 open.
  await client.command('POST /restaurants/42', { ...busy, userId: me.id });

  // Only 42 was set by this test. The others are expected as the records start out.
  const states: [number, object][] = [
    [42, busy],
    [43, { isOpen: 0, closureType: 'busy_now', formattedOpeningTime: '5:00 PM' }],
    [44, { isOpen: 0, closureType: 'close_until_reopen' }],
    [45, { isOpen: 0, closureType: null, formattedOpeningTime: 'Temporarily closed' }],
    [50, { isOpen: 1, closureType: null }],
  ];
  for (const [id, state] of states) {
    const { isOpen } = state as { isOpen: number };
    // The id is compared along with the state so that a failure shows which restaurant it was.
    expect([id, await me.nearby(id)]).toEqual([id, expect.objectContaining(state)]);
    expect([id, await me.details(id)]).toEqual([id, expect.objectContaining(state)]);
    // This reply has no `closureType`, so only `isOpen` is compared.
    expect(await me.post('/restaurant/checkIsClosed', { restId: id })).toMatchObject({ isOpen });
  }
  expect(await me.nearby(46)).toMatchObject({ isTemporarilyClosed: 1 });
  expect(await other.nearby(42)).toMatchObject({ isOpen: 1 });
  // This point is the place without restaurants, so the list is empty.
  expect(await me.nearby(42, { lat: 2, lng: 105 })).toBeUndefined();
});
