import { post } from '@/core/api/requests';

export type ServiceCostRequest = {
  providerServiceId: number;
  userId: number;
  voucherCodeId: null;
  isRedeemedPoint: boolean;
  tip: 0;
  pricePlanId: number | null;
};

/** All amounts in ringgit. */
export type ServiceCost = {
  /** Before the discount for points. */
  orderPrice: number;
  convenienceFee: number;
  priceByRedeemedPoints: number;
  pointsUsedByOrder: number;
  /** What the customer pays. */
  totalPrice: number;
};

export const calculateServiceCost = async (request: ServiceCostRequest) =>
  (await post<ServiceCost>('/service/provider/bookings/calculatePrice', request)).data;

export type ServiceBookingRequest = {
  providerId: number;
  providerServiceId: number;
  pricePlanId: number | null;
  /** Only for offers from the chat. */
  orderPrice?: number;
  userId: number;
  /** The customer's wall time, without a zone: "2026-12-21 11:30:00". */
  bookingTime: string;
  lat: number;
  lng: number;
  address: string;
  issueDetails: string;
  paymentTypeId: number;
  paymentTypeName: string;
  /** Proves a payment by card, Google Pay or Apple Pay. */
  paymentKey: string | null;
  isRedeemedPoint: boolean;
  note: string;
  tip: 0;
  /** Addresses of the uploaded photos. */
  problemImages?: string[];
};

/** What comes of a booking is in the lists and the booking's details. */
export const createServiceBooking = (request: ServiceBookingRequest) =>
  post('/service/provider/bookings/create', request);
