import { alertEmitter } from '@/core/utils/emitters';
import type { KeptPurchase } from '../earlier/keptPurchases';
import type { AnyPurchase } from '../purchaseKinds';

export function boughtText<Purchase extends AnyPurchase>({
  subject,
  purchase,
}: KeptPurchase<Purchase>): string {
  const { body } = purchase;
  // Cash is still to be paid at the door.
  const what = 'paymentTypeName' in body && body.paymentTypeName === 'cod' ? 'order' : 'payment';
  return `Your ${what} for ${subject.words} is confirmed.`;
}

/**
 * Tells that an earlier purchase was finished. `remark` is what else the customer should know. Resolves once they
 * have read it.
 */
export function tellBought<Purchase extends AnyPurchase>(
  kept: KeptPurchase<Purchase>,
  remark = '',
): Promise<void> {
  const message = `${boughtText(kept)} ${remark}`.trim();
  return new Promise((onOk) =>
    alertEmitter.emit('showAlert', { type: 'info', title: 'ZAVITO', message, onOk }),
  );
}
