import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { platformVariant } from '@/core/config/platformVariant';

/** On iOS already true while it opens, so that a page changes only once. Android doesn't tell before. */
const MOMENT = platformVariant === 'ios' ? 'Will' : 'Did';

export function useIsKeyboardShown(): boolean {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    const listeners = [
      Keyboard.addListener(`keyboard${MOMENT}Show`, () => setIsShown(true)),
      Keyboard.addListener(`keyboard${MOMENT}Hide`, () => setIsShown(false)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  return isShown;
}
