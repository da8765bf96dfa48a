import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { TextStore } from './types';

/**
 * For short texts. Keys may contain letters, digits, '.', '-' and '_'. On iOS the values survive an
 * uninstall.
 */
export const secureValue: TextStore = {
  get: (key) => getItemAsync(key),
  // iOS may start the app while the phone is locked; the user must still be signed in.
  set: (key, text) => setItemAsync(key, text, { keychainAccessible: AFTER_FIRST_UNLOCK }),
  remove: (key) => deleteItemAsync(key),
};
