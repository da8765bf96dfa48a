import { StyleSheet, View } from 'react-native';
import { Skeleton } from '@/core/ui/Skeleton';
import { transactionCardStyle } from './TransactionCard';

export function TransactionCardSkeleton() {
  return (
    <View style={transactionCardStyle}>
      <Skeleton style={styles.sign} />
      <View style={styles.texts}>
        <Skeleton style={styles.title} />
        <Skeleton style={styles.date} />
      </View>
      <Skeleton style={styles.amount} />
      <Skeleton style={styles.chevron} />
    </View>
  );
}

const styles = StyleSheet.create({
  sign: { width: 44, height: 44, borderRadius: 22 },
  texts: { flex: 1, gap: 8 },
  title: { width: '60%', height: 14 },
  date: { width: '40%', height: 12 },
  amount: { width: 64, height: 14 },
  chevron: { width: 12, height: 12, borderRadius: 6 },
});
