import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { FullWindowOverlay } from 'react-native-screens';
import { closeKeyboard } from './closeKeyboard';
import { useHasSystemScreen } from './systemScreen';
import type { OverlayWindowProps } from './types';

/**
 * iOS refuses a modal while another one is shown or still closing, which would lose the notice after a loader.
 * Overlays are therefore layers of the window, above what the system shows but below the keyboard.
 */
export function OverlayWindow({ label, fades, onBack, children }: OverlayWindowProps) {
  const isHidden = useHasSystemScreen();
  return (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={!isHidden}>
      <KeyboardCloser />
      <View
        // Otherwise the content would move to another native view when it hides, and pages in it load anew.
        collapsable={false}
        pointerEvents={isHidden ? 'none' : 'auto'}
        style={[StyleSheet.absoluteFill, isHidden && styles.hidden]}
      >
        <Animated.View
          aria-label={label}
          onAccessibilityEscape={onBack}
          entering={fades ? FadeIn : undefined}
          exiting={fades ? FadeOut : undefined}
          style={StyleSheet.absoluteFill}
        >
          {children}
        </Animated.View>
      </View>
    </FullWindowOverlay>
  );
}

/** The first child, so that it closes the keyboard before a field of the overlay takes the focus. */
function KeyboardCloser() {
  useLayoutEffect(closeKeyboard, []);
  return null;
}

const styles = StyleSheet.create({ hidden: { opacity: 0 } });
