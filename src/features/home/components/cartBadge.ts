import type { User } from '@/core/store/records';

/** What the badge on the cart reads: the number of carts. Undefined: no badge. */
export function cartBadge(user: User | null): string | undefined {
  const { basketCount, onGoingOrdersCount } = user ?? {};
  if (basketCount === undefined || onGoingOrdersCount === undefined) return undefined;
  // Ongoing orders count as baskets too.
  const carts = basketCount - onGoingOrdersCount;
  if (carts <= 0) return undefined;
  return carts > 9 ? '9+' : String(carts);
}
