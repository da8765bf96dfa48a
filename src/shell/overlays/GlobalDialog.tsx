import { ConfirmationDialog } from '@/core/ui/ConfirmationDialog';
import { useDialog } from '@/core/ui/DialogProvider';
import { MessageDialog } from '@/core/ui/MessageDialog';

/** Draws the dialog of `useDialog`. */
export function GlobalDialog() {
  const { dialog, endDialog } = useDialog();
  if (!dialog) return null;

  const answer = (callback?: () => void) => () => {
    callback?.();
    endDialog(dialog);
  };

  return dialog.type === 'message' ? (
    <MessageDialog {...dialog} key={dialog.key} visible onDismiss={answer(dialog.onDismiss)} />
  ) : (
    <ConfirmationDialog
      {...dialog}
      key={dialog.key}
      visible
      onConfirm={answer(dialog.onConfirm)}
      onDismiss={answer(dialog.onCancel)}
    />
  );
}
