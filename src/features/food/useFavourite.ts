import { useEffect } from 'react';
import { hydrateFromServer } from '@/core/store/favouritesSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { isFavouriteChanging, useAddFavourite, useDeleteFavourite } from './favouritesApi';

/** A restaurant as any reply brings it, with this user's mark. Until one has come the `id` is enough. */
type MarkedRestaurant = { id: number; isFavorite?: number; fvrtId?: number | null };

/** The state of a restaurant's heart, and its tap. All hearts of one restaurant agree. */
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
    // A record that was fetched before the tap knows nothing of it.
    if (isFavorite === undefined || isFavouriteChanging(restaurantId)) return;
    dispatch(hydrateFromServer({ restaurantId, isFavorite, fvrtId }));
  }, [dispatch, restaurantId, isFavorite, fvrtId]);

  /** Does nothing while the last tap is unanswered, nor for a favourite whose id is unknown. */
  function toggleFavourite() {
    if (!userId || isFavouriteChanging(restaurantId)) return;
    if (!isFavourite) add.mutate({ userId, restaurantId });
    else if (favouriteId) remove.mutate({ id: favouriteId, userId, restaurantId });
  }

  return { isFavourite, toggleFavourite };
}
