import { StyleSheet, View } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { borderRadius, colors, fontSizes, fonts, spacing } from '@/core/config/theme';
import { onlyNewTextsAreSaid } from '@/core/platform/onlyNewTextsAreSaid';
import { useWindowHeight } from '@/core/platform/useWindowHeight';
import { CustomText } from './CustomText';
import { Press } from './Press';
import { useSnackbar } from './SnackbarProvider';
import { useKeyboardTop } from './useKeyboardTop';

/** Draws the snackbar of `useSnackbar`. */
export function GlobalSnackbar() {
  const { visible, children, action, wrapperStyle } = useSnackbar().snackbarProps;
  const { bottom } = useSafeAreaInsets();
  const height = useWindowHeight();
  const keyboardTop = useKeyboardTop();
  const covered = keyboardTop === null ? bottom : height - keyboardTop;
  return (
    <View style={[styles.wrapper, { bottom: spacing.sm + covered }, wrapperStyle]}>
      <View
        aria-live={visible || onlyNewTextsAreSaid ? 'polite' : 'off'}
        collapsable={false}
        style={styles.spoken}
      >
        {visible && (
          <Animated.View entering={FadeInDown} exiting={FadeOutDown} style={styles.snackbar}>
            <View style={styles.message}>
              <CustomText style={styles.text}>{children}</CustomText>
            </View>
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
    pointerEvents: 'box-none',
  },
  // It may cover a button, which can still be pressed. On Android, a text itself always takes the touches.
  message: { flex: 1, pointerEvents: 'none' },
  text: { color: colors.white, fontFamily: fonts.regular, fontSize: fontSizes.base },
  action: { color: colors.secondary, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
});
