/*
 * Pays back sold-out dishes and supplies the order details that wallet and points entries carry.
 */
import { restaurants } from '../restaurants/restaurants';
import { payIntoWallet } from '../wallet/ledger';
import type { FoodOrder } from './orders';

/** Refunds a dish that has run out. */
export function refundDish(order: FoodOrder, amount: number): void {
  // A cash order has not been paid for yet, so there is nothing to give back. Other methods, cards
  // included, are refunded into the wallet.
  if (order.paymentTypeName === 'cod') return;
  const messageForAdmin = 'one dish had run out. its price is back in your wallet.';
  payIntoWallet(order.userId, amount, { ...aboutOrder(order), messageForAdmin, isMenuRefund: 1 });
}

/** Describes the order in wallet and points history. */
export function aboutOrder({ id, userId, restaurantId }: Pick<FoodOrder, 'id' | 'userId' | 'restaurantId'>) {
  const { name, profileUrl } = restaurants.get(restaurantId, userId);
  return { orderType: 'food', orderId: id, restaurantName: name, restaurantProfileUrl: profileUrl } as const;
}
