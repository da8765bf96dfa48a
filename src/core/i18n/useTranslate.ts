import { useTranslation } from 'react-i18next';
import type en from '@/locales/en.json';
import './engine';

type Keys<Node> = Node extends readonly (infer Item)[]
  ? `${number}.${Keys<Item>}`
  : {
      [Name in keyof Node & string]: Node[Name] extends string ? Name : `${Name}.${Keys<Node[Name]>}`;
    }[keyof Node & string];

/** Dotted key of a text in the English table, which contains all texts of the other languages. */
export type TextKey = Keys<typeof en>;

export type Translate = {
  (key: TextKey, values?: Record<string, string | number>): string;
  /** For texts without a translation: every language shows the default. */
  (key: string, defaultText: string): string;
};

/** The translate function of the current language. Components re-render when the language changes. */
export function useTranslate(): Translate {
  return useTranslation().t;
}
