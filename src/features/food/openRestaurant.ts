/*
 * Logs a tap on a restaurant over the socket and then opens its screen. The log does not hold up
 * the navigation.
 */
import { type RestaurantClickLog, socketService } from '@/core/api/socketService';
import { GUEST_ID } from '@/core/store/records';
import { store } from '@/core/store/store';
import type { useAppNavigation } from '@/core/utils/routes';
import { restaurantRoute } from './restaurantRoute';

/**
 * Apart from `bannerId`, these fields become the route's parameters.
 */
type Tapped = {
  id: number;
  headerImage?: string | null;
  openingTime?: string | null;
  isOpen?: number | null;
  bannerId?: number | null;
};

/** Use it for every link to a restaurant: it also tells the backend where the customer came from. */
export function openRestaurant(
  navigation: ReturnType<typeof useAppNavigation>,
  visitorType: RestaurantClickLog['visitorType'],
  { bannerId, ...restaurant }: Tapped,
): void {
  // `bannerId` was split off above, so it reaches the log but not the route. Without a signed-in
  // user the click counts for `GUEST_ID`.
  const click: RestaurantClickLog = {
    event_name: 'REST_CLICK_TRAFFIC_LOG',
    bannerId: bannerId ?? null,
    deviceType: 'mobile',
    visitorType,
    restaurantId: restaurant.id,
    userId: store.getState().auth.user?.id ?? GUEST_ID,
  };
  // The empty callback ignores the answer, since nothing here depends on it.
  socketService.emitRestTrafficLog(click, () => {});
  navigation.navigate(restaurantRoute, restaurant);
}
