import { useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { printingFailure } from '@/core/api/printingFailure';
import { Refusal } from '@/core/api/Refusal';
import { get, post } from '@/core/api/requests';
import type { ApiResponse } from '@/core/api/types';
import { amountIn } from '@/core/utils/money';
import { print } from '@/core/utils/print';
import type { Sale } from '@/features/payments/Sale';
import { CANCELLED_ORDER_REFUND_CODES } from './transactionsApi';
import type { TopupTransaction } from './types';
import type { WalletAmount } from './walletApi';

export type TopupPreset = { id: number; amount: number };

export function useGetAllTopupsQuery() {
  return useQuery({
    queryKey: cacheKeys.topups,
    queryFn: async () => (await get<TopupPreset[]>('/payments/topups/getAllTopups')).data,
    staleTime: Number.POSITIVE_INFINITY,
  });
}

type TopupPurchase = { body: TopupTransaction };

/** Ids of the latest top-ups by this amount. */
async function findTopups({ body: { user_id, amount } }: TopupPurchase): Promise<number[]> {
  const { data } = await post<WalletAmount>('/payments/wallet/getWalletAmount', { user_id });
  const movements = data?.recent_transctions ?? [];
  const topups = movements.filter(({ type, orderType, messageForAdmin, errorMessage }) => {
    const isRefund = orderType || messageForAdmin || CANCELLED_ORDER_REFUND_CODES.has(errorMessage ?? '');
    return type === 'credit' && !isRefund;
  });
  return topups.filter((topup) => amountIn(topup.amount) === amount).map(({ id }) => id);
}

export const topupSale: Sale<TopupPurchase, 'topup'> = {
  kind: 'topup',
  request: ({ body }) =>
    printingFailure('creating transaction', post<{ id?: number }>('/payments/transctionsLogs/create', body)),
  search: { list: findTopups },
};

type VoucherRedemption = { userId: number; voucherCode: string };
/** The amount may stand in either place. */
type VoucherReply = ApiResponse<{ amount?: number } | null> & { amount?: number };

/** Returns the credited amount. Only this request may also answer "ok" instead of "OK". */
export async function redeemVoucher(redemption: VoucherRedemption): Promise<number> {
  const url = '/payments/wallet/rechargeWalletByVoucherCode';
  // The code itself is masked.
  print('Redeem Voucher payload', redemption);
  const request: Promise<VoucherReply> = post(url, redemption, { anyStatus: true });
  const reply = await printingFailure('redeeming voucher', request);
  if (reply.status !== 'OK' && reply.status !== 'ok') throw new Refusal(reply);
  return reply.data?.amount ?? reply.amount ?? 0;
}
