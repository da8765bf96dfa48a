/*
 * Renders a horizontal strip of category tabs and keeps the active one in view. Its data comes
 * from a context and not from props, so several copies of the strip can show the same active tab.
 * Each tab reports its position when it is laid out, and these positions are used to scroll the
 * strip whenever the active category changes. A press is only passed on to the context's handler.
 */
import { createContext, use, useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { colors, SCREEN_WIDTH } from '@/core/config/theme';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { useAppNavigation } from '@/core/utils/routes';
import type { RestaurantMenuCategory } from '../../types';
import { RestaurantTabItem } from './RestaurantTabItem';

type Tabs = {
  restaurantId: number;
  categories: RestaurantMenuCategory[];
  /**
   * A position in categories, not a categoryId.
   */
  activeCategory: number;
  /** Whether the floating copy of the tabs is shown above the list. */
  isPinned: boolean;
  onCategoryPress: (index: number) => void;
};

/** Passes the active tab to the tabs inside the list without re-rendering the list. */
export const CategoryTabsContext = createContext<Tabs>({
  restaurantId: 0,
  categories: [],
  activeCategory: 0,
  isPinned: false,
  // Without a provider the defaults give an empty strip, whose handler does nothing.
  onCategoryPress: () => {},
});

/** The menu's categories as tabs. The active one scrolls to the middle. */
export function CategoryTabs() {
  const { restaurantId, categories, activeCategory, onCategoryPress } = use(CategoryTabsContext);
  const navigation = useAppNavigation();
  const strip = useRef<ScrollView>(null);
  // The horizontal middle of each tab, by its index. It is a ref because a new measurement must
  // not cause a render.
  const middles = useRef<number[]>([]);

  // Scrolls so that the tab's middle lies at half the screen width. On a screen 400 wide, a middle
  // of 500 scrolls to 300, while a middle of 120 would give -80 and is held at 0. A tab not yet
  // measured counts as 0, which scrolls to the start.
  function centre(index: number, animated: boolean) {
    const middle = middles.current[index] ?? 0;
    strip.current?.scrollTo({ x: Math.max(0, middle - SCREEN_WIDTH / 2), animated });
  }
  // An effect event may be left out of the dependencies, so the strip moves when the active
  // category changes and not on every render.
  const follow = useEffectEvent((index: number) => centre(index, true));
  useEffect(() => follow(activeCategory), [activeCategory]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.content}
    >
      {categories.length > 0 && (
        <Press
          aria-label="Search the menu"
          hitSlop={8}
          onPress={() => navigation.navigate('Search', { restaurantId })}
          style={styles.search}
        >
          <Icon name="magnify" size={20} color={colors.textMuted} />
        </Press>
      )}
      {categories.map((category, index) => (
        <RestaurantTabItem
          key={category.categoryId}
          category={category}
          index={index}
          activeCategory={activeCategory}
          handleCategoryPress={onCategoryPress}
          onLayout={({ nativeEvent: { layout } }) => {
            middles.current[index] = layout.x + layout.width / 2;
            // The effect may run before the active tab has been measured. Centring again on layout
            // corrects that, without animation so that the strip does not visibly slide into
            // place.
            if (index === activeCategory) centre(index, false);
          }}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexGrow: 0,
    backgroundColor: colors.background,
    borderBottomWidth: 1,
    borderColor: colors.mutedBorder,
  },
  content: { minHeight: 50, paddingHorizontal: 16, alignItems: 'center' },
  search: { marginRight: 8 },
});
