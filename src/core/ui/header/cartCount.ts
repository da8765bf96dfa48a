import type { User } from '@/core/store/records';

/** The number of carts, or 0 while a counter is unknown. */
export function cartCount(user: User | null): number {
  const { basketCount, onGoingOrdersCount } = user ?? {};
  if (typeof basketCount !== 'number' || typeof onGoingOrdersCount !== 'number') return 0;
  // `basketCount` includes ongoing orders.
  return basketCount - onGoingOrdersCount;
}
