import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { borderRadius, colors, SCREEN_WIDTH } from '@/core/config/theme';
import { Loading } from '@/core/ui/Loading';
import { Repeat } from '@/core/ui/Repeat';
import { Skeleton } from '@/core/ui/Skeleton';

/** Shown while the whole page is loading. */
export function ExploreSkeleton() {
  return (
    <Loading style={styles.page}>
      <View>
        <Skeleton style={styles.banner} />
        <Blocks count={4} style={styles.dot} rowStyle={styles.dots} />
      </View>
      <Skeleton style={styles.title} />
      <Blocks count={2} style={styles.highlight} />
      <Skeleton style={styles.title} />
      <Blocks count={6} style={styles.type} />
      <Skeleton style={styles.title} />
      <Blocks count={3} style={styles.card} rowStyle={styles.column} />
    </Loading>
  );
}

type BlocksProps = { count: number; style: StyleProp<ViewStyle>; rowStyle?: StyleProp<ViewStyle> };

function Blocks({ count, style, rowStyle }: BlocksProps) {
  return (
    <View style={[styles.row, rowStyle]}>
      <Repeat times={count}>
        <Skeleton style={style} />
      </Repeat>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 16, gap: 16, overflow: 'hidden' },
  row: { flexDirection: 'row', gap: 12 },
  column: { flexDirection: 'column' },
  banner: { width: SCREEN_WIDTH - 32, height: 150, borderRadius: borderRadius['2xl'] },
  dots: { position: 'absolute', bottom: 12, alignSelf: 'center', gap: 6 },
  dot: { width: 8, height: 8, backgroundColor: colors.white, borderRadius: 4 },
  title: { width: 180, height: 20 },
  highlight: { width: SCREEN_WIDTH - 80, height: 186, borderRadius: borderRadius['2xl'] },
  type: { width: 64, height: 64, borderRadius: borderRadius['2xl'] },
  card: { height: 216, borderRadius: borderRadius['2xl'] },
});
