import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { TextStore } from './types';

/** For small texts. Keys hold letters, digits, '.', '-' and '_'. On iOS entries survive an uninstall. */
export const secureValue: TextStore = {
  get: (key) => getItemAsync(key),
  set: (key, text) => setItemAsync(key, text),
  remove: (key) => deleteItemAsync(key),
};
