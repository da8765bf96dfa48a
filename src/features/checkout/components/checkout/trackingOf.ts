import type { FoodOrder } from '../../types';

/**
 * For the navigator's `reset`, once an order is placed: its tracking, from which Back leads to all orders. Not every
 * reply names the order.
 */
export function trackingOf(id: FoodOrder['id'] | undefined) {
  const orders = { name: 'Main', params: { screen: 'Orders' } } as const;
  if (id === undefined) return { index: 0, routes: [orders] };
  return { index: 1, routes: [orders, { name: 'TrackOrder', params: { id } } as const] };
}
