import { lazyScreen } from '@/core/ui/lazyScreen';
import type { Screens } from '@/core/utils/routes';
import type { AddonPrices } from './types';

export type AssistedShoppingRoutes = {
  RuvoTandle: undefined;
  HelpStoreProcessing: undefined;
  RuvoTandleHelpStoreCheckout: undefined;
  RuvoTandleHelpStorePayment: {
    parcelId: number;
    /** Both as far as they were known when the order was looked at. */
    serviceFee?: number;
    zavitoProtectionFee?: number;
    /** Address of the collection point. Only parcels that wait there too can be bundled. */
    collectionPoint?: string | null;
    addonPrices?: AddonPrices;
  };
  RuvoTandlePickAddress: undefined;
  RuvoTandlePickWarehouse: undefined;
  RuvoTandleOrders: undefined;
  RuvoTandleOrderDetails: { id: number };
  OrderCompletion: { orderId?: number; orderType?: string; title?: string; message?: string } | undefined;
};

export const assistedShoppingScreens: Screens<AssistedShoppingRoutes> = {
  RuvoTandle: lazyScreen(() => import('./RuvoTandle').then((m) => m.RuvoTandle)),
  HelpStoreProcessing: lazyScreen(() => import('./HelpStoreProcessing').then((m) => m.HelpStoreProcessing)),
  RuvoTandleHelpStoreCheckout: lazyScreen(() =>
    import('./RuvoTandleHelpStoreCheckout').then((m) => m.RuvoTandleHelpStoreCheckout),
  ),
  RuvoTandleHelpStorePayment: lazyScreen(() =>
    import('./RuvoTandleHelpStorePayment').then((m) => m.RuvoTandleHelpStorePayment),
  ),
  RuvoTandlePickAddress: lazyScreen(() =>
    import('./RuvoTandlePickAddress').then((m) => m.RuvoTandlePickAddress),
  ),
  RuvoTandlePickWarehouse: lazyScreen(() =>
    import('./RuvoTandlePickWarehouse').then((m) => m.RuvoTandlePickWarehouse),
  ),
  RuvoTandleOrders: lazyScreen(() => import('./RuvoTandleOrders').then((m) => m.RuvoTandleOrders)),
  RuvoTandleOrderDetails: lazyScreen(() =>
    import('./RuvoTandleOrderDetails').then((m) => m.RuvoTandleOrderDetails),
  ),
  OrderCompletion: lazyScreen(() => import('./OrderCompletion').then((m) => m.OrderCompletion)),
};
