import { useEffect, useEffectEvent } from 'react';
import { onAppStateChange } from '@/core/platform/appState';
import type { AppStateName } from '@/core/platform/types';
import { useAppNavigation, useCloseScreen } from '@/core/utils/routes';

type Options = { closesInBackground: boolean; onReturn: () => void };

/**
 * Reloads when the user returns to the app. With `closesInBackground`, leaving the app closes the screen,
 * unless the chat with the rider is open above it.
 */
export function useFollowAppState({ closesInBackground, onReturn }: Options): void {
  const navigation = useAppNavigation();
  const closeScreen = useCloseScreen();

  const follow = useEffectEvent((state: AppStateName) => {
    if (state === 'active') return onReturn();
    const isChatOpen = navigation
      .getState()
      .routes.some(({ name, state: inner }) =>
        [{ name }, ...(inner?.routes ?? [])].some((route) => route.name === 'OrderChat'),
      );
    if (closesInBackground && !isChatOpen) closeScreen();
  });

  useEffect(() => onAppStateChange((state) => follow(state)), []);
}
