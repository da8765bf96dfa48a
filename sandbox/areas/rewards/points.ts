/*
 * Keeps the points of customers, their value in money and the history of their changes.
 * changePoints and convertPoints both go through movePoints, which saves the new balance and
 * writes the history row together. They differ in what follows: the first tells the app by an
 * event, the second pays into the wallet and returns the figures. payWithPoints only calculates
 * and changes nothing.
 */
import { roundToSen } from '@/core/utils/money';
import type { RewardHistoryItem } from '@/features/wallet/rewardsApi';
import { changeUser, userRecord } from '../../core/accounts';
import { tell } from '../../core/realtime';
import { Records } from '../../core/records';
import { refuse } from '../../core/refusals';
import { isGuest } from '../../core/sessions';
import { settingsOf } from '../settings';
import { balanceOf, credit } from '../wallet/ledger';

/** Every change of a customer's points. */
export const rewardHistory = new Records<Omit<RewardHistoryItem, 'formattedDate'> & { userId: number }>(
  'rewardHistory',
);

/** What the points were earned or spent on. */
type About = Pick<RewardHistoryItem, 'orderType'> & Partial<RewardHistoryItem>;

/**
 * A guest counts as having none, and no account is looked up for one.
 */
const pointsOf = (userId: number) => (isGuest(userId) ? 0 : (userRecord(userId).rewardPoints ?? 0));

/** How much of a sum the customer's points can pay, and how many that takes. */
export function payWithPoints(userId: number, sum: number) {
  const rewardPoints = pointsOf(userId);
  const worth = worthOfPoint(userId);
  // At 10 per thousand, 250 points are worth 2.50. A sum of 20.00 takes all 250, a sum of 1.20
  // takes 120. Rounding can ask for more points than there are: at 3 per thousand, 2 points round
  // up to 0.01, which is worth 3 points, so the result is capped at 2.
  const priceByRedeemedPoints = Math.min(sum, roundToSen(rewardPoints * worth));
  return {
    priceByRedeemedPoints,
    pointsUsedByOrder: Math.min(rewardPoints, Math.round(priceByRedeemedPoints / worth)),
  };
}

/** `difference` is positive for earned points, negative for spent ones. */
export function changePoints(userId: number, difference: number, about: About): void {
  if (!difference) return;
  const { rewardPoints: points, rewardAmount: amount } = movePoints(userId, difference, about);
  tell(userId, { event_name: 'ON_REWARD_UPDATE', userId, points, amount });
}

/** Sends no event: the reply has the new figures. */
export function convertPoints(userId: number, points: number) {
  const rewardPoints = pointsOf(userId);
  // Refuses fractions, zero, negative numbers and NaN before the balance is compared. A negative
  // number would otherwise add points.
  if (!Number.isInteger(points) || points < 1) refuse('Please choose how many points to convert.');
  if (points > rewardPoints) refuse('You do not have that many points.');
  // The figures are kept from here because the reply needs the balance after the change. The
  // wallet balance is read only once the credit is in.
  const left = movePoints(userId, -points, { orderType: 'pointsConversion' });
  credit(userId, roundToSen(points * worthOfPoint(userId)));
  return { ...left, walletBalance: balanceOf(userId) };
}

function movePoints(userId: number, difference: number, about: About) {
  const rewardPoints = (userRecord(userId).rewardPoints ?? 0) + difference;
  // Worked out from the whole new balance, so that roundings of single changes don't add up.
  const rewardAmount = roundToSen(rewardPoints * worthOfPoint(userId));
  changeUser(userId, { rewardPoints, rewardAmount });
  addToHistory(userId, difference, new Date().toISOString(), about);
  return { rewardPoints, rewardAmount };
}

/**
 * Takes a signed difference and stores a positive number with a type: -150 becomes 150 points
 * spent. It doesn't touch the balance, which lets demoRewards write past rows with their own
 * dates.
 */
export function addToHistory(userId: number, difference: number, dateAdded: string, about: About): void {
  if (!difference) return;
  const points = Math.abs(difference);
  const amount = roundToSen(points * worthOfPoint(userId));
  const type = difference > 0 ? 'received' : 'spent';
  rewardHistory.add({ ...about, userId, type, points, amount, dateAdded });
}

function worthOfPoint(userId: number): number {
  // The setting is a price per thousand points, so 10 makes one point worth 0.01.
  return Number(settingsOf(userId).settings.RM_PER_THOUSAND_POINTS) / 1000;
}
