import { onlineManager, QueryClient } from '@tanstack/react-query';
import { onNetworkChange } from '@/core/platform/network';
import { store } from '@/core/store/store';
import { getOfflineStatus } from '@/core/utils/getOfflineStatus';
import { Refusal } from './Refusal';

/** Offline requests fail at once: nothing waits, and above all nothing is bought later on its own. */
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

/** What one user saw is not shown to the next. */
let userId = store.getState().auth.user?.id;
store.subscribe(() => {
  const formerId = userId;
  userId = store.getState().auth.user?.id;
  if (formerId !== undefined && formerId !== userId) queryClient.clear();
});
