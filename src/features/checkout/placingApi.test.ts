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

const HOME = '7 Jalan Ipoh';
test.each<[string, object, boolean[]]>([
  ['as it was sent', {}, [true, true]],
  ['with its time in other words', { scheduledTime: '2027-01-03 12:30:00' }, [true, true]],
  ['for now', { scheduledTime: 'now' }, [false, true]],
  ['to another address', { userInfo: { address: '9 Jalan Ampang' } }, [true, false]],
  ['to be picked up', { orderType: 'pickup' }, [true, false]],
])('an earlier order placed again is compared with one %s', async (_what, fields, expected) => {
  const sent = { scheduledTime: '2027-01-03T12:30:00.000Z', orderType: 'delivery' };
  jest.mocked(get).mockResolvedValueOnce(reply({ ...sent, userInfo: { address: HOME }, ...fields }));
  const purchase = { body: sent as FoodOrderPayload, earlierId: 5 };
  expect(await foodSale.search.compare?.(6, purchase, HOME)).toEqual(expected);
});
