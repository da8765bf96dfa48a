import { complete } from '../buying/sendPurchase';
import type { CheckoutPress, Ending } from '../buying/types';
import { type KeptPurchase, keptPurchases } from '../earlier/keptPurchases';
import { lookUp } from '../earlier/lookUp';
import { returnDoubles } from '../earlier/returnDoubles';
import type { AnyPurchase } from '../purchaseKinds';
import { tellBought } from '../questions/tellBought';

/**
 * What the customer pays at a bank right now, by the number that identifies it there. The function tells whether the
 * backend has made the purchase, whose checkout has closed by then. `isPaid` is false while the bank has not answered.
 */
export const bankPurchases = new Map<string, (isPaid: boolean) => Promise<boolean>>();

export function noteAtBank<Purchase extends AnyPurchase>(
  { kept, bankSelection }: Extract<Ending<Purchase>, { end: 'atBank' }>,
  press: CheckoutPress<Purchase>,
): void {
  const { user, sale } = press;
  const isOpen = async () => (await keptPurchases.all(user.id)).some(({ id }) => id === kept.id);
  bankPurchases.set(bankSelection.sellerOrderNo, async (isPaid) => {
    // What can be bought only once may have been bought another way meanwhile.
    if (!(await isOpen())) return false;
    if (isPaid) await noteAsPaid(user.id, kept);
    const { madeAs } = await lookUp(sale, kept);
    if (madeAs === undefined || !(await isOpen())) return false;
    await complete(press, kept, madeAs);
    await sale.onBought?.(kept.purchase, madeAs);
    // Without the bank's answer there is no receipt.
    if (!isPaid) tellBought(kept);
    returnDoubles(press, kept);
    return true;
  });
}

/** Until it is found, a press for the same thing asks first. */
function noteAsPaid(userId: number, { id }: KeptPurchase): Promise<void> {
  return keptPurchases.change(userId, (all) =>
    all.map((other) => {
      const { proof } = other;
      const isNew = other.id === id && proof.key === null && proof.sentAt === undefined;
      return isNew ? { ...other, proof: { ...proof, sentAt: Date.now() } } : other;
    }),
  );
}
