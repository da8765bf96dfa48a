import { act, render, screen } from '@testing-library/react';
import { SnackbarProvider, useSnackbar } from '@/core/ui/SnackbarProvider';
import { GlobalSnackbar } from './GlobalSnackbar';

let snackbar: ReturnType<typeof useSnackbar>;

function Screen() {
  snackbar = useSnackbar();
  return null;
}

beforeEach(() => {
  jest.useFakeTimers();
  render(
    <SnackbarProvider>
      <Screen />
      <GlobalSnackbar />
    </SnackbarProvider>,
  );
});

test('a second snackbar starts anew, with its own full time', () => {
  act(() =>
    snackbar.showSnackbar({ children: 'New message', action: { label: 'View', onPress: jest.fn() } }),
  );
  screen.getByText('View');
  act(() => jest.advanceTimersByTime(3000));
  act(() => snackbar.showSnackbar('Voucher code copied'));
  expect(screen.queryByText('View')).toBeNull();
  act(() => jest.advanceTimersByTime(3999));
  expect(snackbar.snackbarProps.visible).toBe(true);
  act(() => jest.advanceTimersByTime(1));
  expect(snackbar.snackbarProps).toMatchObject({ visible: false, children: 'Voucher code copied' });
});

test('messages of several chats are shown one after another, those that are still of interest', () => {
  const told: string[] = [];
  const receive = (topic: string) => act(() => snackbar.showSnackbar({ children: topic, topic }));
  const hide = (topic?: string) => act(() => snackbar.hideSnackbar(topic));
  /** Each snackbar that comes, until there is no other one. */
  function watch() {
    for (let second = 0; second < 30; second++) {
      const { visible, children } = snackbar.snackbarProps;
      if (visible && told.at(-1) !== children) told.push(children);
      act(() => jest.advanceTimersByTime(1000));
    }
    return told.splice(0);
  }

  for (const topic of ['rider 1', 'rider 2', 'rider 3', 'rider 2', 'rider 4']) receive(topic);
  hide('rider 3');
  expect(watch()).toEqual(['rider 1', 'rider 2', 'rider 4']);

  for (const topic of ['rider 1', 'rider 2']) receive(topic);
  hide('rider 1');
  act(() => snackbar.showSnackbar('Voucher code copied'));
  expect(watch()).toEqual(['Voucher code copied', 'rider 2']);

  receive('rider 1');
  act(() => snackbar.showSnackbar('Voucher code copied'));
  expect(watch()).toEqual(['Voucher code copied', 'rider 1']);

  for (const topic of ['rider 1', 'rider 2']) receive(topic);
  hide();
  expect(watch()).toEqual([]);

  // In the very moment in which the next one's turn comes.
  for (const happens of [() => snackbar.hideSnackbar('rider 2'), () => snackbar.showSnackbar('Copied')]) {
    for (const topic of ['rider 1', 'rider 2']) receive(topic);
    hide('rider 1');
    act(() => {
      jest.advanceTimersByTime(500);
      happens();
    });
  }
  expect(watch()).toEqual(['Copied', 'rider 2']);
});
