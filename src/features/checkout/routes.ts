import { lazyScreen } from '@/core/ui/lazyScreen';
import type { Screens } from '@/core/utils/routes';
import type { OrderMenuLine } from '@/features/restaurant/types';
import type { FoodCostReply, OrderRestaurant } from './types';

/** With `reOrder`, the dishes of an earlier order are ordered again. */
type ConfirmOrderParams = { id: number; isOpen?: number; reOrder?: boolean };

export type CheckoutRoutes = {
  MyCart: { orderId: number; restaurantId: number };
  ConfirmOrder: ConfirmOrderParams;
  /** The same screen. Nothing in the app opens it by this name. */
  ConfirmOrderV2: ConfirmOrderParams;
  FoodCheckout: {
    id: number;
    reOrder?: boolean;
    restaurantInfo: OrderRestaurant;
    /** What was confirmed in the first step, with its price. */
    orderDetails: FoodCostReply & { menuItems: OrderMenuLine[] };
  };
  OrderCart: undefined;
};

const ConfirmOrderV2 = lazyScreen(() => import('./ConfirmOrderV2').then((m) => m.ConfirmOrderV2));

export const checkoutScreens: Screens<CheckoutRoutes> = {
  ConfirmOrder: ConfirmOrderV2,
  ConfirmOrderV2,
  FoodCheckout: lazyScreen(() => import('./FoodCheckout').then((m) => m.FoodCheckout)),
  MyCart: lazyScreen(() => import('./CartBasket').then((m) => m.CartBasket)),
  OrderCart: lazyScreen(() => import('./OrderCart').then((m) => m.OrderCart)),
};
