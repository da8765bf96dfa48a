import { languageCodes } from '@/core/i18n/engine';
import { storage } from '@/core/platform/storage';
import { setLanguage } from './languageSlice';
import { store } from './store';

/** Restores the chosen language. If it cannot be read, English stays. */
export async function initializeLanguage(): Promise<void> {
  const stored = await storage.getValue('APP_LANGUAGE').catch(() => null);
  const code = languageCodes.find((known) => known === stored);
  if (code) store.dispatch(setLanguage(code));
}
