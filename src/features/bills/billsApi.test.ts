import { post } from '@/core/api/requests';
import { billSale } from './billsApi';
import type { BillingPaymentRequest } from './types';

jest.mock('@/core/api/requests');

test('only purchases that can be the one whose answer got lost are found', async () => {
  const credit = {
    transactionType: 'topup_prepaid',
    status: 'SUCCESS',
    amount: 10,
    convenienceFee: 0.5,
    phoneNumber: '+60 12-345 6789',
  };
  const records = [
    { id: 1, ...credit },
    { id: 2, ...credit, transactionType: null, phoneNumber: null },
    { id: 3, ...credit, phoneNumber: '0123456780' },
    { id: 4, ...credit, transactionType: 'bill_payment' },
    { id: 5, ...credit, amount: 20 },
    { id: 6, ...credit, status: 'REFUNDED' },
  ];
  jest.mocked(post).mockResolvedValue({ status: 'OK', message: '', data: { records } });
  const body = { userId: 7, amount: 10.5, phoneNumber: '0123456789' } as BillingPaymentRequest;
  const find = () => billSale.search.list({ seller: 'MobileCredit', body });
  expect(await find()).toEqual([1, 2, 6]);

  jest.mocked(post).mockResolvedValue({ status: 'OK', message: '', data: null });
  await expect(find()).rejects.toThrow();
});
