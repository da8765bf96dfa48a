import { StyleSheet, View } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { borderRadius, colors, fontSizes, fonts, spacing } from '@/core/config/theme';
import { CustomText } from './CustomText';
import { Press } from './Press';
import { useSnackbar } from './SnackbarProvider';

/** Draws the snackbar of `useSnackbar`. */
export function GlobalSnackbar() {
  const { visible, children, action, wrapperStyle } = useSnackbar().snackbarProps;
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.wrapper, { bottom: spacing.sm + bottom }, wrapperStyle]}>
      <View aria-live="polite" style={styles.spoken}>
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
    </View>
  );
}

const styles = StyleSheet.create({
  wrapper: {
    position: 'absolute',
    right: spacing.sm,
    left: spacing.sm,
    pointerEvents: 'box-none',
  },
  // See `CustomToast`.
  spoken: { position: 'static', pointerEvents: 'box-none' },
  snackbar: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingHorizontal: spacing.sm,
    paddingVertical: 12,
    backgroundColor: colors.textMain,
    borderRadius: borderRadius.lg,
    // It may cover a button, which can still be pressed.
    pointerEvents: 'box-none',
  },
  text: {
    pointerEvents: 'none',
    flex: 1,
    color: colors.white,
    fontFamily: fonts.regular,
    fontSize: fontSizes.base,
  },
  action: { color: colors.secondary, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
});
