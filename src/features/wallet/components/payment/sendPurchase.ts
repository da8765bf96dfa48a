import { Refusal } from '@/core/api/Refusal';
import { isSignedIn } from '@/core/store/currentUser';
import type { User } from '@/core/store/records';
import { isSameThing, type KeptPurchase, keptPurchases } from './keptPurchases';
import type { Body } from './purchaseKinds';
import { refundedPurchases } from './refundedPurchases';
import type { Bought, Ending, Sending } from './types';

/**
 * Sends a purchase, also one that was paid earlier: for the same key, the backend repeats its first answer. The
 * purchase stays kept until its final answer.
 */
export async function send<Purchase extends Body>(
  sending: Sending<Purchase>,
  kept: KeptPurchase<Purchase>,
): Promise<Ending<Purchase>> {
  const { user, sale } = sending;
  if (!isSignedIn(user.id)) return { end: 'left' };
  try {
    const { data } = await sale.request(kept.purchase);
    return await complete(sending, kept, data?.id ?? data?.parcelId, refundIn(data));
  } catch (failure) {
    if (!isRefusal(failure)) return { end: 'unanswered', kept, failure };
    const refund = refundIn(failure.reply.data, failure.message);
    if (refund !== undefined || kept.proof.key === null) await keptPurchases.forget(user.id, kept);
    if (refund === undefined) return { end: 'refused', failure };
    refundedPurchases.note(user.id, kept, refund);
    return { end: 'refunded', message: refund };
  }
}

/**
 * Forgets a purchase that was made, and ends all searches for the same thing. What was paid for that by card, Google
 * Pay or Apple Pay stays, and would buy another one.
 */
export async function complete<Purchase>(
  { user }: { user: User },
  kept: KeptPurchase<Purchase>,
  id: number | undefined,
  refund?: string,
): Promise<Ending<Purchase>> {
  refundedPurchases.forget(user.id, kept.kind);
  await keptPurchases.forget(user.id, kept, id);
  await keptPurchases.change(user.id, (all) =>
    all.flatMap((other) => {
      if (other.kind !== kept.kind || !isSameThing(other.subject, kept.subject)) return other;
      return other.proof.key === null ? [] : { ...other, isBoughtAgain: !other.subject.isUnique };
    }),
  );
  return { end: 'bought', kept, id, refund };
}

/**
 * Only a reply with a `status` says that nothing was made. After an empty reply, an HTTP error or a lost
 * connection nobody knows.
 */
const isRefusal = (failure: unknown): failure is Refusal =>
  failure instanceof Refusal && Boolean(failure.reply.status);

/** The backend's message when it has refunded the payment. */
function refundIn(data: unknown, otherwise = 'Your payment has been refunded.'): string | undefined {
  const { code, message } = (data ?? {}) as Bought;
  return code === 'REFUND_COMPLETED' ? message || otherwise : undefined;
}
