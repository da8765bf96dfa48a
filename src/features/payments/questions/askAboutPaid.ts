import { ringgit } from '@/core/utils/money';
import type { PaidQuestion } from '../buying/types';
import { HOUR, hasSameDetails, isSameThing } from '../earlier/keptPurchases';
import { askCustomer } from './askCustomer';

const FINISH = { finish: 'FINISH IT' };

type Choices = { canPayAgain?: boolean; note?: string };

/** When Home or a checkout has dealt with a paid purchase, by its id. Until the next start. */
const askedAt = new Map<number, number>();

export const noteAsAsked = (id: number) => askedAt.set(id, Date.now());

/** Home leaves the customer in peace for an hour. A press on a checkout's button does not wait. */
export const wasAskedLately = (id: number) => Date.now() - (askedAt.get(id) ?? 0) < HOUR;

/** Asks whether to finish a purchase that is paid already. Resolves with null when the question is just closed. */
export async function askAboutPaid(question: PaidQuestion, { canPayAgain, note }: Choices = {}) {
  const { subject, wanted = subject } = question;
  const payAgain = isSameThing(subject, wanted) ? 'PAY AGAIN' : 'CONTINUE WITHOUT IT';
  const answer = await askCustomer({
    title: 'Unfinished Payment',
    text: textOf(question),
    answers: canPayAgain ? { ...FINISH, payAgain } : FINISH,
    note,
  });
  noteAsAsked(question.id);
  return answer;
}

function textOf({ amount, subject, isCertain, isBoughtAgain, isRetried, wanted = subject }: PaidQuestion) {
  const paid = isCertain ? 'You have already paid' : 'You may have already paid';
  const problem = isRetried ? 'could not be confirmed yet. Please try again later.' : 'was not confirmed.';
  const isOutdated = isSameThing(subject, wanted) && !hasSameDetails(subject, wanted);
  return [
    isBoughtAgain && 'You have bought this again since.',
    `${paid} ${ringgit(amount)} for ${subject.words}, but the purchase ${problem}`,
    isOutdated && 'Your last changes are not in it.',
  ]
    .filter(Boolean)
    .join(' ');
}
