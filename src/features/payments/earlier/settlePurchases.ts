import { complete, send } from '../buying/sendPurchase';
import type { CheckoutPress, Ending, Questions, Sending } from '../buying/types';
import type { AnyPurchase } from '../purchaseKinds';
import { noteAsAsked } from '../questions/askedPurchases';
import { isTooLate } from '../Sale';
import { isSameThing, type KeptPurchase, keptPurchases } from './keptPurchases';
import { lookAt } from './lookAt';
import { firstStep, nextStep } from './nextStep';
import { refundDoubles } from './refundDoubles';
import { settleSilently } from './settleSilently';

/**
 * Comes before every payment, so that nobody pays twice unasked. Resolves with the ending of an earlier purchase, or
 * with null when the customer may buy now.
 */
export async function settlePurchases<Purchase extends AnyPurchase>(
  press: CheckoutPress<Purchase>,
  questions: Pick<Questions, 'aboutPaid' | 'toOrderAgain'>,
): Promise<Ending<Purchase> | null> {
  const { user, sale, subject } = press;
  const settled = new Set<number>();
  // Each answer may take the customer minutes, so everything is looked at again after it.
  while (true) {
    const open = await keptPurchases.of<Purchase>(user.id, sale.kind);
    const found = await lookAt(sale, open);
    if (!press.isInFront()) return { end: 'left' };
    // What has been made since counts, whatever the answer was.
    const isOpen = ({ kept, madeAs }: (typeof found)[number]) =>
      !settled.has(kept.id) || madeAs !== undefined;
    const next = firstStep(found.filter(isOpen), subject);
    if (!next) return null;
    const { kept, step } = next;
    settled.add(kept.id);
    if (step === 'tell') return complete(press, kept, next.madeAs, { isOver: next.state === 'over' });
    if (step === 'block') return { end: 'failed', step: 'preparation', failure: next.failure };
    if (step === 'forget') await settleSilently(press, next);
    if (step === 'refund') await refundDoubles(press, kept);
    if (step === 'warn') {
      const late = found.filter((one) => nextStep(one, subject) === 'warn').map(({ kept }) => kept);
      if (!(await questions.toOrderAgain(late.map(({ subject }) => subject)))) return { end: 'stopped' };
      for (const { id } of late) {
        settled.add(id);
        noteAsAsked(id);
      }
    }
    if (step === 'ask' && kept.proof.key !== null) {
      const isCertain = next.state === 'paid' || kept.proof.isReported;
      const question = { ...kept, isCertain, isTooLate: isTooLate(sale, kept.purchase), wanted: subject };
      const answer = await questions.aboutPaid(question);
      if (answer === 'finish') return finish(press, kept);
      if (answer === null) return { end: 'stopped' };
    }
  }
}

/** Ends the one of these purchases that was made. Null if the backend names none. */
export async function endMade<Purchase extends AnyPurchase>(
  sending: Sending<Purchase>,
  open: KeptPurchase<Purchase>[],
): Promise<Ending<Purchase> | null> {
  const made = (await lookAt(sending.sale, open)).find(({ madeAs }) => madeAs !== undefined);
  return made ? complete(sending, made.kept, made.madeAs, { isOver: made.state === 'over' }) : null;
}

/**
 * Sends what was paid earlier. What can be bought only once may have been bought another way since: then that
 * counts, and `refundDoubles` brings this money back.
 */
export async function finish<Purchase extends AnyPurchase>(
  sending: Sending<Purchase>,
  paid: KeptPurchase<Purchase>,
): Promise<Ending<Purchase>> {
  const { user, sale } = sending;
  const kept = { ...paid, isRetried: true };
  const open = await keptPurchases.of<Purchase>(user.id, sale.kind);
  // This one is among them, so that no search takes what its key names.
  const same = open.filter(({ id, subject }) =>
    kept.subject.isUnique ? isSameThing(subject, kept.subject) : id === kept.id,
  );
  for (const found of await lookAt(sale, same)) {
    const isItself = found.kept.id === kept.id;
    if (isItself && found.state === 'paid') await keptPurchases.noteAsPaid(user.id, kept);
    if (found.madeAs !== undefined) {
      const isOver = found.state === 'over';
      return complete(sending, isItself ? kept : found.kept, found.madeAs, { isOver });
    }
    if (found.state === 'unknown' && !isItself) return { end: 'unanswered', kept, failure: found.failure };
  }
  return send(sending, kept);
}
