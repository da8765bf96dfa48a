/*
 * Shows the saved products in a grid, with a button to clear them. The store supplies just the
 * ids, and productsById turns them into products on each render. Clearing goes through the store,
 * whose changed ids then bring up the empty state and hide the button.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { clearWishlist } from '@/core/store/marketplaceSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { EmptyState } from '@/core/ui/EmptyState';
import { Header } from '@/core/ui/Header';
import { Press } from '@/core/ui/Press';
import { useAppNavigation } from '@/core/utils/routes';
import { ProductGrid } from './components/ProductGrid';
import { productsById } from './productRules';

export function MarketplaceWishlist() {
  const { top } = useSafeAreaInsets();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  // Both the Clear button and the grid depend on this one list, so they cannot disagree about
  // whether anything is saved.
  const wishlistIds = useAppSelector(({ marketplace }) => marketplace.wishlistIds);

  // The header pads itself by the top inset in place of the container, which lets its white
  // background reach the upper edge. It stands above the grid in the layout, not over it, so the
  // grid needs a mere 16 of padding.
  return (
    <Container includeTopSafeArea={false}>
      <View style={[styles.header, { paddingTop: top }]}>
        <Header
          heading="Wishlist"
          showBackIcon
          onBackPress={navigation.goBack}
          RightComponent={
            wishlistIds.length > 0 && (
              <Press hitSlop={12} onPress={() => dispatch(clearWishlist())}>
                <CustomText style={styles.clear}>Clear</CustomText>
              </Press>
            )
          }
        />
      </View>
      <ProductGrid
        products={productsById(wishlistIds)}
        paddingTop={16}
        empty={
          <EmptyState
            picture="heart-outline"
            title="No items in your wishlist"
            text="Tap the heart on a product to save it here."
          />
        }
      />
    </Container>
  );
}

const styles = StyleSheet.create({
  header: { paddingBottom: 8, backgroundColor: colors.white },
  clear: { color: colors.primary, fontFamily: fonts.medium, fontSize: fontSizes.base },
});
