import { useEffect } from 'react';
import { hydrateFromServer } from '@/core/store/favouritesSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { isFavouriteChanging, useAddFavourite, useDeleteFavourite } from './favouritesApi';

/** A restaurant from any reply. While it is loading, the `id` is enough. */
type MarkedRestaurant = { id: number; isFavorite?: number; fvrtId?: number | null };

/** State and handler of a restaurant's heart. All hearts of one restaurant stay in step. */
export function useFavourite({ id: restaurantId, isFavorite, fvrtId }: MarkedRestaurant) {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(({ auth }) => auth.user?.id);
  const isFavourite = useAppSelector(
    ({ favourites }) => favourites.items[restaurantId]?.isFavorite ?? isFavorite === 1,
  );
  const favouriteId = useAppSelector(({ favourites }) => favourites.items[restaurantId]?.fvrtId || fvrtId);
  const add = useAddFavourite();
  const remove = useDeleteFavourite();

  useEffect(() => {
    // A record loaded before the tap would undo it.
    if (isFavorite === undefined || isFavouriteChanging(restaurantId)) return;
    dispatch(hydrateFromServer({ restaurantId, isFavorite, fvrtId }));
  }, [dispatch, restaurantId, isFavorite, fvrtId]);

  /** Ignored while the last tap is unanswered, or when the favourite's id is unknown. */
  function toggleFavourite() {
    if (!userId || isFavouriteChanging(restaurantId)) return;
    if (!isFavourite) add.mutate({ userId, restaurantId });
    else if (favouriteId) remove.mutate({ id: favouriteId, userId, restaurantId });
  }

  return { isFavourite, toggleFavourite };
}
