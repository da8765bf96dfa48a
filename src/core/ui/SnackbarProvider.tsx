import { createContext, type ReactNode, useContext, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type SnackbarState = {
  visible: boolean;
  children: string;
  /** Milliseconds until `onDismiss`. */
  duration: number;
  onDismiss?: () => void;
  action?: { label: string; onPress: () => void };
  /** Moves the snackbar. */
  wrapperStyle?: StyleProp<ViewStyle>;
};

type Snackbar = {
  snackbarProps: SnackbarState;
  /** Replaces the one on screen. */
  showSnackbar: (snackbar: string | Partial<SnackbarState>) => void;
  hideSnackbar: () => void;
};

const SnackbarContext = createContext<Snackbar | null>(null);

const hidden: SnackbarState = { visible: false, children: '', duration: 4000 };

export function SnackbarProvider({ children }: { children: ReactNode }) {
  const [snackbarProps, setSnackbar] = useState(hidden);

  const hideSnackbar = () => setSnackbar((current) => ({ ...current, visible: false }));

  const showSnackbar: Snackbar['showSnackbar'] = (snackbar) =>
    setSnackbar({
      ...hidden,
      visible: true,
      onDismiss: hideSnackbar,
      ...(typeof snackbar === 'string' ? { children: snackbar } : snackbar),
    });

  return <SnackbarContext value={{ snackbarProps, showSnackbar, hideSnackbar }}>{children}</SnackbarContext>;
}

export function useSnackbar(): Snackbar {
  const snackbar = useContext(SnackbarContext);
  if (!snackbar) throw new Error('useSnackbar must be used within SnackbarProvider');
  return snackbar;
}
