import { CommonActions, type NavigationAction } from '@react-navigation/native';
import { apiEndpoints } from '@/core/api/endpoints';
import { Refusal } from '@/core/api/Refusal';
import type { ApiResponse } from '@/core/api/types';
import { storage } from '@/core/platform/storage';
import { clearSettings, clearUser, setNotifications, setSettings, setUser } from '@/core/store/authSlice';
import { GUEST_ID, type User, type UserSettings } from '@/core/store/records';
import { GUEST_PLACE, setDeliveryPlace } from '@/core/store/setDeliveryPlace';
import { store } from '@/core/store/store';
import { clearStoredAppCountry } from '@/core/utils/appCountry';
import { forgetSignIn } from './rememberedSignIn';

export type Session = { user: User; settings: UserSettings; token: string | null };

/** Any navigation reaches the root stack. */
export type RootNavigation = { dispatch(action: NavigationAction): void };

const { userDetails, userSettings } = apiEndpoints.details;

/** What the backend knows of a user now. Someone who is only signing in has a new token, which is not stored yet. */
export async function loadSession(id: number, newToken?: string): Promise<Session> {
  const options = { token: newToken };
  const [details, settings] = await Promise.all([userDetails(id, options), userSettings(id, options)]);
  const user = dataOf(details);
  const token = user['auth-token'] || newToken || (await storage.getValue<string>('token'));
  return { user: { ...user, 'auth-token': token ?? undefined }, settings: dataOf(settings), token };
}

/** The guest's own record exists on the device alone. */
export async function loadGuestSession(user: User, newToken?: string): Promise<Session> {
  const settings = dataOf(await userSettings(GUEST_ID, { token: newToken }));
  return { user, settings, token: newToken ?? (await storage.getValue<string>('token')) };
}

/** A reply without the record is as good as a refusal. */
function dataOf<Data>(reply: ApiResponse<Data | null>): Data {
  if (!reply.data) throw new Refusal(reply);
  return reply.data;
}

/** From here on the user is signed in, also after a restart. A new account keeps the place chosen before it. */
export async function openSession(
  { user, settings, token }: Session,
  { isNewAccount = false } = {},
): Promise<void> {
  await storage.keepValue('user', user);
  await storage.keepValue('token', token);
  store.dispatch(setUser(user));
  store.dispatch(setSettings(settings));
  if (!isNewAccount) setDeliveryPlace(user.id === GUEST_ID ? GUEST_PLACE : user);
}

/**
 * Signs out and leads to the sign-in. Rejects when the device does not let go of the session; the user is still
 * signed in then and can try again.
 */
export async function closeSession(navigation: RootNavigation): Promise<void> {
  await clearStoredAppCountry();
  await storage.removeItem('user');
  await storage.removeItem('token');
  leave(navigation);
}

/** The same for an account that no longer exists. The user is out, whatever the device cannot forget. */
export async function closeDeletedAccount(navigation: RootNavigation): Promise<void> {
  const removals = [storage.removeItem('user'), storage.removeItem('token')];
  await Promise.allSettled([...removals, clearStoredAppCountry(), forgetSignIn()]);
  leave(navigation);
}

/** The rest of the store and the cache of the backend's data empty themselves when the user changes. */
function leave(navigation: RootNavigation): void {
  store.dispatch(clearUser());
  store.dispatch(clearSettings());
  store.dispatch(setNotifications([]));
  navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'AuthStack' }] }));
}
