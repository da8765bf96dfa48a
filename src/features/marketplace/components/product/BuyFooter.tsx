/*
 * Keeps a quantity and shows the matching price on the buy button, at the foot of a product page.
 * ProductQuantity reports changes through `setQuantity`, which renders the footer again with the
 * new amount. Stock overrides this: when the product is out of stock, both buttons are disabled
 * and the buy button turns grey and shows words instead of an amount.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { ringgit } from '@/core/utils/money';
import type { MarketplaceProduct } from '../../types';
import { ProductQuantity } from '../ProductQuantity';

/** The demonstration sells nothing: the quantity only changes the amount shown. */
export function BuyFooter({ product: { price, inStock } }: { product: MarketplaceProduct }) {
  // The inset is added to the 12 points of padding: 34 gives 46, and 0 still leaves 12 below the
  // buttons.
  const { bottom } = useSafeAreaInsets();
  // The count lives in this component alone, so it starts again at 1 each time the footer mounts.
  const [quantity, setQuantity] = useState(1);
  // The amount is worked out on every render and not stored: a price of 12.50 with a quantity of 3
  // passes 37.50 to `ringgit`.
  return (
    <View style={[styles.footer, { paddingBottom: bottom + 12 }]}>
      <View style={styles.row}>
        <CustomText style={styles.label}>Qty</CustomText>
        <ProductQuantity quantity={quantity} onChange={setQuantity} />
      </View>
      <View style={styles.row}>
        <Press disabled={!inStock} style={[styles.button, styles.add]}>
          <Icon name="cart-outline" size={18} color={colors.primary} />
          <CustomText style={styles.addText}>Add to Cart</CustomText>
        </Press>
        <Press disabled={!inStock} style={[styles.button, styles.buy, !inStock && styles.soldOut]}>
          <CustomText style={[styles.buyText, !inStock && styles.soldOutText]}>
            {inStock ? `Buy Now · ${ringgit(price * quantity)}` : 'Out of Stock'}
          </CustomText>
        </Press>
      </View>
    </View>
  );
}

/**
 * `buy` stretches over the width that the Add to Cart button leaves, so a longer amount has room.
 * `soldOut` and `soldOutText` come last in their style lists to replace the primary ground and the
 * white text.
 */
const styles = StyleSheet.create({
  footer: {
    paddingTop: 10,
    paddingHorizontal: 16,
    gap: 10,
    backgroundColor: colors.white,
    borderTopWidth: 1,
    borderColor: colors.surfaceDark,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  label: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
  button: {
    height: 46,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: borderRadius.full,
  },
  add: { borderWidth: 1, borderColor: colors.primary },
  addText: { color: colors.primary, fontFamily: fonts.semiBold, fontSize: fontSizes.sm },
  buy: { flex: 1, backgroundColor: colors.primary },
  buyText: { color: colors.white, fontFamily: fonts.semiBold, fontSize: fontSizes.sm },
  soldOut: { backgroundColor: colors.surfaceDark },
  soldOutText: { color: colors.textMuted },
});
