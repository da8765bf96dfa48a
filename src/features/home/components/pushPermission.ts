import { platformVariant, systemVersion } from '@/core/config/platformVariant';
import { checkPermission, requestPermissions } from '@/core/platform/permissions';
import { askForPush, getPushToken, isPushAllowed } from '@/core/platform/push';
import { type NotificationPermissionStatus, setNotificationPermissionStatus } from '@/core/store/authSlice';
import { store } from '@/core/store/store';
import { print } from '@/core/utils/print';

/** From API level 33 on, Android has a permission for notifications. Elsewhere the push service knows. */
const isAppPermission = platformVariant === 'android' && systemVersion >= 33;

/** Updates the store. Never asks the user. */
export async function checkNotificationPermission(): Promise<void> {
  store.dispatch(setNotificationPermissionStatus(await checkPermissionOnly()));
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
