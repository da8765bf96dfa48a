import { queryOptions, useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { get, post } from '@/core/api/requests';
import { path } from '@/core/utils/path';
import type { MenuItemDetail } from './types';

export const menuItemQuery = (menuId: number) =>
  queryOptions({
    queryKey: cacheKeys.menuItem(menuId),
    queryFn: async () => {
      const url = path`/restaurant/menuItem/menuOptionAndAddons/getByMenuItemId/${menuId}`;
      return (await get<MenuItemDetail>(url)).data;
    },
  });

export const useGetMenuItemDetailsQuery = ({ menuId }: { menuId: number }) => useQuery(menuItemQuery(menuId));

type MenuReport = { userId: number; reason: string; menuId: number | null };

export const submitMenuReport = (report: MenuReport) => post('/settings/reports/menuitem', report);
