import { cacheKeys } from '@/core/api/cacheKeys';
import { get } from '@/core/api/requests';
import type { PagedRecords } from '@/core/api/types';
import { pagedQueryOptions, usePagedQuery } from '@/core/api/usePagedQuery';
import { GUEST_ID } from '@/core/store/records';
import { path } from '@/core/utils/path';

export type FavouriteRestaurant = {
  /** Id of the favourite, not of the restaurant. */
  id: number;
  restaurantId: number;
  name: string;
  profileUrl: string | null;
  menuDescription: string | null;
  avgRating: number | null;
  /** Kilometres. */
  distance?: number | null;
  openingTime: string | null;
  isOpen: number;
};

const fetchFavouriteRestaurants = (user_id: number, page: number) =>
  get<PagedRecords<FavouriteRestaurant>>(path`/restaurant/favorites/getByUserId/${user_id}/10/${page}`);

/** Never stale: every change of a favourite reloads the list. */
export function useGetFavouriteResturantsQuery({ user_id }: { user_id: number }) {
  return usePagedQuery(
    pagedQueryOptions({
      queryKey: cacheKeys.favouriteRestaurants(user_id),
      request: (page) => fetchFavouriteRestaurants(user_id, page),
      enabled: user_id !== GUEST_ID,
      staleTime: Number.POSITIVE_INFINITY,
    }),
  );
}
