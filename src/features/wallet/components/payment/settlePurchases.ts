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
import type { Body, PurchaseKind } from './purchaseKinds';
import { returnDoubles } from './returnDoubles';
import { complete, send } from './sendPurchase';
import type { CheckoutPress, Ending, Questions, Sending } from './types';

/** What a press does about an earlier purchase, or null when it just goes on. */
export function nextStep(
  { proof, startedAt }: Pick<KeptPurchase, 'startedAt'> & { proof: { isReported: boolean } },
  verdict: Fate['verdict'],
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

/** Whether money that is paid for this can only come back: it has been bought another way since. */
export const isDouble = ({ subject, isBoughtAgain }: KeptPurchase) =>
  Boolean(subject.isUnique && isBoughtAgain);

/**
 * Comes before every payment, so that nobody pays twice unasked. `open` are the earlier purchases of this kind.
 * Resolves with the ending of an earlier purchase, or with null when the customer may buy now.
 */
export async function settlePurchases<Purchase extends Body>(
  press: CheckoutPress<Purchase>,
  open: KeptPurchase<Purchase>[],
  questions: Pick<Questions, 'aboutPaid' | 'toOrderAgain'>,
): Promise<Ending<Purchase> | null> {
  const { user, subject, sale } = press;
  const fates = await Promise.all(open.map((kept) => kept.proof.key !== null && lookUp(sale, kept)));

  for (const [index, kept] of open.entries()) {
    const { proof } = kept;
    const fate = fates[index];
    if (proof.key === null || !fate) continue;
    const { verdict, madeAs } = fate;
    if (!press.isInFront()) return { end: 'left' };
    const isUnique = kept.subject.isUnique ?? false;
    const step = nextStep({ ...kept, proof }, verdict, { isUnique, now: Date.now() });
    if (step === 'forget') await keptPurchases.forget(user.id, kept, madeAs);
    if (step === 'finish') {
      const ending = await complete(press, kept, madeAs);
      const isOver = !(isUnique && isSameThing(kept.subject, subject)) && (await hasEnded(press, ending));
      if (!isOver) return ending;
      // Nobody needs to hear of it now, but an offer must still be marked as booked.
      await sale.onBought?.(kept.purchase, madeAs);
    }
    if (step !== 'ask') continue;
    if (isDouble(kept)) {
      await returnDoubles(press, kept);
      continue;
    }
    const isCertain = verdict === 'paid' || proof.isReported;
    const answer = await questions.aboutPaid({ ...kept, isCertain, wanted: subject });
    if (answer === 'finish') return finish(press, kept);
    if (answer === null) return { end: 'stopped' };
  }

  try {
    // A cart or an offer is looked for when it is pressed itself: until then it may be gone.
    const found = await findLost(press, sale.kind, (other) => !other.isUnique || isSameThing(other, subject));
    if (found) return found;
  } catch (failure) {
    return { end: 'failed', step: 'preparation', failure };
  }
  if (!press.isInFront()) return { end: 'left' };
  const mayArrive = open.some((kept) => isSameThing(kept.subject, subject) && mayStillArrive(kept));
  return mayArrive && !(await questions.toOrderAgain()) ? { end: 'stopped' } : null;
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
    if (kept.proof.key !== null || !isWanted(kept.subject)) continue;
    const { madeAs } = await lookUp(sale, kept, open.slice(index + 1));
    if (madeAs !== undefined) return complete(sending, kept, madeAs);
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
