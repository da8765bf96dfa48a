import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Stands last in what ends at the bottom of the screen: there the system's bar would cover something else. */
export function BottomInset() {
  const { bottom } = useSafeAreaInsets();
  return bottom > 0 && <View style={{ height: bottom }} />;
}
