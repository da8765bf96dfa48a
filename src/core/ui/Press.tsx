import type { ReactNode, Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native';

type Props = Omit<PressableProps, 'style' | 'children'> & {
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  pressedOpacity?: number;
  children?: ReactNode;
};

/**
 * The base of everything that can be pressed. Needs an `aria-label` when there is no text inside. It is read in place of
 * the texts.
 */
export function Press({ style, pressedOpacity = 0.8, role = 'button', disabled = false, ...props }: Props) {
  // In browsers, buttons can't be selected.
  const browserOnly = role === 'button' && { 'aria-pressed': props['aria-selected'] };
  return (
    <Pressable
      role={role}
      {...browserOnly}
      {...props}
      // Never undefined: Android would then leave a button disabled around its text.
      disabled={disabled}
      style={({ pressed }) => [style, pressed && { opacity: pressedOpacity }]}
    />
  );
}
