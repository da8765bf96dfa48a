/*
 * Gives the toast library one `Card` for its three types and places it below the status bar.
 * `looks` supplies the colours by type.
 */
import { StyleSheet } from 'react-native';
import Animated, { FadeOutUp } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Toast, { type ToastConfigParams } from 'react-native-toast-message';
import { borderRadius, colors, fontSizes, fonts, SCREEN_WIDTH } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import type { ToastType } from '@/core/utils/showToast';

/** The toast host with the app's cards. */
export function CustomToast() {
  // With a top inset of 47, toasts start at 63.
  const { top } = useSafeAreaInsets();
  return <Toast config={cards} topOffset={16 + top} />;
}

/**
 * The `Record` type makes the compiler ask for colours when a `ToastType` is added. `cards` has no
 * such check and needs its entry by hand.
 */
const looks: Record<ToastType, { card: string; bar: string }> = {
  success: { card: colors.green, bar: colors.success },
  error: { card: colors.surfaceDark, bar: colors.danger },
  info: { card: colors.blue, bar: colors.info },
};

const cards = { success: Card, error: Card, info: Card };

/** The host keeps the last toast for good, so a card leaves by itself. */
function Card({ isVisible, type, text1, text2 }: ToastConfigParams<unknown>) {
  // Returning null unmounts the animated view while `Card` itself stays mounted, and this is what
  // starts the `exiting` animation.
  if (!isVisible) return null;
  // The cast holds as long as `cards` and `looks` have the same keys. For another type there would
  // be nothing to destructure, and this would throw.
  const { card, bar } = looks[type as ToastType];
  return (
    <Animated.View
      role="alert"
      exiting={FadeOutUp}
      style={[styles.card, { backgroundColor: card, borderLeftColor: bar }]}
    >
      <CustomText style={styles.heading}>{text1}</CustomText>
      {text2 ? <CustomText style={styles.text}>{text2}</CustomText> : null}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: SCREEN_WIDTH * 0.9,
    padding: 16,
    borderLeftWidth: 4,
    borderRadius: borderRadius.md,
    boxShadow: '0 4px 16px rgba(0,0,0,0.1)',
  },
  heading: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  text: { marginTop: 4, color: colors.textMuted, fontFamily: fonts.regular, fontSize: fontSizes.sm },
});
