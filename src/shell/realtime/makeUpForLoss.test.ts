import { refreshCustomer } from '@/core/api/refresh';
import { setUser } from '@/core/store/authSlice';
import { store } from '@/core/store/store';
import { payer } from '@/features/payments/payer';
import { makeUpForLoss } from './makeUpForLoss';

jest.mock('@/core/api/refresh');

test('nothing is loaded under a payment, but once it has ended', () => {
  store.dispatch(setUser({ id: 7, email: '', name: 'Aina' }));
  payer.set({ userId: 7, page: 'Topup' });
  makeUpForLoss(7);
  payer.set({ userId: 7, page: 'ServiceCheckout' });
  expect(refreshCustomer).not.toHaveBeenCalled();
  payer.set(null);
  payer.set({ userId: 7, page: 'Topup' });
  payer.set(null);
  expect(jest.mocked(refreshCustomer).mock.calls).toEqual([[7]]);
});
