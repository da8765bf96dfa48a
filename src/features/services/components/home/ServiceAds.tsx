/*
 * Shows the first two service banners near the user, using the banner query of the food feature
 * with the entity type `service`. Placeholders of the same size are drawn while it loads, and
 * nothing at all when there are no banners.
 */
import { StyleSheet, View } from 'react-native';
import serviceImage from '@/assets/visuals/serviceImage.webp';
import { borderRadius, SCREEN_WIDTH } from '@/core/config/theme';
import { useUserId } from '@/core/store/currentUser';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { Pulse } from '@/core/ui/Pulse';
import { Skeleton } from '@/core/ui/Skeleton';
import { useServicesNavigation } from '@/core/utils/routes';
import { useGetNearbyBanners } from '@/features/food/restaurantsApi';
import type { Banner } from '@/features/food/types';

/** Two banners side by side. Each leads to a category. */
export function ServiceAds() {
  const navigation = useServicesNavigation();
  const { data: banners = [], isLoading } = useGetNearbyBanners({
    userId: useUserId(),
    entityType: 'service',
  });

  function open({ categoryId: id, name }: Banner) {
    // The category page needs both parameters, so a banner without a category id or a name is
    // shown but does nothing when pressed.
    if (id && name) navigation.navigate('CategoryDetails', { id, name });
  }

  if (isLoading) {
    return (
      <Pulse style={styles.row}>
        <Skeleton style={styles.banner} />
        <Skeleton style={styles.banner} />
      </Pulse>
    );
  }
  if (banners.length === 0) return null;
  return (
    <View style={styles.row}>
      {banners.slice(0, 2).map((banner, index) => (
        <Press
          key={banner.id ?? banner.bannerId ?? `at ${index}`}
          aria-label={banner.name || 'Promotion'}
          onPress={() => open(banner)}
        >
          <Picture
            source={banner.profileUrl || banner.imageUrl || banner.image}
            fallback={serviceImage}
            style={styles.banner}
          />
        </Press>
      ))}
    </View>
  );
}

/**
 * The 48 are the padding of 16 on both sides and the gap of 16 between the banners. On a screen
 * 390 wide each banner is 171 wide and, at 16:9, about 96 high.
 */
const WIDTH = (SCREEN_WIDTH - 48) / 2;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, marginTop: 16, paddingHorizontal: 16 },
  banner: { width: WIDTH, height: (WIDTH * 9) / 16, borderRadius: borderRadius['2xl'] },
});
