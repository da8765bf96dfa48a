import { useCallback, useLayoutEffect, useRef } from 'react';

/**
 * For answers that may come late: a callback that runs the latest `handler`, and does nothing once the component
 * is gone.
 */
export function useWhileShown<Args extends unknown[]>(
  handler: (...args: Args) => void,
): (...args: Args) => void {
  const newest = useRef<(...args: Args) => void>(undefined);
  useLayoutEffect(() => {
    newest.current = handler;
    return () => {
      newest.current = undefined;
    };
  });
  return useCallback((...args: Args) => newest.current?.(...args), []);
}
