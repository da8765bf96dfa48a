/*
 * Shows a popular dish as a tile for a grid of two columns, with a square picture above the name,
 * description and price. A press opens the dish's details, with the same kind of parameters as
 * MenuItem passes.
 */
import { StyleSheet } from 'react-native';
import menuPlaceholder from '@/assets/visuals/menuPlaceholder.png';
import { borderRadius, colors, fontSizes, fonts, SCREEN_WIDTH } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { ringgit } from '@/core/utils/money';
import { useAppNavigation } from '@/core/utils/routes';
import { getDescription, toMenuItemParams } from '../../menuItems';
import type { RestaurantMenuItem } from '../../types';

export function PopularMenuItem({ menu }: { menu: RestaurantMenuItem }) {
  const navigation = useAppNavigation();
  // An empty string means that there is no description to show.
  const description = getDescription(menu);
  return (
    <Press onPress={() => navigation.navigate('MenuItemDetails', toMenuItemParams(menu))} style={styles.card}>
      <Picture source={menu.imgURL} fallback={menuPlaceholder} priority="high" style={styles.picture} />
      <CustomText numberOfLines={1} style={styles.name}>
        {menu.name}
      </CustomText>
      {description !== '' && (
        <CustomText numberOfLines={2} style={styles.description}>
          {description}
        </CustomText>
      )}
      <CustomText style={styles.price}>From {ringgit(menu.minMenuCommissionPrice)}</CustomText>
    </Press>
  );
}

/**
 * The 48 is the padding of 16 on both sides plus the gap of 16 that PopularMenuPair puts around
 * and between two tiles. A screen 400 wide gives tiles of 176. A change to the spacing there has
 * to be made here too.
 */
const WIDTH = (SCREEN_WIDTH - 48) / 2;

const styles = StyleSheet.create({
  card: { width: WIDTH },
  picture: { width: WIDTH, height: WIDTH, borderRadius: borderRadius['2xl'] },
  name: { marginTop: 8, color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  description: { color: colors.textMuted, fontSize: fontSizes.sm },
  price: { marginTop: 2, color: colors.primary, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
});
