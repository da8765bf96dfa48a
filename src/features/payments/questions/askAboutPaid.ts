import { translate } from '@/core/i18n/translate';
import { ringgit } from '@/core/utils/money';
import { joinSentences } from '@/core/utils/words';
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
  let canAnswer = false;
  const answer = await askCustomer({
    title: translate('payments.unfinished.title'),
    text: textOf(question),
    answers: canPayAgain ? { finish, payAgain } : { finish },
    note,
    onReadable() {
      canAnswer = true;
    },
  });
  // Who has closed it before, perhaps with a Back that was meant for the page, was not asked.
  if (canAnswer) noteAsAsked(question.id);
  return answer;
}

function textOf(question: PaidQuestion) {
  const { amount, subject, isCertain, isBoughtAgain, isRetried, isTooLate, wanted = subject } = question;
  const paid = isRetried ? 'paidRetried' : isCertain ? 'paid' : 'maybePaid';
  const isOutdated = isSameThing(subject, wanted) && !hasSameDetails(subject, wanted);
  return joinSentences(
    isBoughtAgain && translate('payments.bought.again'),
    translate(`payments.unfinished.${paid}`, { amount: ringgit(amount), words: subject.words }),
    isTooLate && translate('payments.tooLate'),
    isOutdated && translate('payments.unfinished.outdated'),
  );
}
