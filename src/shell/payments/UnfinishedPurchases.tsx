import { lazy, Suspense, useSyncExternalStore } from 'react';
import { useUserId } from '@/core/store/currentUser';
import { useUnfinishedPurchases } from '@/features/payments/useUnfinishedPurchases';
import { followNavigation, navigationRef } from '../navigation/navigationRef';
import { useRefundNews } from './useRefundNews';

/**
 * Tells on Home what became of purchases without an answer, and what was refunded since. It starts anew for each customer,
 * because what was begun for one who has signed out never ends.
 */
export function UnfinishedPurchases() {
  return <PurchasesOfCustomer key={useUserId()} />;
}

function PurchasesOfCustomer() {
  const isHomeInFront = useSyncExternalStore(followNavigation, isHome);
  useRefundNews(isHomeInFront);
  const isFinishing = useUnfinishedPurchases(loadSales, isHomeInFront);
  if (!isFinishing || !isHomeInFront) return null;
  return (
    <Suspense>
      <HomeLoader />
    </Suspense>
  );
}

// Hardly any start needs these.
const HomeLoader = lazy(async () => ({ default: (await import('./HomeLoader')).HomeLoader }));
const loadSales = () => import('./sales').then(({ sales }) => sales);

function isHome(): boolean {
  const front: string | undefined = navigationRef.isReady()
    ? navigationRef.getCurrentRoute()?.name
    : undefined;
  return front === 'Home';
}
