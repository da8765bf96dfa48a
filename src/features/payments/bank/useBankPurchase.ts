import { skipToken, useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { cacheKeys } from '@/core/api/cacheKeys';
import { bankPurchases } from './bankPurchases';

const LOOK_EVERY_MS = 3000;
/** The bank's word may reach the backend after the customer. */
const MISSING_AFTER_MS = 20_000;

/**
 * Looks for what was paid at a bank, or "perhaps" while the bank has not answered, until the backend has made it.
 * `missing` is that purchase after a while without success.
 */
export function useBankPurchase(sellerOrderNo: string, isPaid: boolean | 'perhaps') {
  const purchase = isPaid ? bankPurchases.get(sellerOrderNo) : undefined;
  const { data: isBought = false } = useQuery({
    queryKey: cacheKeys.bankPurchase(sellerOrderNo),
    queryFn: purchase ? () => purchase.settle(isPaid === true) : skipToken,
    refetchInterval: ({ state }) => (state.data ? false : LOOK_EVERY_MS),
    // Looking also settles the purchase, so a reload of everything must not repeat it.
    staleTime: ({ state }) => (state.data ? 'static' : 0),
    retry: false,
    gcTime: 0,
  });

  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), MISSING_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  return { isBought, missing: isLate && !isBought ? purchase : undefined };
}
