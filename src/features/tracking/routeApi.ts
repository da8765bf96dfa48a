import { queryOptions, skipToken } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import type { Point } from '@/core/platform/types';
import { fetchRoute } from '@/core/utils/directions';

/** The way along the roads. It is asked for once: each answer costs money, and roads stay where they are. */
export const routeQuery = (from: Point | undefined, to: Point | undefined) =>
  queryOptions({
    queryKey: cacheKeys.route(from, to),
    queryFn: from && to ? () => fetchRoute(from, to) : skipToken,
    staleTime: Number.POSITIVE_INFINITY,
    retry: false,
    refetchOnReconnect: false,
  });
