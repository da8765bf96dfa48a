import { queryClient } from '@/core/api/queryClient';
import { toMenuItem } from '@/features/restaurant/cartLines';
import { isStillOffered } from '@/features/restaurant/menuChoices';
import { menuItemQuery } from '@/features/restaurant/menuItemApi';
import type { OrderMenuLine } from '@/features/restaurant/types';
import { isLater } from '../../foodBasket';
import { type ChosenTime, isTimeGone, scheduledDaysQuery } from '../delivery/scheduledDays';

type Order = { restaurantId: number; time: ChosenTime; lines: OrderMenuLine[] };

/**
 * Loads the times of the restaurant and the dishes again, and resolves with whether the order still fits them. If
 * not, the confirmation says why: it follows the same records.
 */
export async function isStillPossible({ restaurantId, time, lines }: Order): Promise<boolean> {
  const checks = await Promise.all([hasTime(restaurantId, time), ...lines.map(hasOptions)]);
  return checks.every(Boolean);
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
