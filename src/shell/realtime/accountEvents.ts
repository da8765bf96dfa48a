import { refreshRewards, refreshWallet } from '@/core/api/refresh';
import { setBlockedReason, updateRewardPoints, updateWalletBalance } from '@/core/store/authSlice';
import type { EventHandlers } from './events';

export const accountEvents: EventHandlers<'USER_BLOCKED' | 'ON_WALLET_UPDATE' | 'ON_REWARD_UPDATE'> = {
  USER_BLOCKED({ is_blocked, blockedReason }, { dispatch, resetTo }) {
    if (!is_blocked) return resetTo('Main');
    dispatch(setBlockedReason(blockedReason ?? ''));
    resetTo('Block');
  },

  ON_WALLET_UPDATE({ walletBalance }, { ownId, dispatch }) {
    refreshWallet(ownId);
    dispatch(updateWalletBalance({ walletBalance }));
  },

  ON_REWARD_UPDATE({ points, amount }, { ownId, dispatch }) {
    refreshRewards(ownId);
    dispatch(updateRewardPoints({ rewardPoints: points, rewardAmount: amount }));
  },
};
