/*
 * Draws a header that shrinks as the list under it scrolls, driven by one shared scroll offset.
 * The list writes that offset and three animated styles read it: the height of the header, the
 * fading search row and the search button that takes its place. They change without a React
 * render. The sizes below feed both the layout and the animation, so the two stay in step.
 */
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { platformVariant } from '@/core/config/platformVariant';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useAppSelector } from '@/core/store/store';
import { CountBadge, withCount } from '@/core/ui/CountBadge';
import { CustomText } from '@/core/ui/CustomText';
import { Icon, type IconName } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { useAppNavigation } from '@/core/utils/routes';
import { useOpenTab } from '../useOpenTab';

/**
 * Height of the row that stays in view. With the safe area's top inset it makes up the collapsed
 * header.
 */
export const TITLE_ROW_H = 44;
/**
 * These three add up to 46 + 8 + 6 = 60, the distance over which the header collapses. Changing
 * one changes the animation with it.
 */
const SEARCH_ROW_H = 46;
const SEARCH_MARGIN = 8;
const BOTTOM_PAD = 6;
/** What the header loses while the list below it scrolls by as much. */
export const HEADER_EXPANDED_EXTRA = SEARCH_ROW_H + SEARCH_MARGIN + BOTTOM_PAD;

type Props = {
  /** How far the list under the header has scrolled. */
  scrollY: SharedValue<number>;
  title?: string;
  subtitle?: string;
  /**
   * Without it the header has no back button.
   */
  onBackPress?: () => void;
};

/** Lies over a list of products. While the list scrolls, the search field gives way to a search button. */
export function MarketplaceHeader({
  scrollY,
  title = 'Marketplace',
  subtitle = 'Discover great deals',
  onBackPress,
}: Props) {
  const { top } = useSafeAreaInsets();
  const navigation = useAppNavigation();
  const openTab = useOpenTab();
  const wishlistCount = useAppSelector(({ marketplace }) => marketplace.wishlistIds.length);
  // The title row starts below the status bar, so the inset counts in both states. With an inset
  // of 47 the header goes from 47 + 44 + 60 = 151 down to 91.
  const collapsed = top + TITLE_ROW_H;

  const height = useAnimatedStyle(() => ({
    height: between(scrollY, [0, HEADER_EXPANDED_EXTRA], [collapsed + HEADER_EXPANDED_EXTRA, collapsed]),
  }));
  // The row moves up by the full 60 but is gone after the first 30. It has to fade sooner than it
  // moves, because the title row it slides under has no background to hide it.
  const searchRow = useAnimatedStyle(() => ({
    opacity: between(scrollY, [0, HEADER_EXPANDED_EXTRA / 2], [1, 0]),
    transform: [{ translateY: between(scrollY, [0, HEADER_EXPANDED_EXTRA], [0, -HEADER_EXPANDED_EXTRA]) }],
  }));
  // Comes in late, from an offset of 24 to 60, so that it mostly follows the fading of the search
  // row. At 42, halfway, its opacity is 0.5 and its scale 0.85. Neither changes the layout, so the
  // title keeps its width throughout.
  const searchButton = useAnimatedStyle(() => {
    const range = [HEADER_EXPANDED_EXTRA * 0.4, HEADER_EXPANDED_EXTRA];
    return {
      opacity: between(scrollY, range, [0, 1]),
      transform: [{ scale: between(scrollY, range, [0.7, 1]) }],
    };
  });

  return (
    <Animated.View style={[styles.header, height]}>
      <View style={[styles.titleRow, { marginTop: top }]}>
        {onBackPress && <IconButton name="chevron-left" label="Back" onPress={onBackPress} />}
        <View style={styles.titles}>
          <CustomText role="heading" numberOfLines={1} style={styles.title}>
            {title}
          </CustomText>
          {subtitle !== '' && (
            <CustomText numberOfLines={1} style={styles.subtitle}>
              {subtitle}
            </CustomText>
          )}
        </View>
        <Animated.View style={searchButton}>
          <IconButton name="magnify" label="Search" onPress={() => openTab('MarketplaceSearch')} />
        </Animated.View>
        <IconButton
          name="heart-outline"
          label="Wishlist"
          count={wishlistCount}
          onPress={() => navigation.navigate('MarketplaceWishlist')}
        />
        <IconButton name="cart-outline" label="Cart" onPress={() => openTab('MarketplaceCart')} />
      </View>
      <Animated.View style={[styles.searchRow, searchRow]}>
        <Press onPress={() => openTab('MarketplaceSearch')} style={styles.searchField}>
          <Icon name="magnify" size={20} color={colors.textMuted} />
          <CustomText style={styles.placeholder}>Search products, brands...</CustomText>
          <View style={styles.divider} />
          <Icon name="tune-variant" size={18} color={colors.primary} />
        </Press>
      </Animated.View>
    </Animated.View>
  );
}

/**
 * Runs on the UI thread inside the animated styles, which is why it needs the `worklet` directive.
 * Reading the offset in here still ties the calling style to it.
 */
function between(offset: SharedValue<number>, range: number[], output: number[]): number {
  'worklet';
  // Clamping holds the ends: a bounce to -50 gives the first output and a scroll to 900 the last.
  // Without it the header would grow or shrink past its two heights.
  return interpolate(offset.get(), range, output, Extrapolation.CLAMP);
}

type ButtonProps = { name: IconName; label: string; count?: number; onPress: () => void };

/**
 * The spoken label and the badge get the same count, so they cannot disagree. Buttons without a
 * count pass 0.
 */
function IconButton({ name, label, count = 0, onPress }: ButtonProps) {
  return (
    <Press aria-label={withCount(label, count)} onPress={onPress} style={styles.button}>
      <View>
        <Icon name={name} size={22} color={colors.textMain} />
        <CountBadge count={count} />
      </View>
    </Press>
  );
}

/**
 * `overflow: 'hidden'` cuts off the search row as the header's height shrinks. Being absolute, the
 * header takes no room, so the list needs top padding for it.
 */
const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    overflow: 'hidden',
    backgroundColor: colors.white,
    borderBottomWidth: 1,
    borderColor: colors.surfaceDark,
  },
  /** Above the search row, which slides up behind it. */
  titleRow: {
    zIndex: 1,
    height: TITLE_ROW_H,
    paddingTop: platformVariant === 'android' ? 2 : 0,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
  },
  titles: { flex: 1, paddingLeft: 4 },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.xl },
  subtitle: { color: colors.textMuted, fontSize: fontSizes.xs },
  button: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  searchRow: { marginTop: SEARCH_MARGIN, paddingHorizontal: 16 },
  searchField: {
    height: SEARCH_ROW_H,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    backgroundColor: colors.surface,
    borderWidth: 1,
    borderColor: colors.surfaceDark,
    borderRadius: borderRadius.full,
  },
  placeholder: { flex: 1, color: colors.textMuted, fontSize: fontSizes.base },
  divider: { width: 1, height: 20, backgroundColor: colors.surfaceDark },
});
