/*
 * Sends alerts through `alertEmitter` to a rendered `AlertComponent`, answers them by button
 * label, and checks what is left on screen. Fake timers replace the clock, so `press` can pass the
 * buttons' wait without real time going by.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Overlay } from '@/core/ui/Overlay';
import { type AlertRequest, alertEmitter } from '@/core/utils/emitters';
import { AlertComponent } from './AlertComponent';

const show = (alert: AlertRequest) => act(() => alertEmitter.emit('showAlert', alert));

/** Once the alert can be answered. */
function press(label: string) {
  act(() => jest.advanceTimersByTime(600));
  fireEvent.click(screen.getByText(label));
}

beforeEach(() => jest.useFakeTimers());

// First and Second are both questions, so Second pushes First out without calling any of its
// callbacks. That is why `steps` has no entry for First.
test('a new alert takes the place of the one on screen; one that an answer raises stays', () => {
  const steps: string[] = [];
  const alert = (type: AlertRequest['type'], title: string): AlertRequest => ({
    type,
    title,
    message: '',
    onConfirm: () => {
      steps.push(`${title} confirmed`);
      alertEmitter.emit('showAlert', alert('info', 'Cleared'));
    },
    onCancel: () => steps.push(`${title} cancelled`),
    onOk: () => steps.push(`${title} read`),
  });
  render(<AlertComponent />);

  show(alert('confirm', 'First'));
  show(alert('confirm', 'Second'));
  press('CONFIRM');
  expect(screen.queryByText('CANCEL')).toBeNull();
  press('OK');
  expect(screen.queryByText('OK')).toBeNull();
  expect(steps).toEqual(['Second confirmed', 'Cleared read']);
});

test('a notice stays above all until it is read or no longer true; a question does not', () => {
  // Lists the titles now on screen. Only the top alert is drawn, so one title stands for the whole
  // stack.
  const shown = () => ['Refund', 'Clear?', 'Pickup', 'Sorry'].filter((title) => screen.queryByText(title));
  render(<AlertComponent />);
  show({ type: 'error', title: 'Refund', message: '' });
  show({ type: 'info', title: 'Pickup', message: '', topic: 'pickup' });
  show({ type: 'confirm', title: 'Clear?', message: '' });
  show({ type: 'error', title: 'Sorry', message: 'It rains.', topic: 'order 90' });
  // Has the topic of an open alert and is dropped, so the text 'It rains.' stays.
  show({ type: 'error', title: 'Sorry', message: '', topic: 'order 90' });
  // This tap was meant for the notice below.
  fireEvent.click(screen.getByText('OK'));
  expect(screen.queryByText('It rains.')).not.toBeNull();
  // Pickup lies below Sorry at this point. It must go from there too, or the next OK would uncover
  // it instead of Refund.
  act(() => alertEmitter.emit('closeAlert', 'pickup'));
  expect(shown()).toEqual(['Sorry']);
  press('OK');
  expect(shown()).toEqual(['Refund']);
  show({ type: 'confirm', title: 'Clear?', message: '' });
  render(
    <Overlay visible label="Receipt of the screen that comes to the front">
      <div />
    </Overlay>,
  );
  act(() => alertEmitter.emit('closeQuestions', undefined));
  expect(shown()).toEqual(['Refund']);
  // The notice must come last in the document, although the receipt's overlay was rendered after
  // it.
  expect(screen.getAllByRole('dialog').at(-1)?.textContent).toContain('Refund');
  press('OK');
  expect(shown()).toEqual([]);
});
