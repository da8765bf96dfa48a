import { storedText } from './storedText';

const DISMISSED_KEY = 'markedNotifications';

/** Where a user's unfinished purchases are stored. They go with a deleted account. */
export const purchasesKey = (userId: number) => `purchases.${userId}`;

/** Values that could not be written, kept until the app closes. */
const unstored = new Map<string, string>();

/** Values that survive a restart, stored as JSON. */
export const storage = {
  async setValue(key: string, value: unknown): Promise<true> {
    await storedText.set(key, JSON.stringify(value));
    unstored.delete(key);
    return true;
  },

  /** Never fails: a value that cannot be stored is kept until the app closes. */
  async keepValue(key: string, value: unknown): Promise<void> {
    try {
      await storage.setValue(key, value);
    } catch {
      unstored.set(key, JSON.stringify(value));
    }
  },

  async getValue<Value>(key: string): Promise<Value | null> {
    const text = unstored.get(key) ?? (await storedText.get(key));
    return text === null ? null : JSON.parse(text);
  },

  async removeItem(key: string): Promise<void> {
    await storedText.remove(key);
    unstored.delete(key);
  },

  /** Remembers an announcement that the user dismissed. False when that failed. */
  async addDismissedNotification(id: string): Promise<boolean> {
    try {
      const dismissed = (await storage.getValue<string[]>(DISMISSED_KEY)) ?? [];
      if (dismissed.includes(id)) return true;
      return await storage.setValue(DISMISSED_KEY, [...dismissed, id]);
    } catch {
      return false;
    }
  },
};
