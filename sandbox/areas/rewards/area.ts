/*
 * Serves the history of a customer's points, one type at a time, and turns points into wallet
 * money through convertPoints.
 */
import type { RewardHistoryItem } from '@/features/wallet/rewardsApi';
import { call, paged } from '../../core/calls';
import { newestFirst, readyDate } from '../../core/dates';
import { convertPoints, rewardHistory } from './points';

call<Pick<RewardHistoryItem, 'type'>>(
  'POST /payments/rewardpoints/getRewardPointsAndHistory/:limit/:page',
  'guest',
  ({ user, params, body: { type } }) => {
    const rows = rewardHistory
      .all(user.id)
      .filter((row) => row.type === type)
      .sort(newestFirst);
    // The history stores only dateAdded, so the readable date is made for the rows as they go out.
    return paged(rows, params, (row) => ({ ...row, formattedDate: readyDate(row.dateAdded) }));
  },
);

call<{ points: number }>('POST /payments/rewardpoints/redeemedRewardPoints', 'customer', ({ user, body }) =>
  convertPoints(user.id, body.points),
);
