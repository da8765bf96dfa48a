/** @jest-environment node */
import { openTestClient } from '../../testClient';
import { sellAtBank } from './temporaryOrders';

let client: Awaited<ReturnType<typeof openTestClient>>;
beforeAll(async () => {
  client = await openTestClient();
});
afterAll(() => client.close());

/**
 * Tests change `price` between keeping an order and paying it, as a seller might.
 */
const shop = { price: 12.3, make: jest.fn(() => ({ id: 5 })) };

/** A customer with an order that is ready for the bank. */
async function newPayment() {
  // The arrow reads `shop.price` at each call. A fixed number would hide the later price change
  // from the second pricing.
  sellAtBank('food', () => ({ price: () => shop.price, make: shop.make }));
  const { id: userId, 'auth-token': token } = await client.newCustomer();
  const metaData = { order_type: 'food', order_id: null, orderData: JSON.stringify({ userId }) };
  const { data } = await client.call('POST /orders/fpx/createTempOrder', { metaData }, token);
  const { tempOrderId } = data as { tempOrderId: number };
  const payment = {
    sellerOrderNo: String(tempOrderId),
    amount: 12.3,
    buyerName: 'Aina',
    buyerEmail: '',
    buyerBankId: 'SRB0101',
    productDesc: 'Food',
  };
  return {
    initiate: (fields = {}) => client.call('POST /fpx/initiate', { ...payment, ...fields }, token),
    answer: (status: string) => fetch(`${client.url}/fpx/${tempOrderId}/${status}`, { method: 'POST' }),
    // Sets the status directly, in place of the bank's own delayed decision.
    decideLater: () => client.command(`POST /temporaryOrders/${tempOrderId}`, { status: 'paid' }),
    async balance() {
      const { data } = await client.call('POST /payments/wallet/getWalletAmount', { user_id: userId }, token);
      return (data as { wallet: { balance: number } }).wallet.balance;
    },
  };
}

beforeEach(() => {
  // The tests share `shop`, and one of them raises the price, so both price and call count start
  // afresh.
  shop.price = 12.3;
  shop.make.mockClear();
});

test('an order is made once, when its customer approves the payment', async () => {
  const { initiate, answer, balance } = await newPayment();
  // The kept amount is 12.3, so a payment of 12.31 is refused.
  expect(await initiate({ amount: 12.31 })).not.toMatchObject({ success: true });
  expect(await initiate()).toMatchObject({ success: true });
  expect(shop.make).not.toHaveBeenCalled();
  await answer('paid');
  // The route skips a status for an order that is already paid, which keeps `make` at one call.
  await answer('paid');
  expect(shop.make).toHaveBeenCalledTimes(1);
  expect(await initiate()).not.toMatchObject({ success: true });
  expect(await balance()).toBe(0);
});

test('an order whose payment is pending is made once the bank has decided', async () => {
  const { answer, decideLater } = await newPayment();
  await answer('pending');
  expect(shop.make).not.toHaveBeenCalled();
  await decideLater();
  // This must not take the order back to pending. If it did, the next decision would turn it to
  // paid again and make a second order.
  await answer('pending');
  await decideLater();
  expect(shop.make).toHaveBeenCalledTimes(1);
});

test('the money for an order that cannot be made any more goes into the wallet', async () => {
  const { answer, balance } = await newPayment();
  // The order was kept at 12.3. On payment it is priced again, 15 differs from 12.3, and the
  // refusal sends the 12.3 to the wallet.
  shop.price = 15;
  await answer('paid');
  expect(shop.make).not.toHaveBeenCalled();
  expect(await balance()).toBe(12.3);
});

test('the bank takes only the form that it was sent', async () => {
  const { initiate } = await newPayment();
  const { data } = (await initiate()) as unknown as {
    data: { form: Record<string, string>; arSubmitUrl: string };
  };
  // A `URLSearchParams` body makes fetch send the form content type that the gateway parses, with
  // the fields in their given order.
  const post = (form: Record<string, string>) =>
    fetch(data.arSubmitUrl, { method: 'POST', body: new URLSearchParams(form) });
  expect(await (await post(data.form)).text()).toContain('RM 12.30');
  // "Approve" is on the bank's page, so its absence shows that the page was withheld.
  expect(await (await post({ ...data.form, fpx_txnAmount: '1.00' })).text()).not.toContain('Approve');
});
