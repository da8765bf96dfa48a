import { queryClient } from '@/core/api/queryClient';
import { textOfLines, toMenuItem } from '@/features/restaurant/cartLines';
import { isStillOffered } from '@/features/restaurant/menuChoices';
import { menuItemQuery } from '@/features/restaurant/menuItemApi';
import type { OrderMenuLine } from '@/features/restaurant/types';
import { isLater } from '../../foodBasket';
import { fetchOrderDetails, orderDetailsQuery } from '../../orderDetailsApi';
import { type ChosenTime, isTimeGone, scheduledDaysQuery } from '../delivery/scheduledDays';

type Order = {
  /** Null for an earlier order that is placed again. */
  cartId: number | null;
  restaurantId: number;
  time: ChosenTime;
  lines: OrderMenuLine[];
};

/**
 * Loads the cart, the times of the restaurant and the dishes again, and resolves with whether the order still fits
 * them. If not, the confirmation says why once it has loaded the same.
 */
export async function isStillPossible({ cartId, restaurantId, time, lines }: Order): Promise<boolean> {
  const checks = await Promise.all([
    cartId === null || holdsOnly(cartId, lines),
    hasTime(restaurantId, time),
    ...lines.map(hasOptions),
  ]);
  return checks.every(Boolean);
}

/** Another phone may have added a dish. Changes made here may still be on their way, and are ordered all the same. */
async function holdsOnly(cartId: number, lines: OrderMenuLine[]): Promise<boolean> {
  const before = queryClient.getQueryData(orderDetailsQuery(cartId).queryKey);
  const now = await fetchOrderDetails(cartId);
  if (!now || !before) return true;
  return [before.menuData, lines].map(textOfLines).includes(textOfLines(now.menuData));
}

async function hasTime(restaurantId: number, time: ChosenTime): Promise<boolean> {
  if (!isLater(time.scheduledTime)) return true;
  return !isTimeGone(await queryClient.fetchQuery(scheduledDaysQuery(restaurantId)), time);
}

/** Without an answer, the order is tried. */
async function hasOptions(line: OrderMenuLine): Promise<boolean> {
  const dish = await queryClient.fetchQuery(menuItemQuery(line.menuId)).catch(() => null);
  return !dish || isStillOffered(dish, toMenuItem(line));
}
