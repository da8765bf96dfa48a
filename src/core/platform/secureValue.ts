import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { TextStore } from './types';

/** For small texts. Keys hold letters, digits, '.', '-' and '_'. On iOS entries survive an uninstall. */
export const secureValue: TextStore = {
  get: (key) => getItemAsync(key),
  // iOS may start the app while the phone is locked; the user must still be signed in.
  set: (key, text) => setItemAsync(key, text, { keychainAccessible: AFTER_FIRST_UNLOCK }),
  remove: (key) => deleteItemAsync(key),
};
