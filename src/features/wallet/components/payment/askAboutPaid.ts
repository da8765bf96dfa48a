import { ringgit } from '@/core/utils/money';
import { askCustomer } from './askCustomer';
import type { Answer, Question } from './settlePurchases';

const FINISH = { finish: 'FINISH IT' };

type Choices = { canPayAgain?: boolean; note?: string };

/** Asks whether to finish a purchase that is paid already. */
export function askAboutPaid(
  { amount, subject, isCertain, isBoughtAgain, isRetried, isOther }: Question,
  { canPayAgain, note }: Choices = {},
): Promise<Answer> {
  const paid = isCertain ? 'You have already paid' : 'You may have already paid';
  const problem = isRetried ? 'could not be confirmed yet. Please try again later.' : 'was not confirmed.';
  const consequence = isBoughtAgain ? ' You have ordered it again since. This would be another one.' : '';
  return askCustomer({
    title: 'Unfinished Payment',
    text: `${paid} ${ringgit(amount)} for ${subject.words}, but the purchase ${problem}${consequence}`,
    answers: canPayAgain ? { ...FINISH, payAgain: isOther ? 'CONTINUE WITHOUT IT' : 'PAY AGAIN' } : FINISH,
    note,
  });
}
