import { queryOptions, skipToken } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import type { Point } from '@/core/platform/types';
import { fetchRoute } from './directions';

/** Never asked for twice: each answer costs money, and roads do not move. */
export const routeQuery = (from: Point | undefined, to: Point | undefined) =>
  queryOptions({
    queryKey: cacheKeys.route(from, to),
    queryFn: from && to ? () => fetchRoute(from, to) : skipToken,
    staleTime: Number.POSITIVE_INFINITY,
    retry: false,
    refetchOnReconnect: false,
  });
