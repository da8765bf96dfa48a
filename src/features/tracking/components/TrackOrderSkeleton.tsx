import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { borderRadius, colors } from '@/core/config/theme';
import { STAGE_HEIGHT } from './scenes/Stage';

const CHARGES = [120, 92, 136, 104, 128];

export function TrackOrderSkeleton() {
  return (
    <ScrollView
      accessible
      role="progressbar"
      accessibilityLabel="Loading"
      bounces={false}
      showsVerticalScrollIndicator={false}
      style={styles.page}
    >
      <View style={styles.picture} />
      <View style={styles.panel}>
        <View style={styles.centred}>
          <Bar width={220} height={22} />
        </View>
        <View style={styles.centred}>
          {[0, 1, 2, 3].map((step) => (
            <View key={step} style={styles.row}>
              {step > 0 && <Bar width={48} height={4} />}
              <Disc size={20} />
            </View>
          ))}
        </View>
        <View style={[styles.row, styles.rider]}>
          <Disc size={48} color={colors.white} />
          <View style={styles.texts}>
            {[120, 96, 40].map((width) => (
              <Bar key={width} width={width} color={colors.white} />
            ))}
          </View>
          <Disc size={28} color={colors.white} />
          <Disc size={28} color={colors.white} />
        </View>
        <Group titleWidth={96}>
          <Bar width={260} />
          <View style={styles.row}>
            <Disc size={32} />
            <View style={styles.texts}>
              <Bar width={180} />
            </View>
            <Disc size={44} />
          </View>
        </Group>
        <Group titleWidth={150}>
          <OrderLine />
          <OrderLine />
        </Group>
        <Group>
          {CHARGES.map((width) => (
            <LabelAndValue key={width} width={width} />
          ))}
          <View style={styles.total}>
            <Bar width={110} height={24} />
          </View>
        </Group>
        <Group titleWidth={110}>
          <LabelAndValue width={70} />
          <LabelAndValue width={84} />
        </Group>
        <Group titleWidth={118}>
          <OrderLine />
        </Group>
      </View>
    </ScrollView>
  );
}

function Group({ titleWidth, children }: { titleWidth?: number; children: ReactNode }) {
  return (
    <View style={styles.group}>
      {titleWidth !== undefined && (
        <View style={styles.row}>
          <Disc size={36} />
          <Bar width={titleWidth} height={16} />
        </View>
      )}
      {children}
    </View>
  );
}

function OrderLine() {
  return (
    <View style={styles.row}>
      <View style={styles.dish} />
      <View style={styles.texts}>
        <Bar width={150} />
        <Bar width={100} />
      </View>
      <Bar width={56} />
    </View>
  );
}

function LabelAndValue({ width }: { width: number }) {
  return (
    <View style={styles.pair}>
      <Bar width={width} />
      <Bar width={64} />
    </View>
  );
}

type BlockProps = { color?: string };

function Bar({
  width,
  height = 12,
  color = colors.skeleton,
}: BlockProps & { width: number; height?: number }) {
  return <View style={{ width, height, backgroundColor: color, borderRadius: borderRadius.md }} />;
}

function Disc({ size, color = colors.skeleton }: BlockProps & { size: number }) {
  return <View style={{ width: size, height: size, backgroundColor: color, borderRadius: size / 2 }} />;
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  picture: { height: STAGE_HEIGHT, backgroundColor: colors.skeleton },
  panel: {
    marginTop: -20,
    paddingTop: 20,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
    borderTopLeftRadius: borderRadius['3xl'],
    borderTopRightRadius: borderRadius['3xl'],
  },
  centred: { flexDirection: 'row', justifyContent: 'center', gap: 8, marginBottom: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  rider: { gap: 12, padding: 12, backgroundColor: colors.card, borderRadius: borderRadius.xl },
  texts: { flex: 1, gap: 8 },
  group: { gap: 14, paddingVertical: 16, borderBottomWidth: 1, borderColor: colors.mutedBorder },
  dish: { width: 56, height: 56, backgroundColor: colors.skeleton, borderRadius: borderRadius.xl },
  pair: { flexDirection: 'row', justifyContent: 'space-between' },
  total: { alignSelf: 'flex-end' },
});
