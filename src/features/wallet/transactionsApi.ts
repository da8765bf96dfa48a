import { useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { get, post } from '@/core/api/requests';
import type { PagedRecords } from '@/core/api/types';
import { pagedQueryOptions, usePagedQuery } from '@/core/api/usePagedQuery';
import { path } from '@/core/utils/path';
import type { WalletTransaction } from './walletApi';

const BILL_REFUND_CODE = 'online_payment_billing_cancelled_refund';

/** Error codes that mark the refund of something cancelled, by payment method. */
export const CANCELLED_ORDER_REFUND_CODES = new Set([
  BILL_REFUND_CODE,
  'zavito_wallet_payment_order_cancelled_refund',
  'online_payment_order_cancelled_refund',
]);

/** Whether a bill, or credit for a phone or game, was turned down. */
export const isBillRefund = ({ errorMessage }: WalletTransaction) => errorMessage === BILL_REFUND_CODE;

/** Whether money for a part of a food order is back, such as a dish that has run out. The order itself knows which. */
export const isPartialRefund = ({ type, orderType, orderId, errorMessage }: WalletTransaction) =>
  type === 'credit' &&
  Boolean(orderId) &&
  orderType !== 'parcel' &&
  orderType !== 'provider' &&
  !CANCELLED_ORDER_REFUND_CODES.has(errorMessage ?? '');

type ItemLine = { id: number; quantity: number; menuName: string; commissionedPrice?: number | null };

/** A transaction with the order it was for. Amounts are ringgit, dates UTC. */
export type WalletTransactionDetail = {
  orderType?: string | null;
  errorMessage?: string | null;
  /** 1 for the refund of dishes that the restaurant took out of the order. */
  isMenuRefund?: number | null;
  transactionDate?: string | null;
  adminMessage?: string | null;
  orderId?: number | null;
  deliveredAt?: string | null;
  deliveredBy?: string | null;
  paymentMethodName?: string | null;
  totalPayable?: number | null;
  priceByRedeemedPoints?: number | null;
  /** Saved by a voucher. */
  savedPrice?: number | null;
  refundAmount?: number | null;
  menuData?: ItemLine[] | null;
  deletedMenuData?: ItemLine[] | null;
  restaurantName?: string | null;
  restaurantProfileUrl?: string | null;
  /** Price of the dishes, or of the service. */
  orderPrice?: number | null;
  cutleryPrice?: number | null;
  minCartDiff?: number | null;
  deliveryCharges?: number | null;
  riderTip?: number | null;
  senderName?: string | null;
  senderAddress?: string | null;
  recipientName?: string | null;
  recipientAddress?: string | null;
  basePrice?: number | null;
  distancePrice?: number | null;
  extraDistancePrice?: number | null;
  expressDeliveryPrice?: number | null;
  serviceName?: string | null;
  serviceProfileUrl?: string | null;
  providerName?: string | null;
  address?: string | null;
  bookingTime?: string | null;
  tip?: number | null;
};

export type TransactionType = 'all' | 'credit' | 'debit';

/** Dates are `yyyy-MM-dd`, both included. */
type LogSearch = {
  user_id: number;
  start_date: string;
  end_date: string;
  payment_method_id: number;
  transaction_type: TransactionType;
};

const PAGE_SIZE = 10;

export const fetchTransactionLogs = (search: LogSearch, page: number) =>
  post<PagedRecords<WalletTransaction>>(
    path`/payments/transctionsLogs/getTransctionLogsByUserId/${PAGE_SIZE}/${page}`,
    search,
  );

/** Never stale: call `refreshWallet` after every change of the balance. */
export const useGetTransactionLogsQuery = (search: LogSearch) =>
  usePagedQuery(
    pagedQueryOptions({
      queryKey: cacheKeys.logs(
        search.user_id,
        search.start_date,
        search.transaction_type,
        search.end_date,
        search.payment_method_id,
      ),
      request: (page) => fetchTransactionLogs(search, page),
      staleTime: Number.POSITIVE_INFINITY,
    }),
  );

const fetchTransactionDetails = async (id: number) =>
  (await get<WalletTransactionDetail>(path`/payments/wallet/transaction/detail/${id}`)).data;

export const useGetTransactionDetailsQuery = (id: number) =>
  useQuery({ queryKey: cacheKeys.transactionDetails(id), queryFn: () => fetchTransactionDetails(id) });
