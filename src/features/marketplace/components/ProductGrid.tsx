/*
 * Lays out products in a scrolling two-column list, opens the detail page for the one tapped and
 * reports the scroll offset to whoever shares a value for it. `MarketplaceHeader` can read that
 * same value to collapse.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedScrollHandler } from 'react-native-reanimated';
import { useAppNavigation } from '@/core/utils/routes';
import type { MarketplaceProduct } from '../types';
import { MarketplaceProductCard } from './MarketplaceProductCard';

type Props = {
  products: readonly MarketplaceProduct[];
  /** Scrolls with the products. */
  header?: ReactElement;
  /**
   * Takes the place of the rows when `products` is empty; `header` is still shown above it.
   */
  empty?: ReactElement;
  /** Room for what lies over the list. */
  paddingTop?: number;
  paddingBottom?: number;
  /** Follows the scrolling, without rendering the screen again. */
  scrollY?: SharedValue<number>;
};

/** Products in two columns. */
export function ProductGrid({ products, header, empty, paddingTop = 0, paddingBottom = 24, scrollY }: Props) {
  const navigation = useAppNavigation();
  // Always attached, but does nothing when no `scrollY` was given.
  const followScroll = useAnimatedScrollHandler((event) => {
    scrollY?.set(event.contentOffset.y);
  });
  // The top padding is part of the scrolled content, so the offset starts at 0 with the first row
  // clear of an overlying header. Product ids serve as keys and must not repeat.
  return (
    <Animated.FlatList
      data={products}
      numColumns={2}
      keyExtractor={({ id }) => id}
      renderItem={({ item: product }) => (
        <MarketplaceProductCard
          product={product}
          onPress={() => navigation.navigate('MarketplaceProductDetail', { product })}
        />
      )}
      ListHeaderComponent={header}
      ListEmptyComponent={empty}
      columnWrapperStyle={styles.row}
      contentContainerStyle={[styles.content, { paddingTop, paddingBottom }]}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      onScroll={followScroll}
    />
  );
}

/**
 * `flexGrow` stretches short content to the list's height, which lets `EmptyPage` centre itself.
 */
const styles = StyleSheet.create({
  row: { gap: 12, paddingHorizontal: 16 },
  content: { flexGrow: 1 },
});
