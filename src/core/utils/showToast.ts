import { newKey } from './newKey';
import { Shared } from './Shared';

export type ToastType = 'success' | 'error' | 'info';

export type ToastMessage = { type: ToastType; text1: string; text2?: string; key: number };

/** The toast on screen. A new one takes its place. */
export const currentToast = new Shared<ToastMessage | null>(null);

let timer: ReturnType<typeof setTimeout>;

export function showToast(type: ToastType, text1: string, text2?: string, visibilityTime = 2000): void {
  clearTimeout(timer);
  // A moment later the dialog or sheet that led to it is gone, and does not take it along.
  timer = setTimeout(() => {
    currentToast.set({ type, text1, text2, key: newKey() });
    timer = setTimeout(hideToast, visibilityTime);
  });
}

export function hideToast(): void {
  currentToast.set(null);
}
