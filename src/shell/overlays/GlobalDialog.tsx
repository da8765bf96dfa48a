/*
 * Turns the current dialog of `useDialog` into a message or a confirmation, and ends it after its
 * callback.
 */
import { useEffect, useEffectEvent } from 'react';
import { ConfirmationDialog } from '@/core/ui/ConfirmationDialog';
import { useDialog } from '@/core/ui/DialogProvider';
import { MessageDialog } from '@/core/ui/MessageDialog';
import { alertEmitter } from '@/core/utils/emitters';

/** Draws the dialog of `useDialog`. */
export function GlobalDialog() {
  const { dialog, endDialog } = useDialog();

  // Passes `endDialog` the dialog of this render, so one that the callback opens is not meant.
  const answer = (callback?: () => void) => () => {
    callback?.();
    if (dialog) endDialog(dialog);
  };

  // A question counts as cancelled; a message stays. The effect event sees the latest dialog
  // although the subscription is made once.
  const closeQuestion = useEffectEvent(() => {
    if (dialog?.type === 'confirmation') answer(dialog.onCancel)();
  });
  useEffect(() => alertEmitter.on('closeQuestions', () => closeQuestion()), []);

  if (!dialog) return null;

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
