import type { OrderIdentity } from '@/core/store/checkoutSlice';
import { lazyScreen } from '@/core/ui/lazyScreen';
import type { Screens } from '@/core/utils/routes';
import type { MenuTag } from './types';

type RestaurantParams = {
  id: number;
  headerImage?: string | null;
  openingTime?: string | null;
  isOpen?: number | null;
};
/** Shared links only have the `id`. */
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
    | {
        /** The order that the voucher is for, if a checkout has opened the list. */
        openFromCheckout?: OrderIdentity;
        restaurantId?: number | null;
        totalPayable?: number | null;
      }
    | undefined;
  VoucherDetails: { id: number };
};

const RestaurantDetailsV2 = lazyScreen(() =>
  import('./RestaurantDetailsV2').then((m) => m.RestaurantDetailsV2),
);

export const restaurantScreens: Screens<RestaurantRoutes> = {
  Restaurant: RestaurantDetailsV2,
  RestaurantDetails: RestaurantDetailsV2,
  RestaurantInfo: lazyScreen(() => import('./RestaurantInfo').then((m) => m.RestaurantInfo)),
  MenuItemDetails: lazyScreen(() => import('./MenuItemDetails').then((m) => m.MenuItemDetails)),
  Discounts: lazyScreen(() => import('./Discounts').then((m) => m.Discounts)),
  VoucherDetails: lazyScreen(() => import('./VoucherDetails').then((m) => m.VoucherDetails)),
};
