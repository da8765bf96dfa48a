import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/**
 * iOS already tells while it moves, so that a page changes only once. A page that opens just then hears no more than
 * the end, and Android tells nothing before.
 */
const MOMENTS = ['Will', 'Did'] as const;

/** Where the open keyboard begins, from the top of the window. Null without a keyboard. */
export function useKeyboardTop(): number | null {
  const [top, setTop] = useState(() => (Keyboard.isVisible() && Keyboard.metrics()?.screenY) || null);
  useEffect(() => {
    const listeners = MOMENTS.flatMap((moment) => [
      Keyboard.addListener(`keyboard${moment}Show`, ({ endCoordinates }) => setTop(endCoordinates.screenY)),
      Keyboard.addListener(`keyboard${moment}Hide`, () => setTop(null)),
    ]);
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  // iOS says 0 for one that fades instead of sliding in.
  return top || null;
}
