/*
 * Shows a product's title and price, adding the original price struck through and the amount saved
 * where they apply.
 */
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts, marketplaceColors } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { ringgit } from '@/core/utils/money';
import { discountPercent } from '../../productRules';
import type { MarketplaceProduct } from '../../types';

export function PriceBlock({ product }: { product: MarketplaceProduct }) {
  // The two extras have separate conditions: an original price is shown whenever it is defined,
  // the saving only if `discountPercent` is also above 0. With 80 before and 60 now, 20 is passed
  // to `ringgit` as the saving.
  const { title, price, originalPrice } = product;
  return (
    <View style={styles.block}>
      <CustomText role="heading" style={styles.title}>
        {title}
      </CustomText>
      <View style={styles.prices}>
        <CustomText style={styles.price}>{ringgit(price)}</CustomText>
        {originalPrice !== undefined && (
          <CustomText style={styles.originalPrice}>{ringgit(originalPrice)}</CustomText>
        )}
        {originalPrice !== undefined && discountPercent(product) > 0 && (
          <CustomText style={styles.saving}>{`Save ${ringgit(originalPrice - price)}`}</CustomText>
        )}
      </View>
    </View>
  );
}

/**
 * The prices may wrap, so on a narrow screen the saving pill moves to a second line, 4 points
 * below. `overflow: 'hidden'` cuts its background to the round corners on iOS.
 */
const styles = StyleSheet.create({
  block: { gap: 8 },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes['2xl'] },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10, rowGap: 4 },
  price: { color: colors.primary, fontFamily: fonts.bold, fontSize: fontSizes['3xl'] },
  originalPrice: { color: colors.textMuted, fontSize: fontSizes.base, textDecorationLine: 'line-through' },
  saving: {
    paddingHorizontal: 10,
    paddingVertical: 3,
    overflow: 'hidden',
    color: marketplaceColors.saving,
    backgroundColor: marketplaceColors.savingGround,
    fontFamily: fonts.semiBold,
    fontSize: fontSizes.xs,
    borderRadius: borderRadius.full,
  },
});
