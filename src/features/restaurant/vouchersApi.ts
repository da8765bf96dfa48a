/*
 * Reads vouchers and their terms through cached queries, and checks a typed code with a plain
 * post. The list takes the user and city from the store and the restaurant from its caller, then
 * loads page by page.
 */
import { useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { get, post } from '@/core/api/requests';
import type { PagedRecords } from '@/core/api/types';
import { pagedQueryOptions, usePagedQuery } from '@/core/api/usePagedQuery';
import type { AppliedVoucher, Voucher } from '@/core/store/records';
import { useAppSelector } from '@/core/store/store';
import { path } from '@/core/utils/path';
import { onceLoaded } from './onceLoaded';
import type { VoucherDetailsData } from './types';

/** Vouchers that are valid at one restaurant. With null, all that the customer can use. */
export function useGetVouchersQuery(restaurantId: number | null) {
  // Each selector returns one plain value, so other changes to the user don't render the caller
  // again.
  const user_id = useAppSelector(({ auth }) => auth.user?.id);
  const city_id = useAppSelector(({ auth }) => auth.user?.cityId);
  return usePagedQuery(vouchersQuery({ user_id, city_id, restaurantId }));
}

type VoucherSearch = {
  user_id: number | undefined;
  city_id: number | null | undefined;
  restaurantId: number | null;
};

/**
 * Whatever goes into the request body must be in the key too. Otherwise, after a change of user,
 * city or restaurant, the pages cached for the former one would be shown.
 */
function vouchersQuery({ user_id, city_id, restaurantId }: VoucherSearch) {
  const status = 'active';
  const source = 'all_discounts';
  return pagedQueryOptions({
    queryKey: [...cacheKeys.discounts, user_id, city_id, status, source, restaurantId],
    request: (page) => {
      const search = { user_id, city_id, restaurantId, status, source };
      return post<PagedRecords<Voucher>>(path`/discount/getAllVouchers/10/${page}`, search);
    },
  });
}

/** An unknown code resolves too, without `isValid`. */
export const validateVoucher = (voucherCode: string) =>
  post<{ isValid: boolean; discountInfo: AppliedVoucher }>('/discount/validateVoucherCode', { voucherCode });

export function useGetVoucherDetailsQuery(id: number) {
  return useQuery({
    queryKey: cacheKeys.voucherDetails(id),
    // The response wraps the details in its own data field, which is taken out here, so callers
    // find them directly in the query's data.
    queryFn: async () => (await get<VoucherDetailsData>(path`/discount/detail/terms/${id}`)).data,
    staleTime: onceLoaded,
  });
}
