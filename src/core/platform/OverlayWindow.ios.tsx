import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { FullWindowOverlay } from 'react-native-screens';
import type { OverlayWindowProps } from './types';

/**
 * iOS refuses a modal while another one is shown or still closing, which would lose the notice after a loader.
 * Overlays are therefore layers of the window.
 */
export function OverlayWindow({ label, fades, onBack, children }: OverlayWindowProps) {
  return (
    <FullWindowOverlay>
      <Animated.View
        aria-label={label}
        onAccessibilityEscape={onBack}
        entering={fades ? FadeIn : undefined}
        exiting={fades ? FadeOut : undefined}
        style={StyleSheet.absoluteFill}
      >
        {children}
      </Animated.View>
    </FullWindowOverlay>
  );
}
