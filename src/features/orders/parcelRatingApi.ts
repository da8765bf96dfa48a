import { useMutation } from '@tanstack/react-query';
import { failureText } from '@/core/api/failureText';
import { refreshParcel, refreshParcelLists } from '@/core/api/refresh';
import { get, post } from '@/core/api/requests';
import { sendOnce } from '@/core/api/sendOnce';
import { path } from '@/core/utils/path';
import { showError } from '@/core/utils/showError';

export type ParcelRating = {
  riderId: number;
  review: string;
  /** The parcel's own id, not its number among all orders. */
  orderId: number;
  rating: number;
  userId: number;
};

const addRiderRating = (rating: ParcelRating) =>
  sendOnce(post('/parcel/rider/rating/add', rating), async () => {
    const { data } = await get<{ parcel: { isRated: number } }>(path`/parcel/${rating.orderId}`);
    return Boolean(data?.parcel.isRated);
  });

export function useAddExpressRiderRating() {
  return useMutation({
    mutationFn: addRiderRating,
    // Also after a failure: the rating may have arrived although its answer got lost.
    onSettled(_reply, _failure, { orderId: parcelId, userId }) {
      refreshParcelLists(userId);
      refreshParcel(parcelId);
    },
    onError: (failure) => showError(failureText(failure, 'Failed to rate rider.')),
  });
}
