import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/**
 * The scrolling part of a screen. Its end stays clear of the system's navigation bar, and on iOS it scrolls
 * the focused field above the keyboard.
 */
export function ScreenScroll({ children, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets {...props}>
      {children}
      {bottom > 0 && <View style={{ height: bottom }} />}
    </ScrollView>
  );
}
