import { post } from '@/core/api/requests';
import { print } from '@/core/utils/print';
import { fetchBookedServices, fetchBookingDetails } from './bookingsApi';
import type { BookedOffer } from './providerChatApi';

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
  /** Missing for a payment method that this app does not know. */
  paymentTypeName?: string;
  /** Proves a payment by card, Google Pay or Apple Pay. */
  paymentKey: string | null;
  isRedeemedPoint: boolean;
  note: string;
  tip: 0;
  /** Addresses of the uploaded photos. */
  problemImages?: string[];
};

export type UnpaidBooking = Omit<ServiceBookingRequest, 'paymentTypeId' | 'paymentTypeName' | 'paymentKey'>;

export type BookingPurchase = {
  body: ServiceBookingRequest;
  /** The offer in the chat that is booked with it. */
  offer?: BookedOffer;
  /** Photos that could not be uploaded. The customer learns it after the booking. */
  hasLostPhotos: boolean;
};

export function createServiceBooking({ body }: BookingPurchase) {
  print('Creating service booking', body.providerServiceId, body.bookingTime);
  return post<{ id?: number }>('/service/provider/bookings/create', body);
}

/** Bookings of the same service at the same time, newest first. */
export async function findSameVisits({ body }: BookingPurchase): Promise<number[]> {
  const { userId: user_id, providerServiceId, bookingTime } = body;
  const lists = await Promise.all(
    (['pending', 'ongoing'] as const).map((bookingType) => fetchBookedServices({ user_id, bookingType }, 1)),
  );
  const time = Date.parse(`${bookingTime.replace(' ', 'T')}Z`);
  return lists
    .flatMap(({ data }) => data?.records ?? [])
    .filter((other) => other.providerServiceId === providerServiceId)
    .filter((other) => Date.parse(other.bookingTime ?? '') === time)
    .map(({ id }) => id);
}

/** Whether the customer may want to book the same visit anew. */
export async function hasVisitEnded(id: number): Promise<boolean> {
  const booking = await fetchBookingDetails(id);
  return ['completed', 'cancelled', 'rejected'].includes(booking?.status.toLowerCase() ?? '');
}
