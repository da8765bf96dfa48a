import type { TransactionType } from '@/features/wallet/transactionsApi';
import { call, paged } from '../../core/calls';
import { balanceOf, ledger, movementsOf } from './ledger';
import { detailsOf } from './orderDetails';
import './topups';

const RECENT = 10;

call('POST /payments/wallet/getWalletAmount', 'guest', ({ user }) => ({
  wallet: { balance: balanceOf(user.id) },
  recent_transctions: movementsOf(user.id).slice(0, RECENT),
}));

call<{ start_date: string; end_date: string; transaction_type: TransactionType }>(
  'POST /payments/transctionsLogs/getTransctionLogsByUserId/:limit/:page',
  'guest',
  ({ user, params, body: { start_date, end_date, transaction_type } }) => {
    const movements = movementsOf(user.id).filter(({ dateAdded, type }) => {
      const day = dateAdded.slice(0, 10);
      const isAsked = transaction_type === 'all' || transaction_type === type;
      return isAsked && day >= start_date && day <= end_date;
    });
    return paged(movements, params);
  },
);

call('GET /payments/wallet/transaction/detail/:id', 'customer', ({ user, params }) =>
  detailsOf(ledger.get(params.id, user.id)),
);
