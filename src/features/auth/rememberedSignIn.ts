import { Refusal } from '@/core/api/Refusal';
import { secureValue } from '@/core/platform/secureValue';
import { storage } from '@/core/platform/storage';

/** The e-mail is in the normal storage and the password in the secure one, both under this key. */
const KEY = 'rememberedCredentials';

export type Credentials = { email: string; password: string };

/**
 * Keeps what the login screen fills in next time. The record is JSON text inside JSON, as earlier versions
 * wrote it.
 */
export async function rememberSignIn({ email, password }: Credentials): Promise<void> {
  await secureValue.set(KEY, password);
  await storage.setValue(KEY, JSON.stringify({ email }));
}

export async function forgetSignIn(): Promise<void> {
  await Promise.all([storage.removeItem(KEY), secureValue.remove(KEY)]);
}

/**
 * Forgets the password once `change` has given the account a new one. After a lost answer too, because the old one
 * may no longer work. The e-mail is still filled in.
 */
export async function forgetPasswordAfter<Reply>(change: Promise<Reply>): Promise<Reply> {
  const isRefused = await change.then(
    () => false,
    (failure) => failure instanceof Refusal,
  );
  if (!isRefused) await forgetPassword().catch(() => {});
  return change;
}

async function forgetPassword(): Promise<void> {
  // Parts the password from the record of an older version.
  await readRememberedSignIn();
  await secureValue.remove(KEY);
}

export async function readRememberedSignIn(): Promise<Credentials | null> {
  const text = await storage.getValue<string>(KEY);
  if (!text) return null;
  const { email = '', password }: Partial<Credentials> = JSON.parse(text);
  if (password === undefined) return { email, password: (await secureValue.get(KEY)) ?? '' };
  // An older version kept the password in the record.
  await rememberSignIn({ email, password });
  return { email, password };
}
