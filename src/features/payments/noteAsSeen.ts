import { reportError } from './buying/reportError';
import { isSameThing, keptPurchases, type Subject } from './earlier/keptPurchases';
import type { PurchaseKind } from './purchaseKinds';

/**
 * For a checkout that shows by itself that its purchase was made, although the answer got lost. Home then need not
 * tell it any more.
 */
export function noteAsSeen(userId: number, kind: PurchaseKind, subject: Pick<Subject, 'id'>): void {
  keptPurchases
    .note(userId, { isSeen: true }, (kept) => kept.kind === kind && isSameThing(kept.subject, subject))
    .catch(reportError);
}
