/*
 * Holds the queries for nearby restaurants, banners, the weekly top list and food tags. Each hook
 * builds a cache key from its inputs, starting with a shared prefix from `cacheKeys`, through
 * which other code can update or invalidate all variants at once. Queries that need a location
 * wait until both coordinates are there.
 */
import { useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { get, post } from '@/core/api/requests';
import type { PagedRecords } from '@/core/api/types';
import { pagedQueryOptions, usePagedQuery } from '@/core/api/usePagedQuery';
import { path } from '@/core/utils/path';
import { mapSortToApiFormat, type NearbySort } from './components/restaurants/nearbySorts';
import type { Banner, FoodTag, RestaurantSummary } from './types';

const FIVE_MINUTES = 5 * 60_000;

export type Coordinates = { lat: number | null; lng: number | null };
type Around = Coordinates & { userId: number | undefined };

type NearbySearch = Around & {
  /** A restaurant type. */
  categoryId?: number | null;
  tagId?: number | null;
  sort?: NearbySort | null;
  pickup?: boolean;
  freeDelivery?: boolean;
  offers?: boolean;
};

/** Nearby restaurants. Without a location there are none. */
export const useGetNearbyRestaurants = (search: NearbySearch) =>
  usePagedQuery(nearbyRestaurantsQuery(search));

function nearbyRestaurantsQuery(search: NearbySearch) {
  const { categoryId, tagId, lat, lng, userId, sort, pickup, freeDelivery, offers } = search;
  // Whatever changes the request must also be in this list, or a changed filter would show the old
  // list from the cache.
  const filters = [categoryId, tagId, lat, lng, userId, sort, pickup, freeDelivery, offers];
  // The page number is not in the key, because all pages of one search belong to the same entry.
  // `lat && lng` treats 0 like null, so neither starts a request.
  return pagedQueryOptions({
    queryKey: [...cacheKeys.nearRestaurants, ...filters],
    request: (page) => fetchNearbyRestaurants(search, page),
    staleTime: FIVE_MINUTES,
    enabled: Boolean(lat && lng),
  });
}

function fetchNearbyRestaurants(search: NearbySearch, page: number) {
  // A filter that is off leaves false or undefined here, which `filter(Boolean)` removes below:
  // pickup and offers alone send ['pickup', 'offers'].
  const filters = [
    search.pickup && 'pickup',
    search.freeDelivery && 'free_delivery',
    search.offers && 'offers',
  ];
  // `mapSortToApiFormat` translates the option's id, for example `deliveryTime` to
  // "delivery_time"; no sort becomes "default".
  return post<PagedRecords<RestaurantSummary>>(path`/restaurant/getNearBy/filtered/10/${page}`, {
    lat: search.lat,
    lng: search.lng,
    userId: search.userId,
    categoryId: search.categoryId || null,
    tagId: search.tagId || null,
    searcText: null,
    sortBy: mapSortToApiFormat(search.sort),
    filters: filters.filter(Boolean),
  });
}

/** Food banners depend on the location, service banners do not. */
export function useGetNearbyBanners(search: Partial<Around> & { entityType?: 'service' }) {
  const { userId, lat, lng, entityType } = search;
  // The data never goes stale by age, so only a new key or an invalidation loads the banners
  // again.
  return useQuery({
    queryKey: [...cacheKeys.banners, userId, lat, lng, entityType],
    queryFn: async () => {
      // Coordinates are sent as a pair or not at all. Service banners may load with neither.
      const place = lat && lng ? { lat, lng } : {};
      const body = { userId, ...place, entityType };
      const { data } = await post<Banner[]>('/banners/getNearByBanners', body);
      // Kept until the app ends, so a reply without a list must not take the home page down.
      return Array.isArray(data) ? data : [];
    },
    staleTime: Number.POSITIVE_INFINITY,
    enabled: entityType === 'service' || Boolean(lat && lng),
  });
}

/** The most ordered restaurants of the week. */
export function useGetTopRestaurants({ userId, lat, lng }: Around) {
  // The favourites code changes hearts in every entry under this prefix and expects a plain array
  // there, so `queryFn` must keep returning the records themselves.
  return useQuery({
    queryKey: [...cacheKeys.bestResturants, userId, lat, lng],
    queryFn: async () => {
      const body = { userId, lat, lng };
      const { data } = await post<{ records: RestaurantSummary[] }>('/restaurant/getTopTen', body);
      return data?.records ?? [];
    },
    staleTime: FIVE_MINUTES,
    enabled: Boolean(lat && lng),
  });
}

export function useGetFoodTagsQuery() {
  return useQuery({
    queryKey: cacheKeys.foodTags,
    queryFn: async () => {
      const { data } = await get<PagedRecords<FoodTag>>('/restaurant/foodTags/getAll/30/1');
      // A query function must not return undefined, which TanStack Query treats as an error, hence
      // the empty list.
      return data?.records ?? [];
    },
    staleTime: FIVE_MINUTES,
  });
}
