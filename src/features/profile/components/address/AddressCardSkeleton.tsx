import { StyleSheet, View } from 'react-native';
import { borderRadius, colors } from '@/core/config/theme';
import { Skeleton } from '@/core/ui/Skeleton';

type Props = { deliveryAddress?: boolean };

export function AddressCardSkeleton({ deliveryAddress = false }: Props) {
  return (
    <View style={[styles.card, !deliveryAddress && styles.saved]}>
      {deliveryAddress && <Skeleton style={styles.heading} />}
      <View style={styles.row}>
        <Skeleton style={styles.picture} />
        <View style={styles.texts}>
          <View style={styles.titleRow}>
            <Skeleton style={styles.label} />
            <Skeleton style={styles.edit} />
          </View>
          <Skeleton style={styles.address} />
          <Skeleton style={styles.detail} />
          <Skeleton style={styles.contact} />
          <Skeleton style={styles.note} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, backgroundColor: colors.white },
  saved: { marginHorizontal: 16, marginBottom: 12, borderRadius: borderRadius.xl },
  heading: { width: 140, height: 18, marginBottom: 12 },
  row: { flexDirection: 'row', gap: 12 },
  picture: { width: 32, height: 32 },
  texts: { flex: 1, gap: 8 },
  titleRow: { flexDirection: 'row', justifyContent: 'space-between' },
  label: { width: 80, height: 16 },
  edit: { width: 30, height: 16 },
  address: { height: 32 },
  detail: { height: 48 },
  contact: { width: '70%', height: 14 },
  note: { width: '50%', height: 14 },
});
