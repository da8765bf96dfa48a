import { StyleSheet, View } from 'react-native';
import { Skeleton } from '@/core/ui/Skeleton';
import { cardStyles } from './cardStyles';

export function CartCardSkeleton() {
  return (
    <View style={cardStyles.space}>
      <View style={cardStyles.card}>
        <View style={cardStyles.row}>
          <View style={[cardStyles.texts, styles.gap]}>
            <Skeleton style={{ width: '60%', height: 14 }} />
            <Skeleton style={{ width: '80%', height: 12 }} />
          </View>
          <Skeleton style={styles.chevron} />
        </View>
        <View style={cardStyles.row}>
          <View style={cardStyles.lines}>
            <LineSkeleton />
            <LineSkeleton />
          </View>
          <Skeleton style={styles.remove} />
        </View>
      </View>
    </View>
  );
}

function LineSkeleton() {
  return (
    <View style={cardStyles.row}>
      <Skeleton style={cardStyles.picture} />
      <View style={[cardStyles.texts, styles.gap]}>
        <Skeleton style={{ width: '70%', height: 14 }} />
        <Skeleton style={{ width: '50%', height: 12 }} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  gap: { gap: 6 },
  chevron: { width: 20, height: 20, borderRadius: 10 },
  remove: { width: 24, height: 24, borderRadius: 12 },
});
