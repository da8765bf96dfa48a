import { useEffect, useEffectEvent } from 'react';
import { onAppStateChange } from '@/core/platform/appState';
import { useAppSelector } from '@/core/store/store';
import { fetchNotifications } from './announcements';
import { fetchLocationAndPushToken } from './fetchLocationAndPushToken';
import { checkNotificationPermission } from './pushPermission';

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

  // The user may have changed the permission in the phone's settings.
  useEffect(() => {
    checkNotificationPermission();
    return onAppStateChange((state) => {
      if (state === 'active') checkNotificationPermission();
    });
  }, []);
}
