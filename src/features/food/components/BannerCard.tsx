import { StyleSheet, View } from 'react-native';
import restPlaceholder from '@/assets/visuals/restPlaceholder.webp';
import { borderRadius, SCREEN_WIDTH } from '@/core/config/theme';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { Skeleton } from '@/core/ui/Skeleton';
import { useAppNavigation } from '@/core/utils/routes';
import { openRestaurant } from '../openRestaurant';
import type { Banner } from '../types';

export function BannerCard({ banner }: { banner: Banner }) {
  const navigation = useAppNavigation();

  function open() {
    const { id: bannerId, restaurantId: id, imageUrl: headerImage, openingTime, isOpen } = banner;
    if (id) openRestaurant(navigation, 'banner_click', { id, headerImage, openingTime, isOpen, bannerId });
  }

  return (
    <Press aria-label="Promotion" pressedOpacity={1} onPress={open} style={styles.card}>
      <Picture source={banner.profileUrl} fallback={restPlaceholder} priority="high" style={styles.picture} />
    </Press>
  );
}

export function BannerCardSkeleton() {
  return (
    <View style={styles.card}>
      <Skeleton style={styles.picture} />
    </View>
  );
}

const WIDTH = SCREEN_WIDTH - 32;

const styles = StyleSheet.create({
  card: { marginHorizontal: 16 },
  picture: { width: WIDTH, height: WIDTH / 2.4, borderRadius: borderRadius['2xl'] },
});
