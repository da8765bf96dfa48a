import { useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { Refusal } from '@/core/api/Refusal';
import { get, post } from '@/core/api/requests';
import type { TopupTransaction } from './types';

export type TopupPreset = { id: number; amount: number };

export function useGetAllTopupsQuery() {
  return useQuery({
    queryKey: cacheKeys.topups,
    queryFn: async () => (await get<TopupPreset[]>('/payments/topups/getAllTopups')).data,
    staleTime: Number.POSITIVE_INFINITY,
  });
}

export const createTransaction = (topup: TopupTransaction) => post('/payments/transctionsLogs/create', topup);

type VoucherRedemption = { userId: number; voucherCode: string };

/** Returns the credited amount. Only this request may also answer "ok" instead of "OK". */
export async function redeemVoucher(redemption: VoucherRedemption): Promise<number> {
  const url = '/payments/wallet/rechargeWalletByVoucherCode';
  const reply = await post<{ amount?: number }>(url, redemption, { anyStatus: true });
  if (reply.status !== 'OK' && reply.status !== 'ok') throw new Refusal(reply);
  return reply.data?.amount ?? 0;
}
