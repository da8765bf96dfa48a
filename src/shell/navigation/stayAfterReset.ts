import type { NavigationState } from '@react-navigation/native';
import { goBack, navigationRef } from './navigationRef';

let latest: NavigationState | undefined;
const closed = new Set<string>();

/**
 * A reset closes what lay before: another user's screens, a paid checkout, the app behind a gate. A browser's own
 * back button would still lead there. It goes back in the present stack instead, as a phone does.
 */
export function stayAfterReset(): void {
  const state = navigationRef.getRootState();
  if (!state) return;
  if (latest && closed.has(state.key)) {
    navigationRef.resetRoot(latest);
    goBack();
    return;
  }
  if (latest && latest.key !== state.key) closed.add(latest.key);
  latest = state;
}
