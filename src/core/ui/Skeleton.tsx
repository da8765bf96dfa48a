import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { borderRadius, colors } from '@/core/config/theme';

/** A grey placeholder for loading content. Give it the content's size. */
export function Skeleton({ style }: { style?: StyleProp<ViewStyle> }) {
  return <View style={[styles.block, style]} />;
}

const styles = StyleSheet.create({
  block: { backgroundColor: colors.skeletonDark, borderRadius: borderRadius.md },
});
