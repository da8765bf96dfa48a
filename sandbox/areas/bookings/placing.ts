import { roundToSen } from '@/core/utils/money';
import type { ServiceBookingRequest, ServiceCost, ServiceCostRequest } from '@/features/bookings/placingApi';
import { awaitOtherSide } from '../../core/otherSide';
import { newId } from '../../core/records';
import { refuse } from '../../core/refusals';
import { type Offer, sell } from '../cardPayments';
import { sellAtBank } from '../onlineBanking/temporaryOrders';
import { findOpenOffer, markAsBooked } from '../providerChats/providerChats';
import { changePoints, payWithPoints } from '../rewards/points';
import { providers } from '../services/providers';
import { namesOf, services } from '../services/services';
import { payOrder } from '../wallet/payments';
import { aboutBooking, type Booking, bookings } from './bookings';

const HOUR_MS = 60 * 60_000;

type Choice = Pick<ServiceCostRequest, 'providerServiceId' | 'pricePlanId' | 'isRedeemedPoint'>;

export function priceBooking(choice: Choice, userId: number): ServiceCost {
  const { price, plans } = services.get(choice.providerServiceId, userId);
  const plan = plans.find(({ id }) => id === choice.pricePlanId);
  if (choice.pricePlanId && !plan) refuse('This plan is no longer offered.');
  const orderPrice = plan?.price ?? price;
  return withTotal(orderPrice, choice.isRedeemedPoint ? payWithPoints(userId, orderPrice) : undefined);
}

function withTotal(
  orderPrice: number,
  points = { priceByRedeemedPoints: 0, pointsUsedByOrder: 0 },
): ServiceCost {
  const totalPrice = roundToSen(orderPrice - points.priceByRedeemedPoints);
  return { orderPrice, convenienceFee: 0, ...points, totalPrice };
}

export const placeBooking = (request: ServiceBookingRequest, userId: number) =>
  sell(userId, request, 'booking', offerBooking(request, userId));

sellAtBank('provider_booking', (request: ServiceBookingRequest, userId) => {
  const offer = offerBooking(request, userId);
  return {
    ...offer,
    make() {
      // The app marks the others itself.
      const message = chatOfferOf(request, userId);
      const booking = offer.make();
      if (message) markAsBooked(message);
      return booking;
    },
  };
});

/** The booking as an offer, to be paid before it is made. */
function offerBooking(request: ServiceBookingRequest, userId: number): Offer<Booking> {
  return {
    price() {
      check(request, userId);
      return costOf(request, userId).totalPrice;
    },
    make: () => makeBooking(request, userId),
  };
}

/** Points can't be spent on an offer from the chat. */
function costOf(request: ServiceBookingRequest, userId: number): ServiceCost {
  const price = request.orderPrice;
  return price === undefined ? priceBooking(request, userId) : withTotal(price);
}

function chatOfferOf({ providerId, providerServiceId, orderPrice }: ServiceBookingRequest, userId: number) {
  if (orderPrice === undefined) return null;
  return findOpenOffer({ providerId, serviceId: providerServiceId, price: orderPrice }, userId);
}

function check(request: ServiceBookingRequest, userId: number): void {
  const { providerId, providerServiceId, bookingTime, address, lat, lng, issueDetails } = request;
  if (services.get(providerServiceId, userId).providerId !== providerId) {
    refuse('This provider does not offer this service.');
  }
  const isFromChat = chatOfferOf(request, userId) !== null;
  if (!isFromChat && !providers.get(providerId, userId).isAvailableForWork) {
    refuse('This provider is not available at the moment.');
  }
  if (isPast(bookingTime)) refuse('Please choose a later time.');
  if (!address || !lat || !lng) refuse('Please choose an address.');
  if (!issueDetails) refuse('Please explain what should be done.');
}

/** The time has no zone, so it has to be past in every one. */
function isPast(bookingTime: string): boolean {
  const time = Date.parse(toUtc(bookingTime));
  return !(time + 12 * HOUR_MS > Date.now());
}

const toUtc = (wallTime: string) => `${wallTime.replace(' ', 'T')}Z`;

function makeBooking(request: ServiceBookingRequest, userId: number): Booking {
  const cost = costOf(request, userId);
  const booking: Booking = {
    ...request,
    ...aboutService(request.providerServiceId),
    id: newId(),
    userId,
    status: 'pending',
    dateAdded: new Date().toISOString(),
    bookingTime: toUtc(request.bookingTime),
    orderPrice: cost.orderPrice,
    pointsUsedByOrder: cost.pointsUsedByOrder,
    priceByRedeemedPoints: cost.priceByRedeemedPoints,
    totalPayable: cost.totalPrice,
    totalPrice: cost.totalPrice,
    // An unknown method is paid by card.
    paymentTypeName: request.paymentTypeName ?? 'stripe',
  };
  payOrder(booking, cost.totalPrice, aboutBooking(booking));
  changePoints(userId, -cost.pointsUsedByOrder, aboutBooking(booking));
  bookings.add(booking, booking.id);
  awaitOtherSide(bookings, booking);
  return booking;
}

/** What a booking keeps of its service and provider. */
export function aboutService(serviceId: number) {
  const service = services.get(serviceId);
  const { id: providerId, name, profileImage, profession } = providers.get(service.providerId);
  return {
    providerId,
    providerName: name,
    providerProfileImage: profileImage,
    providerProfession: profession,
    providerServiceId: serviceId,
    serviceName: service.name,
    serviceImage: service.profileImage,
    ...namesOf(service),
    // The rating is added to each reply.
    avgProviderRating: 0,
    providerRatingCount: 0,
    isRated: 0,
    canDispute: 0,
    canRequestEinvoice: 0,
    isZavitoService: 0,
  } as const;
}
