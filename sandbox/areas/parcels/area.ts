import type { ParcelRating } from '@/features/orders/parcelRatingApi';
import { call, done } from '../../core/calls';
import { refuse } from '../../core/refusals';
import { parcels } from './parcels';
import './walletDetails';

call<ParcelRating>('POST /parcel/rider/rating/add', 'customer', ({ user, body }) => {
  const { orderId: parcelId, riderId, rating } = body;
  const parcel = parcels.get(parcelId, user.id);
  if (parcel.status !== 'delivered' || parcel.riderId !== riderId) refuse("This delivery can't be rated.");
  if (![1, 2, 3, 4, 5].includes(rating)) refuse('Please choose how many stars you give.');
  parcels.change(parcel.id, { isRated: 1 });
  return done('Thank you for your rating.');
});
