import { get, post } from '@/core/api/requests';
import { sumOf } from './components/payment/paymentChoices';
import { calculateRuvoTandlePrice } from './paymentApi';
import type { RuvoTandlePriceRequest } from './types';

jest.mock('@/core/api/requests');

test.each([
  [{ totalPrice: '3.00' }, 15.3],
  [{ totalPrice: null }, undefined],
])('with the prices %j and a fee of "12.30", the customer pays %s', async (prices, sum) => {
  jest.mocked(post).mockResolvedValue({ status: 'OK', data: prices });
  const parcel = { id: 9, storeServicePrice: '12.30' };
  jest.mocked(get).mockResolvedValue({ status: 'OK', data: { parcel } });
  const price = await calculateRuvoTandlePrice({ orderId: 9 } as RuvoTandlePriceRequest & {
    orderId: number;
  });
  expect(price ? sumOf(price) : undefined).toBe(sum);
});
