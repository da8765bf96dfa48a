import { cacheKeys } from '@/core/api/cacheKeys';
import { post } from '@/core/api/requests';
import type { PagedRecords } from '@/core/api/types';
import { pagedQueryOptions, usePagedQuery } from '@/core/api/usePagedQuery';
import { path } from '@/core/utils/path';
import type { OrderSummary } from './types';

export type OrderListStatus =
  'active_with_parcel' | 'history_food_parcel' | 'history' | 'delivered' | 'cancelled';

/** Dates are `yyyy-MM-dd`. Without them, orders of all times are listed. */
type Search = {
  customerId: number;
  orderStatus: OrderListStatus;
  startDate: string | null;
  endDate: string | null;
};

const PAGE_SIZE = 10;
const FRESH_FOR_MS = 5 * 60_000;

export const fetchCustomerOrders = (search: Search, page: number) =>
  post<PagedRecords<OrderSummary>>(path`/orders/getOrdersByCustomerId/${PAGE_SIZE}/${page}`, search);

const customerOrdersQuery = (search: Search) =>
  pagedQueryOptions({
    queryKey: cacheKeys.myOrders(search.customerId, search.orderStatus, search.startDate, search.endDate),
    request: (page) => fetchCustomerOrders(search, page),
    staleTime: FRESH_FOR_MS,
  });

export const useGetCustomerOrdersQuery = (search: Search) => usePagedQuery(customerOrdersQuery(search));
