import { ringgit } from '@/core/utils/money';
import { askCustomer } from './askCustomer';
import type { Answer, Question } from './settlePurchases';

const FINISH = { finish: 'FINISH IT' };

type Choices = { canPayAgain?: boolean; note?: string };

/** Asks whether to finish a purchase that is paid already. */
export function askAboutPaid(
  { amount, subject, isCertain, isBoughtAgain }: Question,
  { canPayAgain, note }: Choices = {},
): Promise<Answer> {
  const paid = isCertain ? 'You have already paid' : 'You may have already paid';
  const consequence = isBoughtAgain ? ' You have ordered it again since. This would be another one.' : '';
  return askCustomer({
    title: 'Unfinished Payment',
    text: `${paid} ${ringgit(amount)} for ${subject.words}, but the purchase was not confirmed.${consequence}`,
    answers: canPayAgain ? { ...FINISH, payAgain: 'PAY AGAIN' } : FINISH,
    note,
  });
}
