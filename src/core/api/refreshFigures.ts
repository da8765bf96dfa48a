import { changeUser } from '@/core/store/authSlice';
import { GUEST_ID } from '@/core/store/records';
import { store } from '@/core/store/store';
import { amountsIn } from '@/core/utils/money';
import { apiEndpoints } from './endpoints';

/**
 * Takes the customer's balance, points and numbers of carts and ongoing orders (the badge of the Orders tab) from the
 * backend, and the profile, which another phone may have changed. A failure leaves them as they are.
 */
export async function refreshFigures(userId: number): Promise<void> {
  if (userId === GUEST_ID) return;
  const askedAt = performance.now();
  const reply = await apiEndpoints.details.userDetails(userId).catch(() => null);
  if (!reply?.data) return;
  const { walletBalance, rewardPoints, rewardAmount, basketCount, onGoingOrdersCount } = reply.data;
  const figures = { walletBalance, rewardPoints, rewardAmount, basketCount, onGoingOrdersCount };
  const { name, gender, dateOfBirth, profileUrl } = reply.data;
  const profile = Object.entries({ name, gender, dateOfBirth, profileUrl }).filter(([, value]) => value);
  const known = { ...amountsIn(figures), ...Object.fromEntries(profile) };
  const { phoneNumber = null, isPhoneVerified = null } = reply.data;
  // Only together: otherwise a number could pass for verified because another one was.
  const phone = phoneNumber !== null && isPhoneVerified !== null && { phoneNumber, isPhoneVerified };
  store.dispatch(changeUser({ id: userId, ...known, ...phone }, askedAt));
}
