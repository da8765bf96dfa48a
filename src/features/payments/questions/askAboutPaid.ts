import { translate } from '@/core/i18n/translate';
import { ringgit } from '@/core/utils/money';
import type { PaidQuestion } from '../buying/types';
import { hasSameDetails, isSameThing } from '../earlier/keptPurchases';
import { askCustomer } from './askCustomer';
import { noteAsAsked } from './askedPurchases';

type Choices = { canPayAgain?: boolean; note?: string };

/** Asks whether to finish a purchase that is paid already. Resolves with null when the question is just closed. */
export async function askAboutPaid(question: PaidQuestion, { canPayAgain, note }: Choices = {}) {
  const { subject, wanted = subject } = question;
  const finish = translate('payments.unfinished.finish');
  const payAgain = translate(
    isSameThing(subject, wanted) ? 'payments.unfinished.payAgain' : 'payments.unfinished.continue',
  );
  const answer = await askCustomer({
    title: translate('payments.unfinished.title'),
    text: textOf(question),
    answers: canPayAgain ? { finish, payAgain } : { finish },
    note,
  });
  noteAsAsked(question.id);
  return answer;
}

function textOf({ amount, subject, isCertain, isBoughtAgain, isRetried, wanted = subject }: PaidQuestion) {
  const paid = isRetried ? 'paidRetried' : isCertain ? 'paid' : 'maybePaid';
  const isOutdated = isSameThing(subject, wanted) && !hasSameDetails(subject, wanted);
  return [
    isBoughtAgain && translate('payments.bought.again'),
    translate(`payments.unfinished.${paid}`, { amount: ringgit(amount), words: subject.words }),
    isOutdated && translate('payments.unfinished.outdated'),
  ]
    .filter(Boolean)
    .join(' ');
}
