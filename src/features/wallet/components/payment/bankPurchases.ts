import { keptPurchases } from './keptPurchases';
import type { Body } from './purchaseKinds';
import { returnDoubles } from './returnDoubles';
import { complete } from './sendPurchase';
import { findBought } from './settlePurchases';
import type { CheckoutPress, Ending } from './types';

/** A purchase that the customer pays at a bank right now. Its checkout has closed by then. */
type BankPurchase = {
  /** Whether the backend has made it. If so, other payments for it are returned. */
  isBought(): Promise<boolean>;
  /** The bank has the money, so that the next press on the checkout's button means another purchase. */
  end(): Promise<void>;
};

/** By the number that identifies it at the bank. */
export const bankPurchases = new Map<string, BankPurchase>();

export function noteAtBank<Purchase extends Body>(
  { kept, bankSelection }: Extract<Ending<Purchase>, { end: 'atBank' }>,
  press: CheckoutPress<Purchase>,
): void {
  bankPurchases.set(bankSelection.sellerOrderNo, {
    async isBought() {
      const id = await findBought(press.sale, kept);
      if (id === undefined) return false;
      await complete(press, kept, id);
      returnDoubles(press, kept);
      return true;
    },
    end: () => keptPurchases.forget(press.user.id, kept),
  });
}
