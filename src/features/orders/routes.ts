import { lazyScreen } from '@/core/ui/lazyScreen';
import type { Screens } from '@/core/utils/routes';
import type { InvoicedOrderType } from './einvoiceApi';

type EinvoiceParams = {
  /** Also for parcels, this is the number among all orders. */
  orderId: number;
  /** The order's record. That of a parcel is inside another object. */
  order?: { id?: number; parcel?: { id: number }; orderType?: string };
  orderType?: InvoicedOrderType;
};

export type OrdersRoutes = {
  MyOrders: undefined;
  OrderDetails: { id: number };
  OrderRating: { orderId?: number } | undefined;
  Einvoice: EinvoiceParams;
  RequestedInvoices: undefined;
};

export const ordersScreens: Screens<OrdersRoutes> = {
  MyOrders: lazyScreen(() => import('./MyOrders').then((m) => m.MyOrders)),
  OrderDetails: lazyScreen(() => import('./OrderDetails').then((m) => m.OrderDetails)),
  OrderRating: lazyScreen(() => import('./OrderRating').then((m) => m.OrderRating)),
  Einvoice: lazyScreen(() => import('./EInvoice').then((m) => m.EInvoice)),
  RequestedInvoices: lazyScreen(() => import('./RequestedInvoices').then((m) => m.RequestedInvoices)),
};
