/*
 * Draws one promotional slide: a gradient ground with two faint circles, the texts at the left and
 * a large pale icon at the right. What it shows comes from the banner, while the size is derived
 * once from the screen's width.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts, SCREEN_WIDTH } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { disc } from '@/core/ui/disc';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import type { MarketplaceBanner } from '../types';

/** A promotion. It leads nowhere yet. */
export function BannerSlide({ banner }: { banner: MarketplaceBanner }) {
  // The circles come before the texts, so they are painted behind them.
  const { tag, title, subtitle, gradient, icon } = banner;
  return (
    <Press style={styles.slide}>
      <LinearGradient colors={gradient} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0.4 }} style={styles.ground}>
        <View style={[styles.circle, styles.large]} />
        <View style={[styles.circle, styles.small]} />
        <View style={styles.texts}>
          <CustomText style={styles.tag}>{tag}</CustomText>
          <CustomText style={styles.title}>{title}</CustomText>
          <CustomText numberOfLines={2} style={styles.subtitle}>
            {subtitle}
          </CustomText>
        </View>
        <Icon name={icon} size={92} color={colors.white} style={styles.icon} />
      </LinearGradient>
    </Press>
  );
}

/**
 * Leaves room for the side margins of 16 each, so a slide with its margins is exactly as wide as
 * the screen. On a screen 390 wide, the slide is 358 wide and 163 high.
 */
const WIDTH = SCREEN_WIDTH - 32;

/**
 * The circles reach past the edges through negative offsets, and the ground's overflow cuts them
 * off at its rounded corners. The tag's background appends 33 as the alpha pair, about 20 %
 * opacity, which needs colors.white to be a six-digit hex colour.
 */
const styles = StyleSheet.create({
  slide: { width: WIDTH, height: Math.round(WIDTH / 2.2), marginHorizontal: 16 },
  ground: {
    flex: 1,
    padding: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    overflow: 'hidden',
    borderRadius: borderRadius['2xl'],
  },
  circle: { position: 'absolute', opacity: 0.09 },
  large: { ...disc(210, colors.white), top: -70, right: -40 },
  small: { ...disc(110, colors.white), bottom: -50, left: 120 },
  texts: { flexShrink: 1, alignItems: 'flex-start', gap: 6 },
  tag: {
    paddingHorizontal: 10,
    paddingVertical: 3,
    overflow: 'hidden',
    color: colors.white,
    backgroundColor: `${colors.white}33`,
    fontFamily: fonts.bold,
    fontSize: 10,
    letterSpacing: 0.8,
    borderRadius: borderRadius.full,
  },
  title: { color: colors.white, fontFamily: fonts.bold, fontSize: fontSizes['3xl'] },
  subtitle: { color: colors.white, fontSize: fontSizes.sm },
  icon: { opacity: 0.28 },
});
