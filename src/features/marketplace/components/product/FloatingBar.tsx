/*
 * Lays back, wishlist and share buttons over a product's picture and fades in a title bar as the
 * page scrolls. The parent owns `scrollY`; the bar reads it in an animated style, so scrolling
 * changes the opacity without rendering the component again. The bar comes before the buttons in
 * the tree, which keeps them drawn above it.
 */
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { toggleWishlist } from '@/core/store/marketplaceSlice';
import { useAppDispatch } from '@/core/store/store';
import { CustomText } from '@/core/ui/CustomText';
import { disc } from '@/core/ui/disc';
import { Icon, type IconName } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { useAppNavigation } from '@/core/utils/routes';
import type { MarketplaceProduct } from '../../types';
import { useIsWished } from '../../useIsWished';

type Props = { product: MarketplaceProduct; scrollY: SharedValue<number> };

/** Buttons over the picture. Once it has scrolled away, a bar with the title appears behind them. */
export function FloatingBar({ product, scrollY }: Props) {
  const { top } = useSafeAreaInsets();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  // Uses the same id that a press on the heart passes to `toggleWishlist`, so icon, colour and
  // label describe the product being toggled.
  const isWished = useIsWished(product.id);
  // Opacity is 0 up to an offset of 220, 0.5 at 240 and 1 from 260. Without the clamp it would go
  // on past these ends, reaching 2 at 300.
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.get(), [220, 260], [0, 1], Extrapolation.CLAMP),
  }));

  // The white bar is padded by the top inset and so covers the status bar area, while the button
  // row starts at that inset; title and buttons therefore share one line.
  return (
    <>
      <Animated.View style={[styles.titleBar, { paddingTop: top }, fade]}>
        <CustomText numberOfLines={1} style={styles.title}>
          {product.title}
        </CustomText>
      </Animated.View>
      <View style={[styles.buttons, { top }]}>
        <RoundButton icon="arrow-left" label="Back" onPress={navigation.goBack} />
        <View style={styles.right}>
          <RoundButton
            icon={isWished ? 'heart' : 'heart-outline'}
            color={isWished ? colors.heart : colors.textMain}
            label={isWished ? 'Remove from wishlist' : 'Add to wishlist'}
            onPress={() => dispatch(toggleWishlist(product.id))}
          />
          <RoundButton icon="share-variant-outline" label="Share" />
        </View>
      </View>
    </>
  );
}

type ButtonProps = { icon: IconName; label: string; color?: string; onPress?: () => void };

/**
 * The button has no text, so `label` is what a screen reader announces. A hit slop of 4 widens the
 * 38-point disc to 46, and two neighbours 8 apart meet without overlapping.
 */
function RoundButton({ icon, label, color = colors.textMain, onPress }: ButtonProps) {
  return (
    <Press aria-label={label} hitSlop={4} onPress={onPress} style={styles.button}>
      <Icon name={icon} size={20} color={color} />
    </Press>
  );
}

/**
 * Shared by the title and the button row; if they differed, the two would no longer line up.
 */
const BAR = 52;

/**
 * The bar stays mounted at opacity 0, so `none` lets touches through it, and `box-none` does so
 * between the buttons. The two right-hand buttons end 96 points from the edge (12 + 38 + 8 + 38),
 * which the side padding of 108 clears. `D9` is appended as hex alpha, about 85%, so
 * `colors.white` must be a six-digit hex colour.
 */
const styles = StyleSheet.create({
  titleBar: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    paddingHorizontal: 108,
    backgroundColor: colors.white,
    borderBottomWidth: 1,
    borderColor: colors.surfaceDark,
    pointerEvents: 'none',
  },
  title: {
    height: BAR,
    lineHeight: BAR,
    color: colors.textMain,
    fontFamily: fonts.semiBold,
    fontSize: fontSizes.base,
    textAlign: 'center',
  },
  buttons: {
    position: 'absolute',
    right: 0,
    left: 0,
    height: BAR,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  right: { flexDirection: 'row', gap: 8 },
  button: disc(38, `${colors.white}D9`),
});
