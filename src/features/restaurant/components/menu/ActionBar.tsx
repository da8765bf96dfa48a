/*
 * Lays a row of buttons over the top of the screen and fades between two looks as the page
 * scrolls. Two animated styles derived from scrollY drive this: one for the background and the
 * title, the other for the round backing of each button. The icons themselves never fade. The
 * heart shows and toggles the state held by useFavourite, while the other buttons navigate or
 * share.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon, type IconName } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { useAppNavigation } from '@/core/utils/routes';
import { shareRestaurant } from '@/core/utils/sharing';
import { useFavourite } from '@/features/food/useFavourite';
import type { RestaurantProfile } from '../../types';

/** Without the safe area above it. */
export const ACTION_BAR_HEIGHT = 52;
/**
 * The button backings fade out from 0 to FADE_START and the bar fades in from there to FADE_END,
 * so the two are never half visible together.
 */
const FADE_START = 150;
const FADE_END = 215;

type Props = {
  restaurantId: number;
  restaurant: RestaurantProfile | null | undefined;
  scrollY: SharedValue<number>;
  /** Whether the bar is opaque from the start, because there is no picture behind it. */
  solid: boolean;
};

/** Buttons over the restaurant's picture. They turn into a bar when the picture scrolls away. */
export function ActionBar({ restaurantId, restaurant, scrollY, solid }: Props) {
  const navigation = useAppNavigation();
  const { top } = useSafeAreaInsets();
  // The restaurant may still be absent, in which case the hook gets the id with both favourite
  // fields undefined.
  const { isFavourite, toggleFavourite } = useFavourite({
    id: restaurantId,
    isFavorite: restaurant?.isFavorite,
    fvrtId: restaurant?.fvrtId,
  });

  // Reanimated runs this as the shared value changes, so scrolling does not re-render the
  // component. At an offset of 182.5 the opacity is 0.5. Clamping keeps it at 0 when the list is
  // pulled below its top and at 1 beyond FADE_END.
  const bar = useAnimatedStyle(() => ({
    opacity: solid ? 1 : interpolate(scrollY.get(), [FADE_START, FADE_END], [0, 1], Extrapolation.CLAMP),
  }));
  // The counterpart for the button backings: 1 at the top, 0.5 at an offset of 75, and 0 from 150
  // on. A solid bar needs no backings, so they stay hidden.
  const pill = useAnimatedStyle(() => ({
    opacity: solid ? 0 : interpolate(scrollY.get(), [0, FADE_START], [1, 0], Extrapolation.CLAMP),
  }));

  // The bar reaches up behind the status bar: with a top inset of 47 it is 99 high, and the
  // padding keeps the buttons in the lower 52. The background comes first so that it is drawn
  // under the buttons. A solid bar has no name in it, but the empty title box stays, because it
  // pushes the other buttons to the right.
  return (
    <Animated.View style={[styles.bar, { height: ACTION_BAR_HEIGHT + top, paddingTop: top }]}>
      <Animated.View style={[styles.ground, bar]} />
      <BarButton label="Back" icon="chevron-left" pill={pill} onPress={navigation.goBack} />
      <Animated.View style={[styles.title, bar]}>
        {!solid && (
          <CustomText numberOfLines={1} style={styles.name}>
            {restaurant?.name}
          </CustomText>
        )}
      </Animated.View>
      <BarButton
        label="Search"
        icon="magnify"
        pill={pill}
        onPress={() => navigation.navigate('Search', { restaurantId })}
      />
      <BarButton
        label="Share"
        icon="share-variant-outline"
        pill={pill}
        onPress={() => shareRestaurant({ restaurantId, name: restaurant?.name ?? '' })}
      />
      <BarButton
        label="Favourite"
        icon={isFavourite ? 'heart' : 'heart-outline'}
        color={isFavourite ? colors.heart : colors.muted}
        pill={pill}
        role="switch"
        aria-checked={isFavourite}
        onPress={toggleFavourite}
      />
    </Animated.View>
  );
}

type ButtonProps = ComponentProps<typeof Press> & {
  label: string;
  icon: IconName;
  color?: string;
  /**
   * The animated style for the backing, created once in ActionBar and shared by all its buttons.
   */
  pill: ComponentProps<typeof Animated.View>['style'];
};

/**
 * The remaining props are spread after the label and hitSlop, so a caller can override those two,
 * but before the style, which is fixed.
 */
function BarButton({ label, icon, color = colors.muted, pill, ...props }: ButtonProps) {
  return (
    <Press aria-label={label} hitSlop={4} {...props} style={styles.button}>
      <Animated.View style={[styles.pill, pill]} />
      <Icon name={icon} size={24} color={color} />
    </Press>
  );
}

/**
 * With a hitSlop of 4 on each side, a button of 40 reacts to touches in an area of 48. The suffix
 * E0 makes the white backing about 88% opaque.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
  },
  ground: {
    ...StyleSheet.absoluteFill,
    backgroundColor: colors.background,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  title: { flex: 1 },
  name: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.xl },
  button: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  pill: { ...StyleSheet.absoluteFill, backgroundColor: `${colors.white}E0`, borderRadius: 20 },
});
