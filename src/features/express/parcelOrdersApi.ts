/*
 * Requests and query options for parcel orders: the paged lists, the details, the tracking record
 * and the cancellation. The plain fetch functions always send a request, which the purchase search
 * relies on, while the query options wrap them in the cache for screens.
 */
import { queryOptions } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { get, post } from '@/core/api/requests';
import type { PagedRecords } from '@/core/api/types';
import { pagedQueryOptions, usePagedQuery } from '@/core/api/usePagedQuery';
import { path } from '@/core/utils/path';
import { print } from '@/core/utils/print';
import type { ParcelOrderSummary } from '@/features/orders/types';
import type { ParcelDetailsResponse, ParcelTracking } from './types';

type ListStatus = 'on-going' | 'history';

const PAGE_SIZE = 10;

/**
 * The page size comes before the page number in the path: page 2 of the history asks for
 * `/parcel/getByUserId/10/2`, with the status in the body.
 */
export const fetchExpressOrders = (status: ListStatus, page: number, limit = PAGE_SIZE) =>
  post<PagedRecords<ParcelOrderSummary>>(path`/parcel/getByUserId/${limit}/${page}`, { status });

/** Read again only after a change: messages and the app's own requests say when. */
const expressOrdersQuery = (userId: number, status: ListStatus) =>
  pagedQueryOptions({
    queryKey: cacheKeys.expressOrders(userId, status),
    // The user id is part of the cache key only; the request does not pass it on.
    request: (page) => fetchExpressOrders(status, page),
    staleTime: Number.POSITIVE_INFINITY,
  });

export const useGetExpressOrdersQuery = (userId: number, status: ListStatus) =>
  usePagedQuery(expressOrdersQuery(userId, status));

export async function fetchParcelDetails(parcelId: number) {
  const { data } = await get<ParcelDetailsResponse>(path`/parcel/${parcelId}`);
  // Data may be missing, and then undefined is logged as the status.
  print('Parcel', parcelId, data?.parcel.orderStatus);
  return data;
}

export const parcelDetailsQuery = (parcelId: number) =>
  queryOptions({
    queryKey: cacheKeys.parcelDetails(parcelId),
    queryFn: () => fetchParcelDetails(parcelId),
  });

export const fetchParcelTracking = async (trackingNumber: string) =>
  (await get<ParcelTracking>(path`/parcel/trackingByNumber/${trackingNumber}`)).data;

export const parcelTrackingQuery = (trackingNumber: string) =>
  queryOptions({
    queryKey: cacheKeys.parcelTrackingDetails(trackingNumber),
    queryFn: () => fetchParcelTracking(trackingNumber),
  });

type ParcelUpdate = { id: number; status: 'cancelled'; notes: string };

/**
 * The id goes into the path and is left out of the body, which carries just the status and the
 * notes.
 */
export const updateParcelOrderStatus = ({ id, ...update }: ParcelUpdate) =>
  post(path`/parcel/update/${id}`, update);
