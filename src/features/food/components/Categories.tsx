import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, SCREEN_WIDTH } from '@/core/config/theme';
import { Pager } from '@/core/ui/Pager';
import { Repeat } from '@/core/ui/Repeat';
import type { FoodTag } from '../types';
import { CategoryCard, CategoryCardSkeleton } from './CategoryCard';

type Props = {
  /** Restaurant types or food tags. */
  categories: FoodTag[];
  selectedCategoryId?: number | null;
  onSelectCategory: (id: number) => void;
};

const PER_PAGE = 10;

/** Pages of ten categories to choose from. `FoodTagRail` is a single row. */
export function Categories({ categories, selectedCategoryId, onSelectCategory }: Props) {
  const [current, setCurrent] = useState(0);
  const pages = [];
  for (let start = 0; start < categories.length; start += PER_PAGE) {
    pages.push(categories.slice(start, start + PER_PAGE));
  }

  if (pages.length === 0) return null;
  return (
    <View style={styles.area}>
      <Pager onPageChange={setCurrent}>
        {pages.map((page) => (
          <View key={page[0].id} style={styles.page}>
            {page.map((category) => (
              <CategoryCard
                key={category.id}
                category={category}
                isSelected={category.id === selectedCategoryId}
                onPress={() => onSelectCategory(category.id)}
              />
            ))}
          </View>
        ))}
      </Pager>
      {pages.length > 1 && (
        <View style={styles.dots}>
          {pages.map(([{ id }], index) => (
            <View key={id} style={[styles.dot, index === current && styles.currentDot]} />
          ))}
        </View>
      )}
    </View>
  );
}

/** As high as a page, so that nothing below moves when it appears. */
export function CategoriesSkeleton() {
  return (
    <View style={styles.area}>
      <View style={styles.page}>
        <Repeat times={PER_PAGE}>
          <CategoryCardSkeleton />
        </Repeat>
      </View>
      <View style={styles.dots}>
        <View style={styles.dot} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { marginTop: 16, gap: 10 },
  page: {
    width: SCREEN_WIDTH,
    paddingHorizontal: 16,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'flex-start',
    gap: 12,
  },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 4 },
  dot: { width: 10, height: 4, backgroundColor: colors.mutedBorder, borderRadius: 2 },
  currentDot: { width: 16, backgroundColor: colors.primary },
});
