import i18next, { type BackendModule, type TFunction } from 'i18next';
import { initReactI18next } from 'react-i18next';
import en from '@/locales/en.json';

export const languageCodes = ['en', 'ms', 'zh', 'iban'] as const;
export type LanguageCode = (typeof languageCodes)[number];

/** English is bundled, so texts are there at once. The other languages load when they are chosen. */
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
      // `true` makes the engine try again.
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
 * Resolves when every screen shows the new language. Never rejects: if its texts cannot be loaded, English
 * shows.
 */
export function setEngineLanguage(code: LanguageCode): Promise<TFunction> {
  return i18next.changeLanguage(code);
}
