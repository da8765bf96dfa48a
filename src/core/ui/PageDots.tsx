import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/config/theme';

/** Which of the pictures is in view. Lies over their lower edge, so put it into the same parent. */
export function PageDots({ count, current }: { count: number; current: number }) {
  if (count < 2) return null;
  return (
    <View style={styles.row}>
      {Array.from({ length: count }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place in the row
        <View key={index} style={[styles.dot, index === current && styles.current]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    bottom: 10,
    alignSelf: 'center',
    flexDirection: 'row',
    gap: 6,
    pointerEvents: 'none',
  },
  dot: {
    width: 8,
    height: 8,
    backgroundColor: `${colors.white}4D`,
    borderRadius: 4,
    // Otherwise the dots can't be seen on light pictures.
    boxShadow: `0 0 3px ${colors.black}80`,
  },
  current: { backgroundColor: colors.white },
});
