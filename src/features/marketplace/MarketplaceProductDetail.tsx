/*
 * Shows one product, taken whole from the route parameters, in a scrolling page between a floating
 * bar and a buy footer. The scroll handler writes the offset into a shared value, which the
 * floating bar receives. Without a product the screen renders nothing and goes back.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { colors } from '@/core/config/theme';
import { Container } from '@/core/ui/Container';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { BuyFooter } from './components/product/BuyFooter';
import { FloatingBar } from './components/product/FloatingBar';
import { PriceBlock } from './components/product/PriceBlock';
import { ProductPicture } from './components/product/ProductPicture';
import { ProductPromises } from './components/product/ProductPromises';
import { ProductTabs } from './components/product/ProductTabs';
import { SellerBlock } from './components/product/SellerBlock';

export function MarketplaceProductDetail() {
  const navigation = useAppNavigation();
  const { product } = useParams('MarketplaceProductDetail');
  const scrollY = useSharedValue(0);
  // Reanimated runs this handler on the UI thread, so the offset reaches the bar without a React
  // render for each scroll event.
  const followScroll = useAnimatedScrollHandler((event) => {
    scrollY.set(event.contentOffset.y);
  });
  const isMissing = !product;

  // Goes back after the render, as navigating during it would be a side effect. It must stay above
  // the early return to keep the order of hooks stable.
  useEffect(() => {
    if (isMissing) navigation.goBack();
  }, [isMissing, navigation]);

  if (!product) return null;
  return (
    <Container includeTopSafeArea={false} style={styles.page}>
      <Animated.ScrollView scrollEventThrottle={16} onScroll={followScroll}>
        <ProductPicture product={product} />
        <View style={styles.body}>
          <PriceBlock product={product} />
          <View style={styles.divider} />
          <ProductPromises />
          <View style={styles.divider} />
          <SellerBlock seller={product.seller} color={product.iconBg} />
          <View style={styles.divider} />
          <ProductTabs description={product.description} specs={product.specs ?? []} />
        </View>
      </Animated.ScrollView>
      <BuyFooter product={product} />
      <FloatingBar product={product} scrollY={scrollY} />
    </Container>
  );
}

/**
 * The gap also applies around the dividers, so each line has 16 on either side.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  body: { padding: 16, gap: 16, backgroundColor: colors.white },
  divider: { height: 1, backgroundColor: colors.surfaceDark },
});
