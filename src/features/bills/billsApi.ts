import { useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { needData } from '@/core/api/needData';
import { refreshBills } from '@/core/api/refresh';
import { get, post } from '@/core/api/requests';
import type { PagedRecords } from '@/core/api/types';
import { pagedQueryOptions, usePagedQuery } from '@/core/api/usePagedQuery';
import { amountIn } from '@/core/utils/money';
import { path } from '@/core/utils/path';
import { print } from '@/core/utils/print';
import type { Sale } from '@/features/payments/Sale';
import { type SellerName, sellers } from './components/purchase/sellers';
import { totalOf } from './totalOf';
import type {
  BillDetails,
  BillingCountry,
  BillingPaymentRequest,
  BillingProduct,
  BillingProductDetails,
  BillingProvider,
  BillingTransaction,
  DataPackage,
  ProductSource,
} from './types';

export const useGetCountries = () =>
  useQuery({
    queryKey: cacheKeys.billingCountries,
    queryFn: async () => (await get<BillingCountry[]>('/payments/ota/my/getCountryList')).data ?? [],
    staleTime: Number.POSITIVE_INFINITY,
  });

/** Top-ups are "prepaid", "data" or "game", bills "phone" or "utility". */
export type ProviderFilter = { type: string; subType: string };

export const useGetProvidersQuery = ({ type, subType }: ProviderFilter) =>
  useQuery({
    queryKey: cacheKeys.billingProviders(type, subType),
    queryFn: async () =>
      (await post<BillingProvider[]>('/payments/ota/my/getProvidersList', { type, subType })).data ?? [],
    staleTime: Number.POSITIVE_INFINITY,
  });

/** Null without `info` or a fee: then there is nothing to buy, whatever `status` says. */
export async function getProviderProductDetails(source: ProductSource): Promise<BillingProduct | null> {
  const url = '/payments/ota/my/topup/product/details';
  const { data } = await post<BillingProductDetails>(url, source, { anyStatus: true });
  const convenienceFee = amountIn(data?.convenienceFee);
  if (!data?.info || convenienceFee === null) return null;
  const { info, userNumber } = data;
  return {
    userNumber,
    convenienceFee,
    info: { ...info, denomination_options: withPrice(info.denomination_options) },
  };
}

export const isAvailable = ({ info }: BillingProduct) => info.status === 'AVAILABLE';

/** Only what has a price can be sold. */
const withPrice = <Row extends { amount: number }>(rows: Row[] | null | undefined): Row[] =>
  (rows ?? []).flatMap((row) => {
    const amount = amountIn(row.amount);
    return amount === null ? [] : [{ ...row, amount }];
  });

/** Ringgit that the operator can still sell. If the backend names none, there is no limit. */
export async function checkBalance(): Promise<number> {
  const url = '/payments/ota/my/checkbalance';
  const { data } = await get<{ balance?: number | string | null }>(url, { anyStatus: true });
  return amountIn(data?.balance) ?? Number.POSITIVE_INFINITY;
}

/** Without packages the backend says why. */
export async function getDataPackages(number: { providerCode: string; phoneNumber: string }) {
  const url = '/payments/ota/my/topup/data/packages';
  const { data, message } = await post<{ packages?: DataPackage[] | null }>(url, number, { anyStatus: true });
  return { packages: data?.packages ? withPrice(data.packages) : null, message };
}

export const validateProvider = (account: { providerCode: string; accountNumber: string }) =>
  post<BillDetails>('/payments/ota/my/topup/validate/provider', account);

const PAGE_SIZE = 10;

export const fetchBillingAndTopupHistory = (user_id: number, page: number, limit = PAGE_SIZE) =>
  post<PagedRecords<BillingTransaction>>(path`/payments/ota/my/transactions/getByUserId/${limit}/${page}`, {
    user_id,
    status: 'all',
  });

/** Each opening asks again, and shows the known rows meanwhile. */
export const useGetBillingAndTopupHistoryQuery = (userId: number) =>
  usePagedQuery(
    pagedQueryOptions({
      queryKey: cacheKeys.billingAndTopupHistory(userId),
      request: (page) => fetchBillingAndTopupHistory(userId, page),
    }),
  );

const fetchPurchase = async (id: number) =>
  (await get<BillingTransaction>(path`/payments/ota/my/transactions/detail/${id}`)).data;

export const useGetBillingAndTopupDetailsQuery = (id: number) =>
  useQuery({ queryKey: cacheKeys.billingAndTopupDetails(id), queryFn: () => fetchPurchase(id) });

async function hasPurchaseFailed(id: number): Promise<boolean> {
  const purchase = await fetchPurchase(id);
  return purchase?.status === 'FAILED' || purchase?.status === 'REFUNDED';
}

export type BillPurchase = {
  /** The screen that sells it. */
  seller: SellerName;
  body: BillingPaymentRequest;
};

/**
 * Ids of the latest purchases from this screen, at this price and for this number. What the history leaves out is not
 * compared.
 */
async function findPurchases({ seller, body }: BillPurchase): Promise<number[]> {
  const { userId, amount, phoneNumber } = body;
  const types: readonly string[] = sellers[seller].types;
  const { records } = needData((await fetchBillingAndTopupHistory(userId, 1, 50)).data);
  return records
    .filter((purchase) => Math.abs(totalOf(purchase) - amount) < 0.005)
    .filter(({ transactionType: type }) => !type || types.includes(type))
    .filter((purchase) => isSameNumber(purchase.phoneNumber, phoneNumber))
    .map(({ id }) => id);
}

/** The country's code may be missing in one of them. */
function isSameNumber(one: string | null | undefined, other: string | null): boolean {
  const [a, b] = [one, other].map((number) => number?.replace(/\D/g, '').slice(-8));
  return !a || !b || a === b;
}

export const billSale: Sale<BillPurchase, 'bill'> = {
  kind: 'bill',
  request({ body }) {
    const { phoneNumber, data, ...printable } = body;
    print('Billing and topup payment', printable);
    return post<{ id?: number }>('/payments/ota/my/topup/bill', body);
  },
  search: { list: findPurchases, hasEnded: hasPurchaseFailed },
  onBought: ({ body }) => refreshBills(body.userId),
};
