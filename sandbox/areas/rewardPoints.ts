/*
 * Works out what a customer's points are worth against a sum, and changes the balance when points
 * are earned or spent. Both use the rate from the user's settings, and a change is saved before
 * the app is told.
 */
import { roundToSen } from '@/core/utils/money';
import { changeUser, userRecord } from '../core/accounts';
import { tell } from '../core/realtime';
import { isGuest } from '../core/sessions';
import { settingsOf } from './settings';

/** What a customer's points pay of a sum, and how many of them that takes. */
export function payWithPoints(userId: number, sum: number) {
  const { rewardPoints = 0 } = isGuest(userId) ? {} : userRecord(userId);
  const worth = worthOfPoint(userId);
  // At a rate of 10 per thousand, 500 points are worth 5.00. A sum of 3.00 takes 3.00 and so 300
  // points.
  const priceByRedeemedPoints = Math.min(sum, roundToSen(rewardPoints * worth));
  return {
    priceByRedeemedPoints,
    pointsUsedByOrder: Math.min(rewardPoints, Math.round(priceByRedeemedPoints / worth)),
  };
}

/** Earned ones count up, spent ones down. */
export function changePoints(userId: number, difference: number): void {
  if (!difference) return;
  const points = (userRecord(userId).rewardPoints ?? 0) + difference;
  const amount = roundToSen(points * worthOfPoint(userId));
  changeUser(userId, { rewardPoints: points, rewardAmount: amount });
  tell(userId, { event_name: 'ON_REWARD_UPDATE', userId, points, amount });
}

function worthOfPoint(userId: number): number {
  return Number(settingsOf(userId).settings.RM_PER_THOUSAND_POINTS) / 1000;
}
