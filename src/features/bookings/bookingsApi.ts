import { queryOptions, useMutation, useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { changeRecords } from '@/core/api/changeRecords';
import { queryClient } from '@/core/api/queryClient';
import { refreshBooking } from '@/core/api/refresh';
import { get, post } from '@/core/api/requests';
import { sendOnce } from '@/core/api/sendOnce';
import type { PagedRecords } from '@/core/api/types';
import { type CachedList, pagedQueryOptions, usePagedQuery } from '@/core/api/usePagedQuery';
import { useUserId } from '@/core/store/currentUser';
import { path } from '@/core/utils/path';
import { print } from '@/core/utils/print';
import { showError } from '@/core/utils/showError';
import { showToast } from '@/core/utils/showToast';
import type { BookingGroup, ServiceBooking } from './types';

const PAGE_SIZE = 10;

export const fetchBookingDetails = async (bookingId: number) =>
  (await get<ServiceBooking>(path`/service/provider/bookings/getById/${bookingId}`)).data;

const bookingDetailsQuery = (bookingId: number, userId: number) =>
  queryOptions({
    queryKey: cacheKeys.bookingDetails(bookingId),
    async queryFn({ signal }) {
      const booking = await fetchBookingDetails(bookingId);
      if (signal.aborted) return booking;
      // When a provider moves a visit to another day, no message tells the lists. Outdated ones load when they are
      // opened, but would pass for fresh once they were written to.
      const update = (row: ServiceBooking) => (row.id === bookingId ? { ...row, ...booking } : row);
      const lists = { queryKey: cacheKeys.bookedServices(userId), stale: false };
      queryClient.setQueriesData<CachedList<ServiceBooking>>(lists, (list) => changeRecords(list, update));
      return booking;
    },
  });

export const useGetBookingDetailsQuery = (bookingId: number) =>
  useQuery(bookingDetailsQuery(bookingId, useUserId()));

type Search = { user_id: number; bookingType: BookingGroup };

export const fetchBookedServices = (search: Search, page: number) =>
  post<PagedRecords<ServiceBooking>>(
    path`/service/provider/bookings/getAllByCustomerId/${PAGE_SIZE}/${page}`,
    search,
  );

/** Never stale: every change of a booking reloads the lists. */
const bookedServicesQuery = (search: Search) =>
  pagedQueryOptions({
    queryKey: cacheKeys.bookedServices(search.user_id, search.bookingType),
    request: (page) => fetchBookedServices(search, page),
    staleTime: Number.POSITIVE_INFINITY,
  });

export const useGetAllBookedServicesQuery = (search: Search) => usePagedQuery(bookedServicesQuery(search));

type StatusChange = { bookingId: number; status: 'cancelled' };

const updateBookingStatus = ({ bookingId, status }: StatusChange) =>
  sendOnce(
    post(path`/service/provider/bookings/update/${bookingId}`, { status }),
    async () => (await fetchBookingDetails(bookingId))?.status === status,
  );

/** Shows its result itself. */
export function useUpdateBookingStatus() {
  const userId = useUserId();
  return useMutation({
    mutationFn(change: StatusChange) {
      print('Updating booking status', change);
      return updateBookingStatus(change);
    },
    onSuccess: () => showToast('success', 'Success', 'Booking cancelled successfully'),
    onError(failure) {
      print('Error updating booking status', failure.message);
      showError(failure.message || 'Failed to cancel booking');
    },
    // After a failure too: the answer may be lost although the booking was cancelled.
    onSettled: (_reply, _failure, { bookingId }) => refreshBooking(bookingId, userId),
  });
}
