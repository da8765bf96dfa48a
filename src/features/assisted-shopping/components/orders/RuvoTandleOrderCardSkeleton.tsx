import { StyleSheet, View } from 'react-native';
import { borderRadius } from '@/core/config/theme';
import { Repeat } from '@/core/ui/Repeat';
import { Skeleton } from '@/core/ui/Skeleton';
import { orderCard } from './RuvoTandleOrderCard';

export function RuvoTandleOrderCardSkeleton() {
  return (
    <View style={orderCard.card}>
      <Skeleton style={styles.date} />
      <View style={orderCard.head}>
        <Skeleton style={styles.chip} />
        <Skeleton style={styles.value} />
      </View>
      <View style={orderCard.divider} />
      <Repeat times={4}>
        <View style={orderCard.head}>
          <Skeleton style={styles.label} />
          <Skeleton style={styles.value} />
        </View>
      </Repeat>
      <Skeleton style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  date: { width: '50%', height: 12 },
  chip: { width: 110, height: 26, borderRadius: borderRadius.full },
  label: { width: 80, height: 14 },
  value: { width: 110, height: 14 },
  button: { width: '100%', height: 40, borderRadius: borderRadius.full },
});
