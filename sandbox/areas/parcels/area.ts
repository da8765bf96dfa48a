/*
 * Answers the app's calls about parcels: choosing a vehicle, asking for the price, ordering,
 * listing, following, cancelling and rating. The handlers read and change the shared parcels
 * records for the calling user, and the functions from replies shape what most of the reading
 * calls return. The bare import of walletDetails is needed for its effect, as it registers how the
 * wallet describes parcel orders.
 */
import type { ParcelOrderPayload, ParcelPriceBreakdown, ParcelPriceRequest } from '@/features/express/types';
import type { ParcelRating } from '@/features/orders/parcelRatingApi';
import { call, done, paged } from '../../core/calls';
import { newestFirst } from '../../core/dates';
import { refuse } from '../../core/refusals';
import { isOngoing, parcels, takeStep } from './parcels';
import { placeParcel } from './placing';
import { priceParcel } from './prices';
import { canBeCancelled, toDetails, toSummary, toTracking } from './replies';
import { areCouriersBusy, vehicles } from './vehicles';
import './walletDetails';

// Takes the base price out of each vehicle, so the app learns it only from calculatePrice.
call('GET /parcel/get/vehicles', 'guest', ({ user }) =>
  vehicles.all(user.id).map(({ basePrice, ...vehicle }) => vehicle),
);

call<ParcelPriceRequest>('POST /parcel/calculatePrice', 'guest', ({ user, body }): ParcelPriceBreakdown => {
  // The reply calls this field priceByRedeemPoints, whereas the stored parcel has
  // priceByRedeemedPoints.
  const { priceByRedeemedPoints, ...price } = priceParcel(body, user.id);
  return {
    ...price,
    weightPrice: 0,
    priceByRedeemPoints: priceByRedeemedPoints,
    rudStatusEnabled: Number(areCouriersBusy(user.id)),
  };
});

call<ParcelOrderPayload>('POST /parcel/create', 'customer', ({ user, body }) => {
  placeParcel(body, user.id);
  return done('Your parcel order has been placed.');
});

/** The newest first. */
call<{ status: 'on-going' | 'history' }>(
  'POST /parcel/getByUserId/:limit/:page',
  'guest',
  ({ user, params, body: { status } }) => {
    // Compares two booleans: 'on-going' keeps the parcels that are under way, and 'history' keeps
    // the delivered and cancelled ones.
    const wanted = parcels.all(user.id).filter((parcel) => isOngoing(parcel) === (status === 'on-going'));
    const sorted = wanted.sort(newestFirst);
    return paged(sorted, params, toSummary);
  },
);

call('GET /parcel/:id', 'customer', ({ user, params }) => toDetails(parcels.get(params.id, user.id)));

call('GET /parcel/trackingByNumber/:trackingNumber', 'customer', ({ user, params }) => {
  const parcel = parcels.all(user.id).find((one) => one.trackingNumber === params.trackingNumber);
  return toTracking(parcel ?? refuse('Sorry, this parcel could not be found.'));
});

/** The app only cancels. It gets the reply, but no event. */
call<{ status: 'cancelled'; notes: string }>(
  'POST /parcel/update/:id',
  'customer',
  ({ user, params, body: { status } }) => {
    const parcel = parcels.get(params.id, user.id);
    // This check also stops a second cancellation, which would refund the order twice.
    if (status !== 'cancelled' || !canBeCancelled(parcel)) refuse('This order can no longer be cancelled.');
    // takeStep must get the changed parcel, because it reads the new status to decide on the
    // refund.
    takeStep(parcels.change(parcel.id, { status }));
    return done('Your order has been cancelled.');
  },
);

call<ParcelRating>('POST /parcel/rider/rating/add', 'customer', ({ user, body }) => {
  const { orderId: parcelId, riderId, rating } = body;
  const parcel = parcels.get(parcelId, user.id);
  // The rating has to name the courier who brought this very parcel.
  if (parcel.status !== 'delivered' || parcel.riderId !== riderId) refuse("This delivery can't be rated.");
  if (![1, 2, 3, 4, 5].includes(rating)) refuse('Please choose how many stars you give.');
  // Only the flag is set on the parcel; the number of stars is checked above but not kept here.
  parcels.change(parcel.id, { isRated: 1 });
  return done('Thank you for your rating.');
});
