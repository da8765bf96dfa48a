import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import Svg, { Circle, Ellipse, RadialGradient, Stop } from 'react-native-svg';
import { colors } from '@/core/config/theme';

const BALLS = [
  { light: colors.infoBanner, colour: colors.warning, delay: 0 },
  { light: colors.primaryLight, colour: colors.primary, delay: 140 },
  { light: colors.dangerLight, colour: colors.heart, delay: 280 },
];

const loop = {
  animationDuration: 560,
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
  // Each waits for its turn in its first position.
  animationFillMode: 'backwards',
} as const;

/** Three bouncing balls. */
export function BouncingBalls() {
  return (
    <View style={styles.row}>
      {BALLS.map(({ light, colour, delay }) => (
        <View key={colour}>
          <Animated.View
            style={{
              ...loop,
              animationDelay: delay,
              // Slow at the top, fast at the ground.
              animationTimingFunction: 'ease-out',
              animationName: {
                from: { transform: [{ translateY: 0 }, { scaleX: 1.08 }, { scaleY: 0.92 }] },
                to: { transform: [{ translateY: -28 }, { scaleX: 1 }, { scaleY: 1 }] },
              },
            }}
          >
            <Svg width={24} height={24} viewBox="0 0 24 24">
              <RadialGradient id={`ball${delay}`} cx="35%" cy="30%" r="75%">
                <Stop offset="0" stopColor={light} />
                <Stop offset="0.55" stopColor={colour} />
                <Stop offset="1" stopColor={colour} />
              </RadialGradient>
              <Circle cx={12} cy={12} r={12} fill={`url(#ball${delay})`} />
            </Svg>
          </Animated.View>
          <Animated.View
            style={{
              ...loop,
              animationDelay: delay,
              animationTimingFunction: 'ease-out',
              animationName: {
                from: { opacity: 0.18, transform: [{ scale: 1 }] },
                to: { opacity: 0.06, transform: [{ scale: 0.6 }] },
              },
            }}
          >
            <Svg width={24} height={6} viewBox="0 0 24 6">
              <Ellipse cx={12} cy={3} rx={11} ry={3} fill={colors.black} />
            </Svg>
          </Animated.View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingTop: 28 },
});
