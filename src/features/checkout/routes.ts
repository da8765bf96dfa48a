import type { Screens } from '@/core/utils/routes';
import type { FoodCostReply, OrderMenuLine, OrderRestaurant } from './types';

/** `reOrder` places the dishes of an earlier order again, which itself stays as it is. */
type ConfirmOrderParams = { id: number; isOpen?: number; reOrder?: boolean };

export type CheckoutRoutes = {
  PendingOrder: { intentId: string; id?: number; isReOrder?: boolean };
  MyCart: { orderId: number; restaurantId: number };
  ConfirmOrder: ConfirmOrderParams;
  ConfirmOrderV2: ConfirmOrderParams;
  FoodCheckout: {
    id: number;
    reOrder?: boolean;
    restaurantInfo: OrderRestaurant;
    /** What the customer has confirmed, at the price that the button showed. */
    orderDetails: FoodCostReply & { usePoints: boolean; menuItems: OrderMenuLine[] };
  };
  OrderCart: undefined;
};

export const checkoutScreens: Screens<CheckoutRoutes> = {};
