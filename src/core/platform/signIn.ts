import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication';
import { platformVariant } from '@/core/config/platformVariant';
import { withSystemScreen } from './systemScreen';
import type { Identity } from './types';

let hasGoogle = false;

/** Without its client ids, the build has no Google sign-in. */
export function configureGoogle(webClientId: string, iosClientId: string): void {
  hasGoogle = webClientId !== '' && (platformVariant === 'android' || iosClientId !== '');
  if (hasGoogle) GoogleSignin.configure({ webClientId, iosClientId, offlineAccess: true });
}

/**
 * Rejects when the user cancels. Signs out of the last account first, so that the user can choose another.
 */
export async function signInWithGoogle(): Promise<Identity> {
  // Otherwise iOS would close the app.
  if (!hasGoogle) throw new Error('Sign-in with Google is not set up in this app.');
  await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
  await GoogleSignin.signOut();
  const { type, data } = await withSystemScreen(() => GoogleSignin.signIn()).catch(hideReason);
  if (type === 'cancelled') throw new Error('Sign in was cancelled');
  const { id, email, name } = data.user;
  return { id, email, name, token: data.idToken };
}

/** What users can read, by the code of the failure. Code 7 is Google's on Android. */
const reasons: Record<string, string | undefined> = {
  '7': 'Network Error',
  ERR_REQUEST_CANCELED: 'Sign in was cancelled',
};

/** Google and Apple's package describe failures for developers. */
function hideReason({ code = '' }: { code?: string }): never {
  throw new Error(reasons[code] ?? '');
}

/** Apple tells e-mail and name only at the first sign-in. Rejects when the user cancels. */
export async function signInWithApple(): Promise<Identity> {
  const { user, email, fullName, identityToken } = await withSystemScreen(() =>
    signInAsync({ requestedScopes: [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME] }),
  ).catch(hideReason);
  return { id: user, email, name: fullName?.givenName ?? null, token: identityToken };
}
