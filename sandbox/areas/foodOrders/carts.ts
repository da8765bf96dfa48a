import type { LocalOrderMenuItem } from '@/features/restaurant/types';
import { newId } from '../../core/records';
import { refuse } from '../../core/refusals';
import { cartsOf, type FoodOrder, notPlacedYet, type OrderLine, orders } from './orders';
import { priceFood } from './prices';

export function getCart(id: number | string, userId: number, restaurantId?: number): FoodOrder {
  const order = orders.get(id, userId);
  if (order.status !== 'local') refuse('This order has been placed already.');
  if (restaurantId && order.restaurantId !== restaurantId) refuse('This cart is from another restaurant.');
  return order;
}

export function cartAt(restaurantId: number, userId: number): FoodOrder | undefined {
  return cartsOf(userId).find((cart) => cart.restaurantId === restaurantId);
}

/** Each restaurant has one cart, to which new dishes are added. */
export function addToCart(restaurantId: number, userId: number, added: LocalOrderMenuItem[]): FoodOrder {
  const cart = cartAt(restaurantId, userId);
  const lines = [...(cart?.lines ?? []), ...added.map((line) => ({ ...line, id: newId() }))];
  if (cart) return changeLines(cart, lines);
  return orders.add({
    ...notPlacedYet,
    userId,
    restaurantId,
    dateAdded: new Date().toISOString(),
    lines,
    ...priceOfCart(restaurantId, userId, lines),
  });
}

/** The price of a simple delivery, until the checkout asks for another one. */
export function changeLines({ id, restaurantId, userId }: FoodOrder, lines: OrderLine[]): FoodOrder {
  return orders.change(id, { lines, ...priceOfCart(restaurantId, userId, lines) });
}

function priceOfCart(restaurantId: number, userId: number, menuData: LocalOrderMenuItem[]) {
  return priceFood({ restaurantId, menuData, orderType: 'delivery' }, userId);
}
