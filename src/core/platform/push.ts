import {
  AuthorizationStatus,
  getInitialNotification,
  getMessaging,
  getToken,
  hasPermission,
  type Messaging,
  onMessage,
  onNotificationOpenedApp,
  type RemoteMessage,
  requestPermission,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';
import type { PushMessage } from './types';

/** Null in a build without the Google service files: it runs without push messages. */
function findMessaging(): Messaging | null {
  try {
    return getMessaging();
  } catch {
    return null;
  }
}

/** Asks the user nothing. */
export async function isPushAllowed(): Promise<boolean> {
  const messaging = findMessaging();
  return messaging !== null && isAllowed(await hasPermission(messaging));
}

/** The prompt of iOS. Android from level 33 on has the permission 'notifications' for it. */
export async function askForPush(): Promise<boolean> {
  const messaging = findMessaging();
  return messaging !== null && isAllowed(await requestPermission(messaging));
}

export async function getPushToken(): Promise<string> {
  return getToken(getMessaging());
}

export function onBackgroundPush(handler: (message: PushMessage) => void): void {
  const messaging = findMessaging();
  if (messaging) setBackgroundMessageHandler(messaging, async (message) => handler(toPush(message)));
}

export function onForegroundPush(handler: (message: PushMessage) => void): () => void {
  const messaging = findMessaging();
  return messaging ? onMessage(messaging, (message) => handler(toPush(message))) : () => {};
}

/** The user opened a notification while the app was in the background. */
export function onPushOpened(handler: (message: PushMessage) => void): () => void {
  const messaging = findMessaging();
  return messaging ? onNotificationOpenedApp(messaging, (message) => handler(toPush(message))) : () => {};
}

/** The notification that started the app. */
export async function getInitialPush(): Promise<PushMessage | null> {
  const messaging = findMessaging();
  const message = messaging && (await getInitialNotification(messaging));
  return message ? toPush(message) : null;
}

function isAllowed(status: Awaited<ReturnType<typeof hasPermission>>): boolean {
  return status === AuthorizationStatus.AUTHORIZED || status === AuthorizationStatus.PROVISIONAL;
}

function toPush({ data }: RemoteMessage): PushMessage {
  return { data: data as PushMessage['data'] };
}
