/*
 * Draws grey blocks in the shape of the menu: a bar of tabs, a section with two rows of paired
 * squares, and a section with three wide dishes. It takes no props and holds no state; the sizes
 * come from the styles and the screen width alone.
 */
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, SCREEN_WIDTH } from '@/core/config/theme';
import { Loading } from '@/core/ui/Loading';
import { Skeleton } from '@/core/ui/Skeleton';

export function RestaurantMenuSkeleton() {
  // The strings in the arrays serve only as React keys, so they must differ within one array but
  // may recur in another.
  return (
    <Loading style={styles.page}>
      <View style={styles.tabs}>
        <Skeleton style={[styles.block, styles.search]} />
        {['first', 'second', 'third', 'fourth', 'fifth'].map((tab) => (
          <Skeleton key={tab} style={[styles.block, styles.tab]} />
        ))}
      </View>
      <View style={styles.content}>
        <Skeleton style={[styles.block, styles.title]} />
        <Skeleton style={[styles.block, styles.subtitle]} />
        {['upper', 'lower'].map((pair) => (
          <View key={pair} style={styles.pair}>
            <Skeleton style={[styles.block, styles.square]} />
            <Skeleton style={[styles.block, styles.square]} />
          </View>
        ))}
        <Skeleton style={[styles.block, styles.title]} />
        {['first', 'second', 'third'].map((dish) => (
          <Skeleton key={dish} style={[styles.block, styles.dish]} />
        ))}
      </View>
    </Loading>
  );
}

/**
 * 48 is the content's padding of 16 on both sides plus the gap of 16 between the squares. On a
 * screen 390 wide, each side is (390 - 48) / 2 = 171. Change it together with those styles.
 */
const SIDE = (SCREEN_WIDTH - 48) / 2;

/**
 * The subtitle's negative margin halves the content's gap, from 16 to 8, so that it sits closer to
 * its title.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white, overflow: 'hidden' },
  block: { backgroundColor: colors.skeleton },
  tabs: {
    height: 50,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    borderBottomWidth: 1,
    borderColor: colors.mutedBorder,
  },
  search: { width: 40, height: 20 },
  tab: { width: 84, height: 20, borderRadius: 4 },
  content: { padding: 16, gap: 16 },
  title: { width: 150, height: 20 },
  subtitle: { width: 200, height: 16, marginTop: -8 },
  pair: { flexDirection: 'row', gap: 16 },
  square: { width: SIDE, height: SIDE, borderRadius: borderRadius['2xl'] },
  dish: { height: 120, borderRadius: borderRadius.xl },
});
