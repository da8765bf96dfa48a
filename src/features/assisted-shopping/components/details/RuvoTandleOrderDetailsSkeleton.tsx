import { StyleSheet, View } from 'react-native';
import { borderRadius, colors } from '@/core/config/theme';
import { Loading } from '@/core/ui/Loading';
import { Repeat } from '@/core/ui/Repeat';
import { Skeleton } from '@/core/ui/Skeleton';

export function RuvoTandleOrderDetailsSkeleton() {
  return (
    <Loading>
      <View style={styles.steps}>
        <Repeat times={4}>
          <View style={styles.step}>
            <Skeleton style={styles.dot} />
            <Skeleton style={styles.short} />
            <Skeleton style={styles.short} />
          </View>
        </Repeat>
      </View>
      <View style={styles.content}>
        <Skeleton style={styles.line} />
        <Skeleton style={styles.title} />
        <Skeleton style={styles.map} />
        <Skeleton style={styles.line} />
        <Rows count={2} />
        <Rows count={7} />
      </View>
    </Loading>
  );
}

function Rows({ count }: { count: number }) {
  return (
    <>
      <Skeleton style={styles.title} />
      <Repeat times={count}>
        <View style={styles.row}>
          <Skeleton style={styles.label} />
          <Skeleton style={styles.value} />
        </View>
      </Repeat>
    </>
  );
}

const styles = StyleSheet.create({
  steps: {
    padding: 16,
    flexDirection: 'row',
    justifyContent: 'space-around',
    borderBottomWidth: 1,
    borderColor: colors.mutedBorder,
  },
  step: { alignItems: 'center', gap: 6 },
  dot: { width: 18, height: 18, borderRadius: 9 },
  short: { width: 56, height: 9 },
  content: { padding: 16, gap: 14 },
  line: { width: '100%', height: 14 },
  title: { width: '45%', height: 20, marginTop: 8 },
  map: { width: '100%', height: 140, borderRadius: borderRadius['2xl'] },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  label: { width: 90, height: 14 },
  value: { width: 120, height: 14 },
});
