import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

type Props = {
  children: ReactNode;
  /** Lowest opacity. */
  low?: number;
  /** Duration of one direction. */
  ms?: number;
  style?: StyleProp<ViewStyle>;
};

/** Makes the skeletons inside it pulse together. */
export function Pulse({ children, low = 0.7, ms = 700, style }: Props) {
  return (
    <Animated.View
      style={[
        style,
        {
          animationName: { from: { opacity: 1 }, to: { opacity: low } },
          animationDuration: ms,
          animationDirection: 'alternate',
          animationIterationCount: 'infinite',
          animationTimingFunction: 'ease-in-out',
        },
      ]}
    >
      {children}
    </Animated.View>
  );
}
