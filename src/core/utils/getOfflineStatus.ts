import { platformVariant } from '@/core/config/platformVariant';
import type { NetworkState } from '@/core/platform/types';

/** What is not known yet counts as online. Only Android tells reliably whether the internet answers. */
export function getOfflineStatus(
  { isConnected, isInternetReachable }: NetworkState,
  variant = platformVariant,
): boolean {
  if (isConnected === null) return false;
  return !isConnected || (variant === 'android' && isInternetReachable === false);
}
