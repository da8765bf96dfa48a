import { type QueryKey, useMutation } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { failureText } from '@/core/api/failureText';
import { queryClient } from '@/core/api/queryClient';
import { post } from '@/core/api/requests';
import type { ApiResponse, PagedRecords } from '@/core/api/types';
import { pagedQueryOptions, usePagedQuery } from '@/core/api/usePagedQuery';
import { path } from '@/core/utils/path';
import { showToast } from '@/core/utils/showToast';

/** "billing" is a bill or top-up, "provider" a service booking. */
export type InvoicedOrderType = 'food' | 'parcel' | 'billing' | 'provider';

export type EinvoiceRequest = {
  orderType: string;
  /** Its number among the customer's orders, of a parcel too. */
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

/** "uploaded" once it has been issued. */
export type EinvoiceStatus = 'pending' | 'uploaded';

/** An e-invoice that the customer has asked for. Which of the later fields it has depends on the kind of order. */
export type EinvoiceRecord = {
  id: number;
  orderId: number;
  orderType: InvoicedOrderType;
  status: EinvoiceStatus;
  dateAdded: string;
  /** Of the document, once it has been issued. */
  invoiceUrl: string | null;
  totalItems?: number;
  totalPrice?: number;
  restaurantName?: string;
  address?: string;
  parcelTotalPrice?: number;
  senderAddress?: string;
  recipientAddress?: string;
  otaTotalPrice?: number;
  otaProviderName?: string;
  serviceTotalPrice?: number;
  serviceName?: string;
  providerName?: string;
  serviceAddress?: string;
};

type Search = {
  userId: number;
  status: EinvoiceStatus | 'all';
  startDate: string | null;
  endDate: string | null;
};

const FRESH_FOR_MS = 5 * 60_000;

export const fetchEinvoiceRecords = ({ userId, ...search }: Search, page: number) =>
  post<PagedRecords<EinvoiceRecord>>(path`/customer/einvoice/record/byuserId/${userId}/${page}`, search);

export const einvoiceRecordsQuery = (search: Search) =>
  pagedQueryOptions({
    queryKey: cacheKeys.einvoiceRecords(search.userId, search.status, search.startDate, search.endDate),
    request: (page) => fetchEinvoiceRecords(search, page),
    staleTime: FRESH_FOR_MS,
  });

export const useGetEinvoiceRecordsQuery = (search: Search) => usePagedQuery(einvoiceRecordsQuery(search));

export const createEinvoice = (request: EinvoiceRequest) => post('/customer/einvoice/create', request);

/** Where an order that may have an e-invoice is kept, by its kind. */
const detailsKeys: Partial<Record<string, (id: number) => QueryKey>> = {
  food: cacheKeys.orderDetails,
  parcel: cacheKeys.parcelDetails,
  billing: cacheKeys.billingAndTopupDetails,
  provider: cacheKeys.bookingDetails,
} satisfies Record<InvoicedOrderType, (id: number) => QueryKey>;

/** Tells the user itself how it went. The `detailsId` is the one by which the order's details are asked for. */
export function useCreateEinvoice(detailsId: number) {
  return useMutation({
    mutationFn: createEinvoice,
    onSuccess({ message }, { userId, orderType }) {
      showToast('success', 'Success', message || 'E-Invoice request submitted successfully');
      queryClient.invalidateQueries({ queryKey: cacheKeys.einvoiceRecords(userId) });
      queryClient.invalidateQueries({ queryKey: detailsKeys[orderType]?.(detailsId) });
    },
    onError: (failure) => showToast('error', 'Error', reasonOf(failure)),
  });
}

/** An HTTP error may bring words for the user too. */
function reasonOf(failure: unknown): string {
  const { status, message } = failure as Partial<ApiResponse>;
  return typeof status === 'string' && message ? message : failureText(failure, FAILED, REFUSED);
}

const REFUSED = 'Failed to submit E-Invoice request';
const FAILED = `${REFUSED}. Please try again.`;
