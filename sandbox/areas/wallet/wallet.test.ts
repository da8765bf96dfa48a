/** @jest-environment node */
import type { WalletAmount } from '@/features/wallet/walletApi';
import { openTestClient } from '../../testClient';

let client: Awaited<ReturnType<typeof openTestClient>>;
beforeAll(async () => {
  client = await openTestClient();
});
afterAll(() => client.close());

test.each([
  ["has a balance, Aina's movements and her RM 50.00", { like: 7 }, 50, 10],
  ['has the balance that a test asks for', { like: 7, walletBalance: 12.3 }, 12.3, 10],
  ['is empty at first', {}, 0, 0],
])('a wallet %s', async (_what, fields, balance, recent) => {
  const { id, 'auth-token': token, walletBalance } = await client.newCustomer(fields);
  const { data } = await client.call('POST /payments/wallet/getWalletAmount', { user_id: id }, token);
  const { wallet, recent_transctions } = data as WalletAmount;
  expect([walletBalance, wallet?.balance, recent_transctions?.length]).toEqual([balance, balance, recent]);
});
