import { CommonActions } from '@react-navigation/native';
import { Refusal } from '@/core/api/Refusal';
import type { ApiResponse } from '@/core/api/types';
import { updateDeviceProperties } from '@/core/api/updateDeviceProperties';
import { storage } from '@/core/platform/storage';
import { setAppCountryCode } from '@/core/store/authSlice';
import { GUEST_ID } from '@/core/store/records';
import { store } from '@/core/store/store';
import { ensureAppCountryStored } from '@/core/utils/appCountry';
import { checkLocationPermission } from '@/core/utils/permissions';
import { print } from '@/core/utils/print';
import { type LoginResult, refreshToken } from '../api';
import { type Credentials, forgetSignIn, rememberSignIn } from '../rememberedSignIn';
import { loadGuestSession, loadSession, openSession, type RootNavigation, type Session } from '../session';
import { type SignInName, signInSteps, tellWhy } from './signInWays';

/** Navigation of the screen that starts the sign-in. */
type Navigation = RootNavigation & {
  isFocused(): boolean;
  addListener(event: 'blur', listener: () => void): () => void;
};

/** Signs in and opens the app's first screen. Shows its failures itself. */
export function signIn(
  name: Exclude<SignInName, 'guest'>,
  request: () => Promise<ApiResponse<LoginResult | null>>,
  navigation: Navigation,
  memory?: Credentials & { remember: boolean },
): Promise<void> {
  return enter(name, navigation, async (isLeft) => {
    const { data, message } = await request();
    if (memory && !isLeft())
      await (memory.remember ? rememberSignIn(memory) : forgetSignIn(memory.email)).catch(notRemembered);
    if (!data?.id) {
      throw new Error(name === 'phoneLogin' ? message || 'Failed to sign in with phone number.' : '');
    }
    return loadSession(data.id, data['auth-token']).catch(notLoaded);
  });
}

export function signInAsGuest(navigation: Navigation): Promise<void> {
  return enter('guest', navigation, async () => {
    const email = `guest_${Math.random().toString(36).slice(2, 10)}@guest.zavito.example`;
    const token = await refreshToken(GUEST_ID, email);
    return loadGuestSession({ id: GUEST_ID, email, name: 'Guest' }, token).catch(withoutSettings);
  });
}

async function enter(
  name: SignInName,
  navigation: Navigation,
  load: (isLeft: () => boolean) => Promise<Session>,
): Promise<void> {
  const { isNewAccount, copiesSettings, alwaysAsksForLocation } = signInSteps[name];
  await untilLeft(navigation, async (isLeft) => {
    try {
      const session = await load(isLeft);
      const country = await ensureAppCountryStored();
      const isLocated = !alwaysAsksForLocation && (await checkLocationPermission()) === 'granted';
      if (isLeft()) return;

      await openSession(session, { isNewAccount });
      store.dispatch(setAppCountryCode(country));
      if (copiesSettings) await storage.keepValue('settings', session.settings);
      if (name !== 'guest') updateDeviceProperties(session.user.id).catch(() => {});
      const route = { name: isLocated ? 'Main' : 'Location' };
      navigation.dispatch(CommonActions.reset({ index: 0, routes: [route] }));
    } catch (failure) {
      if (!isLeft()) tellWhy(name, failure);
    }
  });
}

/**
 * The screen whose sign-in is running. Two at once could mix the token of one user with the record of
 * another.
 */
let busyScreen: Navigation | null = null;

/**
 * Leaving the screen cancels the sign-in: this resolves at once, and `work` must change nothing once
 * `isLeft`.
 */
async function untilLeft(
  navigation: Navigation,
  work: (isLeft: () => boolean) => Promise<void>,
): Promise<void> {
  if (busyScreen?.isFocused()) return;
  busyScreen = navigation;
  let hasLeft = false;
  let stopListening = () => {};
  const leaving = new Promise<void>((resolve) => {
    stopListening = navigation.addListener('blur', () => {
      hasLeft = true;
      resolve();
    });
  });
  await Promise.race([work(() => hasLeft || !navigation.isFocused()), leaving]);
  stopListening();
  if (busyScreen === navigation) busyScreen = null;
}

/** The password or code was accepted, so a refusal from here on must not be reported as a wrong one. */
function notLoaded(failure: unknown): never {
  throw failure instanceof Refusal ? new Error(failure.message) : failure;
}

function withoutSettings(failure: unknown): never {
  throw failure instanceof Refusal ? new Error('Failed to get user settings') : failure;
}

function notRemembered(error: Error): void {
  print('The choice to be remembered could not be kept.', error.message);
}
