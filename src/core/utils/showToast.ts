import { announce } from '@/core/platform/announce';
import { Shared } from '@/core/platform/Shared';
import { newKey } from './newKey';

export type ToastType = 'success' | 'error' | 'info';

export type ToastMessage = { type: ToastType; text1: string; text2?: string; key: number };

/** The current toast. A new one replaces it. */
export const currentToast = new Shared<ToastMessage | null>(null);

let timer: ReturnType<typeof setTimeout>;

export function showToast(type: ToastType, text1: string, text2?: string, visibilityTime = 2000): void {
  clearTimeout(timer);
  // By then the dialog or sheet that caused it has closed; the toast would vanish with it.
  timer = setTimeout(() => {
    currentToast.set({ type, text1, text2, key: newKey() });
    announce([text1, text2].join(' '));
    timer = setTimeout(hideToast, visibilityTime);
  });
}

export function hideToast(): void {
  currentToast.set(null);
}
