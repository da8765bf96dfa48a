import { useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { get, post } from '@/core/api/requests';
import { path } from '@/core/utils/path';
import type { MenuItemDetail } from './types';

export function useGetMenuItemDetailsQuery({ menuId }: { menuId: number }) {
  return useQuery({
    queryKey: cacheKeys.menuItem(menuId),
    queryFn: async () => {
      const url = path`/restaurant/menuItem/menuOptionAndAddons/getByMenuItemId/${menuId}`;
      return (await get<MenuItemDetail>(url)).data;
    },
  });
}

type MenuReport = { userId: number; reason: string; menuId: number | null };

export const submitMenuReport = (report: MenuReport) => post('/settings/reports/menuitem', report);
