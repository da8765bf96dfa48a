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

/** Google describes failures for developers. Its code 7 on Android is a lost connection. */
function hideReason({ code }: { code?: string }): never {
  throw new Error(code === '7' ? 'Network Error' : '');
}

/** Apple tells e-mail and name only at the first sign-in. Rejects when the user cancels. */
export async function signInWithApple(): Promise<Identity> {
  const { user, email, fullName, identityToken } = await withSystemScreen(() =>
    signInAsync({ requestedScopes: [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME] }),
  );
  return { id: user, email, name: fullName?.givenName ?? null, token: identityToken };
}
