import { skipToken, useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { bankPurchases } from './bankPurchases';

const LOOK_EVERY_MS = 3000;

/**
 * Looks for what was paid at a bank, or "perhaps" while the bank has not answered, until the backend has made it.
 * `isMissing` is false while nobody has looked.
 */
export function useBankPurchase(sellerOrderNo: string, isPaid: boolean | 'perhaps') {
  const look = isPaid ? bankPurchases.get(sellerOrderNo) : undefined;
  const { data: isBought = false, isFetched } = useQuery({
    queryKey: cacheKeys.bankPurchase(sellerOrderNo),
    queryFn: look ? () => look(isPaid === true) : skipToken,
    refetchInterval: ({ state }) => (state.data ? false : LOOK_EVERY_MS),
    // Looking also settles the purchase, so a reload of everything must not repeat it.
    staleTime: ({ state }) => (state.data ? 'static' : 0),
    retry: false,
    gcTime: 0,
  });
  return { isBought, isMissing: look !== undefined && isFetched && !isBought };
}
