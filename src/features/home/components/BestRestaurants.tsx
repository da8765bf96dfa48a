/*
 * Shows a titled row of restaurant cards that scrolls sideways.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { useTranslate } from '@/core/i18n/useTranslate';
import type { RestaurantSummary } from '../types';
import { BestRestaurantCard } from './BestRestaurantCard';
import { SectionTitle } from './SectionTitle';

/**
 * Ids must be unique in the list, since they serve as the row's keys.
 */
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

/**
 * The side padding belongs to the title and to the scrolled content, so cards can slide up to the
 * screen edge. A parent with its own padding would cut them off earlier.
 */
const styles = StyleSheet.create({
  title: { paddingHorizontal: 16 },
  row: { paddingHorizontal: 16, paddingBottom: 12, gap: 12 },
});
