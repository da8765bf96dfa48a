import { useEffect, useRef } from 'react';
import { useAppSelector } from '@/core/store/store';
import { useGetWalletAmountQuery } from '@/features/wallet/walletApi';
import { tellOfRefunds } from '../notifications/urgentNews';

/** Tells on Home of refunds that the wallet shows. */
export function useRefundNews(isHomeInFront: boolean): void {
  const userId = useAppSelector(({ auth }) => auth.user?.id);
  const { data: wallet } = useGetWalletAmountQuery(userId);
  const movements = wallet?.recent_transctions;
  const told = useRef<typeof movements>(undefined);

  useEffect(() => {
    if (userId === undefined || !movements || !isHomeInFront || movements === told.current) return;
    told.current = movements;
    tellOfRefunds(userId, movements);
  }, [userId, movements, isHomeInFront]);
}
