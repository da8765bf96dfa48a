import { useSyncExternalStore } from 'react';
import { ActivityModal } from '@/core/ui/ActivityModal';
import { useUnfinishedPurchases } from '@/features/wallet/useUnfinishedPurchases';
import { navigationRef } from '../navigation/navigationRef';

/** Tells on Home what became of purchases without an answer. */
export function UnfinishedPurchases() {
  const isHomeInFront = useSyncExternalStore(followNavigation, isHome);
  const isFinishing = useUnfinishedPurchases(loadSales, isHomeInFront);
  return <ActivityModal isVisible={isFinishing && isHomeInFront} canLeave />;
}

// Hardly any start needs them.
const loadSales = () => import('./sales').then(({ sales }) => sales);

const followNavigation = (follow: () => void) => navigationRef.addListener('state', follow);

function isHome(): boolean {
  const front: string | undefined = navigationRef.isReady()
    ? navigationRef.getCurrentRoute()?.name
    : undefined;
  return front === 'Home';
}
