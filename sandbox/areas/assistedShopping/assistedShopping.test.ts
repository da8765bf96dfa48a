/** @jest-environment node */
import type { RuvoTandleOrderDetailsData } from '@/features/assisted-shopping/types';
import { openTestClient } from '../../testClient';

let client: Awaited<ReturnType<typeof openTestClient>>;
beforeAll(async () => {
  client = await openTestClient();
});
afterAll(() => client.close());

async function payByCard(amount: number, token: string) {
  const intent = await client.call('POST /payments/stripe/createPaymentIntentsForCards', { amount }, token);
  const { paymentIntent, paymentIntentId } = intent.data as Record<string, string>;
  await client.command('POST /pay', { clientSecret: paymentIntent, outcome: 'paid' });
  return { paymentTypeId: 2, paymentKey: paymentIntentId };
}

test.each(['wallet', 'stripe'])('an inspected parcel goes its whole road, paid by %s', async (method) => {
  const { 'auth-token': token } = await client.newCustomer({ walletBalance: 50 });
  const request = {
    type: 'store',
    cityId: 1,
    warehouseId: 1,
    shopingPlatformId: 1,
    courierProviderId: 1,
    trackingId: 'MY1',
    contactPreference: 'both',
  };
  const created = await client.call('POST /ruvotandle/create', request, token);
  const { id } = created.data as { id: number };
  await client.command(`POST /shoppingOrders/${id}`, { zavitoProtectionPrice: 10 });
  for (const status of ['arrived', 'inspection', 'payment_pending']) {
    await client.command(`POST /shoppingOrders/${id}`, { status });
  }
  const update = {
    isPaymentProceed: true,
    cityId: 1,
    paymentTypeName: method,
    cartThrowAwayPackingEnabled: true,
  };
  async function pay(fields: object) {
    const payment = method === 'wallet' ? { paymentTypeId: 3 } : await payByCard(23.8, token);
    return client.call(`POST /ruvotandle/update/${id}`, { ...update, ...payment, ...fields }, token);
  }
  expect(await pay({ cartDropOffToMyCarEnabled: true })).toMatchObject({ status: 'ERROR' });
  expect(await pay({})).toMatchObject({ status: 'OK' });
  expect(await pay({})).toMatchObject({ status: 'ERROR' });

  const { data } = await client.call(`GET /ruvotandle/${id}`, undefined, token);
  const { parcel, timeLogs } = data as RuvoTandleOrderDetailsData;
  expect(parcel).toMatchObject({ status: 'payment_proceed', storeServicePrice: 12.3, totalPrice: 23.8 });
  expect(parcel.unboxingVideoUrl).toMatch(/^http/);
  expect(timeLogs?.map(({ status }) => status)).toEqual([
    'pending',
    'arrived',
    'inspection',
    'payment_pending',
    'payment_proceed',
  ]);
});
