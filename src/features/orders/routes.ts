import { lazyScreen } from '@/core/ui/lazyScreen';
import type { Screens } from '@/core/utils/routes';

export type OrdersRoutes = {
  MyOrders: undefined;
  OrderDetails: { id: number };
  OrderRating: { orderId?: number } | undefined;
  Einvoice: { orderId: number; order?: unknown; orderType: string };
  RequestedInvoices: undefined;
};

export const ordersScreens: Screens<OrdersRoutes> = {
  MyOrders: lazyScreen(() => import('./MyOrders').then((m) => m.MyOrders)),
  OrderDetails: lazyScreen(() => import('./OrderDetails').then((m) => m.OrderDetails)),
};
