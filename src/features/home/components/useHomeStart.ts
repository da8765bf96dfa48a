import { useEffect, useEffectEvent } from 'react';
import { setNotificationPermissionStatus } from '@/core/store/authSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { fetchNotifications } from './announcements';
import { fetchLocationAndPushToken } from './fetchLocationAndPushToken';
import { useNotificationPermissionCheck } from './pushPermission';

/** Fetches what a new session needs: announcements, position and push token. Every session starts on Home. */
export function useHomeStart(): void {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(({ auth }) => auth.user?.id);
  const { permissionStatus, recheckPermission } = useNotificationPermissionCheck();

  useEffect(() => {
    if (userId) fetchNotifications();
  }, [userId]);

  const start = useEffectEvent(() => {
    if (userId) fetchLocationAndPushToken(userId, recheckPermission);
  });
  useEffect(() => start(), []);

  useEffect(() => {
    dispatch(setNotificationPermissionStatus(permissionStatus));
  }, [dispatch, permissionStatus]);
}
