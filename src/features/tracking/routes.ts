import { lazyScreen } from '@/core/ui/lazyScreen';
import type { Screens } from '@/core/utils/routes';

export type TrackingRoutes = {
  TrackOrder: { id: number };
  PendingOrder: { intentId: string; id?: number; isReOrder?: boolean };
  OrderChat: { orderId: number; isParcel?: boolean; trackingNumber?: string; parcelId?: number };
  SelectLocation: undefined;
};

export const trackingScreens: Screens<TrackingRoutes> = {
  TrackOrder: lazyScreen(() => import('./TrackOrder').then((m) => m.TrackOrder)),
  PendingOrder: lazyScreen(() => import('./TrackPendingOrder').then((m) => m.TrackPendingOrder)),
  OrderChat: lazyScreen(() => import('./OrderChat').then((m) => m.OrderChat)),
  SelectLocation: lazyScreen(() => import('./SelectLocation').then((m) => m.SelectLocation)),
};
