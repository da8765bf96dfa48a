import { StyleSheet, View } from 'react-native';
import { borderRadius } from '@/core/config/theme';
import { Skeleton } from '@/core/ui/Skeleton';
import { parcelCard } from '@/features/orders/ExpressOnDemandOrderCard';

export function ExpressOnDemandOrderCardSkeleton() {
  return (
    <View style={parcelCard}>
      <Skeleton style={styles.date} />
      <View style={styles.row}>
        <Skeleton style={styles.status} />
        <View style={styles.numbers}>
          <Skeleton style={styles.number} />
          <Skeleton style={styles.number} />
        </View>
      </View>
      <Skeleton style={styles.progress} />
      <View style={styles.row}>
        <Skeleton style={styles.button} />
        <Skeleton style={styles.button} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  date: { width: '60%', height: 12 },
  status: { width: 110, height: 28, borderRadius: borderRadius.full },
  numbers: { gap: 6 },
  number: { width: 120, height: 12 },
  progress: { width: '100%', aspectRatio: 335 / 48 },
  button: { flex: 1, height: 36 },
});
