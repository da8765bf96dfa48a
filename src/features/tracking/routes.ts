import { lazyScreen } from '@/core/ui/lazyScreen';
import type { Screens } from '@/core/utils/routes';

export type TrackingRoutes = {
  TrackOrder: { id: number };
  PendingOrder: { intentId: string; id?: number; isReOrder?: boolean };
};

export const trackingScreens: Screens<TrackingRoutes> = {
  TrackOrder: lazyScreen(() => import('./TrackOrder').then((m) => m.TrackOrder)),
  PendingOrder: lazyScreen(() => import('./TrackPendingOrder').then((m) => m.TrackPendingOrder)),
};
