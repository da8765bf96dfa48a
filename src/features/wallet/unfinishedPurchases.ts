import { storage } from '@/core/platform/storage';

/** What can be bought. An unfinished payment can only finish a purchase of its own kind. */
export type PurchaseKind = 'food' | 'parcel' | 'booking' | 'assistedShopping' | 'bill' | 'topup';

/** A paid purchase without a final answer from the backend. It contains the payment's key. */
export type UnfinishedPurchase<Purchase = unknown> = { amount: number; purchase: Purchase };

/** A copy in memory, in case the device cannot store them. */
const kept = new Map<string, UnfinishedPurchase>();

/** One per user and kind: the next press on that checkout's button asks about it. */
const keyOf = (userId: number, kind: PurchaseKind) => `unfinishedPurchase.${userId}.${kind}`;

export const unfinishedPurchases = {
  async keep(userId: number, kind: PurchaseKind, unfinished: UnfinishedPurchase): Promise<void> {
    const key = keyOf(userId, kind);
    kept.set(key, unfinished);
    await storage.setValue(key, unfinished).catch(() => {});
  },

  async find<Purchase>(userId: number, kind: PurchaseKind): Promise<UnfinishedPurchase<Purchase> | null> {
    const key = keyOf(userId, kind);
    const unfinished = kept.get(key) ?? (await storage.getValue(key).catch(() => null));
    return unfinished as UnfinishedPurchase<Purchase> | null;
  },

  async forget(userId: number, kind: PurchaseKind): Promise<void> {
    const key = keyOf(userId, kind);
    kept.delete(key);
    await storage.removeItem(key).catch(() => {});
  },
};
