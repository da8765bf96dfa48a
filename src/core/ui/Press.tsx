import type { ReactNode, Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native';

type Props = Omit<PressableProps, 'style' | 'children'> & {
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  pressedOpacity?: number;
  children?: ReactNode;
};

/** The base of everything that can be pressed. Needs an `aria-label` when there is no text inside. */
export function Press({ style, pressedOpacity = 0.8, ...props }: Props) {
  return (
    <Pressable
      role="button"
      {...props}
      style={({ pressed }) => [style, pressed && { opacity: pressedOpacity }]}
    />
  );
}
