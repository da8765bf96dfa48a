import { refreshRewards, refreshWallet } from '@/core/api/refresh';
import { setBlockedReason, updateRewardPoints, updateWalletBalance } from '@/core/store/authSlice';
import type { EventHandlers } from './events';

export const accountEvents = {
  USER_BLOCKED: {
    addressee: 'user_id',
    handle({ is_blocked, blockedReason }, { dispatch, resetTo }) {
      if (!is_blocked) return resetTo('Main');
      dispatch(setBlockedReason(blockedReason ?? ''));
      resetTo('Block');
    },
  },

  ON_WALLET_UPDATE: {
    addressee: 'userId',
    handle({ walletBalance }, { ownId, dispatch }) {
      refreshWallet(ownId);
      dispatch(updateWalletBalance({ walletBalance }));
    },
  },

  ON_REWARD_UPDATE: {
    addressee: 'userId',
    handle({ points, amount }, { ownId, dispatch }) {
      refreshRewards(ownId);
      dispatch(updateRewardPoints({ rewardPoints: points, rewardAmount: amount }));
    },
  },
} satisfies Partial<EventHandlers>;
