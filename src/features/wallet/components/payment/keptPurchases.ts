import { purchasesKey, storage } from '@/core/platform/storage';
import type { PurchaseKind } from './purchaseKinds';

/** What the customer wants to buy. */
export type Subject = {
  /** The same thing has the same `id`, whatever the method, tip or points. */
  id: unknown;
  /** Completes "You have already paid RM 12.30 for …". */
  words: string;
  /** For what can be bought only once, such as a cart. */
  isUnique?: boolean;
};

/** A purchase without a final answer from the backend. */
export type KeptPurchase<Purchase = unknown> = {
  id: number;
  /** In milliseconds. */
  startedAt: number;
  kind: PurchaseKind;
  subject: Subject;
  amount: number;
  purchase: Purchase;
  proof:
    | {
        /** The payment's key at the backend. */
        key: string;
        /** Whether the payment sheet has reported success. */
        isReported: boolean;
      }
    /** By cash, wallet or bank there is no key. A purchase that is missing here is the one. */
    | { key: null; boughtBefore: number[] };
};

export const HOUR = 3_600_000;
export const DAY = 24 * HOUR;

async function read(userId: number): Promise<KeptPurchase[]> {
  const kept = await storage.getValue<KeptPurchase[]>(purchasesKey(userId)).catch(() => null);
  return (kept ?? []).filter(({ proof, startedAt }) => proof.key !== null || Date.now() - startedAt < DAY);
}

let lastChange: Promise<unknown> = Promise.resolve();

/** The unfinished purchases of each user, oldest first. They survive a restart wherever the device allows it. */
export const keptPurchases = {
  async of<Purchase>(userId: number, wanted: PurchaseKind): Promise<KeptPurchase<Purchase>[]> {
    return (await read(userId)).filter(({ kind }) => kind === wanted) as KeptPurchase<Purchase>[];
  },

  /** Changes follow each other, because each one writes the whole list. */
  change(userId: number, update: (kept: KeptPurchase[]) => KeptPurchase[]): Promise<void> {
    const change = lastChange.then(async () =>
      storage.keepValue(purchasesKey(userId), update(await read(userId))),
    );
    lastChange = change;
    return change;
  },

  keep(userId: number, purchase: KeptPurchase): Promise<void> {
    return keptPurchases.change(userId, (kept) => [...kept.filter(({ id }) => id !== purchase.id), purchase]);
  },

  forget(userId: number, purchase: KeptPurchase): Promise<void> {
    return keptPurchases.change(userId, (kept) => kept.filter(({ id }) => id !== purchase.id));
  },
};

export const isSameThing = (one: Subject, other: Subject) =>
  JSON.stringify(one.id) === JSON.stringify(other.id);
