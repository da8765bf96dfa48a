import { act, render, screen } from '@testing-library/react';
import { SnackbarProvider, useSnackbar } from '@/core/ui/SnackbarProvider';
import { GlobalSnackbar } from './GlobalSnackbar';

let snackbar: ReturnType<typeof useSnackbar>;

function Screen() {
  snackbar = useSnackbar();
  return null;
}

test('a second snackbar starts anew, with its own full time', () => {
  jest.useFakeTimers();
  render(
    <SnackbarProvider>
      <Screen />
      <GlobalSnackbar />
    </SnackbarProvider>,
  );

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
