import { restaurants } from '../restaurants/restaurants';
import { payFromWallet, payIntoWallet } from '../wallet/ledger';
import type { FoodOrder } from './orders';

type Paid = Pick<FoodOrder, 'id' | 'userId' | 'restaurantId' | 'paymentTypeName'>;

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

/** Other methods are paid before the order is placed, or in cash. */
export function payOrder(order: Paid, amount: number): void {
  if (isByWallet(order)) payFromWallet(order.userId, amount, aboutOrder(order));
}

/** Refunds always go to the wallet. */
export function refundOrder(order: Paid, amount: number): void {
  if (order.paymentTypeName === 'cod') return;
  const errorMessage = isByWallet(order)
    ? 'zavito_wallet_payment_order_cancelled_refund'
    : 'online_payment_order_cancelled_refund';
  payIntoWallet(order.userId, amount, { ...aboutOrder(order), errorMessage });
}

/** Refunds a dish that has run out. */
export function refundDish(order: Paid, amount: number): void {
  if (order.paymentTypeName === 'cod') return;
  const messageForAdmin = 'one dish had run out. its price is back in your wallet.';
  payIntoWallet(order.userId, amount, { ...aboutOrder(order), messageForAdmin, isMenuRefund: 1 });
}

export function isByWallet({ paymentTypeName }: Paid): boolean {
  return methodName(paymentTypeName) === METHOD_NAMES.wallet;
}

/** Describes the order in wallet and points history. */
export function aboutOrder({ id, restaurantId }: Pick<FoodOrder, 'id' | 'restaurantId'>) {
  const { name, profileUrl } = restaurants.get(restaurantId);
  return { orderType: 'food', orderId: id, restaurantName: name, restaurantProfileUrl: profileUrl } as const;
}
