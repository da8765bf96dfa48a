import { useSyncExternalStore } from 'react';
import { getAppState, onAppStateChange } from './appState';

/** Whether the app is in front. */
export const useIsActive = () => useSyncExternalStore(onAppStateChange, getAppState) === 'active';
