import { StyleSheet, View } from 'react-native';
import { borderRadius, colors } from '@/core/config/theme';
import { Skeleton } from '@/core/ui/Skeleton';

export function OrderCardSkeleton() {
  return (
    <View style={styles.card}>
      <View style={styles.between}>
        <Skeleton style={styles.id} />
        <Skeleton style={styles.date} />
      </View>
      <View style={styles.main}>
        <Skeleton style={styles.picture} />
        <View style={styles.texts}>
          <Skeleton style={styles.name} />
          <Skeleton style={styles.address} />
          <Skeleton style={styles.amount} />
        </View>
      </View>
      <View style={[styles.between, styles.footer]}>
        <Skeleton style={styles.status} />
        <Skeleton style={styles.button} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: 12,
    marginHorizontal: 16,
    padding: 16,
    gap: 12,
    backgroundColor: colors.white,
    borderWidth: 1,
    borderColor: colors.mutedBorder,
    borderRadius: borderRadius.xl,
  },
  between: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  id: { width: 96, height: 12 },
  date: { width: 120, height: 12 },
  main: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 64, height: 64, borderRadius: borderRadius.lg },
  texts: { flex: 1, gap: 8 },
  name: { width: '70%', height: 14 },
  address: { width: '90%', height: 12 },
  amount: { width: '45%', height: 14 },
  footer: { paddingTop: 12, borderTopWidth: 1, borderColor: colors.mutedBorder },
  status: { width: 80, height: 14 },
  button: { width: 110, height: 24, borderRadius: borderRadius.full },
});
