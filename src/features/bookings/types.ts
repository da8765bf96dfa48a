import type { Flag } from '@/features/services/types';

/** Values other than these have no meaning for the app. */
export type BookingStatus =
  | 'pending'
  | 'accepted'
  | 'ongoing'
  | 'completed'
  | 'cancelled'
  | 'rejected'
  /** Only services that the operator runs have the next two. */
  | 'submitted'
  | 'processing';

/** The lists of bookings. The backend decides which one a booking belongs to. */
export type BookingGroup = 'pending' | 'ongoing' | 'past';

/** A booked visit of a provider, or an application for a service that the operator runs. */
export type ServiceBooking = {
  id: number;
  status: BookingStatus;
  providerId: number;
  providerName?: string;
  providerProfileImage?: string;
  providerProfession?: string;
  companyName?: string;
  avgProviderRating?: number;
  providerRatingCount?: number;
  /** The booked service. */
  providerServiceId: number;
  serviceName?: string;
  categoryName?: string;
  subCategoryName?: string;
  /** The customer's wall time, marked as UTC. */
  bookingTime?: string;
  address?: string;
  issueDetails?: string;
  note?: string;
  /** The customer gives it to the provider when the work is done. */
  pin?: string | number;
  orderPrice: number;
  pointsUsedByOrder: number;
  priceByRedeemedPoints: number;
  totalPayable: number;
  /** The same amount as `totalPayable`. */
  totalPrice: number;
  paymentTypeName?: string;
  canRequestEinvoice?: Flag;
  canDispute?: Flag;
  /** 0 until the customer has rated the provider for it. */
  isRated: number;
  pendingChatReadCount?: number;
  /** 1 for a service that the operator runs itself. */
  isZavitoService?: number;
  /** What an application for such a service has brought. Either name occurs. */
  voucherCode?: string | null;
  voucher_code?: string | null;
};
