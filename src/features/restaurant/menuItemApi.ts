import { useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { api } from '@/core/api/client';
import type { ApiResponse } from '@/core/api/types';
import { path } from '@/core/utils/path';
import type { MenuItemDetail } from './types';

export function useGetMenuItemDetailsQuery({ menuId }: { menuId: number }) {
  return useQuery({
    queryKey: cacheKeys.menuItem(menuId),
    queryFn: async () => {
      const url = path`/restaurant/menuItem/menuOptionAndAddons/getByMenuItemId/${menuId}`;
      const { data } = await api.get<ApiResponse<MenuItemDetail | null>>(url);
      return data.data ?? null;
    },
  });
}

type MenuReport = { userId: number; reason: string; menuId: number | null };

export async function submitMenuReport(report: MenuReport): Promise<ApiResponse> {
  const { data } = await api.post<ApiResponse>('/settings/reports/menuitem', report);
  return data;
}
