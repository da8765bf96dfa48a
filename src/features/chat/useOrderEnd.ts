import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';
import { orderStatusQuery } from './orderChatApi';
import type { ChatRoutes } from './routes';

/**
 * Calls `onEnd` when an order or parcel is delivered or cancelled while its screen is open. Opened for one of the
 * past, the screen stays as it is.
 */
export function useOrderEnd(
  order: ChatRoutes['OrderChat'] | undefined,
  onEnd: (status: string) => void,
): void {
  const end = useEffectEvent(onEnd);
  const { data: status } = useQuery(orderStatusQuery(order));
  const wasUnderWay = useRef(false);
  useEffect(() => {
    if (!status) return;
    const hasEnded = status === 'delivered' || status === 'cancelled';
    if (hasEnded && wasUnderWay.current) end(status);
    wasUnderWay.current = !hasEnded;
  }, [status]);
}
