import { showToast } from './showToast';

export type ErrorToastOptions = {
  /** The same in every language, unless the caller has a translated one. */
  title?: string;
  /** In milliseconds. */
  visibleFor?: number;
};

/** The one toast for errors. */
export function showError(text: string, { title = 'Error', visibleFor }: ErrorToastOptions = {}): void {
  showToast('error', title, text, visibleFor);
}
