import type { Screens } from '@/core/utils/routes';

export type AssistedShoppingRoutes = {
  RuvoTandle: undefined;
  HelpStoreProcessing: undefined;
  RuvoTandleHelpStoreCheckout: undefined;
  RuvoTandleHelpStorePayment: {
    serviceFee?: number;
    zavitoProtectionFee?: number;
    parcelId: number;
    addonPrices?: unknown;
  };
  RuvoTandlePickAddress: undefined;
  RuvoTandlePickWarehouse: undefined;
  RuvoTandleOrders: undefined;
  RuvoTandleOrderDetails: { id: number };
  OrderCompletion: { orderId: number; orderType?: string; title?: string; message?: string };
};

export const assistedShoppingScreens: Screens<AssistedShoppingRoutes> = {};
