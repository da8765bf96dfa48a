import { updateDeviceProperties } from '@/core/api/updateDeviceProperties';
import { getPushToken } from '@/core/platform/push';
import { GUEST_ID } from '@/core/store/records';
import { store } from '@/core/store/store';
import { checkNotificationPermission, getFCMToken } from './pushPermission';

/** The token that the backend was told last, once it has arrived there. */
let known: Promise<string | undefined> = Promise.resolve(undefined);

/** Tells the backend how to send push messages to this device. Asks the user about them where needed. */
export function registerDevice(userId: number): Promise<unknown> {
  known = askAndRegister(userId);
  return known;
}

async function askAndRegister(userId: number): Promise<string | undefined> {
  // Lets the user see the screen before the system asks about notifications.
  await new Promise((resolve) => setTimeout(resolve, 1000));
  const token = await getFCMToken();
  checkNotificationPermission();
  return register(userId, token);
}

async function register(userId: number, token: string | undefined): Promise<string | undefined> {
  await updateDeviceProperties(userId, token);
  return token;
}

/**
 * For a user who has allowed notifications in the phone's settings, and for a token that was replaced. Never asks the
 * user.
 */
export async function registerAgain(): Promise<void> {
  await checkNotificationPermission();
  const { user, notificationPermissionStatus } = store.getState().auth;
  if (!user || user.id === GUEST_ID || notificationPermissionStatus !== 'granted') return;
  const former = await known.catch(() => undefined);
  const token = await getPushToken();
  if (token === former) return;
  known = register(user.id, token);
  await known;
}
