import { useEffect, useState } from 'react';
import { arrivalIn, minutesOf } from './arrival';
import { PickedStatusCard } from './statusCards/PickedStatusCard';
import type { CardSize } from './statusCards/StatusCard';

/** The estimated arrival. It counts down between the backend's estimates. */
export function ArrivalCard({ estimate, ...size }: CardSize & { estimate?: number | string }) {
  const [countdown, setCountdown] = useState({ estimate, minutes: minutesOf(estimate ?? 0) });
  const { minutes } = countdown;
  if (estimate !== undefined && estimate !== countdown.estimate) {
    setCountdown({ estimate, minutes: minutesOf(estimate) });
  }

  useEffect(() => {
    if (minutes === 0) return;
    const timer = setTimeout(() => setCountdown((last) => ({ ...last, minutes: last.minutes - 1 })), 60_000);
    return () => clearTimeout(timer);
  }, [minutes]);

  return <PickedStatusCard {...size} {...arrivalIn(minutes)} />;
}
