import { onAppStateChange } from '@/core/platform/appState';

/** Also when the customer comes back to the app, because phones hold timers up meanwhile. Returns how to end it. */
export function everyMinute(run: () => void): () => void {
  const timer = setInterval(run, 60_000);
  const endAppState = onAppStateChange(run);
  return () => {
    clearInterval(timer);
    endAppState();
  };
}
