import { ScrollView, type ScrollViewProps, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/**
 * The part of a screen that scrolls, down to the window's end. Its last lines come to lie above the system's own bar,
 * and on iOS it moves the field in use above the keyboard.
 */
export function ScreenScroll({ children, ...props }: ScrollViewProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets {...props}>
      {children}
      {bottom > 0 && <View style={{ height: bottom }} />}
    </ScrollView>
  );
}
