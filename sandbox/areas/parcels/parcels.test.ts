/** @jest-environment node */
import type { User } from '@/core/store/records';
import { openTestClient } from '../../testClient';
import { type Parcel, parcels } from './parcels';

let client: Awaited<ReturnType<typeof openTestClient>>;
beforeAll(async () => {
  client = await openTestClient();
});
afterAll(() => client.close());

test('a courier takes the parcel, brings it and can then be rated', async () => {
  const { id: userId, 'auth-token': token, onGoingOrdersCount } = await client.newCustomer({ like: 8 });
  const [parcel] = parcels.all(userId).filter(({ status }) => status === 'pending');
  const move = (status: string) => client.command<Parcel>(`POST /parcels/${parcel.id}`, { status });
  const rate = (riderId: number | null) =>
    client.call(
      'POST /parcel/rider/rating/add',
      { userId, orderId: parcel.id, riderId, rating: 5, review: '' },
      token,
    );

  const { riderId } = await move('pickup_assigned');
  expect(riderId).toBeTruthy();
  expect(await rate(riderId)).toMatchObject({ status: 'ERROR' });
  expect(await move('delivered')).toMatchObject({ riderId, isRated: 0, canRequestEinvoice: 1 });
  expect(await rate(riderId)).toMatchObject({ status: 'OK' });
  expect(parcels.get(parcel.id, userId)).toMatchObject({ isRated: 1 });

  const { data } = await client.call(`GET /customer/${userId}`, undefined, token);
  expect((data as User).onGoingOrdersCount).toBe((onGoingOrdersCount ?? 0) - 1);
});
