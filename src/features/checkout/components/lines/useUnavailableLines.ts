import { useEffect, useEffectEvent, useRef } from 'react';
import type { OrderMenuLine } from '@/features/restaurant/types';
import { canBeOrdered } from './lineUpdates';

type Options = {
  /** Gets each dish that is no longer sold once. */
  onGone: (lines: OrderMenuLine[]) => unknown;
  /** Nothing is left to order. */
  onEmpty: () => void;
};

/** Looks through the lines whenever the backend sends them. */
export function useUnavailableLines(stored: OrderMenuLine[], { onGone, onEmpty }: Options): void {
  const seen = useRef(new Set<number>());

  const check = useEffectEvent(async (lines: OrderMenuLine[]) => {
    const gone = lines.filter((line) => !canBeOrdered(line) && !seen.current.has(line.id));
    for (const { id } of gone) seen.current.add(id);
    if (gone.length) await onGone(gone);
    if (!lines.some(canBeOrdered)) onEmpty();
  });
  useEffect(() => {
    check(stored);
  }, [stored]);
}
