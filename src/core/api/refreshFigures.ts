import { changeUser } from '@/core/store/authSlice';
import { GUEST_ID } from '@/core/store/records';
import { store } from '@/core/store/store';
import { amountsIn } from '@/core/utils/money';
import { apiEndpoints } from './endpoints';

/**
 * Takes the customer's balance, points and numbers of carts and ongoing orders (the badge of the Orders tab) from the
 * backend. A failure leaves them as they are.
 */
export async function refreshFigures(userId: number): Promise<void> {
  if (userId === GUEST_ID) return;
  const askedAt = performance.now();
  const reply = await apiEndpoints.details.userDetails(userId).catch(() => null);
  if (!reply?.data) return;
  const { walletBalance, rewardPoints, rewardAmount, basketCount, onGoingOrdersCount } = reply.data;
  const figures = { walletBalance, rewardPoints, rewardAmount, basketCount, onGoingOrdersCount };
  store.dispatch(changeUser({ id: userId, ...amountsIn(figures) }, askedAt));
}
