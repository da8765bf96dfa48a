import { useMutation } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { changeRecords } from '@/core/api/changeRecords';
import { queryClient } from '@/core/api/queryClient';
import { del, post } from '@/core/api/requests';
import type { CachedList } from '@/core/api/usePagedQuery';
import { setFavourite, unsetFavourite } from '@/core/store/favouritesSlice';
import { store } from '@/core/store/store';
import { path } from '@/core/utils/path';
import type { RestaurantSummary } from './types';

type Favourite = { userId: number; restaurantId: number };
/** `id` belongs to the favourite, not to the restaurant. */
type SavedFavourite = Favourite & { id: number };

const mutationKey = ['favourite'];

/**
 * Both changes show at once on every heart of the restaurant. They are confirmed or undone here, because the
 * screen may be closed by then.
 */
export function useAddFavourite() {
  return useMutation({
    mutationKey,
    mutationFn: ({ restaurantId }: Favourite) =>
      post<{ id: number }>('/restaurant/favorites/create', { restaurantId }),
    onMutate: ({ restaurantId }) => {
      store.dispatch(setFavourite({ restaurantId, fvrtId: -1 }));
    },
    onSuccess({ data }, favourite) {
      const fvrtId = data?.id || null;
      store.dispatch(setFavourite({ restaurantId: favourite.restaurantId, fvrtId }));
      changeCachedRecords(favourite, { isFavorite: 1, fvrtId });
      if (!fvrtId) reloadRecords(favourite);
    },
    onError(_, favourite) {
      store.dispatch(unsetFavourite({ restaurantId: favourite.restaurantId }));
      reloadRecords(favourite);
    },
  });
}

export function useDeleteFavourite() {
  return useMutation({
    mutationKey,
    mutationFn: ({ id }: SavedFavourite) => del(path`/restaurant/favorites/delete/${id}`),
    onMutate: ({ restaurantId }) => {
      store.dispatch(unsetFavourite({ restaurantId }));
    },
    onSuccess(_, favourite) {
      changeCachedRecords(favourite, { isFavorite: 0, fvrtId: null });
    },
    onError(_, { id, ...favourite }) {
      store.dispatch(setFavourite({ restaurantId: favourite.restaurantId, fvrtId: id }));
      reloadRecords(favourite);
    },
  });
}

/** Whether a change of this restaurant's heart is still unanswered. */
export function isFavouriteChanging(restaurantId: number): boolean {
  const ofRestaurant = ({ state }: { state: { variables?: unknown } }) =>
    (state.variables as Favourite).restaurantId === restaurantId;
  return queryClient.isMutating({ mutationKey, predicate: ofRestaurant }) > 0;
}

type Mark = Pick<RestaurantSummary, 'isFavorite' | 'fvrtId'>;

/** When only the backend knows the favourite, for example because its answer got lost. */
function reloadRecords({ userId, restaurantId }: Favourite): void {
  const { favouriteRestaurants, nearRestaurants, bestResturants, restDetails } = cacheKeys;
  const keys = [
    favouriteRestaurants(userId),
    nearRestaurants,
    bestResturants,
    restDetails(userId, restaurantId),
  ];
  for (const queryKey of keys) queryClient.invalidateQueries({ queryKey });
}

/** Otherwise cached lists would show the old heart until they are reloaded. */
function changeCachedRecords({ userId, restaurantId }: Favourite, mark: Mark): void {
  const change = <Row extends { id: number }>(row: Row) =>
    row.id === restaurantId ? { ...row, ...mark } : row;

  queryClient.invalidateQueries({ queryKey: cacheKeys.favouriteRestaurants(userId) });
  queryClient.setQueriesData<CachedList<RestaurantSummary>>({ queryKey: cacheKeys.nearRestaurants }, (list) =>
    changeRecords(list, change),
  );
  queryClient.setQueriesData<RestaurantSummary[]>({ queryKey: cacheKeys.bestResturants }, (list) =>
    list?.map(change),
  );
  queryClient.setQueryData<Mark>(
    cacheKeys.restDetails(userId, restaurantId),
    (details) => details && { ...details, ...mark },
  );
}
