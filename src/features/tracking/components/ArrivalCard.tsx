import { useEffect, useState } from 'react';
import { everyMinute } from '@/core/utils/everyMinute';
import { arrivalIn, minutesOf } from './arrival';
import { PickedStatusCard } from './statusCards/PickedStatusCard';
import type { CardSize } from './statusCards/StatusCard';

/** The estimated arrival. It counts down between the backend's estimates. */
export function ArrivalCard({ estimate, ...size }: CardSize & { estimate?: number | string }) {
  const [countdown, setCountdown] = useState(() => countdownFrom(estimate));
  const minutes = Math.max(0, Math.ceil((countdown.endsAt - countdown.now) / MINUTE_MS));
  if (estimate !== undefined && estimate !== countdown.estimate) setCountdown(countdownFrom(estimate));

  useEffect(() => {
    if (minutes === 0) return;
    return everyMinute(() => setCountdown((last) => ({ ...last, now: Date.now() })));
  }, [minutes]);

  return <PickedStatusCard {...size} {...arrivalIn(minutes)} />;
}

const MINUTE_MS = 60_000;

function countdownFrom(estimate: number | string | undefined) {
  const now = Date.now();
  return { estimate, now, endsAt: now + minutesOf(estimate ?? 0) * MINUTE_MS };
}
