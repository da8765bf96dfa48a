import i18next from 'i18next';
import type { Translate } from './useTranslate';
import './engine';

/** Translates a text outside components. It keeps its language when the customer changes theirs. */
export const translate: Translate = i18next.t;
