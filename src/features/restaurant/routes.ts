import type { Screens } from '@/core/utils/routes';
import type { MenuTag } from './types';

type RestaurantParams = {
  id: number;
  headerImage?: string | null;
  openingTime?: string | null;
  isOpen?: number | null;
};
/** A shared link knows the dish's id alone. */
type MenuItemParams = {
  id: number;
  headerImage?: string | null;
  name?: string;
  soldCount?: number;
  menuTags?: MenuTag[];
  price?: number;
};

export type RestaurantRoutes = {
  Restaurant: RestaurantParams;
  RestaurantDetails: RestaurantParams;
  MenuItemDetails: MenuItemParams;
  RestaurantInfo: { id: number; defaultIndex?: number };
  Discounts:
    | { openFromCheckout?: boolean; restaurantId?: number | null; totalPayable?: number | null }
    | undefined;
  VoucherDetails: { id: number; headerImage?: string | null };
};

export const restaurantScreens: Screens<RestaurantRoutes> = {};
