import { apiEndpoints } from '@/core/api/endpoints';
import { Refusal } from '@/core/api/Refusal';
import { DAY, HOUR, isSameThing, type KeptPurchase, keptPurchases, type Subject } from './keptPurchases';
import type { Body, PurchaseKind } from './purchaseKinds';
import { complete, send } from './sendPurchase';
import type { CheckoutPress, Ending, Sale, Sending } from './types';

/** What the backend says about a payment by card, Google Pay or Apple Pay. */
type Verdict = 'made' | 'paid' | 'unpaid' | 'refused' | 'silent';

/** `madeAs` is the id of what was bought with it. */
type Verification = { verdict: Verdict; madeAs?: number };

export type Question = Pick<KeptPurchase, 'amount' | 'subject' | 'isBoughtAgain' | 'isRetried'> & {
  /** Whether the customer has certainly paid. */
  isCertain: boolean;
  /** Whether the customer is about to buy something else. */
  isOther?: boolean;
};

/** Null when the customer has just closed the question. */
export type Answer = 'finish' | 'payAgain' | null;

/** What a press does about an earlier purchase, or null when it just goes on. */
export function nextStep(
  { proof, startedAt }: Pick<KeptPurchase, 'startedAt'> & { proof: { isReported: boolean } },
  verdict: Verdict,
  { isUnique, now }: { isUnique: boolean; now: number },
): 'finish' | 'forget' | 'ask' | null {
  const age = now - startedAt;
  if (verdict === 'made') return isUnique || age < DAY ? 'finish' : 'forget';
  if (verdict === 'paid' || verdict === 'silent') return 'ask';
  // An approval in a bank's app may still come. A refusal does not tell whether the payment is unknown.
  if (age >= (verdict === 'refused' ? DAY : HOUR)) return 'forget';
  // Finishing it brings the refund to light.
  return proof.isReported || age >= HOUR ? 'ask' : null;
}

/**
 * Comes before every payment, so that nobody pays twice unasked. `open` are the earlier purchases of this kind.
 * Resolves with the ending of an earlier purchase, or with null when the customer may buy now.
 */
export async function settlePurchases<Purchase extends Body>(
  press: CheckoutPress<Purchase>,
  open: KeptPurchase<Purchase>[],
  ask: (question: Question) => Promise<Answer>,
): Promise<Ending<Purchase> | null> {
  const { user, subject } = press;
  const verifications = await Promise.all(open.map(({ proof }) => proof.key !== null && verify(proof.key)));

  for (const [index, kept] of open.entries()) {
    const { proof } = kept;
    const verification = verifications[index];
    if (proof.key === null || !verification) continue;
    const { verdict, madeAs } = verification;
    if (!press.isInFront()) return { end: 'left' };
    const isUnique = kept.subject.isUnique ?? false;
    const step = nextStep({ ...kept, proof }, verdict, { isUnique, now: Date.now() });
    if (step === 'forget') await keptPurchases.forget(user.id, kept, madeAs);
    if (step === 'finish') {
      const isSame = isSameThing(kept.subject, subject);
      const ending = isSame ? await send(press, kept) : await complete(press, kept, madeAs);
      const isOver = !(isSame && isUnique) && (await hasEnded(press, ending));
      if (!isOver) return ending;
      // Nobody needs to hear of it now, but an offer must still be marked as booked.
      await press.sale.onBought?.(kept.purchase, madeAs);
    }
    if (step !== 'ask') continue;
    const isCertain = verdict === 'paid' || proof.isReported;
    const answer = await ask({ ...kept, isCertain, isOther: !isSameThing(kept.subject, subject) });
    // The customer wants it now.
    if (answer === 'finish') return finish(press, { ...kept, startedAt: Date.now() });
    if (answer === null) return { end: 'left' };
  }

  try {
    // A cart or an offer is looked for when it is pressed itself: until then it may be gone.
    return await findLost(press, press.sale.kind, (other) => !other.isUnique || isSameThing(other, subject));
  } catch (failure) {
    return { end: 'failed', step: 'preparation', failure };
  }
}

/**
 * Sends what was paid earlier. What can be bought only once may have been bought another way since: then that
 * counts, and `returnDoubles` brings this money back.
 */
export async function finish<Purchase extends Body>(
  sending: Sending<Purchase>,
  paid: KeptPurchase<Purchase>,
): Promise<Ending<Purchase>> {
  const kept = { ...paid, isRetried: true };
  if (kept.subject.isUnique) {
    try {
      const other = await findLost(sending, kept.kind, (subject) => isSameThing(subject, kept.subject));
      if (other) return other;
    } catch (failure) {
      return { end: 'unanswered', kept, failure };
    }
  }
  return send(sending, kept);
}

/** Looks for purchases by cash, wallet or bank whose answer got lost. Resolves with the first that was made. */
async function findLost<Purchase extends Body>(
  sending: Sending<Purchase>,
  kind: PurchaseKind,
  isWanted: (subject: Subject) => boolean,
): Promise<Ending<Purchase> | null> {
  const { user, sale } = sending;
  const open = await keptPurchases.of<Purchase>(user.id, kind);
  for (const [index, kept] of open.entries()) {
    if (!sale.search || kept.proof.key !== null || !isWanted(kept.subject)) continue;
    const id = await findBought(sale.search, kept, open.slice(index + 1));
    if (id !== undefined) return complete(sending, kept, id);
  }
  return null;
}

/** Who buys the same thing again then wants another one. When nobody can tell, it has not ended. */
async function hasEnded<Purchase extends Body>(
  { sale }: CheckoutPress<Purchase>,
  ending: Ending<Purchase>,
): Promise<boolean> {
  if (ending.end !== 'bought' || ending.id === undefined) return false;
  return (await sale.search.hasEnded?.(ending.id).catch(() => false)) ?? false;
}

/**
 * The id of a purchase whose answer got lost, if it was made. What is new since one of the `later` purchases
 * belongs to that one.
 */
export async function findBought<Purchase extends Body>(
  search: Sale<Purchase>['search'],
  kept: KeptPurchase<Purchase>,
  later: KeptPurchase<Purchase>[] = [],
): Promise<number | undefined> {
  const listNew = async ({ purchase, proof }: KeptPurchase<Purchase>) => {
    const before = proof.key === null ? proof.boughtBefore : [];
    return (await search.list(purchase)).filter((id) => !before.includes(id));
  };
  const found = await listNew(kept);
  if (found.length === 0) return undefined;
  // Only these know what was there before them.
  const dated = later.filter(({ proof }) => proof.key === null);
  const others = (await Promise.all(dated.map(listNew))).flat();
  for (const id of found) {
    if (others.includes(id)) continue;
    if (!search.isSame || (await search.isSame(id, kept.purchase))) return id;
  }
  return undefined;
}

export async function verify(key: string): Promise<Verification> {
  try {
    const payment = await apiEndpoints.order.checkIsPaymentVerified(key);
    if (!payment) return { verdict: 'silent' };
    if (!payment.isVerified) return { verdict: 'unpaid' };
    return payment.orderId ? { verdict: 'made', madeAs: payment.orderId } : { verdict: 'paid' };
  } catch (failure) {
    return { verdict: failure instanceof Refusal && failure.reply.status ? 'refused' : 'silent' };
  }
}
