import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withSpring, withTiming } from 'react-native-reanimated';
import { colors } from '@/core/config/theme';
import { Press } from '@/core/ui/Press';

const sizes = {
  small: { width: 44, height: 24, thumb: 16 },
  medium: { width: 56, height: 32, thumb: 24 },
  large: { width: 68, height: 40, thumb: 32 },
};

type Props = {
  label: string;
  value: boolean;
  onToggle: (value: boolean) => void;
  size?: keyof typeof sizes;
};

export function CustomSwitch({ label, value, onToggle, size = 'medium' }: Props) {
  const { width, height, thumb } = sizes[size];
  const end = value ? width - thumb - 2 * GAP : 0;

  const track = useAnimatedStyle(() => ({
    backgroundColor: withTiming(value ? colors.primary : colors.white, { duration: 200 }),
    borderColor: withTiming(value ? colors.primary : colors.switchTrack, { duration: 200 }),
  }));
  const position = useAnimatedStyle(() => ({
    transform: [{ translateX: withSpring(end, { damping: 15, stiffness: 150, mass: 1 }) }],
  }));

  return (
    <Press
      role="switch"
      aria-label={label}
      aria-checked={value}
      hitSlop={12}
      onPress={() => onToggle(!value)}
    >
      <Animated.View style={[styles.track, { width, height, borderRadius: height / 2 }, track]}>
        <Animated.View
          style={[
            { width: thumb, height: thumb, borderRadius: thumb / 2 },
            { backgroundColor: value ? colors.white : colors.barIcon },
            position,
          ]}
        />
      </Animated.View>
    </Press>
  );
}

const BORDER = 2;
const GAP = 4;

const styles = StyleSheet.create({
  track: { justifyContent: 'center', paddingHorizontal: GAP - BORDER, borderWidth: BORDER },
});
