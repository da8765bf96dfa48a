import { changeUser } from '@/core/store/authSlice';
import { GUEST_ID } from '@/core/store/records';
import { store } from '@/core/store/store';
import { amountsIn } from '@/core/utils/money';
import { apiEndpoints } from './endpoints';
import type { RequestOptions } from './requests';

/**
 * Takes the customer's balance, points and numbers of carts and ongoing orders (the badge of the Orders tab) from the
 * backend, and the profile, which another phone may have changed. A failure leaves them as they are.
 */
export async function refreshUser(userId: number, options?: RequestOptions): Promise<void> {
  if (userId === GUEST_ID) return;
  const askedAt = performance.now();
  const reply = await apiEndpoints.details.userDetails(userId, options).catch(() => null);
  if (!reply?.data) return;
  const { walletBalance, rewardPoints, rewardAmount, basketCount, onGoingOrdersCount } = reply.data;
  const figures = { walletBalance, rewardPoints, rewardAmount, basketCount, onGoingOrdersCount };
  const { name, gender, dateOfBirth, profileUrl, isEmailVerified } = reply.data;
  const profile = { name, gender, dateOfBirth, profileUrl, isEmailVerified };
  const given = Object.entries(profile).filter(([, value]) => value);
  const known = { ...amountsIn(figures), ...Object.fromEntries(given) };
  const { phoneNumber = null, isPhoneVerified = null } = reply.data;
  // Only together: otherwise a number could pass for verified because another one was.
  const phone = phoneNumber !== null && isPhoneVerified !== null && { phoneNumber, isPhoneVerified };
  store.dispatch(changeUser({ id: userId, ...known, ...phone }, askedAt));
}
