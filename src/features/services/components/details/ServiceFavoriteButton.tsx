/*
 * Shows whether a service is marked and lets the user switch the mark. The state comes from the
 * store, not from the mutations, so a tap goes out through `add` or `remove`, which change the
 * store, and the heart redraws from there.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/core/config/theme';
import { useAppSelector } from '@/core/store/store';
import { disc } from '@/core/ui/disc';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import {
  isServiceFavouriteChanging,
  useAddServiceFavourite,
  useDeleteServiceFavourite,
} from '../../favouritesApi';

/** The heart on a service's picture. */
export function ServiceFavoriteButton({ serviceId }: { serviceId: number }) {
  const userId = useAppSelector(({ auth }) => auth.user?.id);
  const mark = useAppSelector(({ serviceFavourites }) => serviceFavourites.items[serviceId]);
  const isFavourite = mark?.isFavorite ?? false;
  const add = useAddServiceFavourite();
  const remove = useDeleteServiceFavourite();

  /** Ignored while the last tap is unanswered, or when the favourite's id is unknown. */
  function toggle() {
    // This asks the query client at the moment of the tap, so a second tap is caught even before a
    // render.
    if (!userId || isServiceFavouriteChanging(serviceId)) return;
    if (!isFavourite) add.mutate({ userId, serviceId });
    else if (mark.favouriteId && mark.favouriteId > 0) {
      // An added favourite carries the id -1 until the backend answers, and that can't be deleted.
      remove.mutate({ id: mark.favouriteId, userId, serviceId });
    }
  }

  return (
    <Press
      role="switch"
      aria-label="Favourite"
      aria-checked={isFavourite}
      hitSlop={8}
      onPress={toggle}
      style={styles.button}
    >
      <Icon
        name={isFavourite ? 'heart' : 'heart-outline'}
        size={24}
        color={isFavourite ? colors.primary : colors.white}
      />
    </Press>
  );
}

const styles = StyleSheet.create({
  button: { ...disc(40, `${colors.black}80`), position: 'absolute', top: 12, right: 12 },
});
