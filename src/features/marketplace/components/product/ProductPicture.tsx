/*
 * Fills the top of a product page with its picture, or with a large icon on a tinted gradient when
 * there is no image URL. A dark shade, the pills and the rating follow in that order, and since
 * later siblings are drawn on top, the white text lies over the shade.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts, marketplaceColors } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { StarRating } from '@/core/ui/StarRating';
import { BADGES } from '../../tables/catalogue';
import type { MarketplaceProduct } from '../../types';

export function ProductPicture({ product }: { product: MarketplaceProduct }) {
  const { imageUrl, icon, iconBg, inStock, rating, reviewCount } = product;
  // Stays undefined for a product without a badge, which leaves the pill out.
  const badge = product.badge && BADGES[product.badge];
  // The empty View holds the left place while the product is in stock; with a single child,
  // `space-between` would put the badge at the left. A rating of 4 reads "4.0", and the review
  // count is grouped by the device's locale.
  return (
    <View style={styles.area}>
      {imageUrl ? (
        <Picture source={imageUrl} alt={product.title} style={StyleSheet.absoluteFill} />
      ) : (
        <LinearGradient
          colors={[`${iconBg}30`, `${iconBg}10`]}
          style={[StyleSheet.absoluteFill, styles.icon]}
        >
          <Icon name={icon} size={120} color={iconBg} />
        </LinearGradient>
      )}
      <LinearGradient colors={[`${colors.black}00`, `${colors.black}99`]} style={styles.shade} />
      <View style={styles.pills}>
        {inStock ? <View /> : <CustomText style={[styles.pill, styles.soldOut]}>Out of Stock</CustomText>}
        {badge && (
          <CustomText style={[styles.pill, { backgroundColor: badge.color }]}>{badge.label}</CustomText>
        )}
      </View>
      <View style={styles.rating}>
        <StarRating rating={rating} starSize={17} color={marketplaceColors.star} />
        <CustomText style={styles.score}>{rating.toFixed(1)}</CustomText>
        <CustomText style={styles.reviews}>{`(${reviewCount.toLocaleString()} reviews)`}</CustomText>
      </View>
    </View>
  );
}

/**
 * The shade covers the lower half, 170 of 340, running from clear to 60% black (`99` as hex
 * alpha). The suffixes on `iconBg` work the same way, so those colours need six-digit hex form.
 */
const styles = StyleSheet.create({
  area: { height: 340, padding: 16, justifyContent: 'flex-end', gap: 8 },
  icon: { alignItems: 'center', justifyContent: 'center' },
  shade: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 170 },
  pills: { flexDirection: 'row', justifyContent: 'space-between' },
  pill: {
    paddingHorizontal: 10,
    paddingVertical: 3,
    overflow: 'hidden',
    color: colors.white,
    fontFamily: fonts.bold,
    fontSize: fontSizes.xs,
    borderRadius: borderRadius.full,
  },
  soldOut: { color: marketplaceColors.soldOut, backgroundColor: `${colors.black}99` },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  score: { color: colors.white, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  reviews: { color: colors.white, fontSize: fontSizes.sm },
});
