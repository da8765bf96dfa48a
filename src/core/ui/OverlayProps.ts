import type { ReactNode } from 'react';

export type OverlayProps = {
  visible: boolean;
  /** What a screen reader calls it. */
  label: string;
  /** The back button's way out. Without it only the content closes the overlay. */
  onRequestClose?: () => void;
  animationType?: 'fade' | 'none';
  children: ReactNode;
};
