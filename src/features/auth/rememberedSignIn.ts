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

/** Unless it belongs to another account: people share phones. */
export async function forgetSignIn(email: string | undefined): Promise<void> {
  if (await isOfAnother(email)) return;
  await Promise.all([storage.removeItem(KEY), secureValue.remove(KEY)]);
}

/**
 * Forgets the password once `change` has given the account a new one. After a lost answer too, because the old one
 * may no longer work. The e-mail is still filled in. Without an `email`, it may be anybody's account.
 */
export async function forgetPasswordAfter<Reply>(
  change: Promise<Reply>,
  email: string | undefined,
): Promise<Reply> {
  const isRefused = await change.then(
    () => false,
    (failure) => failure instanceof Refusal,
  );
  if (!isRefused) await forgetPassword(email).catch(() => {});
  return change;
}

async function forgetPassword(email: string | undefined): Promise<void> {
  if (await isOfAnother(email)) return;
  // Parts the password from the record of an older version.
  await readRememberedSignIn();
  await secureValue.remove(KEY);
}

export async function readRememberedSignIn(): Promise<Credentials | null> {
  const record = await readRecord();
  if (!record) return null;
  const { email = '', password } = record;
  if (password === undefined) return { email, password: (await secureValue.get(KEY)) ?? '' };
  // An older version kept the password in the record.
  await rememberSignIn({ email, password });
  return { email, password };
}

async function readRecord(): Promise<Partial<Credentials> | null> {
  const text = await storage.getValue<string>(KEY);
  return text ? JSON.parse(text) : null;
}

async function isOfAnother(email: string | undefined): Promise<boolean> {
  const remembered = (await readRecord())?.email;
  return !!email && !!remembered && !isSameEmail(email, remembered);
}

export const isSameEmail = (one: string, other: string) =>
  one.trim().toLowerCase() === other.trim().toLowerCase();
