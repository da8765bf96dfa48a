/*
 * Checks that both first steps of a payment throw when the backend answers OK with null data,
 * instead of returning an unusable id.
 */
import { post } from '@/core/api/requests';
import { createIntent, createTempOrder } from './paymentsApi';

jest.mock('@/core/api/requests');

test('no payment begins when the backend agrees without sending what it takes', async () => {
  jest.mocked(post).mockResolvedValue({ status: 'OK', data: null });
  await expect(createIntent({ amount: 20, email: '' })).rejects.toThrow();
  await expect(createTempOrder({ metaData: { order_type: 'food', orderData: '' } })).rejects.toThrow();
});
