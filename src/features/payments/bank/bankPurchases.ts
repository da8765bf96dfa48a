import { reportError } from '../buying/reportError';
import type { CheckoutPress, Ending } from '../buying/types';
import { keptPurchases, MINUTE } from '../earlier/keptPurchases';
import { lookAt } from '../earlier/lookAt';
import { refundDoubles } from '../earlier/refundDoubles';
import { settleSilently } from '../earlier/settleSilently';
import { type AnyPurchase, rulesOf } from '../purchaseKinds';
import { missingText } from '../questions/missingText';
import { tellBought } from '../questions/tellBought';
import { isTooLate } from '../Sale';
import type { Outcome } from './outcomeOf';

/** What the customer pays at a bank right now. Its checkout has closed. */
type BankPurchase = {
  /** Call it when the customer goes to the bank: from then on they may have paid. */
  send(): Promise<void>;
  /** Takes the bank's answer. */
  note(outcome: Outcome): Promise<void>;
  /** Whether the backend has made the purchase. Without a receipt, an alert tells it. */
  settle(hasReceipt: boolean): Promise<boolean>;
  /** For a receipt that shows that nothing was made. Home then need not tell it. */
  missingText: string;
  noteAsMissing(): void;
  /** Whether the customer should look at it again: its time has passed, or its price may have changed. */
  isOutdated(): boolean;
};

/** By the number that identifies the payment at the bank. */
export const bankPurchases = new Map<string, BankPurchase>();

export function noteAtBank<Purchase extends AnyPurchase>(
  { kept, bankSelection }: Extract<Ending<Purchase>, { end: 'atBank' }>,
  press: CheckoutPress<Purchase>,
): void {
  const { user, sale } = press;
  const { id } = kept;
  let banks = 0;

  const change = (proof: { isPending?: boolean }) =>
    keptPurchases.change(user.id, (all) =>
      all.map((other) =>
        other.id === id && other.proof.key === null
          ? { ...other, proof: { ...other.proof, sentAt: Date.now(), ...proof } }
          : other,
      ),
    );

  bankPurchases.set(bankSelection.sellerOrderNo, {
    send() {
      banks += 1;
      return change({});
    },
    async note(outcome) {
      if (outcome !== 'refused') return change({ isPending: outcome === 'pending' });
      // A bank that the customer has left before may still approve it.
      if (banks <= 1) await keptPurchases.forget(user.id, kept);
    },
    async settle(hasReceipt) {
      const open = await keptPurchases.of<Purchase>(user.id, sale.kind);
      const found = (await lookAt(sale, open)).find((one) => one.kept.id === id);
      // What can be bought only once may have been bought another way meanwhile.
      if (found?.madeAs === undefined || !(await keptPurchases.has(user.id, kept))) return false;
      await settleSilently(press, found);
      if (!hasReceipt) tellBought({ kept });
      refundDoubles(press, found.kept);
      return true;
    },
    missingText: missingText(kept),
    noteAsMissing() {
      keptPurchases.noteAsMissing(user.id, kept).catch(reportError);
    },
    isOutdated() {
      const mayCostMore = !rulesOf(sale.kind).hasFixedPrice && Date.now() - kept.startedAt >= 10 * MINUTE;
      return mayCostMore || isTooLate(sale, kept.purchase);
    },
  });
}
