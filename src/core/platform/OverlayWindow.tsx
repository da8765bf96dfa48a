import { Modal } from 'react-native';
import type { OverlayWindowProps } from './types';

/** Android gives an overlay a window of its own. */
export function OverlayWindow({ label, fades, onBack, children }: OverlayWindowProps) {
  return (
    <Modal
      aria-label={label}
      animationType={fades ? 'fade' : 'none'}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onBack}
    >
      {children}
    </Modal>
  );
}
