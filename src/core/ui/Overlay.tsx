import { type ReactNode, useContext, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { IsInFront } from '@/core/platform/IsInFront';
import { OverlayWindow } from '@/core/platform/OverlayWindow';
import { CrashBoundary } from './CrashBoundary';
import { useIsReadable } from './useIsReadable';
import { WindowTop } from './WindowTop';

type WindowProps = {
  /** Name for screen readers. */
  label: string;
  /** Colour that covers the rest of the app. */
  dim?: string;
  /**
   * Called by the back button and by a tap beside the content. Without it, only the content can close the
   * overlay.
   */
  onRequestClose?: () => void;
  animationType?: 'fade' | 'none';
  /** Whether the app stays visible behind it, as with a loader. */
  isClear?: boolean;
  /** Called when another overlay opens above this one. A new key brings this one back to the top. */
  onCovered?: () => void;
  children: ReactNode;
};

/** Drawn above everything else. Taps, the back button and keyboard focus stay inside it. */
export function Overlay({ visible, ...props }: WindowProps & { visible: boolean }) {
  const isInFront = useContext(IsInFront);
  return visible && isInFront && <Window {...props} />;
}

function Window({
  label,
  dim,
  onRequestClose,
  animationType = 'fade',
  isClear,
  onCovered,
  children,
}: WindowProps) {
  const [isGivenUp, setIsGivenUp] = useState(false);
  const isReadable = useIsReadable();
  if (isGivenUp) return null;

  function giveUp() {
    setIsGivenUp(true);
    onRequestClose?.();
  }

  return (
    <OverlayWindow label={label} fades={animationType === 'fade'} onBack={onRequestClose}>
      <Pressable
        aria-hidden
        tabIndex={-1}
        // Another tap on the button that opened it would close it at once.
        onPress={isReadable ? onRequestClose : undefined}
        style={[StyleSheet.absoluteFill, { backgroundColor: dim }]}
      />
      <CrashBoundary onBack={giveUp}>{children}</CrashBoundary>
      <WindowTop isClear={isClear} onCovered={onCovered} />
    </OverlayWindow>
  );
}
