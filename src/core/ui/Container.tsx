import type { ReactNode } from 'react';
import { KeyboardAvoidingView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { platformVariant } from '@/core/config/platformVariant';
import { colors } from '@/core/config/theme';
import { useKeyboardTop } from './useKeyboardTop';

type Props = {
  children?: ReactNode;
  /**
   * Makes room for the keyboard, which the window does not do by itself. Use "android" around a `WebPage`, because
   * web pages on iOS make the room themselves.
   */
  enableKeyboardAvoiding?: boolean | 'android';
  includeTopSafeArea?: boolean;
  /** On Android, adds a margin of the status bar's height at the top. */
  applySafeMargin?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The outermost component of every screen. */
export function Container({
  children,
  enableKeyboardAvoiding = false,
  includeTopSafeArea = true,
  applySafeMargin = false,
  style,
}: Props) {
  const insets = useSafeAreaInsets();
  const { top } = insets;
  const makesRoom = enableKeyboardAvoiding === true || enableKeyboardAvoiding === platformVariant;
  const isAboveKeyboard = useKeyboardTop() !== null && makesRoom;
  return (
    <KeyboardAvoidingView
      enabled={makesRoom}
      behavior="padding"
      style={[styles.fill, includeTopSafeArea && { paddingTop: top }, style]}
    >
      <View style={[styles.fill, applySafeMargin && platformVariant === 'android' && { marginTop: top }]}>
        {/* The keyboard covers the system's bar, so nothing has to stay clear of it. */}
        <SafeAreaInsetsContext value={isAboveKeyboard ? { ...insets, bottom: 0 } : insets}>
          {children}
        </SafeAreaInsetsContext>
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, backgroundColor: colors.background },
});
