import { StyleSheet } from 'react-native';
import heartFilled from '@/assets/visuals/heartFilled.png';
import { colors } from '@/core/config/theme';
import { disc } from '@/core/ui/disc';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import type { RestaurantSummary } from '../../types';
import { useFavourite } from '../../useFavourite';

/** Its own component, so that a tap does not re-render the whole card. */
export function FavouriteHeart({ restaurant }: { restaurant: RestaurantSummary }) {
  const { isFavourite, toggleFavourite } = useFavourite(restaurant);
  return (
    <Press
      role="switch"
      aria-label={`Favourite ${restaurant.name}`}
      aria-checked={isFavourite}
      hitSlop={8}
      onPress={toggleFavourite}
      style={[styles.button, isFavourite && styles.favourite]}
    >
      <Picture
        source={heartFilled}
        fit="contain"
        tintColor={isFavourite ? colors.heart : colors.unlike}
        style={styles.heart}
      />
    </Press>
  );
}

const SIZE = 34;

const styles = StyleSheet.create({
  button: { ...disc(SIZE, `${colors.white}66`), position: 'absolute', top: 10, right: 10 },
  favourite: { backgroundColor: colors.white },
  heart: { width: 18, height: 18 },
});
