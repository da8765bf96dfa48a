import { reportError } from './buying/reportError';
import { keptPurchases } from './earlier/keptPurchases';

/**
 * Call it when money came into the wallet by a voucher or points, or may have come. In the list of transactions that
 * looks like a top-up, so from then on nobody can tell whether a top-up without an answer was made.
 */
export function endTopupSearches(userId: number): void {
  keptPurchases
    .change(userId, (kept) => kept.filter(({ kind, proof }) => kind !== 'topup' || proof.key !== null))
    .catch(reportError);
}
