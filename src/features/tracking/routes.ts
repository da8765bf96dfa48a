import { lazyScreen } from '@/core/ui/lazyScreen';
import type { Screens } from '@/core/utils/routes';

export type TrackingRoutes = {
  TrackOrder: { id: number };
  OrderChat: { orderId: number; isParcel?: boolean; trackingNumber?: string; parcelId?: number };
  SelectLocation: undefined;
};

export const trackingScreens: Screens<TrackingRoutes> = {
  TrackOrder: lazyScreen(() => import('./TrackOrder').then((m) => m.TrackOrder)),
};
