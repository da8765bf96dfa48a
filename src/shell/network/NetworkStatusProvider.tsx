import { type ReactNode, useEffect, useState, useSyncExternalStore } from 'react';
import { getAppState, onAppStateChange } from '@/core/platform/appState';
import { getNetworkState, onNetworkChange } from '@/core/platform/network';
import { getOfflineStatus } from '@/core/utils/getOfflineStatus';
import { followNavigation, hasStarted } from '../navigation/navigationRef';
import { NoInternetModal } from './NoInternetModal';

/**
 * Covers the app with `NoInternetModal` while the device is offline, unless the customer wants to see the page. The start
 * has a notice of its own, `NoInternet`: who gets on from there is not covered either.
 */
export function NetworkStatusProvider({ children }: { children: ReactNode }) {
  const [offline, setOffline] = useState(false);
  const [isUncovered, setIsUncovered] = useState(false);
  const isStarting = !useSyncExternalStore(followNavigation, hasStarted);
  if (isUncovered && !offline) setIsUncovered(false);
  if (!isUncovered && offline && isStarting) setIsUncovered(true);

  useEffect(() => {
    check(setOffline);
    const endNetwork = onNetworkChange((state) => {
      if (getAppState() === 'active') setOffline(getOfflineStatus(state));
    });
    // After waking up, phones need a moment to reconnect.
    let later: ReturnType<typeof setTimeout>;
    const endAppState = onAppStateChange((appState) => {
      clearTimeout(later);
      if (appState === 'active') later = setTimeout(() => check(setOffline), 2000);
    });
    return () => {
      endNetwork();
      endAppState();
      clearTimeout(later);
    };
  }, []);

  return (
    <>
      {children}
      <NoInternetModal
        visible={offline && !isUncovered}
        onRetry={() => check(setOffline)}
        onShowPage={() => setIsUncovered(true)}
      />
    </>
  );
}

/** If the state cannot be read, nothing changes. */
async function check(setOffline: (offline: boolean) => void): Promise<void> {
  const state = await getNetworkState().catch(() => null);
  if (state) setOffline(getOfflineStatus(state));
}
