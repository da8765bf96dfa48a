import { translate } from '@/core/i18n/translate';
import { alertEmitter } from '@/core/utils/emitters';
import type { KeptPurchase } from '../earlier/keptPurchases';
import { type AnyPurchase, rulesOf } from '../purchaseKinds';

type News = {
  /** Whether it has been delivered, cancelled or refused since. */
  isOver?: boolean;
  /** What else the customer should know. */
  remark?: string;
};

export function boughtText<Purchase extends AnyPurchase>(
  { kind, subject: { words }, purchase: { body } }: KeptPurchase<Purchase>,
  isOver = false,
): string {
  // Cash is still to be paid at the door.
  const isCash = 'paymentTypeName' in body && body.paymentTypeName === 'cod';
  if (!isOver) return translate(`payments.bought.${isCash ? 'order' : 'payment'}`, { words });
  const ended = translate(`payments.bought.${isCash ? 'endedOrder' : 'endedPayment'}`, { words });
  return `${ended} ${translate(`payments.bought.seeMore.${rulesOf(kind).place}`)}`;
}

/** Tells that an earlier purchase was finished. Resolves once the customer has read it. */
export function tellBought<Purchase extends AnyPurchase>(
  kept: KeptPurchase<Purchase>,
  { isOver, remark = '' }: News = {},
): Promise<void> {
  const message = `${boughtText(kept, isOver)} ${remark}`.trim();
  return new Promise((onOk) =>
    alertEmitter.emit('showAlert', { type: 'info', title: 'ZAVITO', message, onOk }),
  );
}
