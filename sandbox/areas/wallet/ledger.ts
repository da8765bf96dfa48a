import { roundToSen } from '@/core/utils/money';
import type { WalletTransaction } from '@/features/wallet/walletApi';
import { addFigures } from '../../core/accounts';
import { newestFirst } from '../../core/dates';
import { tell } from '../../core/realtime';
import { Records } from '../../core/records';
import { refuse } from '../../core/refusals';

export type Movement = WalletTransaction & {
  userId: number;
  /** 1 for the refund of removed dishes. */
  isMenuRefund?: number;
};

/** All wallet transactions. The balance is their sum. */
export const ledger = new Records<Movement>('walletTransactions');

export function balanceOf(userId: number): number {
  return roundToSen(
    ledger.all(userId).reduce((sum, { type, amount }) => sum + (type === 'credit' ? amount : -amount), 0),
  );
}

/** Newest first. */
export function movementsOf(userId: number): Movement[] {
  return ledger.all(userId).sort(newestFirst);
}

/** What the transaction was for. */
export type About = Partial<Omit<Movement, 'id' | 'userId' | 'type' | 'amount' | 'dateAdded'>>;

export function payFromWallet(userId: number, amount: number, about: About): void {
  if (amount > balanceOf(userId)) refuse('Insufficient wallet balance.');
  move(userId, 'debit', amount, about);
}

export function payIntoWallet(userId: number, amount: number, about: About): void {
  move(userId, 'credit', amount, about);
}

/** Adds money without an order. Sends no event: the reply has the new balance. */
export function credit(userId: number, amount: number): Movement {
  return ledger.add({ userId, type: 'credit', amount, dateAdded: new Date().toISOString() });
}

function move(userId: number, type: Movement['type'], amount: number, about: About): void {
  if (!amount) return;
  ledger.add({ userId, type, amount, dateAdded: new Date().toISOString(), ...about });
  tellBalance(userId);
}

/** For changes that the app does not learn from a reply. */
export function tellBalance(userId: number): void {
  tell(userId, { event_name: 'ON_WALLET_UPDATE', userId, walletBalance: balanceOf(userId) });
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
