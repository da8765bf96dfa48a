import { Refusal } from '@/core/api/Refusal';
import { get } from '@/core/api/requests';
import { foodSale } from './placingApi';
import type { FoodOrderPayload } from './types';

jest.mock('@/core/api/requests');

const reply = (data: object | null) => ({ status: 'OK', message: '', data });

test('a cart without an answer is placed or not, and was not if it is deleted', async () => {
  const find = () => foodSale.search.list({ body: { orderId: 5 } as FoodOrderPayload, earlierId: null });
  jest.mocked(get).mockResolvedValueOnce(reply({ status: 'local' }));
  expect(await find()).toEqual([]);
  jest.mocked(get).mockResolvedValueOnce(reply({ status: 'pending' }));
  expect(await find()).toEqual([5]);
  jest.mocked(get).mockRejectedValueOnce(new Refusal({ status: 'ERROR', message: 'Not found', data: null }));
  expect(await find()).toEqual([]);
  jest.mocked(get).mockRejectedValueOnce(new Error('Network Error'));
  await expect(find()).rejects.toThrow('Network Error');
});
