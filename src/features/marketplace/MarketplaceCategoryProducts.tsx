/*
 * Shows the products of one category in a grid, with chips that choose the sort order. The
 * category id from the route picks the products, and the chosen option's comparator orders them
 * afresh on each render, so the list and its item count always agree. One shared scroll value goes
 * to both the grid and the header, which links the header to the list's movement.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { EmptyState } from '@/core/ui/EmptyState';
import { FilterChip, FilterChips } from '@/core/ui/FilterChips';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { HEADER_EXPANDED_EXTRA, MarketplaceHeader, TITLE_ROW_H } from './components/MarketplaceHeader';
import { ProductGrid } from './components/ProductGrid';
import { byPrice, byPriceFalling, byRating, inOrder, newFirst, productsIn } from './productRules';

/**
 * Each option carries its own comparator from productRules. Popular has none, so inOrder gets
 * undefined for it.
 */
const SORT_OPTIONS = [
  { label: 'Popular', icon: 'fire', order: undefined },
  { label: 'New', icon: 'new-box', order: newFirst },
  { label: 'Price: Low', icon: 'sort-ascending', order: byPrice },
  { label: 'Price: High', icon: 'sort-descending', order: byPriceFalling },
  { label: 'Top rated', icon: 'star', order: byRating },
] as const;

/**
 * The header comes after the grid in the tree and so is drawn over it. The container therefore
 * leaves out its top inset, and the grid's top padding adds up the inset, the title row, the
 * expanded extra and 12 more, so that the first row starts below the header.
 */
export function MarketplaceCategoryProducts() {
  const { top } = useSafeAreaInsets();
  const navigation = useAppNavigation();
  const { categoryId, categoryName } = useParams('MarketplaceCategoryProducts');
  const scrollY = useSharedValue(0);
  // The state holds an element of SORT_OPTIONS itself, not a copy. The active chip is found with
  // ===, so a rebuilt object with the same label would leave no chip active.
  const [sorting, setSorting] = useState<(typeof SORT_OPTIONS)[number]>(SORT_OPTIONS[0]);
  const products = inOrder(productsIn(categoryId), sorting.order);

  return (
    <Container includeTopSafeArea={false}>
      <ProductGrid
        products={products}
        scrollY={scrollY}
        paddingTop={top + TITLE_ROW_H + HEADER_EXPANDED_EXTRA + 12}
        header={
          <>
            <View style={styles.head}>
              <CustomText style={styles.sortBy}>Sort by</CustomText>
              <CustomText style={styles.count}>{`${products.length} items`}</CustomText>
            </View>
            <FilterChips>
              {SORT_OPTIONS.map((option) => (
                <FilterChip
                  key={option.label}
                  label={option.label}
                  iconBefore={option.icon}
                  isActive={option === sorting}
                  onPress={() => setSorting(option)}
                />
              ))}
            </FilterChips>
          </>
        }
        empty={
          <EmptyState
            picture="package-variant"
            title="No items found"
            text="Try a different category or check back later"
          />
        }
      />
      <MarketplaceHeader
        scrollY={scrollY}
        title={categoryName || capitalised(categoryId) || 'Category'}
        subtitle=""
        onBackPress={navigation.goBack}
      />
    </Container>
  );
}

/**
 * The default covers a missing category id: the result is then an empty string, and the title
 * falls through to 'Category'. With the id 'fashion' and no name, the title is 'Fashion'.
 */
const capitalised = (text = '') => text.charAt(0).toUpperCase() + text.slice(1);

const styles = StyleSheet.create({
  head: { paddingHorizontal: 16, flexDirection: 'row', justifyContent: 'space-between' },
  sortBy: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  count: { color: colors.textMuted, fontSize: fontSizes.sm },
});
