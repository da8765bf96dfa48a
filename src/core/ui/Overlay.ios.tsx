import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { FullWindowOverlay } from 'react-native-screens';
import type { OverlayProps } from './OverlayProps';

/**
 * iOS refuses a modal while another one is shown or still closing, which would lose the notice after a loader.
 * Overlays are therefore layers of the window.
 */
export function Overlay({ visible, label, onRequestClose, animationType = 'fade', children }: OverlayProps) {
  if (!visible) return null;
  const fades = animationType === 'fade';
  return (
    <FullWindowOverlay>
      <Animated.View
        aria-label={label}
        onAccessibilityEscape={onRequestClose}
        entering={fades ? FadeIn : undefined}
        exiting={fades ? FadeOut : undefined}
        style={StyleSheet.absoluteFill}
      >
        {children}
      </Animated.View>
    </FullWindowOverlay>
  );
}
