import { useEffect, useEffectEvent, useRef } from 'react';
import type { OrderMenuLine } from '@/features/restaurant/types';
import { canBeOrdered, isScarce, type ScarceLine } from './lineUpdates';

type Options = {
  /** Called with dishes that are no longer sold, once for each. */
  onGone: (lines: OrderMenuLine[]) => unknown;
  /** Called with dishes of which fewer are left than ordered. */
  onScarce?: (lines: ScarceLine[]) => void;
  /** Called when nothing is left to order. */
  onEmpty: () => void;
};

/** Looks for dishes that are no longer sold, each time the lines are loaded. */
export function useUnavailableLines(stored: OrderMenuLine[], { onGone, onScarce, onEmpty }: Options): void {
  const seen = useRef(new Set<number>());

  const check = useEffectEvent(async (lines: OrderMenuLine[]) => {
    const gone = lines.filter((line) => !canBeOrdered(line) && !seen.current.has(line.id));
    for (const { id } of gone) seen.current.add(id);
    const scarce = lines.filter(isScarce);
    if (scarce.length) onScarce?.(scarce);
    if (gone.length) await onGone(gone);
    if (!lines.some(canBeOrdered)) onEmpty();
  });
  useEffect(() => {
    check(stored);
  }, [stored]);
}
