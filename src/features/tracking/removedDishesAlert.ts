import { confirmNews } from '@/core/utils/confirmedNews';
import type { AlertRequest } from '@/core/utils/emitters';
import { ringgit } from '@/core/utils/money';
import { removedDishes } from './orderTopics';

/** Another dish may run out later. Then the order has another total, which the customer doesn't know yet. */
export const newTotal = (orderId: number, total: number) => `${removedDishes(orderId)}: ${ringgit(total)}`;

/** Tells that the restaurant has taken a dish out of an order, and what it costs now. */
export const removedDishesAlert = (orderId: number, total: number): AlertRequest & { topic: string } => ({
  type: 'info',
  title: 'ZAVITO',
  message: `An item has been removed from your order ${orderId} by the merchant as it is not available. Your amount is now ${ringgit(total)}`,
  topic: removedDishes(orderId),
  onOk: () => confirmNews(newTotal(orderId, total)),
});
