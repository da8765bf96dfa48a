/*
 * Draws the large storage banner of the Brunei home: a picture, a dark veil, a badge, a title and
 * a pulsing "Get started" pill. The whole banner is one press area, so the pill has no handler of
 * its own. The pulse is a CSS-style animation of Reanimated, which runs as long as the ring is
 * mounted, and the ring is mounted only while the context says the screen is in front.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useContext } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type CSSStyle, cubicBezier } from 'react-native-reanimated';
import storageTile from '@/assets/visuals/storageTile.webp';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { IsInFront } from '@/core/platform/IsInFront';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';

export function RuvoTandleHero({ onPress }: { onPress: () => void }) {
  // Home stays open below all other screens, and an animation costs battery even out of sight.
  const isInFront = useContext(IsInFront);
  // The veil is darkest in the middle, behind the title: the suffixes `1A` and `73` are alphas of
  // 26 and 115 out of 255, about 10% and 45%. They need a six-digit hex black. The ring comes
  // before label and arrow, so it is painted beneath them. Leaving the screen removes it, and
  // coming back starts the pulse from the beginning.
  return (
    <Press onPress={onPress} style={styles.hero}>
      <Picture source={storageTile} priority="high" style={StyleSheet.absoluteFill} />
      <LinearGradient
        colors={[`${colors.black}1A`, `${colors.black}73`, `${colors.black}1A`]}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.badge}>
        <Icon name="storefront-outline" size={14} color={colors.primary} />
        <CustomText style={styles.badgeText}>AVAILABLE NOW</CustomText>
      </View>
      <CustomText style={styles.title}>RUVO TANDLE</CustomText>
      <View style={styles.pill}>
        {isInFront && <Animated.View style={[styles.ring, pulse]} />}
        <CustomText style={styles.label}>Get started</CustomText>
        <Icon name="arrow-right" size={18} color={colors.primary} />
      </View>
    </Press>
  );
}

/** A ring that grows out of the button and fades. */
const pulse: CSSStyle<ViewStyle> = {
  animationName: {
    from: { opacity: 0.35, transform: [{ scale: 1 }] },
    to: { opacity: 0, transform: [{ scale: 1.18 }] },
  },
  animationDuration: 1100,
  animationIterationCount: 'infinite',
  animationTimingFunction: cubicBezier(1 / 3, 2 / 3, 2 / 3, 1),
};

/**
 * The hero clips its picture to the round corners, but the pill must not clip, or the ring could
 * not grow out of it. At its full scale of 1.18 the ring is 154 * 1.18 = 182 wide and 44 * 1.18 =
 * 52 high, so it reaches about 14 past each side and 4 above and below.
 */
const styles = StyleSheet.create({
  hero: {
    height: 260,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    backgroundColor: colors.warning,
    borderRadius: borderRadius['3xl'],
    overflow: 'hidden',
  },
  badge: {
    position: 'absolute',
    top: 12,
    left: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    paddingVertical: 5,
    backgroundColor: colors.white,
    borderRadius: borderRadius.full,
  },
  badgeText: { color: colors.primaryDark, fontFamily: fonts.bold, fontSize: fontSizes.xs },
  title: { color: colors.white, fontFamily: fonts.bold, fontSize: fontSizes['4xl'], letterSpacing: 1 },
  pill: {
    width: 154,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    backgroundColor: colors.white,
    borderRadius: borderRadius.full,
  },
  ring: {
    ...StyleSheet.absoluteFill,
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: borderRadius.full,
  },
  label: { color: colors.primaryDark, fontFamily: fonts.bold, fontSize: fontSizes.lg },
});
