import { changeUser } from '@/core/store/authSlice';
import { store } from '@/core/store/store';
import { apiEndpoints } from './endpoints';

/** Takes the number of carts and of ongoing orders from the backend. A failure leaves them as they are. */
export async function refreshOrderCounts(userId: number): Promise<void> {
  const askedAt = performance.now();
  const reply = await apiEndpoints.details.userDetails(userId).catch(() => null);
  if (!reply?.data) return;
  const { basketCount, onGoingOrdersCount } = reply.data;
  store.dispatch(changeUser({ id: userId, basketCount, onGoingOrdersCount }, askedAt));
}
