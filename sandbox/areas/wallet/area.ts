import { call } from '../../core/calls';
import { balanceOf, movementsOf } from './ledger';
import './topups';

const RECENT = 10;

call('POST /payments/wallet/getWalletAmount', 'guest', ({ user }) => ({
  wallet: { balance: balanceOf(user.id) },
  recent_transctions: movementsOf(user.id).slice(0, RECENT),
}));
