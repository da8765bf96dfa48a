/*
 * Draws the snackbar of `useSnackbar` above the bottom inset and dismisses it when its time is up.
 * The provider holds the state; this component only runs the timer and calls `onDismiss`.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { borderRadius, colors, fontSizes, fonts, spacing } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Press } from '@/core/ui/Press';
import { useSnackbar } from '@/core/ui/SnackbarProvider';

export function GlobalSnackbar() {
  const { snackbarProps } = useSnackbar();
  const { visible, children, action, wrapperStyle } = snackbarProps;
  const { bottom } = useSafeAreaInsets();

  // Each snackbar is a record of its own, so a second one starts its own full time.
  useEffect(() => {
    if (!snackbarProps.visible) return;
    // If a snackbar of 4000 ms is replaced after 3000, the cleanup clears the first timer and the
    // new one runs in full. Without it, the old timer would still fire and call the old record's
    // `onDismiss`.
    const timer = setTimeout(() => snackbarProps.onDismiss?.(), snackbarProps.duration);
    return () => clearTimeout(timer);
  }, [snackbarProps]);

  // The wrapper stays mounted while nothing is shown: screen readers announce text that is added
  // to an existing live region. `wrapperStyle` comes last, so it can override the bottom offset.
  return (
    <View style={[styles.wrapper, { bottom: spacing.sm + bottom }, wrapperStyle]} aria-live="polite">
      {visible && (
        <Animated.View entering={FadeInDown} exiting={FadeOutDown} style={styles.snackbar}>
          <CustomText style={styles.text}>{children}</CustomText>
          {action && (
            <Press hitSlop={12} onPress={action.onPress}>
              <CustomText style={styles.action}>{action.label}</CustomText>
            </Press>
          )}
        </Animated.View>
      )}
    </View>
  );
}

/**
 * With `box-none` the wrapper lets touches through to the screen below, while the snackbar and its
 * action still receive theirs.
 */
const styles = StyleSheet.create({
  wrapper: {
    position: 'absolute',
    right: spacing.sm,
    left: spacing.sm,
    pointerEvents: 'box-none',
  },
  snackbar: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingHorizontal: spacing.sm,
    paddingVertical: 12,
    backgroundColor: colors.textMain,
    borderRadius: borderRadius.lg,
  },
  text: { flex: 1, color: colors.white, fontFamily: fonts.regular, fontSize: fontSizes.base },
  action: { color: colors.secondary, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
});
