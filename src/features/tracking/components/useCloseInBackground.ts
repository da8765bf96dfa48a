import { useEffect, useEffectEvent } from 'react';
import { onAppStateChange } from '@/core/platform/appState';
import { useAppNavigation, useCloseScreen } from '@/core/utils/routes';

/** Closes the screen when the customer leaves the app, unless the chat with the rider is open above it. */
export function useCloseInBackground(isAllowed: boolean): void {
  const navigation = useAppNavigation();
  const closeScreen = useCloseScreen();

  const leave = useEffectEvent(() => {
    const isChatOpen = navigation
      .getState()
      .routes.some(({ name, state: inner }) =>
        [{ name }, ...(inner?.routes ?? [])].some((route) => route.name === 'OrderChat'),
      );
    if (isAllowed && !isChatOpen) closeScreen();
  });

  // iPhones also call the app inactive while the notifications are pulled down, or "Call …?" is asked.
  useEffect(() => onAppStateChange((state) => state === 'background' && leave()), []);
}
