/*
 * Puts the step tracker under a section heading, with the tracking code at the heading's right
 * when there is one.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { DeliveryStepTracker } from './DeliveryStepTracker';
import { SectionCard } from './SectionCard';

/**
 * `step` goes unchanged to DeliveryStepTracker, so it is a position in its list of steps, counted
 * from 0.
 */
export function DeliveryStatus({ step, trackingCode }: { step: number; trackingCode?: string }) {
  return (
    <SectionCard
      title="Delivery Status"
      side={
        trackingCode && (
          <View style={styles.tracking}>
            <CustomText style={styles.label}>No.</CustomText>
            <CustomText numberOfLines={1} adjustsFontSizeToFit style={styles.code}>
              {trackingCode}
            </CustomText>
          </View>
        )
      }
    >
      <DeliveryStepTracker currentStep={step} />
    </SectionCard>
  );
}

/**
 * Both `tracking` and `code` may shrink: a long code then gives way to the title and is fitted to
 * one line in smaller type.
 */
const styles = StyleSheet.create({
  tracking: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  label: { color: colors.textMuted, fontSize: fontSizes.xs },
  code: {
    flexShrink: 1,
    color: colors.textMain,
    fontFamily: fonts.semiBold,
    fontSize: fontSizes.sm,
    letterSpacing: 0.5,
  },
});
