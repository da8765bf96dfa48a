import { Refusal } from '@/core/api/Refusal';
import { translate } from '@/core/i18n/translate';
import { isSignedIn } from '@/core/store/currentUser';
import {
  isApproved,
  isMadeOnce,
  isSameThing,
  type KeptPurchase,
  keptPurchases,
} from '../earlier/keptPurchases';
import { lookAt } from '../earlier/lookAt';
import type { AnyPurchase } from '../purchaseKinds';
import type { Bought, Sale } from '../Sale';
import { refundedPurchases } from './refundedPurchases';
import type { BoughtEnding, Ending, Sending } from './types';
import { untilActive } from './untilActive';

/**
 * Sends a purchase, also one that was paid earlier: for the same key, the backend repeats its first answer. The
 * purchase stays kept until its final answer.
 */
export async function send<Purchase extends AnyPurchase>(
  sending: Sending<Purchase>,
  kept: KeptPurchase<Purchase>,
): Promise<Ending<Purchase>> {
  const { user, sale } = sending;
  if (!isSignedIn(user.id)) return { end: 'left' };
  try {
    const { data } = await sale.request(kept.purchase);
    return await complete(sending, kept, data?.id ?? data?.parcelId, { refund: refundIn(data) });
  } catch (failure) {
    if (!isRefusal(failure)) return { end: 'unanswered', kept, failure };
    // The phone may end the app before the customer is back to read of it. Then Home must still know.
    await untilActive();
    const refund = refundIn(failure.reply.data, failure.message);
    if (refund !== undefined || kept.proof.key === null) await keptPurchases.forget(user.id, kept);
    if (refund === undefined) return { end: 'refused', kept, failure };
    refundedPurchases.note(user.id, kept, refund);
    return { end: 'refunded', kept, message: refund };
  }
}

/**
 * Forgets a purchase that was made. Earlier tries to buy the same thing stay: they may have been paid too, or still
 * arrive. What the backend makes only once has arrived now.
 */
export async function complete<Purchase extends AnyPurchase>(
  sending: Sending<Purchase>,
  kept: KeptPurchase<Purchase>,
  id: number | undefined,
  news: Pick<BoughtEnding<Purchase>, 'refund' | 'isOver'> = {},
): Promise<BoughtEnding<Purchase>> {
  const { user, sale } = sending;
  const isOther = (other: KeptPurchase) =>
    other.id !== kept.id && other.kind === kept.kind && isSameThing(other.subject, kept.subject);
  const isLost = ({ proof }: KeptPurchase) => proof.key === null;

  refundedPurchases.forget(user.id, kept.kind);
  const open = await keptPurchases.of<Purchase>(user.id, kept.kind);
  // Not every answer names what was made, and a search must not take it for another purchase.
  const isSearched = open.some((other) => other.id !== kept.id && isLost(other));
  const madeAs = id ?? (isSearched ? await findId(sale, kept) : undefined);
  await keptPurchases.forget(user.id, kept, madeAs);
  await keptPurchases.change(user.id, (all) =>
    all.flatMap((other) => {
      if (!isOther(other)) return other;
      // Without an id, a search for another try would take this purchase for its own.
      const isOver = isLost(other) && (madeAs === undefined || (isMadeOnce(other) && !isApproved(other)));
      return isOver ? [] : { ...other, isBoughtAgain: true };
    }),
  );
  return { end: 'bought', kept, id, ...news };
}

async function findId<Purchase extends AnyPurchase>(sale: Sale<Purchase>, kept: KeptPurchase<Purchase>) {
  const [{ madeAs }] = await lookAt(sale, [kept]);
  return madeAs;
}

/**
 * Only a reply with a `status` says that nothing was made. After an empty reply, an HTTP error or a lost
 * connection nobody knows.
 */
const isRefusal = (failure: unknown): failure is Refusal =>
  failure instanceof Refusal && Boolean(failure.reply.status);

/** The backend's message when it has refunded the payment. */
function refundIn(data: unknown, otherwise = translate('payments.refunded.message')): string | undefined {
  const { code, message } = (data ?? {}) as Bought;
  return code === 'REFUND_COMPLETED' ? message || otherwise : undefined;
}
