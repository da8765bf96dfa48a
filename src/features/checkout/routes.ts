import type { Screens } from '@/core/utils/routes';

type ConfirmOrderParams = { id: number; isOpen?: number; reOrder?: boolean };

export type CheckoutRoutes = {
  PendingOrder: { intentId: string; id?: number; isReOrder?: boolean };
  MyCart: { orderId: number; restaurantId: number };
  ConfirmOrder: ConfirmOrderParams;
  ConfirmOrderV2: ConfirmOrderParams;
  FoodCheckout: { id: number; reOrder?: boolean; restaurantInfo?: unknown; orderDetails?: unknown };
  OrderCart: undefined;
};

export const checkoutScreens: Screens<CheckoutRoutes> = {};
