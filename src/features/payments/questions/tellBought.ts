import { translate } from '@/core/i18n/translate';
import { ringgit } from '@/core/utils/money';
import { joinSentences } from '@/core/utils/words';
import type { BoughtEnding } from '../buying/types';
import { type AnyPurchase, paymentNameIn, rulesOf } from '../purchaseKinds';
import { tellCustomer } from './tellCustomer';

type News<Purchase> = Omit<BoughtEnding<Purchase>, 'end' | 'id'>;

export function boughtText<Purchase extends AnyPurchase>({ kept, isOver, refund }: News<Purchase>): string {
  const { kind, subject, amount, purchase, proof } = kept;
  const { words, isUnique } = subject;
  // Cash is still to be paid at the door, and what can be bought only once may have been paid another way.
  const isCash = paymentNameIn(purchase) === 'cod';
  const isOrder = isCash || refund !== undefined || (isUnique && proof.key === null);
  const values = { words, amount: ringgit(amount) };
  if (!isOver) return translate(`payments.bought.${isOrder ? 'order' : 'payment'}`, values);
  const ended = translate(`payments.bought.${isOrder ? 'endedOrder' : 'endedPayment'}`, values);
  return joinSentences(ended, translate(`payments.bought.seeMore.${rulesOf(kind).place}`));
}

/**
 * Tells that a purchase was made, and what else the customer should know. Resolves once they have read it.
 */
export function tellBought<Purchase extends AnyPurchase>(
  news: News<Purchase>,
  ...remarks: (string | false | undefined)[]
): Promise<void> {
  return tellCustomer(joinSentences(boughtText(news), news.refund, ...remarks));
}
