import { StyleSheet, View } from 'react-native';
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { borderRadius, colors, fontSizes, fonts, SCREEN_WIDTH } from '@/core/config/theme';
import { onlyNewTextsAreSaid } from '@/core/platform/onlyNewTextsAreSaid';
import { useShared } from '@/core/platform/Shared';
import { currentToast, hideToast, type ToastMessage, type ToastType } from '@/core/utils/showToast';
import { CustomText } from './CustomText';

/** Draws the toast of `showToast`. */
export function CustomToast() {
  const { top } = useSafeAreaInsets();
  const toast = useShared(currentToast);
  return (
    <View style={[styles.area, { top: 16 + top }]}>
      <View
        // Android would say it again while it leaves. Browsers only say what is added to a live view.
        aria-live={toast || onlyNewTextsAreSaid ? 'assertive' : 'off'}
        collapsable={false}
        style={styles.spoken}
      >
        {toast && <Card {...toast} key={toast.key} />}
      </View>
    </View>
  );
}

const looks: Record<ToastType, { card: string; bar: string }> = {
  success: { card: colors.green, bar: colors.success },
  error: { card: colors.surfaceDark, bar: colors.danger },
  info: { card: colors.blue, bar: colors.info },
};

/** A tap or swipe closes it. */
function Card({ type, text1, text2 }: ToastMessage) {
  const { card, bar } = looks[type];
  return (
    <Animated.View
      entering={FadeInUp}
      exiting={FadeOutUp}
      onStartShouldSetResponder={() => true}
      onResponderRelease={hideToast}
      style={[styles.card, { backgroundColor: card, borderLeftColor: bar }]}
    >
      <CustomText style={styles.heading}>{text1}</CustomText>
      {text2 ? <CustomText style={styles.text}>{text2}</CustomText> : null}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  area: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'box-none' },
  // Must not be positioned, or browsers read the toast out again while it leaves. Without `collapsable={false}`,
  // Android would leave this view out, and say nothing.
  spoken: { position: 'static', pointerEvents: 'box-none' },
  card: {
    width: SCREEN_WIDTH * 0.9,
    padding: 16,
    borderLeftWidth: 4,
    borderRadius: borderRadius.md,
    boxShadow: `0 4px 16px ${colors.black}1A`,
  },
  heading: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  text: { marginTop: 4, color: colors.textMuted, fontFamily: fonts.regular, fontSize: fontSizes.sm },
});
