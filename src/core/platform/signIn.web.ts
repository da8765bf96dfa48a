import { askControlDoor } from './controlDoor';
import { sandboxDialog } from './sandboxDialog';
import { hook, record } from './sandboxHook';
import type { Identity } from './types';

export function configureGoogle(webClientId: string, iosClientId: string): void {
  record('configureGoogle', webClientId, iosClientId);
}

export function signInWithGoogle(): Promise<Identity> {
  record('signInWithGoogle');
  return signIn('google', 'Sign in with Google');
}

export function signInWithApple(): Promise<Identity> {
  record('signInWithApple');
  return signIn('apple', 'Sign in with Apple');
}

async function signIn(platform: 'google' | 'apple', title: string): Promise<Identity> {
  const accounts = new Map(hook.accounts[platform].map((account) => [account.email ?? account.id, account]));
  const pressed = await sandboxDialog(title, 'Choose an account', [...accounts.keys(), 'Cancel'], {
    escape: 'Cancel',
  });
  const account = accounts.get(pressed);
  if (!account) throw new Error('Sign in was cancelled');
  const { token } = await askControlDoor<{ token: string }>('identity', { platform, account: account.id });
  return { ...account, token };
}
