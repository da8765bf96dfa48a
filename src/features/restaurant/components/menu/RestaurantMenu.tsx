import { FlashList, type FlashListRef, type ListRenderItemInfo, type ViewToken } from '@shopify/flash-list';
import { type ReactElement, use, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RestaurantMenuCategory } from '../../types';
import { ACTION_BAR_HEIGHT } from './ActionBar';
import { CategoryTabs, CategoryTabsContext } from './CategoryTabs';
import { MenuItem } from './MenuItem';
import { categoryInView, isHeaderOf, type MenuListRow, toMenuRows } from './menuRows';
import { PopularMenuPair } from './PopularMenuPair';
import { SectionHeader } from './SectionHeader';

/** The list counts as resting when it has not moved for this long. */
const REST_MS = 200;

/** The last tap on a tab. `restsAt` is where the list came to rest after it. */
type Tap = { timer?: ReturnType<typeof setTimeout>; restsAt?: number };

type Props = {
  restaurantId: number;
  /** Null while they load: only the header shows then. */
  categories: RestaurantMenuCategory[] | null;
  listHeader: ReactElement;
  scrollY: SharedValue<number>;
};

/** The menu with its category tabs. Scrolling changes the active tab, and a tap on a tab scrolls the menu. */
export function RestaurantMenu({ restaurantId, categories, listHeader, scrollY }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const list = useRef<FlashListRef<MenuListRow>>(null);
  const position = useRef(0);
  const lastTap = useRef<Tap>({ restsAt: -1 });
  const [activeCategory, setActiveCategory] = useState(0);
  const [isPinned, setIsPinned] = useState(false);
  // An animated value, so that the floating tabs appear at once even while a long jump keeps the list busy.
  const pinnedOpacity = useSharedValue(0);
  const pinnedStyle = useAnimatedStyle(() => ({ opacity: pinnedOpacity.get() }));
  const rows = categories ? toMenuRows(categories) : [];
  const barHeight = ACTION_BAR_HEIGHT + top;

  function waitForRest(tap: Tap) {
    clearTimeout(tap.timer);
    tap.timer = setTimeout(() => {
      tap.restsAt = position.current;
      // The user may have scrolled on meanwhile.
      list.current?.recomputeViewableItems();
    }, REST_MS);
  }

  function handleCategoryPress(index: number) {
    const header = rows.findIndex((row) => isHeaderOf(row, index));
    const tabsHeight = list.current?.getLayout(0)?.height ?? 0;
    const tap: Tap = {};
    lastTap.current = tap;
    setActiveCategory(index);
    list.current
      ?.scrollToIndex({ index: header, animated: true, viewOffset: -barHeight - tabsHeight })
      .then(() => waitForRest(tap));
  }

  function handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { y } = nativeEvent.contentOffset;
    position.current = y;
    scrollY.set(y);
    const tap = lastTap.current;
    if (tap.timer && tap.restsAt === undefined) waitForRest(tap);
    const pinnedFrom = (list.current?.getFirstItemOffset() ?? 0) - barHeight;
    const areTabsAbove = pinnedFrom > 0 && y >= pinnedFrom;
    pinnedOpacity.set(areTabsAbove ? 1 : 0);
    setIsPinned(areTabsAbove);
  }

  function handleViewableRows({ viewableItems }: { viewableItems: ViewToken<MenuListRow>[] }) {
    const { restsAt } = lastTap.current;
    if (restsAt === undefined) return;
    // Rows may be missing when the menu has just become shorter.
    const inView = viewableItems.flatMap(({ item }) => item ?? []);
    // Near the end of the list a tapped category cannot reach the top. Its tab stays active all the same.
    if (position.current === restsAt && inView.some((row) => isHeaderOf(row, activeCategory))) return;
    setActiveCategory(categoryInView(inView) ?? activeCategory);
  }

  return (
    <CategoryTabsContext
      value={{
        restaurantId,
        categories: categories ?? [],
        activeCategory,
        isPinned,
        onCategoryPress: handleCategoryPress,
      }}
    >
      <FlashList
        ref={list}
        data={rows}
        renderItem={renderRow}
        getItemType={({ kind }) => kind}
        ListHeaderComponent={listHeader}
        contentContainerStyle={{ paddingBottom: 16 + bottom }}
        bounces={false}
        overScrollMode="never"
        scrollEnabled={categories !== null}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={handleScroll}
        viewabilityConfig={VIEWABLE}
        onViewableItemsChanged={handleViewableRows}
      />
      <Animated.View
        aria-hidden={!isPinned}
        style={[styles.pinned, { top: barHeight, pointerEvents: isPinned ? 'auto' : 'none' }, pinnedStyle]}
      >
        <CategoryTabs />
      </Animated.View>
    </CategoryTabsContext>
  );
}

function renderRow({ item }: ListRenderItemInfo<MenuListRow>) {
  switch (item.kind) {
    case 'categoryTabs':
      return <TabsInList />;
    case 'header':
      return <SectionHeader {...item.data} />;
    case 'popularPair':
      return <PopularMenuPair leftItem={item.leftItem} rightItem={item.rightItem} />;
    case 'menuItem':
      return <MenuItem menu={item.menu} />;
  }
}

/** Hidden from screen readers while the floating copy is shown. */
function TabsInList() {
  const { isPinned } = use(CategoryTabsContext);
  return (
    <View aria-hidden={isPinned}>
      <CategoryTabs />
    </View>
  );
}

const VIEWABLE = { itemVisiblePercentThreshold: 50, minimumViewTime: 300 };

const styles = StyleSheet.create({
  pinned: { position: 'absolute', left: 0, right: 0 },
});
