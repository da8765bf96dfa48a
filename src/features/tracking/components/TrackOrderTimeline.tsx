import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { disc } from '@/core/ui/disc';
import { Icon } from '@/core/ui/Icon';
import type { FoodOrder } from '@/features/checkout/types';
import { Dots } from './Dots';
import { timelineSteps } from './timelineSteps';

/** The steps of an order, with the current one marked. */
export function TrackOrderTimeline({ orderType, timeLogs }: Pick<FoodOrder, 'orderType' | 'timeLogs'>) {
  return (
    <View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.steps}>
        {timelineSteps({ orderType, timeLogs }).map(({ label, time, isCurrent }, index) => (
          <View
            key={label}
            accessible
            role="group"
            aria-label={`${label}, ${isCurrent ? 'now' : time || 'not yet'}`}
            style={styles.step}
          >
            {index > 0 && <View style={styles.line} />}
            {time ? (
              <View style={[styles.marker, styles.reached]}>
                <Icon name="check-bold" size={10} color={colors.white} />
              </View>
            ) : (
              <View style={styles.marker}>
                <View style={styles.pending} />
              </View>
            )}
            <CustomText
              numberOfLines={1}
              style={[styles.label, !time && styles.later, isCurrent && styles.current]}
            >
              {label}
            </CustomText>
            <View style={styles.foot}>
              {isCurrent ? <Dots /> : <CustomText style={styles.time}>{time}</CustomText>}
            </View>
          </View>
        ))}
      </ScrollView>
      <View style={styles.end} />
    </View>
  );
}

const STEP_WIDTH = 100;
const GAP = 8;
const LINE_LENGTH = 80;

const styles = StyleSheet.create({
  steps: { flexGrow: 1, justifyContent: 'center', gap: GAP, paddingHorizontal: 8 },
  end: { height: 1, marginTop: 12, marginHorizontal: 16, backgroundColor: colors.mutedBorder },
  step: { width: STEP_WIDTH, alignItems: 'center', gap: 6 },
  marker: { ...disc(16), borderWidth: 1.5, borderColor: colors.line },
  reached: { backgroundColor: colors.primary, borderWidth: 0 },
  pending: { width: 7, height: 7, backgroundColor: colors.line, borderRadius: 4 },
  /** From the step before, in the middle between the two markers. */
  line: {
    position: 'absolute',
    top: 7,
    left: -(GAP + LINE_LENGTH) / 2,
    width: LINE_LENGTH,
    height: 2,
    backgroundColor: colors.line,
    borderRadius: 1,
  },
  label: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.sm, textAlign: 'center' },
  later: { color: colors.textMuted },
  current: { color: colors.primaryDark },
  foot: { height: 24, justifyContent: 'center' },
  time: { color: colors.textMuted, fontSize: 10 },
});
