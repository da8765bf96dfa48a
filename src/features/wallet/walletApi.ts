import { useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { post } from '@/core/api/requests';
import { updateWalletBalance } from '@/core/store/authSlice';
import { store } from '@/core/store/store';
import { amountIn } from '@/core/utils/money';

export type WalletTransaction = {
  id: number;
  dateAdded: string;
  type: 'credit' | 'debit';
  /** Ringgit, always positive. */
  amount: number;
  /** "parcel" or "provider"; anything else is a food order. Missing for top-ups, vouchers and conversions. */
  orderType?: string | null;
  orderId?: number | null;
  /** Also marks refunds, see `CANCELLED_ORDER_REFUND_CODES`. */
  errorMessage?: string | null;
  restaurantName?: string | null;
  restaurantProfileUrl?: string | null;
  serviceName?: string | null;
  messageForAdmin?: string | null;
};

export type WalletAmount = {
  wallet?: { balance?: number | string | null } | null;
  /** The newest transactions. The spelling is the backend's. */
  recent_transctions?: WalletTransaction[] | null;
};

/** Also writes the balance to the store, where all screens read it. */
export function useGetWalletAmountQuery(userId: number | undefined) {
  return useQuery({
    queryKey: cacheKeys.wallet(userId ?? 0),
    queryFn: async () => {
      const body = { user_id: userId };
      const askedAt = performance.now();
      const { data: amount } = await post<WalletAmount>('/payments/wallet/getWalletAmount', body);
      store.dispatch(updateWalletBalance({ walletBalance: amountIn(amount?.wallet?.balance) }, askedAt));
      return amount;
    },
    enabled: Boolean(userId),
  });
}
