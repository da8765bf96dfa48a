import {
  type InvalidateOptions,
  type InvalidateQueryFilters,
  onlineManager,
  QueryClient,
  type QueryKey,
} from '@tanstack/react-query';
import { onNetworkChange } from '@/core/platform/network';
import { onUserChange } from '@/core/store/currentUser';
import { getOfflineStatus } from '@/core/utils/getOfflineStatus';
import { Refusal } from './Refusal';

/**
 * While something loads for the first time, `invalidateQueries` of the library has no effect: it lets the request
 * run on, and takes the reply for fresh. But the reply may be older than the change, so we ask again once it is there.
 */
export class AppQueryClient extends QueryClient {
  override invalidateQueries<Key extends QueryKey>(
    filters?: InvalidateQueryFilters<Key>,
    options?: InvalidateOptions,
  ): Promise<void> {
    for (const query of this.getQueryCache().findAll({ ...filters, fetchStatus: 'fetching' })) {
      const askAgain = () => {
        // Several changes need only one new request.
        if (query.state.fetchStatus === 'fetching') return;
        const { queryKey } = query;
        super.invalidateQueries({ queryKey, exact: true, refetchType: filters?.refetchType }, options);
      };
      // A request that the library does replace rejects here.
      query.promise?.then(askAgain, () => {});
    }
    return super.invalidateQueries(filters, options);
  }
}

/**
 * Offline, requests fail at once instead of waiting for a connection: a purchase must never be sent later by
 * itself.
 */
export const queryClient = new AppQueryClient({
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
onUserChange((formerId) => {
  if (formerId !== undefined) queryClient.clear();
});
