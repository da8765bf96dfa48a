import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/**
 * iOS tells before the keyboard moves, so that a page can move with it. Android only tells afterwards, and a page that
 * opens while the keyboard moves only hears of the end.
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
