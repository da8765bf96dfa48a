import type { Screens } from '@/core/utils/routes';

export type OrdersRoutes = {
  MyOrders: undefined;
  OrderDetails: { id: number };
  OrderRating: { orderId?: number } | undefined;
  Einvoice: { orderId: number; order?: unknown; orderType: string };
  RequestedInvoices: undefined;
};

export const ordersScreens: Screens<OrdersRoutes> = {};
