/*
 * Shows a dish from a review as a compact card with picture, name and price. A press anywhere on
 * the card opens the details of that dish, with the values already at hand passed along as route
 * parameters.
 */
import { StyleSheet, View } from 'react-native';
import menuPlaceholder from '@/assets/visuals/menuPlaceholder.png';
import { borderRadius, colors, fontSizes, fonts, SCREEN_WIDTH } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { ringgit } from '@/core/utils/money';
import { useAppNavigation } from '@/core/utils/routes';
import { menuIdOf } from '../../menuItems';
import type { ReviewedMenuItem } from '../../types';
import { PlusBadge } from '../PlusBadge';

export function ReviewedDish({ dish }: { dish: ReviewedMenuItem }) {
  const navigation = useAppNavigation();
  const { menuName, menuImage, soldCount, commissionedPrice } = dish;

  // The id comes from menuIdOf and not straight from a field of the dish. The tags are passed as
  // an empty list, since none are taken from the reviewed dish.
  function open() {
    navigation.navigate('MenuItemDetails', {
      id: menuIdOf(dish),
      headerImage: menuImage,
      name: menuName,
      soldCount,
      menuTags: [],
      price: commissionedPrice,
    });
  }

  return (
    <Press onPress={open} style={styles.card}>
      <Picture source={menuImage} fallback={menuPlaceholder} style={styles.picture} />
      <View style={styles.texts}>
        <CustomText numberOfLines={2} style={styles.name}>
          {menuName}
        </CustomText>
        <CustomText style={styles.price}>{ringgit(commissionedPrice)}</CustomText>
      </View>
      <PlusBadge style={styles.plus} />
    </Press>
  );
}

/**
 * The card takes 70% of the screen, so on a screen 400 wide it is 280 and part of the next dish
 * stays visible beside it. The padding on the right of the texts leaves room for the badge in the
 * corner.
 */
const styles = StyleSheet.create({
  card: {
    width: SCREEN_WIDTH * 0.7,
    padding: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    backgroundColor: colors.card,
    borderRadius: borderRadius.xl,
  },
  picture: { width: 64, height: 64, borderRadius: borderRadius.lg },
  texts: { flex: 1, paddingRight: 28, gap: 4 },
  name: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
  price: { color: colors.primary, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  plus: { right: 8, bottom: 8 },
});
