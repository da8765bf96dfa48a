import { roundToSen } from '@/core/utils/money';
import type { WalletTransaction } from '@/features/wallet/walletApi';
import { addFigures } from '../../core/accounts';
import { Records } from '../../core/records';

export type Movement = WalletTransaction & { userId: number };

/** Every movement of money into or out of a wallet. A balance is what they come to. */
export const ledger = new Records<Movement>('walletTransactions');

export function balanceOf(userId: number): number {
  return roundToSen(
    ledger.all(userId).reduce((sum, { type, amount }) => sum + (type === 'credit' ? amount : -amount), 0),
  );
}

/** Newest first. */
export function movementsOf(userId: number): Movement[] {
  return ledger.all(userId).sort((one, other) => other.dateAdded.localeCompare(one.dateAdded));
}

addFigures({
  read: (userId) => ({ walletBalance: balanceOf(userId) }),
  write(userId, { walletBalance }) {
    const missing = roundToSen((walletBalance ?? balanceOf(userId)) - balanceOf(userId));
    if (!missing) return;
    const type = missing > 0 ? 'credit' : 'debit';
    ledger.add({ userId, type, amount: Math.abs(missing), dateAdded: new Date().toISOString() });
  },
});
