import { updateDeviceProperties } from '@/core/api/updateDeviceProperties';
import { makeQueue } from '@/core/platform/makeQueue';
import { getPushToken } from '@/core/platform/push';
import { isSignedIn, onUserChange } from '@/core/store/currentUser';
import { GUEST_ID } from '@/core/store/records';
import { store } from '@/core/store/store';
import { checkNotificationPermission, getFCMToken } from './pushPermission';

/** The first token may be renewed while the user is still asked about notifications. */
let inTurn = makeQueue();
// Requests of who has signed out get no answer any more. The next user must not wait for it.
onUserChange(() => {
  inTurn = makeQueue();
});

/** The token that the backend has for this user. Unknown while it is sent, and after a failure. */
let sentToken: string | undefined;

/** Tells the backend how to send push messages to this device. Asks the user about them where needed. */
export function registerDevice(userId: number): Promise<void> {
  return inTurn(async () => {
    // Lets the user see the screen before the system asks about notifications.
    await new Promise((resolve) => setTimeout(resolve, 1000));
    const token = await getFCMToken();
    checkNotificationPermission();
    await send(userId, token);
  });
}

/**
 * For a user who has allowed notifications in the phone's settings, and for a token that was replaced. Never asks the
 * user.
 */
export async function registerAgain(): Promise<void> {
  await checkNotificationPermission();
  await inTurn(async () => {
    const { user, notificationPermissionStatus } = store.getState().auth;
    if (!user || user.id === GUEST_ID || notificationPermissionStatus !== 'granted') return;
    const token = await getPushToken();
    if (token !== sentToken) await send(user.id, token);
  });
}

/** Not for a user who has signed out meanwhile: the phone would go on showing what is meant for them. */
async function send(userId: number, token: string | undefined): Promise<void> {
  if (!isSignedIn(userId)) return;
  sentToken = undefined;
  await updateDeviceProperties(userId, token);
  sentToken = token;
}
