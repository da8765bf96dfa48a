import { useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { get, post } from '@/core/api/requests';
import type { PagedRecords } from '@/core/api/types';
import { pagedQueryOptions, usePagedQuery } from '@/core/api/usePagedQuery';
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
      return (await get<RestaurantRatingSummary>(url)).data;
    },
    staleTime: onceLoaded,
  });
}

export const useGetRestaurantsRatingQuery = (search: Search) => usePagedQuery(reviewsQuery(search));

const reviewsQuery = ({ restaurantId, ratingFilter }: Search) =>
  pagedQueryOptions({
    queryKey: [...cacheKeys.restaurantRatings, ratingFilter, restaurantId],
    request: (page) => {
      const url = path`/restaurant/getRating/${restaurantId}/10/${page}`;
      return post<PagedRecords<RestaurantReview>>(url, { restaurantId, ratingFilter });
    },
    staleTime: Number.POSITIVE_INFINITY,
  });
