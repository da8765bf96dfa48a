import { Keyboard } from 'react-native';

const CLOSING_MS = 100;

/**
 * Closes the keyboard, then opens a sheet. Sheets measure the window, which is only full size once the
 * keyboard has closed.
 */
export function withoutKeyboard(open: () => void): void {
  Keyboard.dismiss();
  setTimeout(open, CLOSING_MS);
}
