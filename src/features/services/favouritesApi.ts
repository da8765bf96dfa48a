import { useMutation } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { queryClient } from '@/core/api/queryClient';
import { del, post } from '@/core/api/requests';
import {
  doubtServiceFavourite,
  setServiceFavourite,
  unsetServiceFavourite,
} from '@/core/store/serviceFavouritesSlice';
import { store } from '@/core/store/store';
import { path } from '@/core/utils/path';

type Favourite = { userId: number; serviceId: number };
/** `id` belongs to the favourite, not to the service. */
type SavedFavourite = Favourite & { id: number };

const mutationKey = ['serviceFavourite'];

/** Both changes show at once. They are confirmed or undone here, because the page may be closed by then. */
export function useAddServiceFavourite() {
  return useMutation({
    mutationKey,
    mutationFn: (favourite: Favourite) =>
      post<{ id: number }>('/service/provider/favorites/create', favourite),
    onMutate: ({ serviceId }) => {
      store.dispatch(setServiceFavourite({ serviceId, favouriteId: -1 }));
    },
    onSuccess({ data }, { serviceId }) {
      if (data?.id) store.dispatch(setServiceFavourite({ serviceId, favouriteId: data.id }));
      else askBackend(serviceId);
    },
    onError(_, { serviceId }) {
      store.dispatch(unsetServiceFavourite({ serviceId }));
      askBackend(serviceId);
    },
  });
}

export function useDeleteServiceFavourite() {
  return useMutation({
    mutationKey,
    mutationFn: ({ id }: SavedFavourite) => del(path`/service/provider/favorites/delete/${id}`),
    onMutate: ({ serviceId }) => {
      store.dispatch(unsetServiceFavourite({ serviceId }));
    },
    onError(_, { serviceId, id }) {
      store.dispatch(setServiceFavourite({ serviceId, favouriteId: id }));
      askBackend(serviceId);
    },
  });
}

/** Whether a change of this service's heart is still unanswered. */
export function isServiceFavouriteChanging(serviceId: number): boolean {
  const ofService = ({ state }: { state: { variables?: unknown } }) =>
    (state.variables as Favourite).serviceId === serviceId;
  return queryClient.isMutating({ mutationKey, predicate: ofService }) > 0;
}

/** A change may have been made although its answer got lost. */
function askBackend(serviceId: number): void {
  store.dispatch(doubtServiceFavourite({ serviceId }));
  queryClient.invalidateQueries({ queryKey: cacheKeys.serviceDetails(serviceId) });
}
