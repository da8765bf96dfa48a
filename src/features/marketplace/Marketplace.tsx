import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors, fontSizes } from '@/core/config/theme';
import { Carousel } from '@/core/ui/Carousel';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { EmptyState } from '@/core/ui/EmptyState';
import { useAppNavigation } from '@/core/utils/routes';
import { BannerSlide } from './components/BannerSlide';
import { MarketplaceCategories } from './components/MarketplaceCategories';
import { HEADER_EXPANDED_EXTRA, MarketplaceHeader, TITLE_ROW_H } from './components/MarketplaceHeader';
import { ProductGrid } from './components/ProductGrid';
import { SectionHeading } from './components/SectionHeading';
import { MARKETPLACE_BANNERS, MARKETPLACE_PRODUCTS } from './tables/catalogue';
import { useOpenTab } from './useOpenTab';

/** The first tab: banners, categories and all products. */
export function Marketplace() {
  const { top } = useSafeAreaInsets();
  const navigation = useAppNavigation();
  const openTab = useOpenTab();
  const scrollY = useSharedValue(0);

  return (
    <Container includeTopSafeArea={false}>
      <ProductGrid
        products={MARKETPLACE_PRODUCTS}
        scrollY={scrollY}
        paddingTop={top + TITLE_ROW_H + HEADER_EXPANDED_EXTRA}
        paddingBottom={32}
        header={
          <View style={styles.content}>
            <View style={styles.banners}>
              <Carousel restMs={4000}>
                {MARKETPLACE_BANNERS.map((banner) => (
                  <BannerSlide key={banner.id} banner={banner} />
                ))}
              </Carousel>
            </View>
            <MarketplaceCategories
              onCategoryPress={({ id, name }) =>
                navigation.navigate('MarketplaceCategoryProducts', { categoryId: id, categoryName: name })
              }
              onSeeAllPress={() => openTab('MarketplaceSearch')}
            />
            <SectionHeading title="Top Picks for You" subtitle="Handpicked deals just for you">
              <CustomText style={styles.count}>{`${MARKETPLACE_PRODUCTS.length} items`}</CustomText>
            </SectionHeading>
          </View>
        }
        empty={
          <EmptyState
            picture="package-variant-closed"
            title="No products found"
            text="Try a different category or check back later"
          />
        }
      />
      <MarketplaceHeader scrollY={scrollY} />
    </Container>
  );
}

const styles = StyleSheet.create({
  content: { backgroundColor: colors.white },
  banners: { paddingTop: 12 },
  count: { color: colors.textMuted, fontSize: fontSizes.sm },
});
