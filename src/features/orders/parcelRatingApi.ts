import { post } from '@/core/api/requests';

export type ParcelRating = {
  riderId: number;
  review: string;
  /** The parcel's own id, not the one among all orders. */
  orderId: number;
  rating: number;
  userId: number;
};

export const addRiderRating = (rating: ParcelRating) => post('/parcel/rider/rating/add', rating);
