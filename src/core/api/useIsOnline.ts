import { onlineManager } from '@tanstack/react-query';
import { useSyncExternalStore } from 'react';

export const useIsOnline = () =>
  useSyncExternalStore(onlineManager.subscribe, () => onlineManager.isOnline());
