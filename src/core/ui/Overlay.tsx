import { useState } from 'react';
import { Modal } from 'react-native';
import type { OverlayProps } from './OverlayProps';

/** The whole window, above everything that is shown already. */
export function Overlay({ visible, label, animationType = 'fade', ...props }: OverlayProps) {
  // A browser stacks modals in the order in which they were created, so each showing gets a new one.
  const [showing, setShowing] = useState({ visible, number: 0 });
  if (showing.visible !== visible) setShowing({ visible, number: showing.number + (visible ? 1 : 0) });

  return (
    <Modal
      key={showing.number}
      visible={visible}
      aria-label={label}
      animationType={animationType}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      {...props}
    />
  );
}
