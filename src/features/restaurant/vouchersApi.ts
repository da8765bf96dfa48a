import { useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { api } from '@/core/api/client';
import type { ApiResponse } from '@/core/api/types';
import { type Page, usePagedQuery } from '@/core/api/usePagedQuery';
import type { AppliedVoucher, Voucher } from '@/core/store/records';
import { useAppSelector } from '@/core/store/store';
import { path } from '@/core/utils/path';
import { onceLoaded } from './onceLoaded';
import type { VoucherDetailsData } from './types';

/** Those of one restaurant and those without a restaurant; given null, all that the customer may use. */
export function useGetVouchersQuery(restaurantId: number | null) {
  const user_id = useAppSelector(({ auth }) => auth.user?.id);
  const city_id = useAppSelector(({ auth }) => auth.user?.cityId);
  const status = 'active';
  const source = 'all_discounts';
  return usePagedQuery({
    queryKey: [...cacheKeys.discounts, user_id, city_id, status, source, restaurantId],
    request: (page) => fetchVouchers({ user_id, city_id, restaurantId, status, source }, page),
  });
}

async function fetchVouchers(search: object, page: number): Promise<Page<Voucher>> {
  const { data } = await api.post(path`/discount/getAllVouchers/10/${page}`, search);
  return data;
}

/** An unknown code is a success without `isValid`. */
export async function validateVoucher(voucherCode: string) {
  const { data } = await api.post<ApiResponse<{ isValid: boolean; discountInfo: AppliedVoucher } | null>>(
    '/discount/validateVoucherCode',
    { voucherCode },
  );
  return data;
}

export function useGetVoucherDetailsQuery(id: number) {
  return useQuery({
    queryKey: cacheKeys.voucherDetails(id),
    queryFn: async () => {
      const url = path`/discount/detail/terms/${id}`;
      const { data } = await api.get<ApiResponse<VoucherDetailsData | null>>(url);
      return data.data ?? null;
    },
    staleTime: onceLoaded,
  });
}
