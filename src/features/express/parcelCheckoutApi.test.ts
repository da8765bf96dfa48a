import { apiEndpoints } from '@/core/api/endpoints';
import { post } from '@/core/api/requests';
import { calculateExpressCost, type Priced } from './parcelCheckoutApi';

jest.mock('@/core/api/requests');

test('the distance is asked for once it was found, and again as long as it was not', async () => {
  const measure = jest.spyOn(apiEndpoints.distance, 'getRestDistance');
  measure.mockResolvedValueOnce(null).mockResolvedValue(7);
  jest.mocked(post).mockResolvedValue({ status: 'OK', message: '', data: {} });
  const trip = { userLat: 3.1, userLng: 101.7, restLat: 3.2, restLng: 101.6 };
  for (const _ of [1, 2, 3]) await calculateExpressCost({ trip } as unknown as Priced);
  expect(jest.mocked(post).mock.calls.map(([, body]) => body)).toMatchObject([
    { distance: 0 },
    { distance: 7 },
    { distance: 7 },
  ]);
  expect(measure).toHaveBeenCalledTimes(2);
});
