/*
 * Shows one dish of the menu as a full-width card with picture, texts, price and tags. The whole
 * card is a single button that opens the dish's details, with parameters built by
 * toMenuItemParams. The description and the tags take up no space when the dish has none.
 */
import { StyleSheet, View } from 'react-native';
import menuPlaceholder from '@/assets/visuals/menuPlaceholder.png';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { ringgit } from '@/core/utils/money';
import { useAppNavigation } from '@/core/utils/routes';
import { safeParse } from '@/core/utils/safeParse';
import { getDescription, toMenuItemParams } from '../../menuItems';
import type { MenuTag, RestaurantMenuItem } from '../../types';
import { PlusBadge } from '../PlusBadge';
import { TagPill } from '../TagPill';

export function MenuItem({ menu }: { menu: RestaurantMenuItem }) {
  const navigation = useAppNavigation();
  // An empty string stands for no description, and the line is then left out.
  const description = getDescription(menu);
  // The result is used as an array, and the names serve as React keys, so a name may occur only
  // once per dish.
  const tags = safeParse<MenuTag>(menu.ratingTags);
  return (
    <Press onPress={() => navigation.navigate('MenuItemDetails', toMenuItemParams(menu))} style={styles.card}>
      <Picture source={menu.imgURL} fallback={menuPlaceholder} priority="high" style={styles.picture} />
      <View style={styles.texts}>
        <CustomText numberOfLines={2} style={styles.name}>
          {menu.name}
        </CustomText>
        {description !== '' && (
          <CustomText numberOfLines={2} style={styles.quiet}>
            {description}
          </CustomText>
        )}
        <CustomText style={styles.quiet}>{menu.soldCount} Sold</CustomText>
        <CustomText style={styles.price}>From {ringgit(menu.minMenuCommissionPrice)}</CustomText>
      </View>
      <PlusBadge style={styles.plus} />
      {tags.length > 0 && (
        <View style={styles.tags}>
          {tags.map((tag) => (
            <TagPill key={tag.name} tag={tag} />
          ))}
        </View>
      )}
    </Press>
  );
}

/**
 * The texts stretch to the height of the row, so the automatic top margin pushes the price to the
 * bottom, level with the picture's lower edge when the texts are short. The tags are placed 12
 * below the card's lower edge and hang into its bottom margin of 16, so a smaller margin would
 * bring them close to the next card. The padding on the right of the texts keeps them clear of the
 * badge.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    marginBottom: 16,
    padding: 8,
    flexDirection: 'row',
    gap: 12,
    backgroundColor: colors.card,
    borderRadius: borderRadius['2xl'],
  },
  picture: { width: 105, height: 105, borderRadius: borderRadius.xl },
  texts: { flex: 1, paddingRight: 32, gap: 2 },
  name: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  quiet: { color: colors.textMuted, fontSize: fontSizes.sm },
  price: { marginTop: 'auto', color: colors.primary, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  plus: { right: 16, bottom: 24 },
  tags: { position: 'absolute', right: 10, bottom: -12, flexDirection: 'row', gap: 8 },
});
