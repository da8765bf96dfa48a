import { keptPurchases } from './keptPurchases';
import type { Body } from './purchaseKinds';
import type { Ending, Press } from './runPayment';
import { findBought } from './settlePurchases';

/** A purchase that the customer pays at a bank right now. Its checkout has closed by then. */
type BankPurchase = {
  /** Whether the backend has made it. */
  isBought(): Promise<boolean>;
  /** The bank has the money, so that the next press on the checkout's button means another purchase. */
  end(): Promise<void>;
};

/** By the number that identifies it at the bank. */
export const bankPurchases = new Map<string, BankPurchase>();

export function noteAtBank<Purchase extends Body>(
  { kept, bankSelection }: Extract<Ending<Purchase>, { end: 'atBank' }>,
  { sale, user }: Press<Purchase>,
): void {
  bankPurchases.set(bankSelection.sellerOrderNo, {
    isBought: async () => (await findBought(sale, kept)) !== undefined,
    end: () => keptPurchases.forget(user.id, kept),
  });
}
