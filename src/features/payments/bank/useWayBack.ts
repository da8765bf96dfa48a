import { useAppNavigation } from '@/core/utils/routes';
import { exitOf } from './receipt';
import type { FpxOrderType } from './types';

/** What the customer has filled in for these is still there, on the pages below. */
const KEPT_BELOW: FpxOrderType[] = ['express', 'service', 'billing', 'credit'];

/** Leads back from the bank to what is not paid yet. */
export function useWayBack(orderType: FpxOrderType) {
  const navigation = useAppNavigation();
  return () => {
    if (KEPT_BELOW.includes(orderType)) navigation.goBack();
    else navigation.reset(exitOf('none'));
  };
}
