import { type ComponentProps, createContext, type ReactNode, useContext, useState } from 'react';
import { newKey } from '@/core/utils/newKey';
import type { ConfirmationDialog } from './ConfirmationDialog';
import type { MessageDialog } from './MessageDialog';

type Fields<Component extends typeof MessageDialog | typeof ConfirmationDialog> = Omit<
  ComponentProps<Component>,
  'visible' | 'onDismiss'
>;
type Message = Fields<typeof MessageDialog> & { onDismiss?: () => void };
/** `onCancel` is also called when the dialog is dismissed. */
type Confirmation = Fields<typeof ConfirmationDialog> & { onCancel?: () => void };

type AppDialog = { key: number } & (
  | ({ type: 'message' } & Message)
  | ({ type: 'confirmation' } & Confirmation)
);

type Dialogs = {
  dialog: AppDialog | null;
  /** Both replace the current dialog, without calling its callbacks. */
  showMessageDialog: (message: Message) => void;
  showConfirmationDialog: (confirmation: Confirmation) => void;
  hideDialog: () => void;
  /** Hides this dialog, but not one that its answer has opened. */
  endDialog: (answered: AppDialog) => void;
};

const DialogContext = createContext<Dialogs | null>(null);

/** Holds the app-wide dialog, which `GlobalDialog` draws. */
export function DialogProvider({ children }: { children: ReactNode }) {
  const [dialog, setDialog] = useState<AppDialog | null>(null);

  const dialogs: Dialogs = {
    dialog,
    showMessageDialog: (message) => setDialog({ type: 'message', ...message, key: newKey() }),
    showConfirmationDialog: (confirmation) =>
      setDialog({ type: 'confirmation', ...confirmation, key: newKey() }),
    hideDialog: () => setDialog(null),
    endDialog: (answered) => setDialog((current) => (current === answered ? null : current)),
  };
  return <DialogContext value={dialogs}>{children}</DialogContext>;
}

export function useDialog(): Dialogs {
  const dialogs = useContext(DialogContext);
  if (!dialogs) throw new Error('useDialog must be used within DialogProvider');
  return dialogs;
}
