import { FlashList, type FlashListRef, type ListRenderItemInfo, type ViewToken } from '@shopify/flash-list';
import { type ReactElement, use, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RestaurantMenuCategory } from '../../types';
import { ACTION_BAR_HEIGHT } from './ActionBar';
import { CategoryTabs, CategoryTabsContext } from './CategoryTabs';
import { MenuItem } from './MenuItem';
import { categoryInView, isHeaderOf, type MenuListRow, toMenuRows } from './menuRows';
import { PopularMenuPair } from './PopularMenuPair';
import { SectionHeader } from './SectionHeader';

/** How long the list may take to a tapped category. */
const TAP_PAUSE = 600;

type Props = {
  restaurantId: number;
  categories: RestaurantMenuCategory[];
  listHeader: ReactElement;
  scrollY: SharedValue<number>;
};

/** The menu under its category tabs. The tabs follow the list, and lead it when they are tapped. */
export function RestaurantMenu({ restaurantId, categories, listHeader, scrollY }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const list = useRef<FlashListRef<MenuListRow>>(null);
  const position = useRef(0);
  const tap = useRef({ time: 0, restsAt: -1 });
  const [activeCategory, setActiveCategory] = useState(0);
  const [isPinned, setIsPinned] = useState(false);
  const rows = toMenuRows(categories);
  const barHeight = ACTION_BAR_HEIGHT + top;

  const isOnTheWay = () => Date.now() < tap.current.time + TAP_PAUSE;

  function handleCategoryPress(index: number) {
    const header = rows.findIndex((row) => isHeaderOf(row, index));
    const tabsHeight = list.current?.getLayout(0)?.height ?? 0;
    tap.current = { time: Date.now(), restsAt: position.current };
    setActiveCategory(index);
    list.current?.scrollToIndex({ index: header, animated: true, viewOffset: -barHeight - tabsHeight });
    // Whoever scrolled on meanwhile may rest elsewhere.
    setTimeout(() => list.current?.recomputeViewableItems(), TAP_PAUSE);
  }

  function handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { y } = nativeEvent.contentOffset;
    position.current = y;
    scrollY.set(y);
    if (isOnTheWay()) tap.current.restsAt = y;
    const pinnedFrom = (list.current?.getFirstItemOffset() ?? 0) - barHeight;
    setIsPinned(pinnedFrom > 0 && y >= pinnedFrom);
  }

  function handleViewableRows({ viewableItems }: { viewableItems: ViewToken<MenuListRow>[] }) {
    if (isOnTheWay()) return;
    // Rows of a menu that has just become shorter are missing.
    const inView = viewableItems.flatMap(({ item }) => item ?? []);
    // The end of the list may keep a tapped category from the top. Its tab stays marked all the same.
    const hasArrived = position.current === tap.current.restsAt;
    if (hasArrived && inView.some((row) => isHeaderOf(row, activeCategory))) return;
    setActiveCategory(categoryInView(inView) ?? activeCategory);
  }

  return (
    <CategoryTabsContext
      value={{ restaurantId, categories, activeCategory, isPinned, onCategoryPress: handleCategoryPress }}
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
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={handleScroll}
        viewabilityConfig={VIEWABLE}
        onViewableItemsChanged={handleViewableRows}
      />
      {isPinned && (
        <View style={[styles.pinned, { top: barHeight }]}>
          <CategoryTabs />
        </View>
      )}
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

/** While the other strip floats above, this one lies behind it. */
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
