import { apiEndpoints } from '@/core/api/endpoints';
import { Refusal } from '@/core/api/Refusal';
import { DAY, HOUR, isSameThing, type KeptPurchase, keptPurchases } from './keptPurchases';
import type { Body } from './purchaseKinds';
import { complete, send } from './sendPurchase';
import type { CheckoutPress, Ending } from './types';

/** What the backend says about a payment by card, Google Pay or Apple Pay. */
type Verdict = 'made' | 'paid' | 'unpaid' | 'silent';

/** `madeAs` is the id of what was bought with it. */
type Verification = { verdict: Verdict; madeAs?: number };

export type Question = {
  amount: number;
  words: string;
  /** Whether the customer has certainly paid. */
  isCertain: boolean;
};

/** Null when the customer has just closed the question. */
export type Answer = 'finish' | 'payAgain' | null;

/** What a press does about an earlier purchase, or null when it just goes on. */
export function nextStep(
  { proof, startedAt }: Pick<KeptPurchase, 'startedAt'> & { proof: { isReported: boolean } },
  verdict: Verdict,
  { isSame, now }: { isSame: boolean; now: number },
): 'finish' | 'forget' | 'ask' | null {
  const age = now - startedAt;
  if (verdict === 'made') return isSame && age < DAY ? 'finish' : 'forget';
  if (verdict !== 'unpaid') return 'ask';
  // An approval in a bank's app may still come.
  if (age >= HOUR) return 'forget';
  // Finishing it brings the refund to light.
  return proof.isReported ? 'ask' : null;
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
    const { proof, amount } = kept;
    const verification = verifications[index];
    if (proof.key === null || !verification) continue;
    const { verdict, madeAs } = verification;
    if (!press.isInFront()) return { end: 'left' };
    const step = nextStep({ ...kept, proof }, verdict, {
      isSame: isSameThing(kept.subject, subject),
      now: Date.now(),
    });
    if (step === 'forget') await keptPurchases.forget(user.id, kept, madeAs);
    if (step === 'finish') {
      const ending = await send(press, kept);
      if (!(await isOver(press, ending))) return ending;
    }
    if (step !== 'ask') continue;
    const isCertain = verdict !== 'silent' || proof.isReported;
    const answer = await ask({ amount, words: kept.subject.words, isCertain });
    if (answer === 'finish') return send(press, kept);
    if (answer === null) return { end: 'left' };
  }

  // Read anew: the first round may have told the others what is not theirs.
  const searched = await keptPurchases.of<Purchase>(user.id, press.sale.kind);
  for (const [index, kept] of searched.entries()) {
    if (kept.proof.key !== null || !isSameThing(kept.subject, subject)) continue;
    try {
      const id = await findBought(press.sale, kept, searched.slice(index + 1));
      if (id !== undefined) return await complete(press, kept, id);
    } catch (failure) {
      return { end: 'failed', step: 'preparation', failure };
    }
  }
  return null;
}

/** When nobody can tell, the purchase counts as the one that the customer wants now. */
async function isOver<Purchase extends Body>(
  { sale, subject }: CheckoutPress<Purchase>,
  ending: Ending<Purchase>,
): Promise<boolean> {
  if (subject.isUnique || ending.end !== 'bought' || ending.id === undefined) return false;
  return (await sale.search.hasEnded?.(ending.id).catch(() => false)) ?? false;
}

/**
 * The id of a purchase whose answer got lost, if it was made. What is new since one of the `later` purchases
 * belongs to that one.
 */
export async function findBought<Purchase extends Body>(
  { search }: CheckoutPress<Purchase>['sale'],
  kept: KeptPurchase<Purchase>,
  later: KeptPurchase<Purchase>[] = [],
): Promise<number | undefined> {
  const listNew = async ({ purchase, proof }: KeptPurchase<Purchase>) => {
    const before = proof.key === null ? proof.boughtBefore : [];
    return (await search.list(purchase)).filter((id) => !before.includes(id));
  };
  // Only these know what was there before them.
  const dated = later.filter(({ proof }) => proof.key === null);
  const others = (await Promise.all(dated.map(listNew))).flat();
  for (const id of await listNew(kept)) {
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
    return { verdict: failure instanceof Refusal && failure.reply.status ? 'unpaid' : 'silent' };
  }
}
