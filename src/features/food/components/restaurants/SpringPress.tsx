import type { ComponentProps, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { Press } from '@/core/ui/Press';

type Props = Omit<ComponentProps<typeof Press>, 'style'> & {
  style?: StyleProp<ViewStyle>;
  /** Drawn on the card, with its own taps. */
  overlay?: ReactNode;
};

const SPRING = { stiffness: 1171, damping: 61, mass: 1 };

/** A card that shrinks while it is pressed and springs back. */
export function SpringPress({ style, overlay, ...props }: Props) {
  const scale = useSharedValue(1);
  const scaled = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  return (
    <Animated.View style={[style, scaled]}>
      <Press
        {...props}
        pressedOpacity={1}
        onPressIn={() => scale.set(withSpring(0.95, SPRING))}
        onPressOut={() => scale.set(withSpring(1, SPRING))}
      />
      {overlay}
    </Animated.View>
  );
}
