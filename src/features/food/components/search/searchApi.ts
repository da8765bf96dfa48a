/*
 * Searches restaurants and dishes around a place, or the menu of one restaurant when `restId` is
 * given. The hook caches each combination of inputs for five minutes, and `searchFood` makes the
 * request and evens out the reply, so callers get two lists.
 */
import { useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { Refusal } from '@/core/api/Refusal';
import { get } from '@/core/api/requests';
import { isSearchable } from '@/core/utils/words';
import type { Coordinates } from '../../restaurantsApi';
import type { FoodSearchResults } from '../../types';

type FoodSearch = Coordinates & {
  userId: number | undefined;
  cityId: number | null | undefined;
  /** Searches only this restaurant's menu. */
  restId: number | undefined;
  searchText: string;
};

export function useGetNearbyRestaurantsAandMenus(search: FoodSearch) {
  const { lat, lng, userId, cityId, searchText, restId } = search;
  // Each input belongs in the key; otherwise one search could show the cached hits of another.
  // `userId` only separates the cache, as `searchFood` does not send it.
  return useQuery({
    queryKey: [...cacheKeys.nearbyRestaurantsAndMenus, lat, lng, userId, cityId, searchText, restId],
    queryFn: () => searchFood(search),
    staleTime: 5 * 60_000,
    enabled: isSearchable(searchText),
  });
}

async function searchFood({ searchText, ...search }: FoodSearch): Promise<FoodSearchResults> {
  const { restId } = search;
  const url = restId ? '/algolia-search/menu-items' : '/algolia-search/restaurant-and-menu';
  // `||` also turns 0 into null, so a coordinate or id of 0 is sent as none.
  const params = {
    restaurantId: restId || null,
    q: searchText,
    lat: search.lat || null,
    lng: search.lng || null,
    cityId: search.cityId || null,
    restId: restId || null,
  };
  const reply = await get<Partial<FoodSearchResults>>(url, { params, anyStatus: true });
  // Throwing makes the query fail, so a refusal is not cached as an empty result.
  if (reply.status && reply.status !== 'OK') throw new Refusal(reply);
  // Some replies are the lists themselves, without a status.
  const { restaurants, menus } = reply.data ?? (reply as Partial<FoodSearchResults>);
  // A menu search may answer without `restaurants`, and the list view reads `length` of both.
  return { restaurants: restaurants ?? [], menus: menus ?? [] };
}
