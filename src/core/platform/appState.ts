import { AppState, type AppStateStatus } from 'react-native';
import type { AppStateName } from './types';

export function getAppState(): AppStateName {
  return toName(AppState.currentState);
}

export function onAppStateChange(listener: (state: AppStateName) => void): () => void {
  const subscription = AppState.addEventListener('change', (status) => listener(toName(status)));
  return () => subscription.remove();
}

/** While the app starts, iOS reports "unknown"; it becomes 'active' next. */
function toName(status: AppStateStatus): AppStateName {
  return status === 'background' || status === 'inactive' ? status : 'active';
}
