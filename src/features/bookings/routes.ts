import { lazyScreen } from '@/core/ui/lazyScreen';
import type { Screens } from '@/core/utils/routes';
import type { ServiceBooking } from './types';

/** The chat offer that is being booked. */
type OfferParams = { chatOfferMessageId?: number; chatOfferOrderId?: number; chatOfferReceiverId?: number };

type ServicePlace = { address: string; latitude: number; longitude: number };

/** The first two are tabs. */
export type BookingsRoutes = {
  MyServiceBookings: { initialTab?: 'ongoing' } | undefined;
  ServiceChatList: undefined;
  PreCheckout: OfferParams & {
    serviceId?: number;
    providerId?: number;
    pricePlanId?: number | null;
    /** The price of a chat offer. */
    orderPrice?: number | string;
  };
  ServiceCheckout: OfferParams | undefined;
  /** Chooses the place of the booking, or of a form's field when `onSelect` is given. */
  ServicePickAddress: { place?: ServicePlace; onSelect: (place: ServicePlace) => void } | undefined;
  BookingDetails: { item: { id: number } };
  ProviderRating: { booking: ServiceBooking };
  Report: { booking: Pick<ServiceBooking, 'id'> };
  ReportConfirmation: undefined;
  ServiceChat: {
    receiverId?: number;
    receiverName?: string;
    receiverProfile?: string | null;
    receiverType?: string;
  };
};

export const bookingsScreens: Screens<BookingsRoutes> = {
  MyServiceBookings: lazyScreen(() => import('./MyServiceBookings').then((m) => m.MyServiceBookings)),
};
