import { queryOptions, useMutation, useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { replyText } from '@/core/api/failureText';
import { refreshBooking } from '@/core/api/refresh';
import { get, post } from '@/core/api/requests';
import { sendOnce } from '@/core/api/sendOnce';
import { uploadPhoto } from '@/core/api/uploadFiles';
import { useUserId } from '@/core/store/currentUser';
import { path } from '@/core/utils/path';
import { showError } from '@/core/utils/showError';
import { canDispute, canRate } from './bookingRules';
import { fetchBookingDetails } from './bookingsApi';
import type { ServiceBooking } from './types';

export type ProviderReviewRequest = {
  providerId: number;
  bookingId: number;
  serviceId: number;
  userId: number;
  /** 1 to 5 stars. */
  rating: number;
  review: string;
};

/** The booking itself tells whether a request about it has arrived. */
const sendAbout = (
  request: { bookingId: number },
  url: string,
  hasArrived: (booking: ServiceBooking) => boolean,
) =>
  sendOnce(post(url, request), async () => {
    const booking = await fetchBookingDetails(request.bookingId);
    return booking !== null && hasArrived(booking);
  });

const rateProvider = (review: ProviderReviewRequest) =>
  sendAbout(review, '/service/provider/reviews/create', (booking) => !canRate(booking));

/** Shows its failure itself. */
export function useRateProviderMutation() {
  return useMutation({
    mutationFn: rateProvider,
    onError: (failure) => {
      const failed = 'An error occurred while rating the provider.';
      showError(replyText(failure, failed, 'Failed to submit rating.'));
    },
    onSettled: (_reply, _failure, { bookingId, userId }) => refreshBooking(bookingId, userId),
  });
}

const reportReasonsQuery = queryOptions({
  queryKey: cacheKeys.reportReasons,
  async queryFn() {
    const { data } = await get<string[]>('/service/provider/reviews/getReasons');
    return Array.isArray(data) ? data : [];
  },
});

export const useGetReportReasonsQuery = () => useQuery(reportReasonsQuery);

/** Uploads the photo of a dispute and returns its address. */
export const uploadDisputeProof = (bookingId: number, uri: string) =>
  uploadPhoto(path`/files/upload/image/dispute/proof/${bookingId}`, uri, 'dispute-proof.jpg');

export type BookingDisputeRequest = {
  bookingId: number;
  reason: string;
  details: string;
  /** Address of the uploaded photo. */
  imageURL?: string;
};

const submitBookingDispute = (dispute: BookingDisputeRequest) =>
  sendAbout(dispute, '/service/provider/booking/dispute', (booking) => !canDispute(booking));

/** Callers show the failure. */
export function useSubmitBookingDisputeMutation() {
  const userId = useUserId();
  return useMutation({
    mutationFn: submitBookingDispute,
    onSettled: (_reply, _failure, { bookingId }) => refreshBooking(bookingId, userId),
  });
}
