import { queryClient } from '@/core/api/queryClient';
import { refreshCustomer } from '@/core/api/refresh';
import { isSignedIn } from '@/core/store/currentUser';
import { payer } from '@/features/payments/payer';
import { tellOfLosses } from '../notifications/urgentNews';

/** Loads what lost messages may have changed. A running payment ends first: what is paid must not change under it. */
export function makeUpForLoss(userId: number, { wasOffline = false } = {}): void {
  if (payer.get() !== null) {
    const end = payer.subscribe(() => {
      end();
      makeUpForLoss(userId, { wasOffline });
    });
    return;
  }
  if (!isSignedIn(userId)) return;
  refreshCustomer(userId);
  if (!wasOffline) return;
  tellOfLosses(userId);
  // Restaurants and prices on screen may have changed too.
  queryClient.refetchQueries({ type: 'active', stale: true }, { cancelRefetch: false });
}
