import { useEffect, useState } from 'react';
import { everyMinute } from '@/core/utils/everyMinute';
import type { FoodOrder } from '@/features/checkout/types';
import { arrivalIn, minutesOf } from './arrival';

export type Arrival = ReturnType<typeof arrivalIn>;

type Progress = Pick<FoodOrder, 'status' | 'estimatedDeliveredTime'>;

/** The estimated arrival, from when the rider has the order. It counts down between the backend's estimates. */
export function useArrival({ status, estimatedDeliveredTime }: Progress): Arrival {
  const estimate = status === 'rider_picked' ? (estimatedDeliveredTime ?? undefined) : undefined;
  const [countdown, setCountdown] = useState(() => countdownFrom(estimate));
  const minutes = Math.max(0, Math.ceil((countdown.endsAt - countdown.now) / MINUTE_MS));
  if (estimate !== undefined && estimate !== countdown.estimate) setCountdown(countdownFrom(estimate));

  useEffect(() => {
    if (minutes === 0) return;
    return everyMinute(() => setCountdown((last) => ({ ...last, now: Date.now() })));
  }, [minutes]);

  return arrivalIn(minutes);
}

const MINUTE_MS = 60_000;

function countdownFrom(estimate: number | string | undefined) {
  const now = Date.now();
  return { estimate, now, endsAt: now + minutesOf(estimate ?? 0) * MINUTE_MS };
}
