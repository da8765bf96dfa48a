import { Modal } from 'react-native';
import type { OverlayWindowProps } from './types';

/** On Android, each overlay has its own window. */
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
