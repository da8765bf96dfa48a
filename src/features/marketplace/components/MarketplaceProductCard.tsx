/*
 * Shows one product as a card for a two-column grid: picture with its labels, title, rating,
 * prices and seller. The product comes from the parent, while whether it is wished for comes from
 * the store. A tap on the card goes to the parent's `onPress`; a tap on the heart changes the
 * wishlist directly, and the new state comes back through the store to redraw the heart.
 */
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts, marketplaceColors, SCREEN_WIDTH } from '@/core/config/theme';
import { toggleWishlist } from '@/core/store/marketplaceSlice';
import { useAppDispatch } from '@/core/store/store';
import { CustomText } from '@/core/ui/CustomText';
import { cardFrame } from '@/core/ui/cardFrame';
import { disc } from '@/core/ui/disc';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { ignoreTapsForAMoment } from '@/core/ui/WindowTop';
import { ringgit } from '@/core/utils/money';
import { discountPercent } from '../productRules';
import { BADGES } from '../tables/catalogue';
import type { MarketplaceProduct } from '../types';
import { useIsWished } from '../useIsWished';

type Props = { product: MarketplaceProduct; onPress: () => void };

/**
 * The heart is a sibling of the large pressable area, not a child, so tapping it does not open the
 * product too. It comes after that area and is placed absolutely, which puts it on top of the
 * picture.
 */
export function MarketplaceProductCard({ product, onPress }: Props) {
  // `iconBg` has to be a six-digit hex colour, because the picture's ground adds the alpha `18` to
  // it, about 9%. The same colour at full strength draws the icon when there is no `imageUrl`.
  const { id, title, price, originalPrice, rating, reviewCount, imageUrl, icon, iconBg, seller } = product;
  const dispatch = useAppDispatch();
  const isWished = useIsWished(id);
  // Stays undefined for a product without a badge, and the label in the corner is then left out.
  const badge = product.badge && BADGES[product.badge];
  // The percentage is drawn only above 0. The struck-out price has a different condition, that
  // `originalPrice` is defined, so one can appear without the other.
  const percent = discountPercent(product);

  return (
    <View style={styles.card}>
      <Press onPress={onPress}>
        <View style={[styles.picture, { backgroundColor: `${iconBg}18` }]}>
          {imageUrl ? (
            <Picture source={imageUrl} style={StyleSheet.absoluteFill} />
          ) : (
            <Icon name={icon} size={56} color={iconBg} />
          )}
          {badge && (
            <View style={[styles.badge, { backgroundColor: badge.color }]}>
              <CustomText style={styles.badgeText}>{badge.label}</CustomText>
            </View>
          )}
          {percent > 0 && (
            <View style={styles.discount}>
              <CustomText style={styles.discountText}>{`-${percent}%`}</CustomText>
            </View>
          )}
        </View>
        <View style={styles.info}>
          <CustomText numberOfLines={2} style={styles.title}>
            {title}
          </CustomText>
          <View style={styles.row}>
            <Icon name="star" size={13} color={marketplaceColors.star} />
            <CustomText style={styles.rating}>{rating.toFixed(1)}</CustomText>
            <CustomText style={styles.muted}>{`(${reviewCount.toLocaleString()})`}</CustomText>
          </View>
          <View style={styles.prices}>
            <CustomText style={styles.price}>{ringgit(price)}</CustomText>
            {originalPrice !== undefined && (
              <CustomText style={styles.originalPrice}>{ringgit(originalPrice)}</CustomText>
            )}
          </View>
          <View style={styles.row}>
            {seller.verified && <Icon name="check-decagram" size={13} color={colors.primary} />}
            <CustomText numberOfLines={1} style={[styles.muted, styles.seller]}>
              {seller.name}
            </CustomText>
          </View>
        </View>
      </Press>
      <Press
        aria-label={isWished ? 'Remove from wishlist' : 'Add to wishlist'}
        hitSlop={8}
        onPress={() => {
          // Only a removal asks for this pause, and it does so before the store changes. In a grid
          // made from the wishlist the card would vanish at once, and a second tap would land on
          // the card that moves into its place.
          if (isWished) ignoreTapsForAMoment();
          // One action serves both directions, so only the id is sent.
          dispatch(toggleWishlist(id));
        }}
        style={styles.heart}
      >
        <Icon
          name={isWished ? 'heart' : 'heart-outline'}
          size={17}
          color={isWished ? colors.heart : colors.textMuted}
        />
      </Press>
    </View>
  );
}

/** Two cards fit between the page's margins. */
const WIDTH = (SCREEN_WIDTH - 32 - 12) / 2;

/**
 * The 32 and 12 in `WIDTH` repeat the side padding and the gap of the rows in `ProductGrid`;
 * change them together. A screen 390 wide gives (390 - 44) / 2 = 173 for the card and about 142
 * for the picture's height. It is worked out once, when the module loads. The shared frames are
 * spread first so that the values after them win.
 */
const styles = StyleSheet.create({
  card: { ...cardFrame, width: WIDTH, marginBottom: 12, overflow: 'hidden', borderColor: colors.surfaceDark },
  picture: { height: WIDTH * 0.82, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: 8,
    left: 8,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: borderRadius.full,
  },
  badgeText: { color: colors.white, fontFamily: fonts.bold, fontSize: 9, letterSpacing: 0.4 },
  discount: {
    position: 'absolute',
    bottom: 8,
    left: 8,
    paddingHorizontal: 7,
    paddingVertical: 1,
    backgroundColor: colors.surfaceLight,
    borderWidth: 1,
    borderColor: colors.warning,
    borderRadius: borderRadius.full,
  },
  discountText: { color: colors.danger, fontFamily: fonts.bold, fontSize: 10 },
  heart: { ...disc(30, colors.white), position: 'absolute', top: 8, right: 8 },
  info: { padding: 10, gap: 4 },
  title: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.sm, lineHeight: 17 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  rating: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.xs },
  muted: { color: colors.textMuted, fontSize: fontSizes.xs },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6 },
  price: { color: colors.primary, fontFamily: fonts.bold, fontSize: fontSizes.base },
  originalPrice: { color: colors.textMuted, fontSize: fontSizes.xs, textDecorationLine: 'line-through' },
  seller: { flexShrink: 1 },
});
