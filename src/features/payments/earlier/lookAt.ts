import { apiEndpoints } from '@/core/api/endpoints';
import { Refusal } from '@/core/api/Refusal';
import type { AnyPurchase } from '../purchaseKinds';
import type { Sale } from '../Sale';
import type { KeptPurchase } from './keptPurchases';

/** What became of a purchase that has no final answer. `nextStep` tells what to do about it. */
export type Found<Purchase extends AnyPurchase = AnyPurchase> = {
  kept: KeptPurchase<Purchase>;
  /**
   * - "made", or "over" if it has been delivered, cancelled or refused since;
   * - "paid", but not made;
   * - "waiting": not there yet, and may still arrive;
   * - "unpaid";
   * - "unknown", because the backend could not be asked.
   */
  state: 'made' | 'over' | 'paid' | 'waiting' | 'unpaid' | 'unknown';
  /** Id of what was made. */
  madeAs?: number;
  /** Why nothing is known. */
  failure?: unknown;
};

/**
 * Asks the backend about purchases of one kind, in the order in which they were made. Changes nothing. Without a
 * payment's key, a purchase is looked for among those that are new since, so all keys come first: what they name
 * belongs to nobody else.
 */
export async function lookAt<Purchase extends AnyPurchase>(
  { search }: Pick<Sale<Purchase>, 'search'>,
  open: KeptPurchase<Purchase>[],
): Promise<Found<Purchase>[]> {
  const byKey = await Promise.all(open.map(askAboutKey));
  const named = byKey.flatMap((found) => found?.madeAs ?? []);
  const isSure = byKey.every((found) => found?.state !== 'unknown');
  // Listed once for each, because the search for an earlier purchase needs to know it too.
  const searched = open
    .filter(({ proof }) => proof.key === null && proof.sentAt !== null)
    .map((kept) => ({ kept, newIds: listNew(search, kept) }));
  const found = await Promise.all(
    open.map((kept, index) => byKey[index] ?? findAmong(searched, kept, named)),
  );
  // What is found may belong to a key that the backend could not be asked about.
  const isDoubtful = ({ kept, madeAs }: Found) => !isSure && kept.proof.key === null && madeAs !== undefined;
  return Promise.all(
    found.map((one) => (isDoubtful(one) ? { kept: one.kept, state: 'unknown' } : noteEnd(search, one))),
  );
}

async function askAboutKey<Purchase extends AnyPurchase>(
  kept: KeptPurchase<Purchase>,
): Promise<Found<Purchase> | null> {
  const { key } = kept.proof;
  return key === null ? null : { kept, ...(await verify(key)) };
}

/** What the backend says about a payment by card, Google Pay or Apple Pay. */
export async function verify(key: string): Promise<Omit<Found, 'kept'>> {
  try {
    const payment = await apiEndpoints.order.checkIsPaymentVerified(key);
    if (!payment) return { state: 'unknown', failure: null };
    if (!payment.isVerified) return { state: 'unpaid' };
    return payment.orderId ? { state: 'made', madeAs: payment.orderId } : { state: 'paid' };
  } catch (failure) {
    // Perhaps it only can't say it now.
    if (failure instanceof Refusal && failure.reply.status) return { state: 'waiting' };
    return { state: 'unknown', failure };
  }
}

type Searched<Purchase extends AnyPurchase> = { kept: KeptPurchase<Purchase>; newIds: Promise<number[]> };

async function findAmong<Purchase extends AnyPurchase>(
  searched: Searched<Purchase>[],
  kept: KeptPurchase<Purchase>,
  named: number[],
): Promise<Found<Purchase>> {
  const index = searched.findIndex((one) => one.kept === kept);
  // Nobody has paid for it yet.
  if (index < 0) return { kept, state: 'unpaid' };
  try {
    const ids = await searched[index].newIds;
    if (ids.length === 0) return { kept, state: 'waiting' };
    // What is new since a later purchase belongs to that one.
    const later = await Promise.all(searched.slice(index + 1).map(({ newIds }) => newIds));
    const madeAs = ids.find((id) => !named.includes(id) && !later.flat().includes(id));
    return madeAs === undefined ? { kept, state: 'waiting' } : { kept, state: 'made', madeAs };
  } catch (failure) {
    return { kept, state: 'unknown', failure };
  }
}

/** Ids of what looks like this purchase, and was not there before it. */
async function listNew<Purchase extends AnyPurchase>(
  { list, isSame, hasEnded }: Sale<Purchase>['search'],
  { purchase, proof, subject }: KeptPurchase<Purchase>,
): Promise<number[]> {
  if (proof.key !== null) return [];
  const ids = (await list(purchase)).filter((id) => !proof.boughtBefore.includes(id));
  // What has ended may have been there before.
  const isDoubtful = !proof.knowsEnded && !subject.isUnique;
  const areNew = await Promise.all(
    ids.map(async (id) => {
      if (isSame && !(await isSame(id, purchase))) return false;
      return !(isDoubtful && (await hasEnded?.(id)));
    }),
  );
  return ids.filter((_, index) => areNew[index]);
}

/** When nobody can tell, it is not over. */
async function noteEnd<Purchase extends AnyPurchase>(
  { hasEnded }: Sale<Purchase>['search'],
  found: Found<Purchase>,
): Promise<Found<Purchase>> {
  if (found.madeAs === undefined || !hasEnded) return found;
  const isOver = await hasEnded(found.madeAs).catch(() => false);
  return isOver ? { ...found, state: 'over' } : found;
}
