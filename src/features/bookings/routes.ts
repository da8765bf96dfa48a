import { lazyScreen } from '@/core/ui/lazyScreen';
import type { Screens } from '@/core/utils/routes';
import type { OfferInChat } from './providerChatApi';
import type { ServiceBooking } from './types';

type DraftParams = {
  /** The key of what is being filled in, given by "Book Now". */
  draft: number;
};

/** The offer that is being booked, as the customer has read it. */
type OfferParams = { chatOffer?: OfferInChat };

/** The first two are tabs. */
export type BookingsRoutes = {
  MyServiceBookings: { initialTab?: 'ongoing' } | undefined;
  ServiceChatList: undefined;
  PreCheckout: DraftParams &
    OfferParams & {
      serviceId?: number;
      providerId?: number;
      /** Of the service or the chat offer. */
      title?: string;
      pricePlanId?: number | null;
      /** The price of a chat offer. */
      orderPrice?: number;
    };
  ServiceCheckout: DraftParams & OfferParams;
  /** With `fieldName` it chooses the place for a field of an application, else that of the booking. */
  ServicePickAddress: DraftParams & { fieldName?: string };
  BookingDetails: { item: { id: number } };
  ProviderRating: { booking: ServiceBooking };
  Report: { booking: Pick<ServiceBooking, 'id' | 'serviceName'> };
  ReportConfirmation: undefined;
  ServiceChat: {
    receiverId: number;
    receiverName?: string | null;
    receiverProfile?: string | null;
    receiverType?: string;
  };
};

export const bookingsScreens: Screens<BookingsRoutes> = {
  BookingDetails: lazyScreen(() => import('./BookingDetails').then((m) => m.BookingDetails)),
  MyServiceBookings: lazyScreen(() => import('./MyServiceBookings').then((m) => m.MyServiceBookings)),
  PreCheckout: lazyScreen(() => import('./PreCheckout').then((m) => m.PreCheckout)),
  ProviderRating: lazyScreen(() => import('./ProviderRating').then((m) => m.ProviderRating)),
  Report: lazyScreen(() => import('./Report').then((m) => m.Report)),
  ReportConfirmation: lazyScreen(() => import('./ReportConfirmation').then((m) => m.ReportConfirmation)),
  ServiceChat: lazyScreen(() => import('./ServiceChat').then((m) => m.ServiceChat)),
  ServiceChatList: lazyScreen(() => import('./ServiceChatList').then((m) => m.ServiceChatList)),
  ServiceCheckout: lazyScreen(() => import('./ServiceCheckout').then((m) => m.ServiceCheckout)),
  ServicePickAddress: lazyScreen(() => import('./ServicePickAddress').then((m) => m.ServicePickAddress)),
};
