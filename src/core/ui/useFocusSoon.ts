import { useEffect, useEffectEvent } from 'react';
import type { TextInput } from 'react-native';

const SOON_MS = 250;

/**
 * Puts the cursor into a field a moment after `isReady` turns true. Before that, Android ignores it: an overlay
 * that is just opening gets no keyboard yet, and a field that was disabled is not yet enabled.
 */
export function useFocusSoon(isReady: boolean, getField: () => TextInput | null | undefined): void {
  const focus = useEffectEvent(() => getField()?.focus());
  useEffect(() => {
    if (!isReady) return;
    const timer = setTimeout(() => focus(), SOON_MS);
    return () => clearTimeout(timer);
  }, [isReady]);
}
