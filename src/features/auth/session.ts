import { CommonActions, type NavigationAction } from '@react-navigation/native';
import { apiEndpoints } from '@/core/api/endpoints';
import { Refusal } from '@/core/api/Refusal';
import type { ApiResponse } from '@/core/api/types';
import { deletePushToken } from '@/core/platform/push';
import { purchasesKey, storage } from '@/core/platform/storage';
import {
  clearSettings,
  clearUser,
  followPosition,
  setNotifications,
  setSettings,
  setUser,
} from '@/core/store/authSlice';
import { GUEST_ID, type User, type UserSettings } from '@/core/store/records';
import { store } from '@/core/store/store';
import { clearStoredAppCountry } from '@/core/utils/appCountry';
import { print } from '@/core/utils/print';
import { userSettings } from './api';
import { GUEST_PLACE, setDeliveryPlace } from './components/setDeliveryPlace';
import { forgetSignIn } from './rememberedSignIn';

export type Session = { user: User; settings: UserSettings; token: string | null };

/** The navigation of any screen: its actions reach the root stack too. */
export type RootNavigation = { dispatch(action: NavigationAction): void };

/**
 * Loads the user's record and settings. During a sign-in the new token is not stored yet, so it is passed in.
 */
export async function loadSession(id: number, newToken?: string): Promise<Session> {
  const options = { token: newToken };
  const [details, settings] = await Promise.all([
    apiEndpoints.details.userDetails(id, options),
    userSettings(id, options),
  ]);
  const user = dataOf(details);
  const token = user['auth-token'] || newToken || (await storage.getValue<string>('token'));
  return { user: { ...user, 'auth-token': token ?? undefined }, settings: dataOf(settings), token };
}

/** The backend has no record of a guest, only settings. */
export async function loadGuestSession(user: User, newToken?: string): Promise<Session> {
  const settings = dataOf(await userSettings(GUEST_ID, { token: newToken }));
  return { user, settings, token: newToken ?? (await storage.getValue<string>('token')) };
}

/** A reply without data counts as a refusal. */
function dataOf<Data>(reply: ApiResponse<Data | null>): Data {
  if (!reply.data) throw new Refusal(reply);
  return reply.data;
}

/** Signs the user in, also for later starts. New accounts keep the delivery place that was chosen before. */
export async function openSession(
  { user, settings, token }: Session,
  { isNewAccount = false } = {},
): Promise<void> {
  await storage.keepValue('user', user);
  await storage.keepValue('token', token);
  // After a first start without a network, the onboarding would come at the next one, and lead to the sign-in.
  await storage.keepValue('isFirstLaunch', false);
  store.dispatch(setUser(user));
  store.dispatch(setSettings(settings));
  if (!isNewAccount) setDeliveryPlace(user.id === GUEST_ID ? GUEST_PLACE : user);
  store.dispatch(followPosition());
}

/**
 * Signs out and opens the sign-in. Rejects when the stored session cannot be removed: the user is still
 * signed in then and can try again.
 */
export async function closeSession(navigation: RootNavigation): Promise<void> {
  await clearStoredAppCountry();
  await storage.removeItem('user');
  await storage.removeItem('token');
  leave(navigation);
}

/** The same for a deleted account. Here the user is signed out in any case. */
export async function closeDeletedAccount(navigation: RootNavigation): Promise<void> {
  const { user } = store.getState().auth;
  const removals = ['user', 'token', purchasesKey(user?.id ?? GUEST_ID)].map(storage.removeItem);
  await Promise.allSettled([...removals, clearStoredAppCountry(), forgetSignIn(user?.email)]);
  leave(navigation);
}

/** Only these: the rest of the store and the query cache clear themselves when the user changes. */
function leave(navigation: RootNavigation): void {
  // Otherwise the phone would still show what is meant for this user.
  deletePushToken().catch((error: Error) => print('The push token could not be deleted.', error.message));
  store.dispatch(clearUser());
  store.dispatch(clearSettings());
  store.dispatch(setNotifications([]));
  navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'AuthStack' }] }));
}
