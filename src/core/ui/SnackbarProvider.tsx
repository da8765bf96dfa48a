import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { announce } from '@/core/platform/announce';
import { useScreenReader } from '@/core/platform/useScreenReader';

export type SnackbarState = {
  visible: boolean;
  children: string;
  /** Milliseconds until `onDismiss`. */
  duration: number;
  onDismiss?: () => void;
  action?: { label: string; onPress: () => void };
  /** To move the snackbar. */
  wrapperStyle?: StyleProp<ViewStyle>;
};

type Snackbar = {
  snackbarProps: SnackbarState;
  /** Replaces the current one. */
  showSnackbar: (snackbar: string | Partial<SnackbarState>) => void;
  hideSnackbar: () => void;
};

/** Screen readers need time to get to the button. */
const READER_MS = 20_000;

const hidden: SnackbarState = { visible: false, children: '', duration: 4000 };

function refuse(): never {
  throw new Error('useSnackbar must be used within SnackbarProvider');
}

const SnackbarContext = createContext<Snackbar>({
  snackbarProps: hidden,
  showSnackbar: refuse,
  hideSnackbar: refuse,
});

export function SnackbarProvider({ children }: { children: ReactNode }) {
  const [snackbarProps, setSnackbar] = useState(hidden);
  const hasScreenReader = useScreenReader();

  const hideSnackbar = () => setSnackbar((current) => ({ ...current, visible: false }));

  const showSnackbar: Snackbar['showSnackbar'] = (snackbar) => {
    const changes = typeof snackbar === 'string' ? { children: snackbar } : snackbar;
    setSnackbar({ ...hidden, visible: true, onDismiss: hideSnackbar, ...changes });
    if (changes.children) announce(changes.children);
  };

  // `snackbarProps` is a new object each time, so every snackbar gets its full time.
  useEffect(() => {
    const { visible, duration, action, onDismiss } = snackbarProps;
    if (!visible) return;
    const timer = setTimeout(() => onDismiss?.(), action && hasScreenReader ? READER_MS : duration);
    return () => clearTimeout(timer);
  }, [snackbarProps, hasScreenReader]);

  return <SnackbarContext value={{ snackbarProps, showSnackbar, hideSnackbar }}>{children}</SnackbarContext>;
}

export const useSnackbar = () => useContext(SnackbarContext);
