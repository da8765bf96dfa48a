import { useIsMutating, useMutation } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { handleApiError } from '@/core/api/handleApiError';
import { queryClient } from '@/core/api/queryClient';
import { Refusal } from '@/core/api/Refusal';
import { refreshRewards, refreshWallet } from '@/core/api/refresh';
import { refreshUser } from '@/core/api/refreshUser';
import { post } from '@/core/api/requests';
import { sendOnce } from '@/core/api/sendOnce';
import type { PagedRecords } from '@/core/api/types';
import { pagedQueryOptions, usePagedQuery } from '@/core/api/usePagedQuery';
import { changeUser } from '@/core/store/authSlice';
import type { User } from '@/core/store/records';
import { store } from '@/core/store/store';
import { amountsIn } from '@/core/utils/money';
import { path } from '@/core/utils/path';
import { endTopupSearches } from '@/features/payments/endTopupSearches';

export type RewardHistoryItem = {
  id: number;
  /** Conversions have none. */
  orderId?: number | null;
  parcelId?: number | null;
  orderType: 'food' | 'parcel' | 'provider' | 'pointsConversion';
  type: 'received' | 'spent';
  points: number;
  /** Ringgit. */
  amount: number;
  dateAdded: string;
  /** Ready to show. */
  formattedDate: string;
  restaurantName?: string | null;
  restaurantProfileUrl?: string | null;
};

const PAGE_SIZE = 10;

const fetchRewardHistory = (user_id: number, type: RewardHistoryItem['type'], page: number) =>
  post<PagedRecords<RewardHistoryItem>>(
    path`/payments/rewardpoints/getRewardPointsAndHistory/${PAGE_SIZE}/${page}`,
    { user_id, type },
  );

/** Never stale: every change of the points reloads it. */
export const useGetRewardHistoryQuery = (user_id: number, type: RewardHistoryItem['type']) =>
  usePagedQuery(
    pagedQueryOptions({
      queryKey: cacheKeys.rewardHistory(user_id, type),
      request: (page) => fetchRewardHistory(user_id, type, page),
      staleTime: Number.POSITIVE_INFINITY,
    }),
  );

type Conversion = { user_id: number; points: number };

const knownPoints = () => store.getState().auth.user?.rewardPoints ?? 0;

/** The reply has the new balance and points. When it gets lost, the points tell whether they were converted. */
function convertRewardsToWallet(conversion: Conversion) {
  const left = knownPoints() - conversion.points;
  const request = post<Pick<User, 'walletBalance' | 'rewardPoints' | 'rewardAmount'>>(
    '/payments/rewardpoints/redeemedRewardPoints',
    conversion,
  );
  return sendOnce(request, async () => {
    await refreshUser(conversion.user_id);
    return knownPoints() === left;
  });
}

const CONVERSION = ['convertRewards'];

/** Converts points into money. Updates the figures everywhere, even when the sheet was closed meanwhile. */
export function useConvertRewardsToWallet() {
  const isConverting = useIsMutating({ mutationKey: CONVERSION }) > 0;
  const { mutate } = useMutation({
    mutationKey: CONVERSION,
    mutationFn: convertRewardsToWallet,
    onSuccess(reply, { user_id }) {
      store.dispatch(changeUser({ ...amountsIn(reply?.data ?? {}), id: user_id }));
    },
    onError: (failure) => handleApiError(failure, 'Your points could not be converted. Please try again.'),
    onSettled(_reply, failure, { user_id }) {
      if (!(failure instanceof Refusal)) endTopupSearches(user_id);
      refreshWallet(user_id);
      refreshRewards(user_id);
    },
  });
  const convert: typeof mutate = (...conversion) => {
    if (queryClient.isMutating({ mutationKey: CONVERSION }) === 0) mutate(...conversion);
  };
  return { isConverting, convert };
}
