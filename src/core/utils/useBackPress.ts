import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { onBackPress } from '@/core/platform/back';

/** What the phone's Back does while this screen is in front. With null it closes the screen, as everywhere. */
export function useBackPress(goBack: (() => void) | null): void {
  const isHeld = useIsFocused() && goBack !== null;
  const press = useEffectEvent(() => {
    goBack?.();
    return true;
  });
  useEffect(() => (isHeld ? onBackPress(() => press()) : undefined), [isHeld]);
}
