/** @jest-environment node */
import { openTestClient } from '../testClient';
import { claimPayment } from './cardPayments';

let client: Awaited<ReturnType<typeof openTestClient>>;
beforeAll(async () => {
  client = await openTestClient();
});
afterAll(() => client.close());

async function newPayment(outcome: 'paid' | 'declined') {
  const { id, 'auth-token': token } = await client.newCustomer();
  const route = 'POST /payments/stripe/createPaymentIntentsForCards';
  const { data } = await client.call(route, { amount: '12.30', email: '' }, token);
  const { paymentIntent, paymentIntentId } = data as { paymentIntent: string; paymentIntentId: string };
  await client.command('POST /pay', { clientSecret: paymentIntent, outcome });
  return { userId: id, key: paymentIntentId };
}

test('a payment buys one thing, once, for the one who paid', async () => {
  const { userId, key } = await newPayment('paid');
  const make = jest.fn(() => ({ id: 5 }));
  const order = { price: () => 12.3, make };

  expect(() => claimPayment(userId + 1, key, 'food', order)).toThrow('not received');
  expect(claimPayment(userId, key, 'food', order)).toEqual({ id: 5 });
  expect(claimPayment(userId, key, 'food', order)).toEqual({ id: 5 });
  expect(() => claimPayment(userId, key, 'parcel', order)).toThrow('used already');
  expect(make).toHaveBeenCalledTimes(1);
});

test('the money of a refused order goes back for good, and a declined payment buys nothing', async () => {
  const paid = await newPayment('paid');
  const declined = await newPayment('declined');
  const order = (amount: number) => ({ price: () => amount, make: () => ({ id: 5 }) });

  const refund = expect.objectContaining({ data: expect.objectContaining({ code: 'REFUND_COMPLETED' }) });
  expect(() => claimPayment(paid.userId, paid.key, 'food', order(12.31))).toThrow(refund);
  expect(() => claimPayment(paid.userId, paid.key, 'food', order(12.3))).toThrow(refund);
  expect(() => claimPayment(declined.userId, declined.key, 'food', order(12.3))).toThrow('not received');
});
