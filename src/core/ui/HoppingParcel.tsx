import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import Svg, { Ellipse, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { colors } from '@/core/config/theme';

const loop = {
  animationDuration: 900,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const;

/** A hopping cardboard box, the loader of the parcel area. */
export function HoppingParcel() {
  return (
    <View style={styles.box}>
      <Animated.View
        style={{
          ...loop,
          transformOrigin: 'bottom',
          animationName: {
            '0%': { transform: [{ translateY: 0 }, { rotate: '0deg' }, { scaleX: 1 }, { scaleY: 1 }] },
            '15%': { transform: [{ translateY: 0 }, { rotate: '0deg' }, { scaleX: 1.06 }, { scaleY: 0.9 }] },
            '50%': {
              transform: [{ translateY: -26 }, { rotate: '-4deg' }, { scaleX: 0.98 }, { scaleY: 1.04 }],
            },
            '82%': { transform: [{ translateY: 0 }, { rotate: '0deg' }, { scaleX: 1.05 }, { scaleY: 0.93 }] },
            '100%': { transform: [{ translateY: 0 }, { rotate: '0deg' }, { scaleX: 1 }, { scaleY: 1 }] },
          },
        }}
      >
        <Svg width={88} height={80} viewBox="0 0 88 80">
          <LinearGradient id="parcelFront" x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor="#F2B678" />
            <Stop offset="1" stopColor="#DE9450" />
          </LinearGradient>
          <Rect x={6} y={20} width={76} height={58} rx={9} fill="url(#parcelFront)" />
          <Path d="M14 4h60l9 17a5 5 0 0 1-4 7H9a5 5 0 0 1-4-7z" fill="#F8CB97" />
          <Path d="M37 4h14l3 24H34z" fill={colors.primary} />
          <Rect x={34} y={28} width={20} height={14} rx={3} fill={colors.primaryDark} />
          <Rect x={56} y={58} width={18} height={12} rx={3} fill={colors.surface} />
        </Svg>
      </Animated.View>
      <Animated.View
        style={{
          ...loop,
          animationName: {
            '0%': { opacity: 0.2, transform: [{ scale: 1 }] },
            '15%': { opacity: 0.22, transform: [{ scale: 1.05 }] },
            '50%': { opacity: 0.08, transform: [{ scale: 0.7 }] },
            '82%': { opacity: 0.22, transform: [{ scale: 1.05 }] },
            '100%': { opacity: 0.2, transform: [{ scale: 1 }] },
          },
        }}
      >
        <Svg width={88} height={10} viewBox="0 0 88 10">
          <Ellipse cx={44} cy={5} rx={40} ry={5} fill={colors.black} />
        </Svg>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingTop: 26 },
});
