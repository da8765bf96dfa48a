import { useCallback, useLayoutEffect, useRef } from 'react';

/**
 * A callback that never changes identity but always runs the latest `handler`. Rows of long lists do not
 * re-render because of it.
 */
export function useSteady<Args extends unknown[]>(handler: (...args: Args) => void): (...args: Args) => void {
  const newest = useRef(handler);
  useLayoutEffect(() => {
    newest.current = handler;
  });
  return useCallback((...args: Args) => newest.current(...args), []);
}
