import { post } from '@/core/api/requests';
import { topupSale } from './topupApi';
import type { TopupTransaction } from './types';

jest.mock('@/core/api/requests');

test('only top-ups by the same amount count as the one whose answer got lost', async () => {
  const credit = { type: 'credit', amount: 20 };
  const recent_transctions = [
    { id: 1, ...credit },
    { id: 2, ...credit, amount: 30 },
    { id: 3, type: 'debit', amount: 20 },
    { id: 4, ...credit, orderType: 'food' },
    { id: 5, ...credit, errorMessage: 'online_payment_billing_cancelled_refund' },
  ];
  jest.mocked(post).mockResolvedValue({ status: 'OK', message: '', data: { recent_transctions } });
  const body = { user_id: 7, amount: 20 } as TopupTransaction;
  expect(await topupSale.search.list({ body })).toEqual([1]);
});
