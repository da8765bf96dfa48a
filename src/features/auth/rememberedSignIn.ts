import { secureValue } from '@/core/platform/secureValue';
import { storage } from '@/core/platform/storage';

/** Key of the record, which holds the e-mail, and of the password in the secure storage. */
const KEY = 'rememberedCredentials';

export type Credentials = { email: string; password: string };

/** What the login screen fills in. The record lies in the storage as a text of its own. */
export async function rememberSignIn({ email, password }: Credentials): Promise<void> {
  await secureValue.set(KEY, password);
  await storage.setValue(KEY, JSON.stringify({ email }));
}

export async function forgetSignIn(): Promise<void> {
  await Promise.all([storage.removeItem(KEY), secureValue.remove(KEY)]);
}

export async function readRememberedSignIn(): Promise<Credentials | null> {
  const text = await storage.getValue<string>(KEY);
  if (!text) return null;
  const { email = '', password }: Partial<Credentials> = JSON.parse(text);
  if (password === undefined) return { email, password: (await secureValue.get(KEY)) ?? '' };
  // Written by an older version, which kept the password in the record.
  await rememberSignIn({ email, password });
  return { email, password };
}
