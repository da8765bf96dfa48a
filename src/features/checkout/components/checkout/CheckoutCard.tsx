import { type ReactNode, useEffect } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withSpring } from 'react-native-reanimated';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';

type Props = {
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Shown at the right of the title. */
  aside?: ReactNode;
  /** Position on the screen, from 0. The cards appear one after another. */
  place: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const SPRING = { stiffness: 266, damping: 25, mass: 1 };
const STEP_MS = 80;
const RISE = 20;

/** A titled card of the checkout. */
export function CheckoutCard({ title, titleStyle, aside, place, style, children }: Props) {
  const arrival = useSharedValue(0);
  const arriving = useAnimatedStyle(() => ({
    opacity: arrival.get(),
    transform: [{ translateY: RISE * (1 - arrival.get()) }],
  }));
  useEffect(() => {
    arrival.set(withDelay(place * STEP_MS, withSpring(1, SPRING)));
  }, [arrival, place]);

  return (
    <Animated.View style={[styles.card, style, arriving]}>
      <View style={styles.heading}>
        <CustomText role="heading" style={[styles.title, titleStyle]}>
          {title}
        </CustomText>
        {aside}
      </View>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    padding: 16,
    gap: 14,
    backgroundColor: colors.white,
    borderRadius: borderRadius['2xl'],
    boxShadow: `0 2px 10px ${colors.black}0D`,
  },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: {
    flexShrink: 1,
    color: colors.textMuted,
    fontFamily: fonts.bold,
    fontSize: fontSizes.sm,
    letterSpacing: 0.6,
    textTransform: 'uppercase',
  },
});
