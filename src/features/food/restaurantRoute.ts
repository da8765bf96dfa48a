import { platformVariant } from '@/core/config/platformVariant';

/** One screen under two names: each platform opens its own. */
export const restaurantRoute = platformVariant === 'ios' ? 'Restaurant' : 'RestaurantDetails';
