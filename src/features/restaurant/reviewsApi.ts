import { useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { api } from '@/core/api/client';
import type { ApiResponse } from '@/core/api/types';
import { type Page, usePagedQuery } from '@/core/api/usePagedQuery';
import { path } from '@/core/utils/path';
import { onceLoaded } from './onceLoaded';
import type { RestaurantRatingSummary, RestaurantReview } from './types';

/** A number of stars, 0 for reviews with photos, null for all. */
export type RatingFilter = 0 | 1 | 2 | 3 | 4 | 5 | null;

type Search = { ratingFilter: RatingFilter; restaurantId: number };

export function useGetRestaurantRatingSummaryQuery({ restaurantId }: { restaurantId: number }) {
  return useQuery({
    queryKey: cacheKeys.restSummary(restaurantId),
    queryFn: async () => {
      const url = path`/restaurant/getRating/data/${restaurantId}`;
      const { data } = await api.get<ApiResponse<RestaurantRatingSummary | null>>(url);
      return data.data ?? null;
    },
    staleTime: onceLoaded,
  });
}

export function useGetRestaurantsRatingQuery(search: Search) {
  return usePagedQuery({
    queryKey: [...cacheKeys.restaurantRatings, search.ratingFilter, search.restaurantId],
    request: (page) => fetchRestaurantsRating(search, page),
    staleTime: Number.POSITIVE_INFINITY,
  });
}

async function fetchRestaurantsRating(
  { restaurantId, ratingFilter }: Search,
  page: number,
): Promise<Page<RestaurantReview>> {
  const url = path`/restaurant/getRating/${restaurantId}/10/${page}`;
  const { data } = await api.post(url, { restaurantId, ratingFilter });
  return data;
}
