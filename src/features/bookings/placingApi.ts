import { needData } from '@/core/api/needData';
import { refreshPendingBookings } from '@/core/api/refresh';
import { post } from '@/core/api/requests';
import { amountIn } from '@/core/utils/money';
import { print } from '@/core/utils/print';
import { RatingService } from '@/core/utils/RatingService';
import { clockTime } from '@/core/utils/times';
import type { Sale } from '@/features/payments/Sale';
import { fetchBookedServices, fetchBookingDetails } from './bookingsApi';
import { deliverMark, markAsBooked, type OfferInChat } from './providerChatApi';
import type { BookingGroup } from './types';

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

/** Null without a total. */
export async function calculateServiceCost(request: ServiceCostRequest): Promise<ServiceCost | null> {
  const { data } = await post<ServiceCost>('/service/provider/bookings/calculatePrice', request);
  const totalPrice = amountIn(data?.totalPrice);
  if (!data || totalPrice === null) return null;
  return {
    orderPrice: amountIn(data.orderPrice) ?? 0,
    convenienceFee: amountIn(data.convenienceFee) ?? 0,
    priceByRedeemedPoints: amountIn(data.priceByRedeemedPoints) ?? 0,
    pointsUsedByOrder: amountIn(data.pointsUsedByOrder) ?? 0,
    totalPrice,
  };
}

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

type BookingPurchase = {
  body: ServiceBookingRequest;
  /** The offer in the chat that is booked with it. */
  offer?: OfferInChat;
  /** Photos that could not be uploaded. The customer learns it after the booking. */
  hasLostPhotos: boolean;
};

/** The time of a booking as the backend's replies write it. */
export const toUtc = (bookingTime: string) => `${bookingTime.replace(' ', 'T')}Z`;

/** Bookings of the same service at the same time. */
async function findSameVisits({ body }: BookingPurchase): Promise<number[]> {
  const { userId: user_id, providerServiceId, bookingTime } = body;
  const groups: BookingGroup[] = ['pending', 'ongoing', 'past'];
  const lists = await Promise.all(
    groups.map((bookingType) => fetchBookedServices({ user_id, bookingType }, 1)),
  );
  const time = Date.parse(toUtc(bookingTime));
  return lists
    .flatMap(({ data }) => needData(data).records)
    .filter((other) => other.providerServiceId === providerServiceId)
    .filter((other) => Date.parse(other.bookingTime ?? '') === time)
    .map(({ id }) => id);
}

async function compareAddress(id: number, { body }: BookingPurchase): Promise<boolean[]> {
  return [(await fetchBookingDetails(id))?.address === body.address];
}

/** Whether the customer may want to book the same visit anew. */
async function hasVisitEnded(id: number): Promise<boolean> {
  const booking = await fetchBookingDetails(id);
  return ['completed', 'cancelled', 'rejected'].includes(booking?.status.toLowerCase() ?? '');
}

export const bookingSale: Sale<BookingPurchase, 'booking'> = {
  kind: 'booking',
  async request({ body, offer }) {
    print('Creating service booking', body.providerServiceId, body.bookingTime);
    // Otherwise a second payment would buy the offer again, instead of being refunded.
    if (offer) await deliverMark(offer, body.userId);
    return post<{ id?: number }>('/service/provider/bookings/create', body);
  },
  search: { list: findSameVisits, compare: compareAddress, hasEnded: hasVisitEnded },
  timeOf: ({ body }) => clockTime(body.bookingTime),
  async onBought({ body, offer }) {
    refreshPendingBookings(body.userId);
    RatingService.trackPositiveAction();
    if (offer) await markAsBooked(offer, body.userId);
  },
};
