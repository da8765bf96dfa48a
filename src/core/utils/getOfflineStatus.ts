import { platformVariant } from '@/core/config/platformVariant';
import type { NetworkState } from '@/core/platform/types';

/** Unknown counts as online. Only Android reports reliably whether the internet can be reached. */
export function getOfflineStatus(
  { isConnected, isInternetReachable }: NetworkState,
  variant = platformVariant,
): boolean {
  if (isConnected === null) return false;
  return !isConnected || (variant === 'android' && isInternetReachable === false);
}
