/*
 * Checks how pricing a parcel and caching its distance work together, with the network calls
 * mocked.
 */
import { apiEndpoints } from '@/core/api/endpoints';
import { post } from '@/core/api/requests';
import { calculateExpressCost, type Priced } from './parcelCheckoutApi';

jest.mock('@/core/api/requests');

test('a parcel has no price before its distance is known, which is asked for until it was found', async () => {
  const measure = jest.spyOn(apiEndpoints.distance, 'getRestDistance');
  // The first measurement finds nothing; later ones find 0, which is a valid distance and must not
  // count as missing.
  measure.mockResolvedValueOnce(null).mockResolvedValue(0);
  jest.mocked(post).mockResolvedValue({ status: 'OK', message: '', data: {} });
  const trip = { userLat: 3.1, userLng: 101.7, restLat: 3.2, restLng: 101.6 };
  const ask = () => calculateExpressCost({ trip } as unknown as Priced);
  await expect(ask()).rejects.toThrow();
  for (const _ of [1, 2]) await ask();
  expect(jest.mocked(post).mock.calls.map(([, body]) => body)).toMatchObject([
    { distance: 0 },
    { distance: 0 },
  ]);
  // Three requests for a price, two measurements: the failed one is not cached, the second is and
  // serves the third.
  expect(measure).toHaveBeenCalledTimes(2);
});
