import { storage } from '@/core/platform/storage';

/** What can be bought. A payment buys only what it was made for. */
export type PurchaseKind = 'food' | 'parcel' | 'booking' | 'assistedShopping' | 'bill' | 'topup';

/** Paid, but the backend has not said yet what became of it. The purchase holds the payment's key. */
export type UnfinishedPurchase<Purchase = unknown> = { amount: number; purchase: Purchase };

/** For as long as the app runs, also when the device cannot store them. */
const kept = new Map<string, UnfinishedPurchase>();

/** One for each user and kind, since the next press on that checkout asks about it. */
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
