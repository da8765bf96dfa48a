/*
 * Draws one search result as a tappable row with picture, name, details, rating and distance.
 * Restaurants and dishes share the layout, and the row's `type` decides the fallback picture, the
 * second line and where a tap leads. A dish goes straight to its details screen, whereas a
 * restaurant goes through `openRestaurant`, which also logs the click.
 */
import { StyleSheet, View } from 'react-native';
import menuPlaceholder from '@/assets/visuals/menuPlaceholder.png';
import restPlaceholder from '@/assets/visuals/restPlaceholder.webp';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { useAppNavigation } from '@/core/utils/routes';
import { safeParse } from '@/core/utils/safeParse';
import { openRestaurant } from '../../openRestaurant';
import type { MenuHit, RestaurantHit } from '../../types';

/**
 * The `type` tag lets TypeScript tell the two apart, so `soldCount` can only be read from a dish
 * and `address` only from a restaurant.
 */
export type SearchRow = ({ type: 'restaurant' } & RestaurantHit) | ({ type: 'menu' } & MenuHit);

/** A search result: a restaurant or a dish. */
export function RestMenuCard({ menu }: { menu: SearchRow }) {
  const navigation = useAppNavigation();
  const { id, name, profileUrl: headerImage, avgRating, totalRating } = menu;
  const isDish = menu.type === 'menu';
  // A restaurant without `menuOptions` falls back to its address; a dish has no address, so its
  // line stays empty.
  const details = menu.menuOptions || (isDish ? '' : menu.address);

  // Reads everything from the search hit itself, so the next screen has a name and picture to
  // start with and no request is needed before navigating.
  function open() {
    if (isDish) {
      // `ratingTags` arrives as JSON text and is parsed here, because the route takes the tags as
      // a list.
      navigation.navigate('MenuItemDetails', {
        id,
        headerImage,
        name,
        soldCount: menu.soldCount,
        menuTags: safeParse(menu.ratingTags),
        price: menu.minMenuCommissionPrice,
      });
    } else {
      const { openingTime, isOpen } = menu;
      openRestaurant(navigation, 'restaurant_list_click', { id, headerImage, openingTime, isOpen });
    }
  }

  // The rating goes through `Number` and `|| 0`, so a null or unreadable one shows as 0.0 instead
  // of breaking `toFixed`. The count is capped: 999 shows as (999), 1000 as (999+), and a missing
  // count as (0).
  return (
    <Press onPress={open} style={styles.row}>
      <Picture
        source={headerImage}
        fallback={isDish ? menuPlaceholder : restPlaceholder}
        style={styles.picture}
      />
      <View style={styles.info}>
        <CustomText numberOfLines={1} style={styles.name}>
          {name}
        </CustomText>
        <CustomText numberOfLines={1} style={styles.text}>
          {details}
        </CustomText>
        <View style={styles.line}>
          <Icon name="star" size={14} color={colors.star} />
          <CustomText style={styles.rating}>{(Number(avgRating) || 0).toFixed(1)}</CustomText>
          <CustomText
            style={styles.text}
          >{`(${totalRating > 999 ? '999+' : (totalRating ?? 0)})`}</CustomText>
          <Icon name="map-marker-outline" size={14} color={colors.primary} style={styles.pin} />
          <CustomText style={styles.text}>{menu.distance}</CustomText>
        </View>
      </View>
    </Press>
  );
}

/**
 * `flex: 1` on `info` limits the texts to the width beside the picture, so that long names are cut
 * to one line.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    marginBottom: 12,
    padding: 10,
    backgroundColor: colors.white,
    borderRadius: borderRadius['2xl'],
  },
  picture: { width: 80, height: 80, borderRadius: borderRadius.xl },
  info: { flex: 1, gap: 4 },
  name: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.lg },
  text: { color: colors.textMuted, fontSize: fontSizes.sm },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  rating: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.sm },
  pin: { marginLeft: 8 },
});
