import { keptPurchases } from './keptPurchases';
import type { Body } from './purchaseKinds';
import { returnDoubles } from './returnDoubles';
import { complete } from './sendPurchase';
import { findBought } from './settlePurchases';
import { tellBought } from './tellBought';
import type { CheckoutPress, Ending } from './types';

/**
 * What the customer pays at a bank right now, by the number that identifies it there. The function tells whether the
 * backend has made the purchase, whose checkout has closed by then. `isPaid` is false while the bank has not answered.
 */
export const bankPurchases = new Map<string, (isPaid: boolean) => Promise<boolean>>();

export function noteAtBank<Purchase extends Body>(
  { kept, bankSelection }: Extract<Ending<Purchase>, { end: 'atBank' }>,
  press: CheckoutPress<Purchase>,
): void {
  const { user, sale } = press;
  bankPurchases.set(bankSelection.sellerOrderNo, async (isPaid) => {
    if (kept.subject.isUnique) {
      // It is no longer kept when the same thing was bought another way meanwhile.
      const open = await keptPurchases.all(user.id);
      if (!open.some(({ id }) => id === kept.id)) return false;
    } else if (isPaid) {
      // The next press on the checkout's button means another purchase.
      await complete(press, kept, undefined);
    }
    const id = await findBought(sale.search, kept);
    if (id === undefined) return false;
    await complete(press, kept, id);
    await sale.onBought?.(kept.purchase, id);
    // Without the bank's answer there is no receipt.
    if (!isPaid) tellBought(kept);
    returnDoubles(press, kept);
    return true;
  });
}
