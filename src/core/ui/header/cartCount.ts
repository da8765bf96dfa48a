import type { User } from '@/core/store/records';

/** The number of carts. While one of the counters is unknown, none. */
export function cartCount(user: User | null): number {
  const { basketCount, onGoingOrdersCount } = user ?? {};
  if (basketCount === undefined || onGoingOrdersCount === undefined) return 0;
  // Ongoing orders count as baskets too.
  return basketCount - onGoingOrdersCount;
}
