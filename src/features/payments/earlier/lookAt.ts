import { apiEndpoints } from '@/core/api/endpoints';
import { Refusal } from '@/core/api/Refusal';
import type { AnyPurchase } from '../purchaseKinds';
import type { Sale } from '../Sale';
import { isMadeOnce, isSameThing, type KeptPurchase } from './keptPurchases';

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
  // Listed once for each, because the searches for the others need to know it too.
  const searched = open
    .filter(({ proof }) => proof.key === null && proof.sentAt !== null)
    .map((kept) => ({ kept, newIds: listNew(search, kept) }));
  const found = await Promise.all(
    open.map((kept, index) => byKey[index] ?? findAmong(search, searched, kept, named)),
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
  search: Sale<Purchase>['search'],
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
    // An earlier cart has a number of its own. If the backend can't answer for it, that must not hold up this one.
    const mayClaim = ({ kept: other }: Searched<Purchase>, at: number) =>
      at >= index || !isMadeOnce(other) || isSameThing(other.subject, kept.subject);
    const claims = await Promise.all(
      searched.filter(mayClaim).map(async ({ kept, newIds }) => ({ kept, ids: await newIds })),
    );
    for (const id of ids.filter((id) => !named.includes(id))) {
      const claiming = claims.filter(({ ids }) => ids.includes(id)).map(({ kept }) => kept);
      if ((await findOwner(search, id, claiming)) === kept) return { kept, state: 'made', madeAs: id };
    }
    return { kept, state: 'waiting' };
  } catch (failure) {
    return { kept, state: 'unknown', failure };
  }
}

/** What could be several purchases belongs to the one that it is most like, and of equal ones to the latest. */
async function findOwner<Purchase extends AnyPurchase>(
  { compare }: Sale<Purchase>['search'],
  id: number,
  claiming: KeptPurchase<Purchase>[],
): Promise<KeptPurchase<Purchase> | undefined> {
  if (!compare || claiming.length === 1) return claiming.at(-1);
  const compared = await Promise.all(
    claiming.map(({ purchase, subject }) => compare(id, purchase, subject.address)),
  );
  const matches = compared.map((each) => each.filter(Boolean).length);
  return claiming[matches.lastIndexOf(Math.max(...matches))];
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

/** When nobody can tell, it is not over. */
async function noteEnd<Purchase extends AnyPurchase>(
  { hasEnded }: Sale<Purchase>['search'],
  found: Found<Purchase>,
): Promise<Found<Purchase>> {
  if (found.madeAs === undefined || !hasEnded) return found;
  const isOver = await hasEnded(found.madeAs).catch(() => false);
  return isOver ? { ...found, state: 'over' } : found;
}
