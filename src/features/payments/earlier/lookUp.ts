import { apiEndpoints } from '@/core/api/endpoints';
import { Refusal } from '@/core/api/Refusal';
import type { AnyPurchase } from '../purchaseKinds';
import type { Sale } from '../Sale';
import type { KeptPurchase } from './keptPurchases';

/**
 * What became of a purchase whose answer got lost. "paid" is paid but not made, "refused" and "silent" mean that the
 * backend does not say.
 */
export type Fate =
  | { verdict: 'made'; madeAs: number }
  | { verdict: 'paid' | 'unpaid' | 'refused' | 'silent'; madeAs?: undefined };

/**
 * Asks the backend about a payment's key or, without one, looks for the purchase itself. What is new since one of the
 * `later` purchases belongs to that one. Rejects when the search fails.
 */
export async function lookUp<Purchase extends AnyPurchase>(
  { search }: Pick<Sale<Purchase>, 'search'>,
  kept: KeptPurchase<Purchase>,
  later: KeptPurchase<Purchase>[] = [],
): Promise<Fate> {
  if (kept.proof.key !== null) return verify(kept.proof.key);
  const madeAs = await findBought(search, kept, later);
  return madeAs === undefined ? { verdict: 'unpaid' } : { verdict: 'made', madeAs };
}

export async function verify(key: string): Promise<Fate> {
  try {
    const payment = await apiEndpoints.order.checkIsPaymentVerified(key);
    if (!payment) return { verdict: 'silent' };
    if (!payment.isVerified) return { verdict: 'unpaid' };
    return payment.orderId ? { verdict: 'made', madeAs: payment.orderId } : { verdict: 'paid' };
  } catch (failure) {
    return { verdict: failure instanceof Refusal && failure.reply.status ? 'refused' : 'silent' };
  }
}

async function findBought<Purchase extends AnyPurchase>(
  search: Sale<Purchase>['search'],
  kept: KeptPurchase<Purchase>,
  later: KeptPurchase<Purchase>[],
): Promise<number | undefined> {
  const found = await listNew(search, kept);
  if (found.length === 0) return undefined;
  // Only these know what was there before them.
  const dated = later.filter(({ proof }) => proof.key === null);
  const others = (await Promise.all(dated.map((other) => listNew(search, other)))).flat();
  return found.find((id) => !others.includes(id));
}

/** Ids of what looks like this purchase, and was not there before it. */
async function listNew<Purchase extends AnyPurchase>(
  { list, isSame }: Sale<Purchase>['search'],
  { purchase, proof }: KeptPurchase<Purchase>,
): Promise<number[]> {
  const before = proof.key === null ? proof.boughtBefore : [];
  const ids = (await list(purchase)).filter((id) => !before.includes(id));
  const areSame = await Promise.all(ids.map((id) => isSame?.(id, purchase) ?? true));
  return ids.filter((_, index) => areSame[index]);
}
