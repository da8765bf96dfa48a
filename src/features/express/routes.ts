import type { Screens } from '@/core/utils/routes';

export type ExpressRoutes = {
  ExpressService: undefined;
  ExpressBottom: { screen?: string } | undefined;
  OnDemandParcelPickAddress: { isReceiver?: boolean; lat?: number; lng?: number } | undefined;
  SenderDetails: undefined;
  ReceiverDetails: undefined;
  OnDemandParcelCheckout: undefined;
  ExpressOrders: undefined;
  LiveTracking: { id: string };
  OnDemandParcelDetails: { id: number };
};

export const expressScreens: Screens<ExpressRoutes> = {};
