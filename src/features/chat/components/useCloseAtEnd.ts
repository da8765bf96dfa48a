import { useEffect, useEffectEvent } from 'react';
import { orderStatusEmitter } from '@/core/utils/emitters';
import { useCloseScreen } from '@/core/utils/routes';

/** Closes the screen when its order is delivered or cancelled. */
export function useCloseAtEnd(orderId: number | undefined): void {
  const close = useEffectEvent(useCloseScreen());
  useEffect(
    () => orderStatusEmitter.on('orderStatus', (ended) => ended.orderId === orderId && close()),
    [orderId],
  );
}
