import { translate } from '@/core/i18n/translate';
import { ringgit } from '@/core/utils/money';
import { send } from '../buying/sendPurchase';
import type { Sending } from '../buying/types';
import type { AnyPurchase } from '../purchaseKinds';
import { tellCustomer } from '../questions/tellCustomer';
import { isApproved, isMadeOnce, isSameThing, type KeptPurchase, keptPurchases } from './keptPurchases';
import { verify } from './lookAt';

/**
 * After the purchase of something that can be bought only once: sends what was paid for it besides. The backend
 * then returns that money, and an alert tells the customer. What a bank was paid is in the wallet already.
 */
export async function refundDoubles<Purchase extends AnyPurchase>(
  sending: Sending<Purchase>,
  { subject, kind }: KeptPurchase<Purchase>,
): Promise<void> {
  if (!subject.isUnique) return;
  for (const other of await keptPurchases.of<Purchase>(sending.user.id, kind)) {
    const { key } = other.proof;
    if (!isSameThing(other.subject, subject)) continue;
    const values = { words: subject.words, amount: ringgit(other.amount) };
    if (isMadeOnce(other) && isApproved(other)) {
      await keptPurchases.forget(sending.user.id, other);
      tellCustomer(translate('payments.refunded.doubleAtBank', values));
    }
    if (key === null) continue;
    if (!other.proof.isReported && (await verify(key)).state !== 'paid') continue;
    const ending = await send(sending, other);
    // The backend's own message reads as if nothing was bought.
    if (ending.end === 'refunded' || (ending.end === 'bought' && ending.refund)) {
      tellCustomer(translate('payments.refunded.double', values));
    }
  }
}
