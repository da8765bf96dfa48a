import { useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { api } from '@/core/api/client';
import type { ApiResponse } from '@/core/api/types';
import { updateWalletBalance } from '@/core/store/authSlice';
import { useAppDispatch } from '@/core/store/store';

export type WalletTransaction = {
  id: number;
  dateAdded: string;
  type: 'credit' | 'debit';
  /** Ringgit, without sign. */
  amount: number;
  /** "parcel", "provider", else a food order. Without an order: top-ups, vouchers, conversions. */
  orderType?: string;
  orderId?: number;
  /** Marks the refund of something cancelled. */
  errorMessage?: string;
  restaurantName?: string;
  restaurantProfileUrl?: string;
  serviceName?: string;
  messageForAdmin?: string;
};

export type WalletAmount = {
  wallet?: { balance?: number };
  /** The newest ones; the backend spells it so. */
  recent_transctions?: WalletTransaction[];
};

async function getWalletAmount(userId: number | undefined): Promise<WalletAmount | null> {
  const body = { user_id: userId };
  const { data } = await api.post<ApiResponse<WalletAmount | null>>('/payments/wallet/getWalletAmount', body);
  return data.data ?? null;
}

/** Every balance that comes in also reaches the store's user. */
export function useGetWalletAmountQuery(userId: number | undefined) {
  const dispatch = useAppDispatch();
  return useQuery({
    queryKey: cacheKeys.wallet(userId ?? 0),
    queryFn: async () => {
      const amount = await getWalletAmount(userId);
      dispatch(updateWalletBalance({ walletBalance: amount?.wallet?.balance }));
      return amount;
    },
    enabled: Boolean(userId),
  });
}
