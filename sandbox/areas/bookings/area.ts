/*
 * Answers the app's calls about service bookings, from the price through placing and cancelling to
 * reviews and disputes. The handlers check the request and shape the reply, while pricing, placing
 * and refunds are done by the imported functions. Bookings are looked up together with the
 * customer's id. Two flags on the booking, isRated and canDispute, keep a review and a dispute
 * from being sent twice.
 */
import type { BookingDisputeRequest, ProviderReviewRequest } from '@/features/bookings/afterCareApi';
import type { ServiceBookingRequest, ServiceCostRequest } from '@/features/bookings/placingApi';
import type { BookingGroup, ServiceBooking } from '@/features/bookings/types';
import { call, done, paged } from '../../core/calls';
import { newestFirst } from '../../core/dates';
import { refuse } from '../../core/refusals';
import { countUnread } from '../providerChats/providerChats';
import { providers } from '../services/providers';
import { addReview } from '../services/reviews';
import { ratingOf } from '../services/services';
import { type Booking, bookings, refundBooking } from './bookings';
import { placeBooking, priceBooking } from './placing';
import './walletDetails';

call<ServiceCostRequest>('POST /service/provider/bookings/calculatePrice', 'guest', ({ user, body }) =>
  priceBooking(body, user.id),
);

call<ServiceBookingRequest>('POST /service/provider/bookings/create', 'customer', ({ user, body }) => {
  placeBooking(body, user.id);
  return done('Your booking has been placed.');
});

call('GET /service/provider/bookings/getById/:id', 'customer', ({ user, params }) =>
  toReply(bookings.get(params.id, user.id)),
);

/** Newest first. */
call<{ bookingType: BookingGroup }>(
  'POST /service/provider/bookings/getAllByCustomerId/:limit/:page',
  'guest',
  ({ user, params, body }) => {
    const listed = bookings.all(user.id).filter((booking) => groupOf(booking) === body.bookingType);
    // Sorts in place, which is fine because the filter has just made a new array.
    listed.sort(newestFirst);
    return paged(listed, params, toReply);
  },
);

function groupOf({ status }: Booking): BookingGroup {
  if (status === 'pending') return 'pending';
  // Whatever is not named here counts as past, 'completed' and 'cancelled' among them. A new
  // status for running work has to be added to this list, or its bookings would show up as past.
  return ['accepted', 'ongoing', 'submitted', 'processing'].includes(status) ? 'ongoing' : 'past';
}

function toReply(booking: Booking): ServiceBooking {
  // Takes out the fields that the app's type of a booking does not have.
  const { userId, dateAdded, problemImages, serviceImage, ...reply } = booking;
  // Has to come before the provider is looked up: these bookings go out without rating and chat
  // count.
  if (booking.isZavitoService) return reply;
  // Worked out for each reply and not stored on the booking, so a new review shows up in older
  // bookings too.
  const rating = ratingOf(providers.get(booking.providerId, userId), userId);
  return {
    ...reply,
    avgProviderRating: rating.providerRating,
    providerRatingCount: rating.totalRatingCount,
    pendingChatReadCount: countUnread(booking.providerId, userId),
  };
}

call<{ status: string }>(
  'POST /service/provider/bookings/update/:id',
  'customer',
  ({ user, params, body }) => {
    const booking = bookings.get(params.id, user.id);
    if (body.status !== 'cancelled') refuse('This status can only be set by the provider.');
    // Once the provider has accepted, the customer can no longer cancel here. This also stops a
    // second cancellation, and with it a second refund.
    if (booking.status !== 'pending') refuse('This booking can no longer be cancelled.');
    // The status is changed first, and the refund works on the changed booking.
    refundBooking(bookings.change(booking.id, { status: 'cancelled' }));
    return done('Your booking has been cancelled.');
  },
);

call<ProviderReviewRequest>('POST /service/provider/reviews/create', 'customer', ({ user, body }) => {
  const { bookingId, providerId, serviceId, rating, review } = body;
  const booking = bookings.get(bookingId, user.id);
  // The review is filed under the serviceId from the request, so it must be the one that was
  // really booked.
  if (booking.providerId !== providerId || booking.providerServiceId !== serviceId) {
    refuse('This booking is of another service.');
  }
  if (booking.status !== 'completed' || booking.isRated) refuse("This booking can't be rated.");
  // Compares strictly with whole numbers, so 0, 4.5 and the text "5" are all refused.
  if (![1, 2, 3, 4, 5].includes(rating)) refuse('Please choose how many stars you give.');
  // Marks the booking as rated, so that the check above turns down the next attempt.
  bookings.change(bookingId, { isRated: 1 });
  addReview(serviceId, user.id, { rating, review });
  return done('Thank you for your review.');
});

call('GET /service/provider/reviews/getReasons', 'guest', () => [
  'The provider did not come',
  'The work is not finished',
  'Poor quality',
  'Something was damaged',
  'I was charged more than agreed',
  'Unfriendly behaviour',
]);

call<BookingDisputeRequest>('POST /service/provider/booking/dispute', 'customer', ({ user, body }) => {
  const { bookingId, reason, details, imageURL } = body;
  const booking = bookings.get(bookingId, user.id);
  // Only completed work can be disputed, and only while the flag is still set.
  if (booking.status !== 'completed' || !booking.canDispute) refuse('You have raised a dispute already.');
  if (!reason || !details.trim()) refuse('Please tell us what happened.');
  // The photo is optional, but if there is one it must be a web address. A path on the phone, such
  // as one with "file:", means that the upload did not happen.
  if (imageURL !== undefined && !/^https?:/.test(imageURL)) refuse('The photo has not arrived.');
  bookings.change(bookingId, { canDispute: 0 });
  return done('We will look into it.');
});
