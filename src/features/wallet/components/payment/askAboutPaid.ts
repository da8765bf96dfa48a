import { ringgit } from '@/core/utils/money';
import { askCustomer } from './askCustomer';
import type { Answer, Question } from './settlePurchases';

const FINISH = { finish: 'FINISH IT' };

type Choices = { canPayAgain?: boolean; note?: string };

/** Asks whether to finish a purchase that is paid already. */
export function askAboutPaid(
  { amount, words, isCertain }: Question,
  { canPayAgain, note }: Choices = {},
): Promise<Answer> {
  const paid = isCertain ? 'You have already paid' : 'You may have already paid';
  return askCustomer({
    title: 'Unfinished Payment',
    text: `${paid} ${ringgit(amount)} for ${words}, but the purchase was not confirmed.`,
    answers: canPayAgain ? { ...FINISH, payAgain: 'PAY AGAIN' } : FINISH,
    note,
  });
}
