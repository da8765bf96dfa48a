import { platformVariant } from '@/core/config/platformVariant';

/** The same screen has a different route name on iOS and on Android. */
export const restaurantRoute = platformVariant === 'ios' ? 'Restaurant' : 'RestaurantDetails';
