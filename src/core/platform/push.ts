import {
  AuthorizationStatus,
  deleteToken,
  getInitialNotification,
  getMessaging,
  getToken,
  hasPermission,
  type Messaging,
  onMessage,
  onNotificationOpenedApp,
  onTokenRefresh,
  type RemoteMessage,
  requestPermission,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';
import { Linking } from 'react-native';
import { storage } from './storage';
import type { PushMessage } from './types';

/** Null without the Google service files: such a build has no push messages. */
function findMessaging(): Messaging | null {
  try {
    return getMessaging();
  } catch {
    return null;
  }
}

/** Never asks the user. */
export async function isPushAllowed(): Promise<boolean> {
  const messaging = findMessaging();
  return messaging !== null && isAllowed(await hasPermission(messaging));
}

/** Shows the prompt on iOS. From API level 33 on, Android has the permission 'notifications' for it. */
export async function askForPush(): Promise<boolean> {
  const messaging = findMessaging();
  return messaging !== null && isAllowed(await requestPermission(messaging));
}

/** Set until the device's token is deleted, which fails without a network. */
const OUTDATED_KEY = 'hasOutdatedPushToken';

/** Tried at each start and before each new token, so that nobody gets the messages of who used the phone before. */
async function deleteOutdated(): Promise<void> {
  if (await storage.getValue(OUTDATED_KEY)) await deleteNow();
}

async function deleteNow(): Promise<void> {
  await deleteToken(getMessaging());
  await storage.removeItem(OUTDATED_KEY);
}

let lastDeletion = deleteOutdated().catch(() => {});

/** Waits for a deletion, which would take the new token along. */
export async function getPushToken(): Promise<string> {
  lastDeletion = lastDeletion.then(deleteOutdated).catch(() => {});
  await lastDeletion;
  return getToken(getMessaging());
}

/** Ends the messages to this device. The next token is a new one. */
export async function deletePushToken(): Promise<void> {
  const deletion = storage.keepValue(OUTDATED_KEY, true).then(deleteNow);
  lastDeletion = deletion.catch(() => {});
  return deletion;
}

/** Called when this device has a token, at some starts of the app too, and when it gets another one. */
export function onPushToken(handler: () => void): () => void {
  const messaging = findMessaging();
  return messaging ? onTokenRefresh(messaging, handler) : () => {};
}

export function onBackgroundPush(handler: (message: PushMessage) => void): void {
  const messaging = findMessaging();
  if (messaging) setBackgroundMessageHandler(messaging, async (message) => handler(toPush(message)));
}

export function onForegroundPush(handler: (message: PushMessage) => void): () => void {
  const messaging = findMessaging();
  return messaging ? onMessage(messaging, (message) => handler(toPush(message))) : () => {};
}

/** Called when the user opens a notification while the app is in the background. */
export function onPushOpened(handler: (message: PushMessage) => void): () => void {
  const messaging = findMessaging();
  return messaging ? onNotificationOpenedApp(messaging, (message) => handler(toPush(message))) : () => {};
}

/** The notification that started the app. */
export async function getInitialPush(): Promise<PushMessage | null> {
  const messaging = findMessaging();
  // Android knows neither before the app's window is there, but only the link waits for it.
  await Linking.getInitialURL();
  const message = messaging && (await getInitialNotification(messaging));
  return message ? toPush(message) : null;
}

function isAllowed(status: Awaited<ReturnType<typeof hasPermission>>): boolean {
  return status === AuthorizationStatus.AUTHORIZED || status === AuthorizationStatus.PROVISIONAL;
}

function toPush({ data }: RemoteMessage): PushMessage {
  return { data: data as PushMessage['data'] };
}
