import { StyleSheet, View } from 'react-native';
import { borderRadius } from '@/core/config/theme';
import { Loading } from '@/core/ui/Loading';
import { Pulse } from '@/core/ui/Pulse';
import { Skeleton } from '@/core/ui/Skeleton';

export function ServiceStoreSkeleton() {
  return (
    <Loading>
      <Pulse low={0.6} ms={1000} style={styles.page}>
        <Skeleton style={styles.picture} />
        <Skeleton style={styles.name} />
        <Skeleton style={styles.line} />
        <View style={styles.row}>
          <Skeleton style={styles.counter} />
          <Skeleton style={styles.counter} />
          <Skeleton style={styles.counter} />
        </View>
        <Skeleton style={styles.about} />
        <View style={styles.row}>
          <Skeleton style={styles.certificate} />
          <Skeleton style={styles.certificate} />
          <Skeleton style={styles.certificate} />
        </View>
        <Skeleton style={styles.service} />
        <Skeleton style={styles.service} />
        <Skeleton style={styles.service} />
      </Pulse>
    </Loading>
  );
}

/**
 * The picture and the certificates have the 96 of the real ones, and the page has the same padding
 * of 24. Change them together, or the content shifts when it replaces the skeleton.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 12, padding: 24 },
  picture: { width: 96, height: 96, borderRadius: 48 },
  name: { width: 160, height: 22 },
  line: { width: 110, height: 16 },
  row: { flexDirection: 'row', gap: 12 },
  counter: { width: 90, height: 26, borderRadius: 13 },
  about: { width: '100%', height: 72 },
  certificate: { width: 96, height: 96, borderRadius: borderRadius.xl },
  service: { width: '100%', height: 92, borderRadius: borderRadius['2xl'] },
});
