/** @jest-environment node */
import type { BillingTransaction } from '@/features/bills/types';
import { openTestClient } from '../../testClient';
import { purchases } from './purchases';

let client: Awaited<ReturnType<typeof openTestClient>>;
beforeAll(async () => {
  client = await openTestClient();
});
afterAll(() => client.close());

test('a purchase is paid once, and refunded when the provider turns it down', async () => {
  const { id: userId, 'auth-token': token } = await client.newCustomer({ walletBalance: 20 });
  // The amount includes the fee, so the price of the top-up itself is 10, which CR1 offers.
  const order = { userId, providerCode: 'CR1', amount: 10.5, convenienceFee: 0.5, paymentTypeId: 3 };
  const buy = (fields: object) =>
    client.call(
      'POST /payments/ota/my/topup/bill',
      { ...order, phoneNumber: '0123456787', paymentTypeName: 'vuzezuzed', ...fields },
      token,
    );
  // Without the fee this is 11, within the limits of 5 to 50 but not one of the offered amounts.
  // The next try, 100, is offered but above the limit.
  expect(await buy({ amount: 11.5 })).toMatchObject({ status: 'ERROR' });
  expect(await buy({ amount: 100.5 })).toMatchObject({ status: 'ERROR' });
  // The number ends in 7, which is odd and gets the second list of packages, while this one is in
  // the first.
  const othersPackage = { providerCode: 'DA6', amount: 5.5, other_param: '1 GB for 1 day' };
  expect(await buy(othersPackage)).toMatchObject({ message: 'This package is not offered for this number.' });
  expect(await buy({})).toMatchObject({ status: 'OK' });
  const [{ id }] = purchases.all(userId);

  // The failure alone gives nothing back: 20 less 10.50 stays at 9.50 until the refund restores
  // the fee as well.
  for (const [status, balance] of [
    ['FAILED', 9.5],
    ['REFUNDED', 20],
  ] as const) {
    await client.command(`POST /billingTransactions/${id}`, { status });
    const details = await client.call(`GET /payments/ota/my/transactions/detail/${id}`, undefined, token);
    expect((details.data as BillingTransaction).status).toBe(status);
    expect((await client.call(`GET /customer/${userId}`, undefined, token)).data).toMatchObject({
      walletBalance: balance,
    });
  }
});
