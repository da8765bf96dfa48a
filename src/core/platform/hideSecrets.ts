import { makeQueue } from './makeQueue';
import type { TextStore } from './types';

/** The bearer token is stored twice: by itself and inside the user's record. */
const SECRETS: Record<string, { field: string | null; secureKey: string }> = {
  token: { field: null, secureKey: 'token' },
  user: { field: 'auth-token', secureKey: 'user.auth-token' },
};

type Secret = (typeof SECRETS)[string];

/**
 * Works like `plain`, but keeps the secrets in `secure`. The rest in `plain` tells whether there is a value
 * at all, because on iOS the secure storage survives an uninstall. Secrets that an earlier version left in
 * `plain` move when they are first read.
 */
export function hideSecrets(plain: TextStore, secure: TextStore): TextStore {
  // A record must never be combined with the token of another one.
  const inTurn = makeQueue();

  async function read(key: string, secret: Secret): Promise<string | null> {
    const text = await plain.get(key);
    if (text === null) return null;
    if (takeOut(text, secret).hidden !== null) {
      await write(key, text, secret);
      return text;
    }
    const hidden = await secure.get(secret.secureKey);
    return hidden === null ? text : putBack(text, hidden, secret);
  }

  async function write(key: string, text: string, secret: Secret): Promise<void> {
    const { rest, hidden } = takeOut(text, secret);
    if (hidden === null) await secure.remove(secret.secureKey);
    else await secure.set(secret.secureKey, hidden);
    await plain.set(key, rest);
  }

  return {
    get(key) {
      const secret = SECRETS[key];
      return secret ? inTurn(() => read(key, secret)) : plain.get(key);
    },
    set(key, text) {
      const secret = SECRETS[key];
      return secret ? inTurn(() => write(key, text, secret)) : plain.set(key, text);
    },
    remove(key) {
      const secret = SECRETS[key];
      if (!secret) return plain.remove(key);
      return inTurn(async () => {
        await plain.remove(key);
        await secure.remove(secret.secureKey);
      });
    },
  };
}

function takeOut(text: string, { field }: Secret): { rest: string; hidden: string | null } {
  const value = JSON.parse(text);
  const hidden = field === null ? value : value?.[field];
  if (typeof hidden !== 'string') return { rest: text, hidden: null };
  const rest = field === null ? null : { ...value, [field]: undefined };
  return { rest: JSON.stringify(rest), hidden };
}

function putBack(rest: string, hidden: string, { field }: Secret): string {
  return JSON.stringify(field === null ? hidden : { ...JSON.parse(rest), [field]: hidden });
}
