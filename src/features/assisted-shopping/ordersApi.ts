import { queryOptions, useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { get, post } from '@/core/api/requests';
import { pagedQueryOptions, usePagedQuery } from '@/core/api/usePagedQuery';
import { path } from '@/core/utils/path';
import type { RuvoTandleOrderDetailsData, RuvoTandleOrderFilter, RuvoTandlePage } from './types';

const PAGE_SIZE = 10;

export const fetchRuvoTandleOrders = (status: RuvoTandleOrderFilter, page = 1, limit = PAGE_SIZE) =>
  post<RuvoTandlePage>(path`/ruvotandle/getByUserId/${limit}/${page}`, { status });

/** Each opening asks again, and shows the known rows meanwhile. */
export const useGetRuvoTandleOrdersQuery = (status: RuvoTandleOrderFilter) =>
  usePagedQuery(
    pagedQueryOptions({
      queryKey: cacheKeys.ruvoTandleOrders(status),
      request: (page) => fetchRuvoTandleOrders(status, page),
    }),
  );

export const fetchRuvoTandleOrder = async (id: number) =>
  (await get<RuvoTandleOrderDetailsData>(path`/ruvotandle/${id}`)).data;

export const ruvoTandleOrderQuery = (id: number) =>
  queryOptions({
    queryKey: cacheKeys.ruvoTandleOrderDetails(id),
    queryFn: () => fetchRuvoTandleOrder(id),
  });

export const useGetRuvoTandleOrderDetailsQuery = (id: number) =>
  useQuery({ ...ruvoTandleOrderQuery(id), enabled: id > 0 });
