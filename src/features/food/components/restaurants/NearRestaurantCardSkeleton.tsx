import { StyleSheet, View } from 'react-native';
import { borderRadius, colors } from '@/core/config/theme';
import { Skeleton } from '@/core/ui/Skeleton';

export function NearRestaurantCardSkeleton() {
  return (
    <View style={styles.card}>
      <Skeleton style={styles.picture} />
      <View style={styles.info}>
        <View style={styles.heading}>
          <View style={styles.names}>
            <Skeleton style={styles.name} />
            <Skeleton style={styles.type} />
          </View>
          <Skeleton style={styles.rating} />
        </View>
        <View style={styles.tags}>
          <Skeleton style={[styles.tag, { width: 80 }]} />
          <Skeleton style={[styles.tag, styles.lightTag, { width: 100 }]} />
          <Skeleton style={[styles.tag, styles.lightTag, { width: 70 }]} />
        </View>
      </View>
      <Skeleton style={styles.heart} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    marginBottom: 16,
    backgroundColor: colors.white,
    borderRadius: borderRadius['2xl'],
    boxShadow: `0 2px 10px ${colors.black}14`,
    overflow: 'hidden',
  },
  picture: { height: 160, borderRadius: 0 },
  info: { padding: 12, gap: 12 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  names: { flex: 1, gap: 8 },
  name: { width: '70%', height: 20 },
  type: { width: '50%', height: 14 },
  rating: { width: 50, height: 30 },
  tags: { flexDirection: 'row', gap: 8 },
  tag: { height: 30 },
  lightTag: { backgroundColor: colors.skeleton },
  heart: {
    position: 'absolute',
    top: 10,
    right: 10,
    width: 44,
    height: 44,
    backgroundColor: colors.skeletonLight,
    borderRadius: 22,
  },
});
