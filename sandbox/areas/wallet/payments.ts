import { refuse } from '../../core/refusals';
import { type About, payFromWallet, payIntoWallet } from './ledger';

/** Any order of a customer. */
type Paid = { userId: number; paymentTypeName: string };

const METHOD_NAMES: Record<string, string> = {
  cod: 'Cash on Delivery',
  vuzezuzed: 'VuzezuZed',
  wallet: 'VuzezuZed',
  stripe: 'Card',
  google: 'Google Pay',
  apple: 'Apple Pay',
  razorpay: 'Online Banking',
};

export function methodName(paymentTypeName: string): string {
  return METHOD_NAMES[paymentTypeName] ?? paymentTypeName;
}

export function isByWallet({ paymentTypeName }: Pick<Paid, 'paymentTypeName'>): boolean {
  return methodName(paymentTypeName) === METHOD_NAMES.wallet;
}

/** Other methods are paid before the order is made, or in cash. */
export function payOrder(order: Paid, amount: number, about: About): void {
  if (!METHOD_NAMES[order.paymentTypeName]) refuse('This payment method is not available.');
  if (isByWallet(order)) payFromWallet(order.userId, amount, about);
}

/** Refunds always go to the wallet. */
export function refundOrder(order: Paid, amount: number, about: About): void {
  if (order.paymentTypeName !== 'cod')
    payIntoWallet(order.userId, amount, { ...about, ...refundMark(order) });
}

/** Marks the refund of something cancelled. */
export function refundMark(order: Pick<Paid, 'paymentTypeName'>): Pick<About, 'errorMessage'> {
  return {
    errorMessage: isByWallet(order)
      ? 'zavito_wallet_payment_order_cancelled_refund'
      : 'online_payment_order_cancelled_refund',
  };
}
