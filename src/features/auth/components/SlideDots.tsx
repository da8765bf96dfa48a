import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { borderRadius, colors } from '@/core/config/theme';
import { Press } from '@/core/ui/Press';

type Props = { count: number; current: number; onDotPress: (index: number) => void };

/** The dots below the slides: one for each, to be pressed too. */
export function SlideDots({ count, current, onDotPress }: Props) {
  return (
    <View style={styles.row}>
      {Array.from({ length: count }, (_, index) => (
        <Press
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place in the row
          key={index}
          aria-label={`Slide ${index + 1}`}
          aria-selected={index === current}
          hitSlop={8}
          onPress={() => onDotPress(index)}
        >
          <Animated.View
            style={[
              styles.dot,
              index === current && styles.current,
              { transitionProperty: ['width', 'backgroundColor'], transitionDuration: 200 },
            ]}
          />
        </Press>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  dot: {
    width: 12,
    height: 12,
    backgroundColor: colors.primaryLight,
    borderRadius: borderRadius.full,
  },
  current: { width: 32, backgroundColor: colors.primary },
});
