import { translate } from '@/core/i18n/translate';
import { ringgit } from '@/core/utils/money';
import { send } from '../buying/sendPurchase';
import type { Sending } from '../buying/types';
import type { AnyPurchase } from '../purchaseKinds';
import { tellBought } from '../questions/tellBought';
import { tellCustomer } from '../questions/tellCustomer';
import { isApproved, isMadeOnce, isSameThing, type KeptPurchase, keptPurchases } from './keptPurchases';
import { verify } from './lookAt';

/**
 * After the purchase of something that can be bought only once: sends what was paid for it besides. The backend
 * then returns that money, and an alert tells the customer. What a bank was paid is in the wallet already.
 */
export async function refundDoubles<Purchase extends AnyPurchase>(
  sending: Sending<Purchase>,
  bought: KeptPurchase<Purchase>,
): Promise<void> {
  const { subject, kind, purchase } = bought;
  if (!subject.isUnique) return;
  // Another phone has ordered it.
  if (isApproved(bought) && (await sending.sale.isDueInCash?.(purchase))) tellAtBank(bought);
  for (const other of await keptPurchases.of<Purchase>(sending.user.id, kind)) {
    const { key } = other.proof;
    if (!isSameThing(other.subject, subject)) continue;
    if (isMadeOnce(other) && isApproved(other)) {
      await keptPurchases.forget(sending.user.id, other);
      tellAtBank(other);
    }
    if (key === null) continue;
    if (!other.proof.isReported && (await verify(key)).state !== 'paid') continue;
    await keptPurchases.noteAsPaid(sending.user.id, other);
    const ending = await send(sending, other);
    // The backend's own message reads as if nothing was bought.
    if (ending.end === 'refunded' || (ending.end === 'bought' && ending.refund)) {
      tellCustomer(translate('payments.refunded.double', valuesOf(other)));
    } else if (ending.end === 'bought') {
      tellBought(ending);
    }
  }
}

const valuesOf = ({ subject: { words }, amount }: KeptPurchase) => ({ words, amount: ringgit(amount) });

const tellAtBank = (paid: KeptPurchase) =>
  tellCustomer(translate('payments.refunded.doubleAtBank', valuesOf(paid)));
