/*
 * Gives customer 8 a set of open carts at different restaurants as soon as the module loads. Rows
 * go through addToCart in list order.
 */
import type { LocalOrderMenuItem } from '@/features/restaurant/types';
import { addToCart } from './carts';
import { usualLine } from './lines';

/** Ben's many carts, by restaurant, the newest last. */
const carts: [restaurantId: number, lines: LocalOrderMenuItem[]][] = [
  [44, [usualLine(4401), usualLine(4405)]],
  [46, [usualLine(4601, 2)]],
  [49, [usualLine(4903)]],
  [53, [usualLine(5301, 2), usualLine(5308)]],
  [56, [usualLine(5601), usualLine(5602), usualLine(5609, 2)]],
  [59, [usualLine(5902), usualLine(5908)]],
  [60, [usualLine(6001)]],
  [62, [usualLine(6202, 3)]],
  [64, [usualLine(6401, 2), usualLine(6403)]],
  [50, [usualLine(5001, 4), usualLine(5009, 2)]],
  [42, [usualLine(4202), usualLine(4204, 2), usualLine(4219, 2)]],
];

// Going from top to bottom makes the last row, restaurant 42, the newest cart.
for (const [restaurantId, lines] of carts) addToCart(restaurantId, 8, lines);
