import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, type View } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import { onBackPress } from './back';
import { holdFocus } from './holdFocus';
import type { OverlayWindowProps } from './types';

export function OverlayWindow({ label, fades, onBack, children }: OverlayWindowProps) {
  const layer = useRef<View>(null);
  const goBack = useEffectEvent(() => {
    onBack?.();
    return true;
  });

  useLayoutEffect(() => {
    if (!layer.current) return;
    // In the browser, a view is an element.
    const element = layer.current as unknown as HTMLElement;
    const endBack = onBackPress(() => goBack());
    const releaseFocus = holdFocus(layer.current);
    return () => {
      endBack();
      // The element stays in the page while it fades out. React would give the focus back to its button.
      element.ariaHidden = 'true';
      element.inert = true;
      releaseFocus();
    };
  }, []);

  return createPortal(
    <Animated.View
      ref={layer}
      role="dialog"
      aria-modal
      aria-label={label}
      tabIndex={-1}
      exiting={fades ? FadeOut : undefined}
      style={[StyleSheet.absoluteFill, fades && fadeIn]}
    >
      {children}
    </Animated.View>,
    document.body,
  );
}

/** The toolkit's own fade would keep the focus out until it ends. */
const fadeIn = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDuration: 250,
} as const;
