import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { borderRadius, colors } from '@/core/config/theme';
import { InnerPages } from './InnerPages';
import { MyTabBar } from './MyTabBar';

type Props = {
  pages: { title: string; content: ReactNode }[];
  /** Draws a page only once it is opened. */
  lazy?: boolean;
};

/** Pages to swipe, under tabs that look like one pill of which the chosen part is filled. */
export function SegmentedPages({ pages, lazy }: Props) {
  const [index, setIndex] = useState(0);
  return (
    <InnerPages
      lazy={lazy}
      navigationState={{ index, routes: pages.map(({ title }, page) => ({ key: String(page), title })) }}
      onIndexChange={setIndex}
      renderTabBar={({ navigationState, jumpTo }) => (
        <MyTabBar navigationState={navigationState} jumpTo={jumpTo} styles={styles} />
      )}
      renderScene={({ route }) => pages[Number(route.key)].content}
    />
  );
}

const styles = StyleSheet.create({
  tabBar: {
    marginTop: 12,
    marginHorizontal: 16,
    padding: 4,
    backgroundColor: colors.card,
    borderRadius: borderRadius.full,
  },
  tabItem: { paddingTop: 10, paddingBottom: 10, borderRadius: borderRadius.full },
  activeTabItem: { backgroundColor: colors.primary },
  activeTabText: { color: colors.white },
  indicator: { display: 'none' },
});
