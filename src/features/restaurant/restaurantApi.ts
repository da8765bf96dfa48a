import { useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { get, post } from '@/core/api/requests';
import { path } from '@/core/utils/path';
import type { FoodSearchResults } from '@/features/food/types';
import { withRecommended } from './components/menu/withRecommended';
import { menuIdOf } from './menuItems';
import { onceLoaded } from './onceLoaded';
import type { RestaurantAboutInfo, RestaurantMenuCategory, RestaurantProfile } from './types';

const RECOMMENDED = 5;
const RANKING_TIMEOUT = 5000;

/** Not kept in the cache: the restaurant may have closed since. */
export function useGetRestaurantNeccessaryDetailsQuery(search: { user_id: number; rest_id: number }) {
  return useQuery({
    queryKey: cacheKeys.restDetails(search.user_id, search.rest_id),
    queryFn: async () => (await post<RestaurantProfile>('/restaurant/detail/necessary/info', search)).data,
    gcTime: 0,
  });
}

/** The menu, with recommended dishes in front. */
export function useGetRestaurantCategoriesAndMenuQuery({ restaurantId }: { restaurantId: number }) {
  return useQuery({
    queryKey: cacheKeys.restMenu(restaurantId),
    queryFn: async () => {
      const [menu, ranking] = await Promise.all([fetchMenu(restaurantId), fetchRanking(restaurantId)]);
      return withRecommended(menu, ranking);
    },
  });
}

async function fetchMenu(restaurantId: number) {
  const url = path`/restaurant/menuItem/getAllAndCategoriesByRestId/${restaurantId}`;
  return (await post<RestaurantMenuCategory[]>(url, { source: 'app' })).data ?? [];
}

/** Dishes that the search ranks first. If it fails or takes too long, the menu is shown without them. */
async function fetchRanking(restaurantId: number): Promise<number[]> {
  try {
    const search = { params: { restaurantId }, timeout: RANKING_TIMEOUT };
    const { data } = await get<FoodSearchResults>('/algolia-search/menu-items', search);
    return data?.menus.slice(0, RECOMMENDED).map(menuIdOf) ?? [];
  } catch {
    return [];
  }
}

export function useGetRestaurantAboutInfoQuery({ restaurantId }: { restaurantId: number }) {
  return useQuery({
    queryKey: cacheKeys.restInfo(restaurantId),
    queryFn: async () => {
      const url = path`/restaurantsOpeningHours/getAllByRestId/${restaurantId}`;
      return (await post<RestaurantAboutInfo>(url)).data;
    },
    staleTime: onceLoaded,
  });
}
