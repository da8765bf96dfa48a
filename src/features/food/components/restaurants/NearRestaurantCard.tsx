import { StyleSheet, View } from 'react-native';
import restPlaceholder from '@/assets/visuals/restPlaceholder.webp';
import { borderRadius, colors, fontSizes, fonts, SCREEN_WIDTH } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { ringgit } from '@/core/utils/money';
import { useAppNavigation } from '@/core/utils/routes';
import { openRestaurant } from '../../openRestaurant';
import type { RestaurantSummary } from '../../types';
import { closureOf, ratingText } from './cardTexts';
import { FavouriteHeart } from './FavouriteHeart';
import { RestaurantTags } from './RestaurantTags';
import { SpringPress } from './SpringPress';

type Props = {
  restaurant: RestaurantSummary;
  /** Called for a restaurant that takes no orders at all. Without it, such a card cannot be pressed. */
  onPressClosed?: () => void;
};

export function NearRestaurantCard({ restaurant, onPressClosed }: Props) {
  const navigation = useAppNavigation();
  const { id, name, profileUrl, openingTime, isOpen, deliveryTime, distance_km } = restaurant;
  const closure = closureOf(restaurant);
  const takesNoOrders = closure && !closure.takesLaterOrders;
  const rating = ratingText(restaurant);

  const open = () =>
    openRestaurant(navigation, 'restaurant_list_click', { id, headerImage: profileUrl, openingTime, isOpen });

  return (
    <SpringPress
      disabled={takesNoOrders && !onPressClosed}
      onPress={takesNoOrders ? onPressClosed : open}
      style={styles.card}
      overlay={restaurant.isTemporarilyClosed !== 1 && <FavouriteHeart restaurant={restaurant} />}
    >
      <View style={styles.picture}>
        <Picture
          source={profileUrl}
          fallback={restPlaceholder}
          priority="high"
          style={StyleSheet.absoluteFill}
        />
        {closure && (
          <View style={styles.closure}>
            <CustomText style={styles.closureText}>{closure.text}</CustomText>
            {closure.takesLaterOrders && <CustomText style={styles.later}>Order For Later</CustomText>}
          </View>
        )}
        {restaurant.isNew === 1 && <CustomText style={styles.new}>NEW</CustomText>}
        {!!restaurant.isHomeChef && <Picture source={restaurant.categoryIcon} style={styles.homeChef} />}
      </View>
      <View style={styles.info}>
        <CustomText numberOfLines={2} style={styles.name}>
          {name}
        </CustomText>
        {rating !== '' && <CustomText style={styles.line}>{rating}</CustomText>}
        <CustomText style={styles.line}>
          🛵 {ringgit(restaurant.deliveryCharges)}
          <CustomText style={styles.muted}>
            {` · ${deliveryTime ?? ''} min · `}
            {distance_km ? `${distance_km.toFixed(1)}km` : ''}
          </CustomText>
        </CustomText>
        <RestaurantTags discounts={restaurant.discounts} deliveryCharges={restaurant.deliveryCharges} />
      </View>
    </SpringPress>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    marginBottom: 16,
    backgroundColor: colors.white,
    borderRadius: borderRadius['2xl'],
    boxShadow: `0 2px 10px ${colors.black}14`,
  },
  picture: {
    height: (SCREEN_WIDTH - 32) / 2.4,
    borderTopLeftRadius: borderRadius['2xl'],
    borderTopRightRadius: borderRadius['2xl'],
    overflow: 'hidden',
  },
  closure: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    backgroundColor: `${colors.black}80`,
  },
  closureText: { color: colors.white, fontFamily: fonts.bold, fontSize: fontSizes.xl, textAlign: 'center' },
  later: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    color: colors.white,
    fontFamily: fonts.semiBold,
    fontSize: fontSizes.sm,
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: borderRadius.full,
  },
  new: {
    position: 'absolute',
    top: 12,
    left: 12,
    paddingHorizontal: 8,
    paddingVertical: 3,
    color: colors.white,
    fontFamily: fonts.bold,
    fontSize: fontSizes.xs,
    backgroundColor: colors.success,
    borderRadius: borderRadius.md,
  },
  homeChef: {
    position: 'absolute',
    right: 10,
    bottom: 10,
    width: 40,
    height: 40,
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: borderRadius.xl,
  },
  info: { padding: 12, gap: 3 },
  name: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.lg },
  line: { color: colors.textMain, fontSize: fontSizes.sm },
  muted: { color: colors.textMuted },
});
