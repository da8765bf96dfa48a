/*
 * Turns a login request, or the wish to go on as a guest, into a session: token, user and settings
 * are obtained, stored and dispatched, and then the navigation is reset. What differs between the
 * ways comes from `signInWays`, while the order of steps is the same for all. Both entry points
 * run inside `alone`, which admits one at a time, and both end in `completeSignIn`.
 */
import { CommonActions, type NavigationAction } from '@react-navigation/native';
import { apiEndpoints, type LoginResult } from '@/core/api/endpoints';
import { Refusal } from '@/core/api/Refusal';
import type { ApiResponse } from '@/core/api/types';
import { updateDeviceProperties } from '@/core/api/updateDeviceProperties';
import { storage } from '@/core/platform/storage';
import { setAppCountryCode, setSettings, setUser } from '@/core/store/authSlice';
import { GUEST_ID, type User, type UserSettings } from '@/core/store/records';
import { GUEST_PLACE, setDeliveryPlace } from '@/core/store/setDeliveryPlace';
import { store } from '@/core/store/store';
import { ensureAppCountryStored } from '@/core/utils/appCountry';
import { checkLocationPermission } from '@/core/utils/permissions';
import { print } from '@/core/utils/print';
import { type Credentials, forgetSignIn, rememberSignIn } from './rememberedSignIn';
import { type SignInName, type SignInWay, signInWays, type Tell } from './signInWays';

type Navigation = { dispatch(action: NavigationAction): void };

/** Opens a session and the app's first screen. When that fails, it tells the user itself. */
export function signIn(
  name: Exclude<SignInName, 'guest'>,
  request: () => Promise<ApiResponse<LoginResult | null>>,
  navigation: Navigation,
  memory?: Credentials & { remember: boolean },
): Promise<void> {
  const way: SignInWay = signInWays[name];
  // The defaults build on each other from left to right, so `refused` has to be read before
  // `nameless`. `appleSignup`, for one, defines only `failed` and uses it for all four cases.
  const { failed, refused = failed, nameless = refused, unloaded = failed } = way;
  return alone(async () => {
    let tell: Tell = (failure) => (failure instanceof Refusal ? refused(failure) : failed(failure));
    try {
      const reply = await request();
      if (!reply.data) return refused(reply);
      const { id, 'auth-token': token } = reply.data;
      // Stored before the record and settings are requested, since those two calls are given no
      // token here.
      if (id || !way.tokenNeedsId) await storage.setValue('token', token);
      if (memory) await (memory.remember ? rememberSignIn(memory) : forgetSignIn()).catch(notRemembered);
      if (!id) return nameless(reply);

      // The login has succeeded by now, so whatever is thrown from here on, even by a failed write
      // in `completeSignIn`, is told as `unloaded`.
      tell = unloaded;
      const [details, settings] = await Promise.all([
        apiEndpoints.details.userDetails(id),
        apiEndpoints.details.userSettings(id),
      ]);
      if (!details.data || !settings.data) return;
      await completeSignIn(way, details.data, settings.data, navigation);
    } catch (error) {
      tell(error);
    }
  });
}

/** Lets in who has no account. */
export function signInAsGuest(navigation: Navigation): Promise<void> {
  return alone(async () => {
    try {
      // `slice` cuts off the leading `0.` and keeps up to eight characters: 0.5 is `0.i` in base
      // 36 and gives `guest_i`.
      const email = `guest_${Math.random().toString(36).slice(2, 10)}@guest.zavito.example`;
      // Throwing leads to the `catch` below, so a missing token is told the same way as a failed
      // request.
      if (!(await apiEndpoints.auth.refreshToken(GUEST_ID, email))) throw new Error('Failed to get token');
      const settings = await apiEndpoints.details.userSettings(GUEST_ID);
      if (!settings.data) throw new Error('Failed to get user settings');
      await completeSignIn(
        signInWays.guest,
        { id: GUEST_ID, email, name: 'Guest' },
        settings.data,
        navigation,
      );
    } catch (error) {
      signInWays.guest.failed(error);
    }
  });
}

/** Two sign-ins at once would mix the token of one user with the record of the other. */
let isRunning = false;

async function alone(work: () => Promise<void>): Promise<void> {
  if (isRunning) return;
  // Set before the first `await`, so no other call can slip in between. `finally` releases it
  // after a failure too; otherwise no further sign-in could start until the app is restarted.
  isRunning = true;
  await work().finally(() => {
    isRunning = false;
  });
}

/**
 * Writes to the storage before it touches the store, so a failed write leaves the store without
 * the new user. The navigation comes last, when the first screen can already find user, settings
 * and place.
 */
async function completeSignIn(
  way: SignInWay,
  user: User,
  settings: UserSettings,
  navigation: Navigation,
): Promise<void> {
  const { dispatch } = store;
  const isGuest = user.id === GUEST_ID;
  await storage.setValue('user', user);
  if (way.copiesSettings) await storage.setValue('settings', settings);
  dispatch(setUser(user));
  dispatch(setSettings(settings));
  if (way.takesPlace) setDeliveryPlace(isGuest ? GUEST_PLACE : user);
  // Not awaited, and a failure is ignored: the sign-in does not depend on it.
  if (!isGuest) updateDeviceProperties(user.id).catch(() => {});
  if (way.findsCountry) dispatch(setAppCountryCode(await ensureAppCountryStored()));

  // For `always` the permission is not even checked. `emailLogin` with the permission granted
  // opens `Main`, `emailSignup` opens `Location` either way.
  const isLocated =
    way.asksForLocation === 'unlessAllowed' && (await checkLocationPermission()) === 'granted';
  const route = { name: isLocated ? 'Main' : 'Location' };
  // Replaces the whole history, so going back does not lead to the sign-in again.
  navigation.dispatch(CommonActions.reset({ index: 0, routes: [route] }));
}

function notRemembered(error: Error): void {
  print('The choice to be remembered could not be kept.', error.message);
}
