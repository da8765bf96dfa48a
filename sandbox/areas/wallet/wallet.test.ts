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

test.each([
  [100, 'OK', 50.1, 150],
  [251, 'ERROR', 50, 250],
  [0.5, 'ERROR', 50, 250],
])('who converts %d of 250 points gets "%s"', async (points, status, walletBalance, rewardPoints) => {
  const { id, 'auth-token': token } = await client.newCustomer({ like: 7, rewardPoints: 250 });
  const conversion = { user_id: id, points };
  const reply = await client.call('POST /payments/rewardpoints/redeemedRewardPoints', conversion, token);
  const { data } = await client.call(`GET /customer/${id}`, undefined, token);
  expect(reply.status).toBe(status);
  expect(data).toMatchObject({ walletBalance, rewardPoints });
});
