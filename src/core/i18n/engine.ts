import i18next, { type BackendModule, type TFunction } from 'i18next';
import { initReactI18next } from 'react-i18next';
import en from '@/locales/en.json';

export const languageCodes = ['en', 'ms', 'zh', 'iban'] as const;
export type LanguageCode = (typeof languageCodes)[number];

/** English is there at the first paint; the other tables load when they are first chosen. */
const tables: Record<string, () => Promise<{ default: object }>> = {
  ms: () => import('@/locales/ms.json'),
  zh: () => import('@/locales/zh.json'),
  iban: () => import('@/locales/iban.json'),
};

const tableLoader: BackendModule = {
  type: 'backend',
  callbackApi: true,
  init: () => {},
  read: (language, _namespace, done) => {
    tables[language]().then(
      (table) => done(null, table.default),
      // The engine tries again when an error comes with `true`.
      (error) => done(error, true),
    );
  },
};

i18next
  .use(tableLoader)
  .use(initReactI18next)
  .init({
    resources: { en: { translation: en } },
    partialBundledLanguages: true,
    lng: 'en',
    fallbackLng: 'en',
    interpolation: { escapeValue: false },
    react: { useSuspense: false },
  });

/**
 * Settles with the translate function when every screen shows the new language. It never rejects: without its table
 * a language reads English.
 */
export function setEngineLanguage(code: LanguageCode): Promise<TFunction> {
  return i18next.changeLanguage(code);
}
