import { StyleSheet, View } from 'react-native';
import heartFilled from '@/assets/visuals/heartFilled.png';
import locationAddress from '@/assets/visuals/locationAddress.png';
import restPlaceholder from '@/assets/visuals/restPlaceholder.webp';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useAppSelector } from '@/core/store/store';
import { CustomText } from '@/core/ui/CustomText';
import { cardFrame } from '@/core/ui/cardFrame';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { useAppNavigation } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { showToast } from '@/core/utils/showToast';
import { useDeleteFavourite } from '@/features/food/favouritesApi';
import { openRestaurant } from '@/features/food/openRestaurant';
import type { FavouriteRestaurant } from '../../favouriteRestaurantsApi';

export function FavouriteCard({ favouriteRestaurant }: { favouriteRestaurant: FavouriteRestaurant }) {
  const navigation = useAppNavigation();
  const userId = useAppSelector(({ auth }) => auth.user?.id);
  const removal = useDeleteFavourite();
  const { id, restaurantId, name, profileUrl, menuDescription, avgRating, distance, openingTime, isOpen } =
    favouriteRestaurant;

  function open() {
    const restaurant = { id: restaurantId, headerImage: profileUrl, openingTime, isOpen };
    openRestaurant(navigation, 'restaurant_list_click', restaurant);
  }

  async function handleRemoveFavourite() {
    // The card is still there until the list has reloaded.
    if (!userId || removal.isPending || removal.isSuccess) return;
    try {
      await removal.mutateAsync({ id, userId, restaurantId });
      showToast('success', 'Success', 'This restaurant has been removed from your favorites list.');
    } catch {
      showError('Failed to remove favourite restaurant.');
    }
  }

  return (
    <View>
      <Press onPress={open} style={styles.card}>
        <Picture source={profileUrl} fallback={restPlaceholder} style={styles.picture} />
        <View style={styles.texts}>
          <CustomText numberOfLines={1} style={styles.name}>
            {name}
          </CustomText>
          <CustomText numberOfLines={1} style={styles.text}>
            {menuDescription || "Kids' menu, Quick bite, Small plates"}
          </CustomText>
          <View style={styles.line}>
            <Icon name="star" size={16} color={colors.star} />
            <CustomText style={styles.rating}>{(avgRating ?? 0).toFixed(1)}</CustomText>
            {typeof distance === 'number' && (
              <>
                <Picture source={locationAddress} fit="contain" tintColor={colors.muted} style={styles.pin} />
                <CustomText style={styles.text}>{distance.toFixed(1)} km</CustomText>
              </>
            )}
          </View>
        </View>
      </Press>
      <Press
        role="switch"
        aria-label={`Favourite ${name}`}
        aria-checked={!removal.isPending && !removal.isSuccess}
        hitSlop={8}
        onPress={handleRemoveFavourite}
        style={styles.heartButton}
      >
        <Picture
          source={heartFilled}
          fit="contain"
          tintColor={removal.isPending || removal.isSuccess ? colors.border : colors.heart}
          style={styles.heart}
        />
      </Press>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...cardFrame, flexDirection: 'row', gap: 12, padding: 12 },
  picture: { width: 80, height: 80, borderRadius: borderRadius.lg },
  texts: { flex: 1, justifyContent: 'space-between', paddingVertical: 4 },
  name: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  text: { color: colors.textMuted, fontSize: fontSizes.sm },
  /** Leaves room for the heart. */
  line: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingRight: 36 },
  rating: { flex: 1, color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.sm },
  pin: { width: 14, height: 14 },
  heartButton: { position: 'absolute', right: 8, bottom: 8, padding: 6 },
  heart: { width: 20, height: 20 },
});
