/*
 * Shows how a payment has ended as a badge, whose icon and colour follow from the outcome, above
 * whatever details the caller passes as children. The two parts are animated separately but share
 * SPRING_MS: the badge springs for that long, and the children wait just as long before they fade
 * in.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { colors } from '@/core/config/theme';
import { disc } from '@/core/ui/disc';
import { Icon } from '@/core/ui/Icon';

/**
 * The keys are also the outcomes that Props accepts, so a further outcome needs an entry here
 * before it can be passed.
 */
const badges = {
  approved: { icon: 'check-bold', color: colors.success },
  pending: { icon: 'clock-outline', color: colors.warning },
  refused: { icon: 'close-thick', color: colors.danger },
} as const;

type Props = { outcome: keyof typeof badges; children: ReactNode };

/** Lets the badge spring up first, then fades in its children. */
export function StatusReveal({ outcome, children }: Props) {
  const { icon, color } = badges[outcome];
  // The 26 appended to the colour is its alpha in hex, 38 of 255 or about 15 %. This works only
  // while the colours in badges are written with six hex digits.
  return (
    <>
      <Animated.View style={[styles.halo, { backgroundColor: `${color}26` }, springUp]}>
        <View style={[styles.badge, { backgroundColor: color }]}>
          <Icon name={icon} size={36} color={colors.white} />
        </View>
      </Animated.View>
      <Animated.View style={fadeIn}>{children}</Animated.View>
    </>
  );
}

/**
 * In milliseconds. With the fade of 300, the whole reveal takes 750.
 */
const SPRING_MS = 450;

/**
 * Overshoots to 1.12 after 270 ms, dips to 0.97 after 360 ms and rests at full size after 450 ms.
 */
const springUp = {
  animationName: {
    from: { transform: [{ scale: 0 }] },
    '60%': { transform: [{ scale: 1.12 }] },
    '80%': { transform: [{ scale: 0.97 }] },
    to: { transform: [{ scale: 1 }] },
  },
  animationDuration: SPRING_MS,
} as const;

/**
 * The fill mode applies the opacity of 0 during the delay too. Without it, the children would be
 * visible for 450 ms, vanish and then fade in.
 */
const fadeIn = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDelay: SPRING_MS,
  animationDuration: 300,
  animationFillMode: 'backwards',
} as const;

const styles = StyleSheet.create({
  halo: { ...disc(104), alignSelf: 'center' },
  badge: disc(76),
});
