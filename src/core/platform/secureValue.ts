import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItemAsync, setItem } from 'expo-secure-store';
import type { TextStore } from './types';

/** What is stored, once it has been read or written: phones need up to 600 ms to decrypt a value. */
const known = new Map<string, string | null>();

/**
 * For short texts. Keys may contain letters, digits, '.', '-' and '_'. On iOS the values survive an
 * uninstall.
 */
export const secureValue: TextStore = {
  async get(key) {
    if (!known.has(key)) {
      const text = await getItemAsync(key);
      // Another one may have been written meanwhile.
      if (!known.has(key)) known.set(key, text);
    }
    return known.get(key) ?? null;
  },
  async set(key, text) {
    if (known.get(key) === text) return;
    // `setItemAsync` would wait on Android while a chosen document is still arriving from a cloud drive.
    // iOS may start the app while the phone is locked; the user must still be signed in.
    setItem(key, text, { keychainAccessible: AFTER_FIRST_UNLOCK });
    known.set(key, text);
  },
  async remove(key) {
    await deleteItemAsync(key);
    known.set(key, null);
  },
};
