import { StyleSheet, View } from 'react-native';
import { borderRadius } from '@/core/config/theme';
import { Skeleton } from '@/core/ui/Skeleton';
import { cardStyles } from './CardContent';

export function OrderCardSkeleton() {
  return (
    <View style={[cardStyles.card, cardStyles.content]}>
      <View style={cardStyles.line}>
        <Skeleton style={styles.id} />
        <Skeleton style={styles.date} />
      </View>
      <View style={cardStyles.main}>
        <Skeleton style={cardStyles.picture} />
        <View style={styles.texts}>
          <Skeleton style={styles.name} />
          <Skeleton style={styles.address} />
          <Skeleton style={styles.amount} />
        </View>
      </View>
      <View style={[cardStyles.footer, cardStyles.line]}>
        <Skeleton style={styles.status} />
        <Skeleton style={styles.button} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  id: { width: 96, height: 12 },
  date: { width: 120, height: 12 },
  texts: { flex: 1, gap: 8 },
  name: { width: '70%', height: 14 },
  address: { width: '90%', height: 12 },
  amount: { width: '45%', height: 14 },
  status: { width: 80, height: 14 },
  button: { width: 110, height: 24, borderRadius: borderRadius.full },
});
