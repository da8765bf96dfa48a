/*
 * Holds the place of a booking's details while they load. Three pulsing cards imitate the
 * provider, the information and the billing, and take their frame, rows and line from the same
 * cardStyles as the real cards.
 */
import { StyleSheet, View } from 'react-native';
import { Loading } from '@/core/ui/Loading';
import { Pulse } from '@/core/ui/Pulse';
import { Repeat } from '@/core/ui/Repeat';
import { Skeleton } from '@/core/ui/Skeleton';
import { cardStyles } from './cardStyles';

export function BookingDetailsSkeleton() {
  return (
    <Loading>
      <Pulse ms={800} style={styles.page}>
        <View style={[cardStyles.card, cardStyles.row]}>
          <Skeleton style={styles.picture} />
          <View style={styles.texts}>
            <Skeleton style={styles.name} />
            <Skeleton style={styles.rating} />
          </View>
        </View>
        <View style={cardStyles.card}>
          <Skeleton style={styles.title} />
          <Repeat times={4}>
            <Skeleton style={styles.info} />
          </Repeat>
        </View>
        <View style={cardStyles.card}>
          <Skeleton style={styles.title} />
          <Repeat times={3}>
            <Skeleton style={styles.charge} />
          </Repeat>
          <View style={cardStyles.line} />
          <Skeleton style={styles.charge} />
        </View>
      </Pulse>
    </Loading>
  );
}

/**
 * Only the sizes of the grey shapes are set here, so they have to follow changes to the real cards
 * by hand. The picture, for example, is the same circle of 50 with a radius of 25 as in
 * ProviderCard.
 */
const styles = StyleSheet.create({
  page: { padding: 16, gap: 16 },
  picture: { width: 50, height: 50, borderRadius: 25 },
  texts: { flex: 1, gap: 8 },
  name: { width: '60%', height: 16 },
  rating: { width: '40%', height: 12 },
  title: { width: '50%', height: 20 },
  info: { height: 38 },
  charge: { height: 20 },
});
