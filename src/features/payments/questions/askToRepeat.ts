import { translate } from '@/core/i18n/translate';
import { hasSameDetails, isSameThing, type Subject } from '../earlier/keptPurchases';
import type { PurchaseKind } from '../purchaseKinds';
import { askCustomer } from './askCustomer';
import { placeOf } from './placeOf';

/** Asks whether to order although nobody knows yet what became of the last tries. */
export async function askToOrderAgain(
  late: Subject[],
  wanted: Subject,
  kind: PurchaseKind,
): Promise<boolean> {
  const same = late.filter((subject) => isSameThing(subject, wanted));
  const isAgain = same.some((subject) => hasSameDetails(subject, wanted));
  const answer = await askCustomer({
    title: translate('payments.late.title'),
    text: translate('payments.late.text', {
      words: [...new Set(late.map(({ words }) => words))].join(', '),
      place: placeOf(kind),
    }),
    answers: { goOn: translate(isAgain ? 'payments.late.again' : 'payments.late.continue') },
    isRisky: same.length > 0,
  });
  return answer !== null;
}

/** Asks whether to pay once more for what was refused and refunded, with the backend's reason. */
export async function askToPayAgain(reason: string): Promise<boolean> {
  const answer = await askCustomer({
    title: translate('payments.refunded.title'),
    text: translate('payments.refunded.question', { reason }),
    answers: { again: translate('payments.refunded.again') },
  });
  return answer !== null;
}
