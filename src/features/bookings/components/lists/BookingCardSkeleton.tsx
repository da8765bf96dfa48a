/*
 * Holds the place of a BookingCard while a list loads, with pulsing shapes for the picture, the
 * texts and the status. It needs no data.
 */
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors } from '@/core/config/theme';
import { cardFrame } from '@/core/ui/cardFrame';
import { Pulse } from '@/core/ui/Pulse';
import { Skeleton } from '@/core/ui/Skeleton';

export function BookingCardSkeleton() {
  return (
    <Pulse style={styles.card}>
      <View style={styles.row}>
        <Skeleton style={styles.picture} />
        <View style={styles.texts}>
          <Skeleton style={styles.name} />
          <Skeleton style={styles.profession} />
        </View>
        <Skeleton style={styles.price} />
      </View>
      <View style={styles.line} />
      <View style={styles.row}>
        <Skeleton style={styles.date} />
        <Skeleton style={styles.status} />
      </View>
    </Pulse>
  );
}

/**
 * The frame and the outer margins, 12 above and 16 at the sides, are the same as in BookingCard.
 * Change them in both places, or the list shifts when the real cards replace these. The other
 * sizes only approximate the content.
 */
const styles = StyleSheet.create({
  card: { ...cardFrame, marginTop: 12, marginHorizontal: 16, padding: 16, gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  picture: { width: 50, height: 50, borderRadius: 25 },
  texts: { flex: 1, gap: 8 },
  name: { width: '70%', height: 14 },
  profession: { width: '45%', height: 12 },
  price: { width: 64, height: 16 },
  line: { height: 1, backgroundColor: colors.mutedBorder },
  date: { width: 140, height: 14 },
  status: { width: 80, height: 22, borderRadius: borderRadius.full },
});
