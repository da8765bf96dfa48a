import { useEffect, useRef } from 'react';
import { useShared } from '@/core/platform/Shared';
import { useAppSelector } from '@/core/store/store';
import { payer } from '@/features/payments/payer';
import { useGetWalletAmountQuery } from '@/features/wallet/walletApi';
import { tellOfRefunds } from '../notifications/urgentNews';

/** Tells on Home of refunds that the wallet shows. While a payment runs, it may be about to tell of its own. */
export function useRefundNews(isHomeInFront: boolean): void {
  const userId = useAppSelector(({ auth }) => auth.user?.id);
  const { data: wallet } = useGetWalletAmountQuery(userId);
  const movements = wallet?.recent_transctions;
  const told = useRef<typeof movements>(undefined);
  const isPaying = useShared(payer) !== null;
  const canTell = isHomeInFront && !isPaying;

  useEffect(() => {
    if (userId === undefined || !movements || !canTell || movements === told.current) return;
    told.current = movements;
    tellOfRefunds(userId, movements);
  }, [userId, movements, canTell]);
}
