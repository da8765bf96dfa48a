import { useEffect, useEffectEvent } from 'react';
import { onAppStateChange } from '@/core/platform/appState';
import { onPushToken } from '@/core/platform/push';
import { GUEST_ID } from '@/core/store/records';
import { useAppSelector } from '@/core/store/store';
import { fetchNotifications } from './announcements';
import { checkNotificationPermission } from './pushPermission';
import { registerAgain, registerDevice } from './registerDevice';

/** Fetches what a new session needs: announcements and push token. Every session starts on Home. */
export function useHomeStart(): void {
  const userId = useAppSelector(({ auth }) => auth.user?.id);

  useEffect(() => {
    if (userId) fetchNotifications();
  }, [userId]);

  const start = useEffectEvent(() => {
    if (userId && userId !== GUEST_ID) registerDevice(userId).catch(() => {});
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
