import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, normalizeHeight } from '@/core/config/theme';
import { FooterBar } from '@/core/ui/FooterBar';
import { Loading } from '@/core/ui/Loading';
import { Skeleton } from '@/core/ui/Skeleton';

export function MenuItemDetailsSkeleton() {
  return (
    <Loading style={styles.page}>
      <View style={styles.content}>
        <View style={styles.row}>
          <Skeleton style={styles.name} />
          <View style={styles.prices}>
            <Skeleton style={styles.price} />
            <Skeleton style={styles.line} />
            <Skeleton style={styles.line} />
          </View>
        </View>
        <View style={styles.block}>
          <View style={styles.row}>
            <Skeleton style={styles.title} />
            <Skeleton style={styles.line} />
          </View>
          <Choice round width="50%" />
          <Choice round width="50%" />
          <Choice round width="50%" />
        </View>
        <View style={styles.block}>
          <Skeleton style={styles.title} />
          <Choice width="40%" />
          <Choice width="40%" />
        </View>
        <View style={styles.block}>
          <View style={styles.row}>
            <Skeleton style={styles.title} />
            <Skeleton style={styles.mark} />
          </View>
          <Skeleton style={styles.note} />
        </View>
        <View style={styles.block}>
          <Skeleton style={styles.question} />
          <Skeleton style={styles.answer} />
        </View>
      </View>
      <FooterBar>
        <Skeleton style={styles.step} />
        <Skeleton style={styles.quantity} />
        <Skeleton style={styles.step} />
        <Skeleton style={styles.add} />
      </FooterBar>
    </Loading>
  );
}

function Choice({ round = false, width }: { round?: boolean; width: `${number}%` }) {
  return (
    <View style={styles.row}>
      <View style={styles.choice}>
        <Skeleton style={[styles.mark, round && styles.round]} />
        <Skeleton style={[styles.text, { width }]} />
      </View>
      <Skeleton style={styles.line} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flex: 1, padding: 16, gap: 16, overflow: 'hidden' },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  name: { width: '50%', height: 24 },
  prices: { alignItems: 'flex-end', gap: 6 },
  price: { width: 80, height: 20 },
  line: { width: 60, height: 14 },
  block: { padding: 16, gap: 16, backgroundColor: colors.white, borderRadius: borderRadius['2xl'] },
  title: { width: 120, height: 18 },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  mark: { width: 20, height: 20 },
  round: { borderRadius: 10 },
  text: { height: 14 },
  note: { height: 60 },
  question: { width: 200, height: 18 },
  answer: { height: 50 },
  step: { width: 36, height: 36, borderRadius: 18 },
  quantity: { width: 12, height: 20, marginHorizontal: -2 },
  add: { flex: 1, height: normalizeHeight(44), borderRadius: borderRadius.lg },
});
