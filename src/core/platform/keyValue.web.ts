import { hook } from './sandboxHook';
import type { TextStore } from './types';

export const keyValue: TextStore = {
  async get(key) {
    return localStorage.getItem(key);
  },
  async set(key, text) {
    assertWritable();
    localStorage.setItem(key, text);
  },
  async remove(key) {
    assertWritable();
    localStorage.removeItem(key);
  },
};

function assertWritable(): void {
  if (hook.storageFails) throw new Error('The storage cannot be written');
}
