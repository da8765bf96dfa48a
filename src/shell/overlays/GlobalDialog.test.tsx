/*
 * Opens dialogs through `useDialog`, answers them in `GlobalDialog`, and counts the callbacks.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { DialogProvider, useDialog } from '@/core/ui/DialogProvider';
import { alertEmitter } from '@/core/utils/emitters';
import { GlobalDialog } from './GlobalDialog';

let dialogs: ReturnType<typeof useDialog>;

function Screen() {
  // Assigned in each render, so the tests read the current dialog after every `act`, not the one
  // from the first render.
  dialogs = useDialog();
  return null;
}

/** Once the dialog can be answered. */
function press(label: string) {
  act(() => jest.advanceTimersByTime(600));
  fireEvent.click(screen.getByText(label));
}

test('a dialog that an answer raises stays, and each answer counts once; a question goes with its screen', () => {
  jest.useFakeTimers();
  const onCancel = jest.fn();
  const onDismiss = jest.fn();
  // Opens the next dialog while the first is still being answered. Ending the first must not take
  // this one with it.
  const onConfirm = jest.fn(() =>
    dialogs.showMessageDialog({ title: 'Done', message: 'The cart is empty.', onDismiss }),
  );
  render(
    <DialogProvider>
      <Screen />
      <GlobalDialog />
    </DialogProvider>,
  );

  act(() =>
    dialogs.showConfirmationDialog({ title: 'Clear?', message: 'All items go.', onConfirm, onCancel }),
  );
  press('Delete');
  press('OK');
  expect(dialogs.dialog).toBeNull();
  expect([onConfirm, onDismiss, onCancel].map((callback) => callback.mock.calls.length)).toEqual([1, 1, 0]);

  // This time nobody presses a button: `closeQuestions` has to end the question and count as a
  // cancel.
  act(() => dialogs.showConfirmationDialog({ title: 'Clear?', message: '', onConfirm, onCancel }));
  act(() => alertEmitter.emit('closeQuestions', undefined));
  expect(dialogs.dialog).toBeNull();
  expect(onCancel).toHaveBeenCalledTimes(1);
});
