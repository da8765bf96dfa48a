import { lazyScreen } from '@/core/ui/lazyScreen';
import type { Screens } from '@/core/utils/routes';

export type ChatRoutes = {
  OrderChat: { orderId: number; isParcel?: boolean; trackingNumber?: string; parcelId?: number };
  /** Sends a place to the rider of an order or, without one, to a provider. */
  SelectLocation: { receiverId?: number | null; order?: ChatRoutes['OrderChat'] };
};

export const chatScreens: Screens<ChatRoutes> = {
  OrderChat: lazyScreen(() => import('./OrderChat').then((m) => m.OrderChat)),
  SelectLocation: lazyScreen(() => import('./SelectLocation').then((m) => m.SelectLocation)),
};
