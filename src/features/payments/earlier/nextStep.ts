import { paymentNameIn } from '../purchaseKinds';
import { wasAsked, wasAskedLately } from '../questions/askedPurchases';
import {
  DAY,
  hasSameDetails,
  isApproved,
  isMadeOnce,
  isSameThing,
  type KeptPurchase,
  MINUTE,
  type Subject,
} from './keptPurchases';
import type { Found } from './lookAt';

/**
 * - "tell" that it was made;
 * - "explain" that nothing came of a payment at a bank so far;
 * - "ask" whether to finish what is paid;
 * - "warn" that it may still arrive, and ask whether to go on;
 * - "refund" what was paid twice;
 * - "forget" it without a word;
 * - "block" the press, because nobody knows whether it was made.
 */
export type Step = 'tell' | 'explain' | 'ask' | 'warn' | 'refund' | 'forget' | 'block';

/**
 * All rules for a purchase without a final answer. `pressed` is what the customer is about to buy; on Home there is
 * nothing. Null when nothing needs to be done now.
 */
export function nextStep(found: Found, pressed?: Subject): Step | null {
  const { kept, state } = found;
  const { subject, proof, startedAt } = kept;
  const age = Date.now() - startedAt;
  switch (state) {
    case 'made':
      return 'tell';
    case 'over':
      // A bill that has failed is refunded, and Home tells of that.
      if (!pressed) return kept.kind === 'bill' ? 'forget' : 'tell';
      // Home tells of anything else.
      if (!isSameThing(subject, pressed)) return null;
      // The checkout of what can be bought only once must close.
      return subject.isUnique ? 'tell' : 'forget';
    case 'paid':
      return finishOrRefund(kept, pressed);
    case 'waiting':
    case 'unpaid':
      if (proof.key === null && pressed) return wouldRepeat(kept, pressed) ? 'warn' : null;
      if (proof.key === null) return Date.now() >= missingTime(kept) ? 'explain' : null;
      // The payment sheet has reported it, so it may have been refunded. Finishing it brings that to light.
      if (proof.isReported) return wasAsked(kept) && age >= DAY ? 'forget' : finishOrRefund(kept, pressed);
      // An approval in a bank's app may still come.
      return age >= DAY ? 'forget' : null;
    case 'unknown':
      if (!pressed) return null;
      if (proof.key !== null) return 'ask';
      return isSameThing(subject, pressed) || wouldRepeat(kept, pressed) ? 'block' : null;
  }
}

function finishOrRefund(kept: KeptPurchase, pressed?: Subject): Step | null {
  if (!pressed && wasAskedLately(kept)) return null;
  return isOnlyToRefund(kept) ? 'refund' : 'ask';
}

/** It has been bought another way since. */
const isOnlyToRefund = ({ subject, isBoughtAgain }: KeptPurchase) =>
  Boolean(subject.isUnique && isBoughtAgain);

/** When Home tells that nothing came of a payment at a bank, if it still finds nothing. Infinity if it never does. */
export function missingTime({ proof, isKnownMissing }: KeptPurchase): number {
  if (proof.key !== null || !proof.sentAt || proof.isPending === undefined || isKnownMissing) {
    return Number.POSITIVE_INFINITY;
  }
  return proof.sentAt + (proof.isPending ? 30 : 2) * MINUTE;
}

/**
 * Whether the customer could get twice what they want once, or two things in place of one. The backend may work longer
 * than the app waits.
 */
function wouldRepeat(kept: KeptPurchase, pressed: Subject): boolean {
  const { subject, proof, isBoughtAgain } = kept;
  if (proof.key !== null || !proof.sentAt || isBoughtAgain) return false;
  const { isPending = false, sentAt } = proof;
  const isNew = Date.now() - sentAt < 10 * MINUTE;
  if (!isSameThing(subject, pressed)) {
    // Whoever goes on in spite of it is asked only once.
    return !wasAsked(kept) && (isNew || (isPending && !subject.isUnique));
  }
  if (isPending || (isApproved(kept) && !isMadeOnce(kept))) return true;
  // The backend places a cart once, and takes nothing for a second one. A bank would.
  const isWithBank = paymentNameIn(kept.purchase) === 'razorpay' || pressed.method === 'fpx';
  return isNew && !(isMadeOnce(kept) && hasSameDetails(subject, pressed) && !isWithBank);
}

/** The one thing to do next: what was made comes first, and no question before it is clear what was made. */
export function firstStep<Each extends Found>(
  found: Each[],
  pressed?: Subject,
): (Each & { step: Step }) | undefined {
  const steps = found.flatMap((one) => {
    const step = nextStep(one, pressed);
    return step ? { ...one, step } : [];
  });
  return ORDER.flatMap((wanted) => steps.filter(({ step }) => step === wanted))[0];
}

const ORDER: Step[] = ['tell', 'forget', 'block', 'refund', 'ask', 'warn', 'explain'];
