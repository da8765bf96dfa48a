import { StyleSheet, View } from 'react-native';
import { Carousel } from '@/core/ui/Carousel';
import type { Banner } from '../types';
import { BannerCard, BannerCardSkeleton } from './BannerCard';

export function Banners({ banners }: { banners: Banner[] }) {
  if (banners.length === 0) return null;
  return (
    <View style={styles.row}>
      <Carousel restMs={3000}>
        {banners.map((banner, index) => (
          <BannerCard key={banner.id ?? `at ${index}`} banner={banner} />
        ))}
      </Carousel>
    </View>
  );
}

/** As high as the banners, so that nothing below moves when they appear. */
export function BannersSkeleton() {
  return (
    <View style={styles.row}>
      <BannerCardSkeleton />
    </View>
  );
}

const styles = StyleSheet.create({ row: { marginTop: 16, marginBottom: 8 } });
