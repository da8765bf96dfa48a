import { useQueries } from '@tanstack/react-query';
import { toMenuItem } from '@/features/restaurant/cartLines';
import { isStillOffered } from '@/features/restaurant/menuChoices';
import { menuItemQuery } from '@/features/restaurant/menuItemApi';
import type { OrderMenuLine } from '@/features/restaurant/types';

/**
 * Lines that can't be ordered with the options that were chosen. An earlier order may be old, so its dishes are
 * loaded here. Those of a cart are loaded before each payment.
 */
export function useOutdatedLines(lines: OrderMenuLine[], reOrder: boolean): OrderMenuLine[] {
  const menuIds = [...new Set(lines.map(({ menuId }) => menuId))];
  const dishes = useQueries({
    queries: menuIds.map((menuId) => ({ ...menuItemQuery(menuId), enabled: reOrder })),
  });
  // One message names them all.
  if (dishes.some(({ isFetching }) => isFetching)) return [];
  return lines.filter((line) => {
    const { data, isFetchedAfterMount } = dishes[menuIds.indexOf(line.menuId)];
    return data && isFetchedAfterMount && !isStillOffered(data, toMenuItem(line));
  });
}
