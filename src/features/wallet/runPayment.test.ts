import { Refusal } from '@/core/api/Refusal';
import * as provider from '@/core/platform/payments';
import * as api from './paymentsApi';
import { finishPurchase, type Payment, runPayment } from './runPayment';
import { unfinishedPurchases } from './unfinishedPurchases';

jest.mock('@/core/platform/payments');
jest.mock('./paymentsApi');

const user = { id: 7, email: 'aina@example.com', name: 'Aina' };
const lost = new Error('Network Error');
const declined = { cancelled: false, message: 'Your card was declined.' };
const refused = new Refusal({ status: 'ERROR', message: 'Sold out.', data: null });
const refunded = new Refusal({ status: 'ERROR', message: 'Refunded.', data: { code: 'REFUND_COMPLETED' } });

type Purchase = { dish: string; paymentKey: string | null };

const paymentBy = (method: Payment<Purchase>['method']): Payment<Purchase> => ({
  method,
  amount: 12.5,
  purchase: (paymentKey) => ({ dish: 'laksa', paymentKey }),
  sheet: { merchantName: 'zavito', countryCode: 'MY', label: 'Order Payment' },
  bank: {
    metaData: { order_type: 'food', order_id: 3, orderData: '{}' },
    productDesc: 'Food Order Payment',
    orderType: 'food',
    droppedRoutes: ['FoodCheckout'],
  },
});

const request = jest.fn();
const sale = { kind: 'food' as const, request };
const run = (method: Payment<Purchase>['method']) => runPayment(sale, user, async () => paymentBy(method));
const unfinished = () => unfinishedPurchases.find(user.id, 'food');

beforeEach(async () => {
  jest.resetAllMocks();
  await unfinishedPurchases.forget(user.id, 'food');
  const intent = { paymentIntent: 'secret', paymentIntentId: 'pi_1', customer: { id: 'cus_7' } };
  jest.mocked(api.createIntent).mockResolvedValue(intent);
  jest.mocked(api.createTempOrder).mockResolvedValue('81');
  jest.mocked(provider.setUpCardSheet).mockResolvedValue(null);
  jest.mocked(provider.showCardSheet).mockResolvedValue(null);
  jest.mocked(provider.confirmPlatformPay).mockResolvedValue(null);
});

test.each([
  ['cod', null],
  ['wallet', null],
  ['stripe', 'pi_1'],
  ['google', 'pi_1'],
  ['apple', 'pi_1'],
] as const)('"%s" buys with the key %s', async (method, paymentKey) => {
  request.mockResolvedValue('reply');
  const purchase = { dish: 'laksa', paymentKey };
  expect(await run(method)).toEqual({ end: 'done', reply: 'reply', purchase });
  expect(request.mock.calls).toEqual([[purchase]]);
  expect(await unfinished()).toBeNull();
});

test('a paid purchase is on the device before it is sent', async () => {
  request.mockImplementation(async () => {
    expect(await unfinished()).toEqual({ amount: 12.5, purchase: { dish: 'laksa', paymentKey: 'pi_1' } });
  });
  expect(await run('stripe')).toMatchObject({ end: 'done' });
});

test.each([
  ['lost', lost, 'unconfirmed', true],
  ['refused without a refund', refused, 'unconfirmed', true],
  ['refused with a refund', refunded, 'refunded', false],
])('a paid purchase that is %s', async (_what, failure, end, isKept) => {
  request.mockRejectedValue(failure);
  expect(await run('stripe')).toMatchObject({ end, step: 'paidPurchase', failure });
  expect((await unfinished()) !== null).toBe(isKept);
});

test('an unfinished purchase is finished with its own key and without a payment', async () => {
  request.mockRejectedValueOnce(lost).mockResolvedValue('reply');
  await run('stripe');
  const kept = await unfinishedPurchases.find<Purchase>(user.id, 'food');
  const result = kept && (await finishPurchase(sale, user, kept));
  expect(result).toMatchObject({ end: 'done', reply: 'reply', purchase: { paymentKey: 'pi_1' } });
  expect(provider.showCardSheet).toHaveBeenCalledTimes(1);
  expect(await unfinished()).toBeNull();
});

test.each([
  ['intent', 'stripe', () => jest.mocked(api.createIntent).mockRejectedValue(refused), refused],
  ['cardSetup', 'stripe', () => jest.mocked(provider.setUpCardSheet).mockResolvedValue(declined), declined],
  ['card', 'stripe', () => jest.mocked(provider.showCardSheet).mockResolvedValue(declined), declined],
  [
    'platformPay',
    'google',
    () => jest.mocked(provider.confirmPlatformPay).mockResolvedValue(declined),
    declined,
  ],
  ['tempOrder', 'razorpay', () => jest.mocked(api.createTempOrder).mockRejectedValue(lost), lost],
] as const)('nothing is bought when the step %s fails', async (step, method, fail, failure) => {
  fail();
  expect(await run(method)).toMatchObject({ end: 'failed', step, failure: { message: failure.message } });
  expect(request).not.toHaveBeenCalled();
  expect(await unfinished()).toBeNull();
});

test('online banking goes on at the bank', async () => {
  expect(await run('razorpay')).toEqual({
    end: 'atBank',
    bankSelection: {
      sellerOrderNo: '81',
      amount: 12.5,
      buyerName: 'Aina',
      buyerEmail: 'aina@example.com',
      productDesc: 'Food Order Payment',
      callbackRoute: 'FpxPaymentReceipt',
      confirmParams: { orderType: 'food' },
    },
    droppedRoutes: ['FoodCheckout'],
  });
  expect(request).not.toHaveBeenCalled();
});
