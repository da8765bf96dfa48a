import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { IsInFront } from '@/core/platform/IsInFront';
import { DateTimePicker } from './DateTimePicker';

test.each([
  [new Date(2000, 4, 10), '2003', new Date(2003, 4, 10)],
  [new Date(2000, 1, 29), '2003', new Date(2003, 1, 28)],
  [new Date(2000, 10, 10), '2003', new Date(2003, 5, 15)],
])('%s moves to %s within its limits', async (value, year, moved) => {
  const onConfirm = jest.fn();
  const maximumDate = new Date(2003, 5, 15);
  render(
    <DateTimePicker
      visible
      mode="date"
      value={value}
      maximumDate={maximumDate}
      onConfirm={onConfirm}
      onCancel={() => {}}
    />,
  );
  fireEvent.click(screen.getByText(/ 2000$/));
  fireEvent.click(screen.getByText(year));
  screen.getByText(new RegExp(` ${year}$`));
  fireEvent.click(screen.getByText('Confirm'));
  await waitFor(() => expect(onConfirm).toHaveBeenCalledWith(moved));
});

test('what is picked stays while another screen covers the sheet', async () => {
  const onConfirm = jest.fn();
  const picker = (isInFront: boolean) => (
    <IsInFront value={isInFront}>
      <DateTimePicker
        visible
        mode="date"
        value={new Date(2000, 4, 10)}
        onConfirm={onConfirm}
        onCancel={() => {}}
      />
    </IsInFront>
  );
  const { rerender } = render(picker(true));
  fireEvent.click(screen.getByText('20'));
  rerender(picker(false));
  expect(screen.queryByText('Confirm')).toBeNull();
  rerender(picker(true));
  fireEvent.click(screen.getByText('Confirm'));
  await waitFor(() => expect(onConfirm).toHaveBeenCalledWith(new Date(2000, 4, 20)));
});
