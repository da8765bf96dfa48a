import { StyleSheet, View } from 'react-native';
import { borderRadius } from '@/core/config/theme';
import { Skeleton } from '@/core/ui/Skeleton';
import { rewardCardStyle } from './RewardCard';

export function RewardCardSkeleton() {
  return (
    <View style={rewardCardStyle}>
      <View style={styles.head}>
        <Skeleton style={styles.id} />
        <Skeleton style={styles.date} />
      </View>
      <View style={styles.main}>
        <Skeleton style={styles.sign} />
        <View style={styles.texts}>
          <Skeleton style={styles.title} />
          <Skeleton style={styles.text} />
          <Skeleton style={styles.amount} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', justifyContent: 'space-between' },
  id: { width: 56, height: 12 },
  date: { width: 120, height: 12 },
  main: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  sign: { width: 64, height: 64, borderRadius: borderRadius.xl },
  texts: { flex: 1, gap: 8 },
  title: { width: '55%', height: 14 },
  text: { width: '90%', height: 12 },
  amount: { width: '30%', height: 14 },
});
