/*
 * Draws grey, pulsing shapes in the rough layout of a service's page, so that the content appears
 * in about the same places once it has loaded. It takes no data, and its sizes are fixed or follow
 * the screen's width.
 */
import { StyleSheet, View } from 'react-native';
import { colors, SCREEN_WIDTH } from '@/core/config/theme';
import { Loading } from '@/core/ui/Loading';
import { Pulse } from '@/core/ui/Pulse';
import { Skeleton } from '@/core/ui/Skeleton';

/** A service's page while it loads. */
export function ServiceDetailsSkeleton() {
  // One Pulse surrounds all the shapes, so they fade in step.
  return (
    <Loading>
      <Pulse low={0.6} ms={1000}>
        <Skeleton style={styles.banner} />
        <View style={styles.lines}>
          <Skeleton style={styles.title} />
          <Skeleton style={styles.provider} />
        </View>
        <Skeleton style={styles.promises} />
        <View style={styles.lines}>
          <Skeleton style={styles.provider} />
          <View style={styles.reviews}>
            <Skeleton style={styles.review} />
            <Skeleton style={styles.review} />
            <Skeleton style={styles.review} />
          </View>
          <Skeleton style={styles.provider} />
          <Skeleton style={styles.text} />
          <Skeleton style={styles.picture} />
          <Skeleton style={styles.picture} />
          <Skeleton style={styles.text} />
          <Skeleton style={styles.text} />
        </View>
      </Pulse>
    </Loading>
  );
}

/**
 * The banner uses the same 16:9 formula as ServiceBanner, so change both together or the page
 * jumps when it loads. The three reviews need 3 * 240 + 2 * 12 = 744, more than a phone's width.
 * The hidden overflow cuts them off at the edge, like a row that can be scrolled.
 */
const styles = StyleSheet.create({
  banner: { height: (SCREEN_WIDTH * 9) / 16, borderRadius: 0 },
  lines: { padding: 16, gap: 12, backgroundColor: colors.white },
  title: { width: '70%', height: 24 },
  provider: { width: '50%', height: 16 },
  promises: { height: 40, borderRadius: 0 },
  reviews: { flexDirection: 'row', gap: 12, overflow: 'hidden' },
  review: { width: 240, height: 110 },
  text: { height: 48 },
  picture: { height: 160 },
});
