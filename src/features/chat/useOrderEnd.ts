import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';
import { orderStatusQuery } from './orderChatApi';
import type { ChatRoutes } from './routes';

/**
 * Calls `onEnd` when an order or parcel reaches one of the statuses `ends` while its screen is open. Opened for one
 * of the past, the screen stays as it is.
 */
export function useOrderEnd(
  order: ChatRoutes['OrderChat'] | undefined,
  onEnd: (status: string) => void,
  ends = ['delivered', 'cancelled'],
): void {
  const end = useEffectEvent(onEnd);
  const { data: status } = useQuery(orderStatusQuery(order));
  const hasEnded = ends.includes(status ?? '');
  const wasUnderWay = useRef(false);
  useEffect(() => {
    if (!status) return;
    if (hasEnded && wasUnderWay.current) end(status);
    wasUnderWay.current = !hasEnded;
  }, [status, hasEnded]);
}
