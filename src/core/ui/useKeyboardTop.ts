import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { platformVariant } from '@/core/config/platformVariant';

/** On iOS already while it moves, so that a page changes only once. Android doesn't tell before. */
const MOMENT = platformVariant === 'ios' ? 'Will' : 'Did';

/** Where the open keyboard begins, from the top of the window. Null without a keyboard. */
export function useKeyboardTop(): number | null {
  const [top, setTop] = useState(() => (Keyboard.isVisible() && Keyboard.metrics()?.screenY) || null);
  useEffect(() => {
    const listeners = [
      Keyboard.addListener(`keyboard${MOMENT}Show`, ({ endCoordinates }) => setTop(endCoordinates.screenY)),
      Keyboard.addListener(`keyboard${MOMENT}Hide`, () => setTop(null)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  // iOS says 0 for one that fades instead of sliding in.
  return top || null;
}
