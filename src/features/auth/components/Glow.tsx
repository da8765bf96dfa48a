import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { colors } from '@/core/config/theme';

/** The warm light behind the top of these screens, as on the onboarding slides. */
export function Glow() {
  return <LinearGradient colors={[colors.primaryLight, colors.background]} style={styles.area} />;
}

const styles = StyleSheet.create({ area: { position: 'absolute', top: 0, right: 0, left: 0, height: 260 } });
