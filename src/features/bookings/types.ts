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
  providerName?: string | null;
  providerProfileImage?: string | null;
  providerProfession?: string | null;
  companyName?: string | null;
  avgProviderRating?: number | null;
  providerRatingCount?: number | null;
  /** The booked service. */
  providerServiceId: number;
  serviceName?: string | null;
  categoryName?: string | null;
  subCategoryName?: string | null;
  /** The customer's wall time, marked as UTC. */
  bookingTime?: string | null;
  address?: string | null;
  issueDetails?: string | null;
  note?: string | null;
  /** The customer gives it to the provider when the work is done. */
  pin?: string | number | null;
  orderPrice: number;
  pointsUsedByOrder: number;
  priceByRedeemedPoints: number;
  totalPayable: number;
  /** The same amount as `totalPayable`. */
  totalPrice: number;
  paymentTypeName?: string | null;
  canRequestEinvoice?: Flag | null;
  canDispute?: Flag | null;
  /** 0 until the customer has rated the provider for it. */
  isRated: number;
  pendingChatReadCount?: number | null;
  /** 1 for a service that the operator runs itself. */
  isZavitoService?: number | null;
  /** What an application for such a service has brought. Either name occurs. */
  voucherCode?: string | null;
  voucher_code?: string | null;
};
