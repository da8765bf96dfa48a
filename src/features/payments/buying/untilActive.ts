import { getAppState, onAppStateChange } from '@/core/platform/appState';

/** Resolves at once while the app is in front, otherwise when the customer comes back to it. */
export function untilActive(): Promise<void> {
  if (getAppState() === 'active') return Promise.resolve();
  return new Promise((resolve) => {
    const end = onAppStateChange((state) => {
      if (state !== 'active') return;
      end();
      resolve();
    });
  });
}
