import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useCloseScreen } from '@/core/utils/routes';
import { orderStatusQuery } from '../orderChatApi';
import type { ChatRoutes } from '../routes';

/** Closes the screen when its order ends meanwhile. Opened for an order of the past, it stays. */
export function useCloseAtEnd(order: ChatRoutes['OrderChat'] | undefined): void {
  const close = useEffectEvent(useCloseScreen());
  const { data: status } = useQuery(orderStatusQuery(order));
  const wasUnderWay = useRef(false);
  useEffect(() => {
    if (!status) return;
    const hasEnded = status === 'delivered' || status === 'cancelled';
    if (hasEnded && wasUnderWay.current) close();
    wasUnderWay.current = !hasEnded;
  }, [status]);
}
