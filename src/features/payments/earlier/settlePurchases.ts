import { complete, send } from '../buying/sendPurchase';
import type { CheckoutPress, Ending, Questions, Sending } from '../buying/types';
import type { AnyPurchase } from '../purchaseKinds';
import type { Sale } from '../Sale';
import {
  DAY,
  HOUR,
  isRefusedTwice,
  isSameThing,
  type KeptPurchase,
  keptPurchases,
  MINUTE,
  type Subject,
} from './keptPurchases';
import { type Fate, lookUp } from './lookUp';
import { returnDoubles } from './returnDoubles';

/** What a press does about an earlier payment, or null when it just goes on. */
export function nextStep(
  { proof, startedAt, subject }: Pick<KeptPurchase, 'startedAt' | 'proof' | 'subject'>,
  verdict: Fate['verdict'],
): 'finish' | 'forget' | 'ask' | null {
  const age = Date.now() - startedAt;
  if (verdict === 'made') return subject.isUnique || age < DAY ? 'finish' : 'forget';
  if (verdict === 'paid' || verdict === 'silent') return 'ask';
  // An approval in a bank's app may still come. A refusal does not tell whether the payment is unknown.
  if (age >= (verdict === 'refused' ? DAY : HOUR)) return 'forget';
  // Finishing it brings the refund to light.
  return isReported(proof) || age >= HOUR ? 'ask' : null;
}

const isReported = (proof: KeptPurchase['proof']) => proof.key !== null && proof.isReported;

/** Whether money that is paid for this can only come back: it has been bought another way since. */
export const isDouble = ({ subject, isBoughtAgain }: KeptPurchase) =>
  Boolean(subject.isUnique && isBoughtAgain);

/**
 * Comes before every payment, so that nobody pays twice unasked. `open` are the earlier purchases of this kind.
 * Resolves with the ending of an earlier purchase, or with null when the customer may buy now.
 */
export async function settlePurchases<Purchase extends AnyPurchase>(
  press: CheckoutPress<Purchase>,
  open: KeptPurchase<Purchase>[],
  questions: Pick<Questions, 'aboutPaid' | 'toOrderAgain'>,
): Promise<Ending<Purchase> | null> {
  const { subject } = press;
  const settled = await settlePaid(press, open, questions);
  if (settled) return settled;
  try {
    // A cart or an offer is looked for when it is pressed itself: until then it may be gone.
    const found = await findLost(press, (other) => !other.isUnique || isSameThing(other, subject));
    if (found) return found;
  } catch (failure) {
    return { end: 'failed', step: 'preparation', failure };
  }
  if (!press.isInFront()) return { end: 'left' };
  const mayArrive = open.some((kept) => isSameThing(kept.subject, subject) && mayStillArrive(kept));
  return mayArrive && !(await questions.toOrderAgain()) ? { end: 'stopped' } : null;
}

/** Deals with what was paid by card, Google Pay or Apple Pay. */
async function settlePaid<Purchase extends AnyPurchase>(
  press: CheckoutPress<Purchase>,
  open: KeptPurchase<Purchase>[],
  questions: Pick<Questions, 'aboutPaid'>,
): Promise<Ending<Purchase> | null> {
  const { user, subject, sale } = press;
  const paidFirst = open.filter(({ proof }) => proof.key !== null);
  const fates = await Promise.all(paidFirst.map((kept) => lookUp(sale, kept)));
  for (const [index, kept] of paidFirst.entries()) {
    const { verdict, madeAs } = fates[index];
    if (!press.isInFront()) return { end: 'left' };
    const step = nextStep(kept, verdict);
    if (step === 'forget') await keptPurchases.forget(user.id, kept, madeAs);
    if (step === 'finish') {
      const ending = await complete(press, kept, madeAs);
      const isOnlyOne = kept.subject.isUnique && isSameThing(kept.subject, subject);
      if (isOnlyOne || !(await hasEnded(sale, madeAs))) return ending;
      // Nobody needs to hear of it now, but an offer must still be marked as booked.
      await sale.onBought?.(kept.purchase, madeAs);
    }
    if (step !== 'ask') continue;
    if (isDouble(kept)) {
      await returnDoubles(press, kept);
      continue;
    }
    const isCertain = verdict === 'paid' || isReported(kept.proof);
    const answer = await questions.aboutPaid({ ...kept, isCertain, wanted: subject });
    if (answer === 'finish') return finish(press, kept);
    if (answer === null) return { end: 'stopped' };
  }
  return null;
}

/** Whether a purchase is over, so that the customer wants another one now. When nobody can tell, it is not. */
async function hasEnded<Purchase extends AnyPurchase>(
  { search }: Sale<Purchase>,
  id: number | undefined,
): Promise<boolean> {
  if (id === undefined) return false;
  return (await search.hasEnded?.(id).catch(() => false)) ?? false;
}

/** The backend may work longer than the app waits for its answer. */
function mayStillArrive(kept: KeptPurchase): boolean {
  const { proof, isBoughtAgain } = kept;
  if (proof.key !== null || proof.sentAt === undefined || isRefusedTwice(kept) || isBoughtAgain) return false;
  return Date.now() - proof.sentAt < 10 * MINUTE;
}

/**
 * Sends what was paid earlier. What can be bought only once may have been bought another way since: then that
 * counts, and `returnDoubles` brings this money back.
 */
export async function finish<Purchase extends AnyPurchase>(
  sending: Sending<Purchase>,
  paid: KeptPurchase<Purchase>,
): Promise<Ending<Purchase>> {
  const kept = { ...paid, isRetried: true };
  if (kept.subject.isUnique) {
    try {
      const other = await findLost(sending, (subject) => isSameThing(subject, kept.subject));
      if (other) return other;
    } catch (failure) {
      return { end: 'unanswered', kept, failure };
    }
  }
  return send(sending, kept);
}

/** Looks for purchases by cash, wallet or bank whose answer got lost. Resolves with the first that was made. */
async function findLost<Purchase extends AnyPurchase>(
  sending: Sending<Purchase>,
  isWanted: (subject: Subject) => boolean,
): Promise<Ending<Purchase> | null> {
  const { user, sale } = sending;
  const open = await keptPurchases.of<Purchase>(user.id, sale.kind);
  for (const [index, kept] of open.entries()) {
    if (kept.proof.key !== null || !isWanted(kept.subject)) continue;
    const { madeAs } = await lookUp(sale, kept, open.slice(index + 1));
    if (madeAs !== undefined) return complete(sending, kept, madeAs);
  }
  return null;
}
