import { useEffect, useEffectEvent } from 'react';
import { onAppStateChange } from '@/core/platform/appState';
import { onPushToken } from '@/core/platform/push';
import { useAppSelector } from '@/core/store/store';
import { fetchNotifications } from './announcements';
import { fetchLocationAndPushToken } from './fetchLocationAndPushToken';
import { checkNotificationPermission } from './pushPermission';
import { registerAgain } from './registerDevice';

/** Fetches what a new session needs: announcements, position and push token. Every session starts on Home. */
export function useHomeStart(): void {
  const userId = useAppSelector(({ auth }) => auth.user?.id);

  useEffect(() => {
    if (userId) fetchNotifications();
  }, [userId]);

  const start = useEffectEvent(() => {
    if (userId) fetchLocationAndPushToken(userId);
  });
  useEffect(() => start(), []);

  // The user may have changed the permission in the phone's settings, and the push service renews its tokens.
  useEffect(() => {
    const checkAgain = () => registerAgain().catch(() => {});
    checkNotificationPermission();
    const endTokens = onPushToken(checkAgain);
    const endAppState = onAppStateChange((state) => {
      if (state === 'active') checkAgain();
    });
    return () => {
      endTokens();
      endAppState();
    };
  }, []);
}
