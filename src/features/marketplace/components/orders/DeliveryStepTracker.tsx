/*
 * Draws the delivery steps as a row of dots joined by lines. Each step is compared with
 * `currentStep`: earlier ones get a check, the current one a truck, later ones an empty dot. Dot
 * size and the fixed step width together set the connectors' margins, so the lines meet the dots
 * in both sizes.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { disc } from '@/core/ui/disc';
import { Icon } from '@/core/ui/Icon';
import { ACTIVE_COLOR, DELIVERY_STEPS } from '../../tables/orders';

type Props = {
  /** A position in `DELIVERY_STEPS`. */
  currentStep: number;
  /**
   * Smaller dots and type, as used inside an order card.
   */
  isCompact?: boolean;
};

/**
 * With `currentStep` 2, steps 0 and 1 are checked, step 2 has the truck, and the connectors
 * leading to 1 and 2 are coloured. A value past the last position checks every step; a negative
 * one reaches none.
 */
export function DeliveryStepTracker({ currentStep, isCompact = false }: Props) {
  // A dot of 28 is centred in a step of 62, leaving 17 on each side, so the connector gets margins
  // of -17; for 22 they are -20. The top margin, 13 or 10, centres the 2-point line on the dot.
  const dot = isCompact ? 22 : 28;
  return (
    <View style={styles.row}>
      {DELIVERY_STEPS.map((name, step) => {
        const isDone = step < currentStep;
        const isCurrent = step === currentStep;
        // Matters only for reached steps; later ones keep the grey border from `styles.dot`.
        const color = isDone ? colors.primary : ACTIVE_COLOR;
        const isReached = isDone || isCurrent;
        return (
          <Fragment key={name}>
            {step > 0 && (
              <View
                style={[
                  styles.connector,
                  { marginTop: dot / 2 - 1, marginHorizontal: (dot - NAME) / 2 },
                  step <= currentStep && styles.passed,
                ]}
              />
            )}
            <View style={styles.step}>
              <View
                style={[
                  disc(dot, colors.surface),
                  styles.dot,
                  isReached && { backgroundColor: color, borderColor: color },
                ]}
              >
                {isReached && (
                  <Icon name={isDone ? 'check' : 'truck-fast'} size={dot * 0.58} color={colors.white} />
                )}
              </View>
              <CustomText
                numberOfLines={1}
                style={[styles.name, !isCompact && styles.regular, isCurrent && styles.current]}
              >
                {name}
              </CustomText>
            </View>
          </Fragment>
        );
      })}
    </View>
  );
}

/** Width of a step. The connectors reach under the names, up to the dots. */
const NAME = 62;

/**
 * This call reads `NAME` as the module loads, so the constant has to stay above it; the component
 * reads it only when rendering.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  step: { width: NAME, alignItems: 'center', gap: 4 },
  dot: { borderWidth: 1.5, borderColor: colors.surfaceDark },
  connector: { flex: 1, height: 2, backgroundColor: colors.surfaceDark },
  passed: { backgroundColor: colors.primary },
  name: { color: colors.textMuted, fontFamily: fonts.thin, fontSize: 9, textAlign: 'center' },
  regular: { fontFamily: fonts.regular, fontSize: 10 },
  current: { color: ACTIVE_COLOR, fontFamily: fonts.semiBold },
});
