import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/core/config/theme';

/** The warm gradient at the top of the sign-in screens. It starts behind the status bar. */
export function Glow() {
  const { top } = useSafeAreaInsets();
  return (
    <LinearGradient
      colors={[colors.primaryLight, colors.background]}
      style={[styles.area, { top: -top, height: 260 + top }]}
    />
  );
}

const styles = StyleSheet.create({ area: { position: 'absolute', right: 0, left: 0 } });
