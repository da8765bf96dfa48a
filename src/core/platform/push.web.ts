import { checkPermission, requestPermissions } from './permissions';
import { hook, record } from './sandboxHook';
import type { PushMessage } from './types';

type Handler = (message: PushMessage) => void;

const openedHandlers = new Set<Handler>();
const foregroundHandlers = new Set<Handler>();

let initial: PushMessage | null = hook.initialPush && { data: hook.initialPush };

hook.openPush = (data) => {
  for (const handler of openedHandlers) handler({ data });
};
hook.receivePush = (data) => {
  for (const handler of foregroundHandlers) handler({ data });
};

export async function isPushAllowed(): Promise<boolean> {
  return (await checkPermission('notifications')) === 'granted';
}

export async function askForPush(): Promise<boolean> {
  record('askForPush');
  const [answer] = await requestPermissions(['notifications']);
  return answer === 'granted';
}

export async function getPushToken(): Promise<string> {
  if (hook.pushToken === null) throw new Error('No push token');
  return hook.pushToken;
}

export async function deletePushToken(): Promise<void> {
  record('deletePushToken');
}

export function onPushToken(_handler: () => void): () => void {
  return () => {};
}

/** The browser build receives no push messages; tests play them while the app is open, or tapped. */
export function onBackgroundPush(_handler: Handler): void {}

export function onForegroundPush(handler: Handler): () => void {
  foregroundHandlers.add(handler);
  return () => foregroundHandlers.delete(handler);
}

export function onPushOpened(handler: Handler): () => void {
  openedHandlers.add(handler);
  return () => openedHandlers.delete(handler);
}

export async function getInitialPush(): Promise<PushMessage | null> {
  const message = initial;
  initial = null;
  return message;
}
