import { FlatList, StyleSheet, View } from 'react-native';
import { borderRadius, SCREEN_WIDTH } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { SectionTitle } from '@/core/ui/SectionTitle';
import { Skeleton } from '@/core/ui/Skeleton';
import type { RestaurantSummary } from '../../types';
import { BestRestaurantCard } from './BestRestaurantCard';

export function BestRestaurants({ bestRestaurants }: { bestRestaurants: RestaurantSummary[] }) {
  const t = useTranslate();
  return (
    <View>
      <View style={styles.title}>
        <SectionTitle title={`${t('bestRestaurants.weeklyHighlights')} 🔥`} />
      </View>
      <FlatList
        horizontal
        data={bestRestaurants}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <BestRestaurantCard restaurant={item} />}
        decelerationRate="fast"
        bounces={false}
        initialNumToRender={3}
        maxToRenderPerBatch={3}
        windowSize={5}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      />
    </View>
  );
}

export function BestRestaurantsSkeleton() {
  return (
    <View style={styles.row}>
      <Skeleton style={styles.heading} />
      <Skeleton style={styles.card} />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 16 },
  heading: { width: 180, height: 20, marginTop: 20 },
  card: { width: SCREEN_WIDTH - 60, height: 215, borderRadius: borderRadius['2xl'] },
  row: { paddingHorizontal: 16, paddingBottom: 12, gap: 12 },
});
