import { onlineManager, QueryClient } from '@tanstack/react-query';
import { onNetworkChange } from '@/core/platform/network';
import { store } from '@/core/store/store';
import { getOfflineStatus } from '@/core/utils/getOfflineStatus';
import { Refusal } from './Refusal';

/**
 * Offline, requests fail at once instead of waiting for a connection: a purchase must never be sent later by
 * itself.
 */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      retry: (failures, failure) => failures < 2 && !(failure instanceof Refusal),
      staleTime: 0,
      networkMode: 'always',
      refetchOnReconnect: true,
      refetchOnWindowFocus: false,
    },
    mutations: { networkMode: 'always' },
  },
});

onlineManager.setEventListener((setOnline) =>
  onNetworkChange((state) => setOnline(!getOfflineStatus(state))),
);

/** The next user must not see the data of the one before. */
let userId = store.getState().auth.user?.id;
store.subscribe(() => {
  const formerId = userId;
  userId = store.getState().auth.user?.id;
  if (formerId !== undefined && formerId !== userId) queryClient.clear();
});
