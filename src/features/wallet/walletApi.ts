import { useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { queryClient } from '@/core/api/queryClient';
import { post } from '@/core/api/requests';
import { updateWalletBalance } from '@/core/store/authSlice';
import { store } from '@/core/store/store';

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

/** Every balance that comes in also reaches the store's user. */
export function useGetWalletAmountQuery(userId: number | undefined) {
  return useQuery({
    queryKey: cacheKeys.wallet(userId ?? 0),
    queryFn: async () => {
      const body = { user_id: userId };
      const { data: amount } = await post<WalletAmount>('/payments/wallet/getWalletAmount', body);
      // Another user may have signed in meanwhile.
      if (store.getState().auth.user?.id === userId) {
        store.dispatch(updateWalletBalance({ walletBalance: amount?.wallet?.balance }));
      }
      return amount;
    },
    enabled: Boolean(userId),
  });
}

/** After a change of the wallet. The balance is in sight everywhere, so it is asked for even while no screen needs it. */
export function refreshWallet(userId: number): void {
  queryClient.invalidateQueries({ queryKey: cacheKeys.wallet(userId), refetchType: 'all' });
  queryClient.invalidateQueries({ queryKey: cacheKeys.logs(userId) });
}
