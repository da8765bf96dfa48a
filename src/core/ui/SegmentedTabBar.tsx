import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { borderRadius, colors } from '@/core/config/theme';
import { MyTabBar } from './MyTabBar';

/** The tabs above pages that can be swiped, as one pill of which the chosen part is filled. */
export function SegmentedTabBar({
  navigationState,
  jumpTo,
}: Pick<ComponentProps<typeof MyTabBar>, 'navigationState' | 'jumpTo'>) {
  return <MyTabBar navigationState={navigationState} jumpTo={jumpTo} styles={styles} />;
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
