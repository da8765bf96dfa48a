import { type QueryKey, useMutation } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { replyText } from '@/core/api/failureText';
import { queryClient } from '@/core/api/queryClient';
import { post } from '@/core/api/requests';
import { sendOnce } from '@/core/api/sendOnce';
import type { PagedRecords } from '@/core/api/types';
import { pagedQueryOptions, usePagedQuery } from '@/core/api/usePagedQuery';
import { path } from '@/core/utils/path';
import { showError } from '@/core/utils/showError';
import { showToast } from '@/core/utils/showToast';

/** "billing" means a bill or top-up, "provider" a service booking. */
export type InvoicedOrderType = 'food' | 'parcel' | 'billing' | 'provider';

export type EinvoiceRequest = {
  orderType: string;
  /** Also for parcels, this is the number among all orders. */
  orderId: number;
  userId: number;
  entityType: string;
  legalName: string;
  registrationType: string;
  registrationNumber: string;
  tin: string;
  fullName: string;
  mobileNumber: string;
  address: string;
  city: string;
  postalCode: string;
  state: string;
  sstRegistrationNo?: string;
  email?: string;
};

/** "uploaded" means that it was issued. */
export type EinvoiceStatus = 'pending' | 'uploaded';

/** A requested e-invoice. Its optional fields depend on the kind of order. */
export type EinvoiceRecord = {
  id: number;
  orderId?: number | null;
  orderType: InvoicedOrderType;
  /** Mostly an `EinvoiceStatus`. Any other word is shown as it is. */
  status?: string | null;
  dateAdded: string;
  /** Address of the document, once it is issued. */
  invoiceUrl: string | null;
  totalItems?: number | null;
  totalPrice?: number | null;
  restaurantName?: string | null;
  address?: string | null;
  parcelTotalPrice?: number | null;
  senderAddress?: string | null;
  recipientAddress?: string | null;
  otaTotalPrice?: number | null;
  otaProviderName?: string | null;
  serviceTotalPrice?: number | null;
  serviceName?: string | null;
  providerName?: string | null;
  serviceAddress?: string | null;
};

type Search = {
  userId: number;
  status: EinvoiceStatus | 'all';
  startDate: string | null;
  endDate: string | null;
};

const FRESH_FOR_MS = 5 * 60_000;

const fetchEinvoiceRecords = ({ userId, ...search }: Search, page: number) =>
  post<PagedRecords<EinvoiceRecord>>(path`/customer/einvoice/record/byuserId/${userId}/${page}`, search);

const einvoiceRecordsQuery = (search: Search) =>
  pagedQueryOptions({
    queryKey: cacheKeys.einvoiceRecords(search.userId, search.status, search.startDate, search.endDate),
    request: (page) => fetchEinvoiceRecords(search, page),
    staleTime: FRESH_FOR_MS,
  });

export const useGetEinvoiceRecordsQuery = (search: Search) => usePagedQuery(einvoiceRecordsQuery(search));

const createEinvoice = (request: EinvoiceRequest) =>
  sendOnce(post('/customer/einvoice/create', request), async () => {
    const { userId, orderId, orderType } = request;
    const newest = await fetchEinvoiceRecords({ userId, status: 'all', startDate: null, endDate: null }, 1);
    return Boolean(
      newest.data?.records.some((record) => record.orderId === orderId && record.orderType === orderType),
    );
  });

/** The cached details of an order, by its kind. */
const detailsKeys: Partial<Record<string, (id: number) => QueryKey>> = {
  food: cacheKeys.orderDetails,
  parcel: cacheKeys.parcelDetails,
  billing: cacheKeys.billingAndTopupDetails,
  provider: cacheKeys.bookingDetails,
} satisfies Record<InvoicedOrderType, (id: number) => QueryKey>;

/** Shows its result itself. `detailsId` is the id in the cache key of the order's details. */
export function useCreateEinvoice(detailsId: number) {
  return useMutation({
    mutationFn: createEinvoice,
    onSuccess: (reply) =>
      showToast('success', 'Success', reply?.message || 'E-Invoice request submitted successfully'),
    onError: (failure) => showError(replyText(failure, FAILED, REFUSED)),
    // Also after a failure: the request may have arrived although its answer got lost.
    onSettled(_reply, _failure, { userId, orderType }) {
      queryClient.invalidateQueries({ queryKey: cacheKeys.einvoiceRecords(userId) });
      queryClient.invalidateQueries({ queryKey: detailsKeys[orderType]?.(detailsId) });
    },
  });
}

const REFUSED = 'Failed to submit E-Invoice request';
const FAILED = `${REFUSED}. Please try again.`;
