import { useEffect, useState } from 'react';
import { platformVariant, systemVersion } from '@/core/config/platformVariant';
import { onAppStateChange } from '@/core/platform/appState';
import { checkPermission, requestPermissions } from '@/core/platform/permissions';
import { askForPush, getPushToken, isPushAllowed } from '@/core/platform/push';
import type { NotificationPermissionStatus } from '@/core/store/authSlice';
import { print } from '@/core/utils/print';

/** From API level 33 on, Android has a permission for notifications. Elsewhere the push service knows. */
const isAppPermission = platformVariant === 'android' && systemVersion >= 33;

/**
 * Whether notifications are allowed, checked again whenever the app comes to the front. Never asks the user.
 */
export function useNotificationPermissionCheck() {
  const [permissionStatus, setPermissionStatus] = useState<NotificationPermissionStatus>('unknown');
  const recheckPermission = async () => setPermissionStatus(await checkPermissionOnly());

  useEffect(() => {
    checkPermissionOnly().then(setPermissionStatus);
    return onAppStateChange((state) => {
      if (state === 'active') checkPermissionOnly().then(setPermissionStatus);
    });
  }, []);

  return { permissionStatus, recheckPermission };
}

async function checkPermissionOnly(): Promise<NotificationPermissionStatus> {
  try {
    const isAllowed = isAppPermission
      ? (await checkPermission('notifications')) === 'granted'
      : await isPushAllowed();
    return isAllowed ? 'granted' : 'denied';
  } catch {
    return 'unavailable';
  }
}

/** The token with which the backend reaches this device. Asks the user where needed; never rejects. */
export async function getFCMToken(): Promise<string | undefined> {
  try {
    return (await askToNotify()) ? await getPushToken() : undefined;
  } catch (error) {
    print(isAppPermission ? 'An error occured in getting FCM token.' : 'Failed to get FCM token ', error);
    return undefined;
  }
}

async function askToNotify(): Promise<boolean> {
  if (isAppPermission) {
    const [answer] = await requestPermissions(['notifications']);
    return answer === 'granted';
  }
  if (platformVariant === 'android') return true;
  const isAllowed = await askForPush();
  if (!isAllowed) print('User did not grant notification permission on ios.');
  return isAllowed;
}
