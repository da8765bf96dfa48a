import { roundToSen } from '@/core/utils/money';
import { userRecord } from '../core/accounts';
import { isGuest } from '../core/sessions';
import { settingsOf } from './settings';

/** What a customer's points pay of a sum, and how many of them that takes. */
export function payWithPoints(userId: number, sum: number) {
  const { rewardPoints = 0 } = isGuest(userId) ? {} : userRecord(userId);
  const worth = Number(settingsOf(userId).settings.RM_PER_THOUSAND_POINTS) / 1000;
  const priceByRedeemedPoints = Math.min(sum, roundToSen(rewardPoints * worth));
  return {
    priceByRedeemedPoints,
    pointsUsedByOrder: Math.min(rewardPoints, Math.round(priceByRedeemedPoints / worth)),
  };
}
