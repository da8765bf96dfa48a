import type { ReactNode } from 'react';
import { KeyboardAvoidingView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { platformVariant } from '@/core/config/platformVariant';
import { colors } from '@/core/config/theme';

type Props = {
  children?: ReactNode;
  /**
   * Makes room for the keyboard: the app draws behind it, so no window shrinks by itself. On "android" alone where a
   * `ScreenScroll` holds the fields.
   */
  enableKeyboardAvoiding?: boolean | 'android';
  includeTopSafeArea?: boolean;
  /** On Android, starts the content below the status bar's height. */
  applySafeMargin?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The frame of a whole screen. */
export function Container({
  children,
  enableKeyboardAvoiding = false,
  includeTopSafeArea = true,
  applySafeMargin = false,
  style,
}: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <KeyboardAvoidingView
      enabled={enableKeyboardAvoiding === true || enableKeyboardAvoiding === platformVariant}
      behavior="padding"
      style={[styles.fill, includeTopSafeArea && { paddingTop: top }, style]}
    >
      <View style={[styles.fill, applySafeMargin && platformVariant === 'android' && { marginTop: top }]}>
        {children}
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, backgroundColor: colors.background },
});
