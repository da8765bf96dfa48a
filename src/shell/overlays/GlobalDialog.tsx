import { ConfirmationDialog } from '@/core/ui/ConfirmationDialog';
import { useDialog } from '@/core/ui/DialogProvider';
import { MessageDialog } from '@/core/ui/MessageDialog';
import { useLast } from '@/core/ui/useLast';

export function GlobalDialog() {
  const { dialog, endDialog } = useDialog();
  const shown = useLast(dialog);
  if (!shown) return null;

  function answer(callback?: () => void) {
    if (!dialog) return;
    callback?.();
    endDialog(dialog);
  }

  return shown.type === 'message' ? (
    <MessageDialog {...shown} visible={dialog !== null} onDismiss={() => answer(shown.onDismiss)} />
  ) : (
    <ConfirmationDialog
      {...shown}
      visible={dialog !== null}
      onConfirm={() => answer(shown.onConfirm)}
      onDismiss={() => answer(shown.onCancel)}
    />
  );
}
