/*
 * Places two popular dishes side by side as one row.
 */
import { StyleSheet, View } from 'react-native';
import type { RestaurantMenuItem } from '../../types';
import { PopularMenuItem } from './PopularMenuItem';

/**
 * With a null rightItem the left tile keeps its width and the right half stays empty.
 */
type Props = { leftItem: RestaurantMenuItem; rightItem: RestaurantMenuItem | null };

export function PopularMenuPair({ leftItem, rightItem }: Props) {
  return (
    <View style={styles.pair}>
      <PopularMenuItem menu={leftItem} />
      {rightItem && <PopularMenuItem menu={rightItem} />}
    </View>
  );
}

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
});
