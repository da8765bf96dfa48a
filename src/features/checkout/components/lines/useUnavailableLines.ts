import { useEffect, useEffectEvent, useRef } from 'react';
import type { OrderMenuLine } from '@/features/restaurant/types';
import { canBeOrdered } from './stock';

/**
 * Calls `check` each time the lines are loaded, with those that can no longer be ordered and were not passed
 * before.
 */
export function useUnavailableLines(stored: OrderMenuLine[], check: (gone: OrderMenuLine[]) => void): void {
  const seen = useRef(new Set<number>());
  const pass = useEffectEvent((lines: OrderMenuLine[]) => {
    const gone = lines.filter((line) => !canBeOrdered(line) && !seen.current.has(line.id));
    for (const { id } of gone) seen.current.add(id);
    check(gone);
  });
  useEffect(() => pass(stored), [stored]);
}
