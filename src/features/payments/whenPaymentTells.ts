import { refundedPurchases } from './buying/refundedPurchases';
import { keptPurchases } from './earlier/keptPurchases';
import type { PurchaseKind } from './purchaseKinds';

/**
 * When a payment itself tells the customer that its money is back: "already" if it was refused at once, "later" if
 * nobody knows yet what became of it.
 */
export async function whenPaymentTells(
  userId: number,
  kind: PurchaseKind,
  amount: number,
): Promise<'already' | 'later' | 'never'> {
  if (refundedPurchases.has(userId, kind, amount)) return 'already';
  const open = await keptPurchases.of(userId, kind).catch(() => null);
  return !open || open.some((kept) => kept.amount === amount) ? 'later' : 'never';
}
