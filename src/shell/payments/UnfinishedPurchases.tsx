import { useSyncExternalStore } from 'react';
import { useUnfinishedPurchases } from '@/features/wallet/useUnfinishedPurchases';
import { navigationRef } from '../navigation/navigationRef';

/** Asks on Home about purchases that were paid before this start and never made. */
export function UnfinishedPurchases() {
  const isHomeInFront = useSyncExternalStore(followNavigation, isHome);
  useUnfinishedPurchases(loadShops, isHomeInFront);
  return null;
}

// Hardly any start needs them.
const loadShops = () => import('./shops').then(({ shops }) => shops);

const followNavigation = (follow: () => void) => navigationRef.addListener('state', follow);

function isHome(): boolean {
  const front: string | undefined = navigationRef.isReady()
    ? navigationRef.getCurrentRoute()?.name
    : undefined;
  return front === 'Home';
}
