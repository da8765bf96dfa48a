import { fireEvent, render, screen } from '@testing-library/react';
import { DateRangePickerModal } from './DateRangePickerModal';

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2027, 2, 15, 12) });
});
afterEach(() => {
  jest.useRealTimers();
});

const tapDay = (day: number) =>
  fireEvent.click(screen.getByLabelText(new RegExp(`day, March ${day}, 2027$`)));
const press = (label: string) => fireEvent.click(screen.getByText(label));

test('only a whole range is reported, and what was tapped stays for the next opening', () => {
  const onDateChange = jest.fn();
  const onClose = jest.fn();
  const picker = (visible: boolean) => (
    <DateRangePickerModal visible={visible} onClose={onClose} onDateChange={onDateChange} />
  );
  const { rerender } = render(picker(true));

  tapDay(9);
  press('SELECT');
  press('CANCEL');
  expect(onClose).toHaveBeenCalledTimes(1);
  screen.getByText('Select Date Range');

  rerender(picker(false));
  rerender(picker(true));
  tapDay(12);
  screen.getByText('Mar 09, 2027 - Mar 12, 2027');

  tapDay(3);
  press('SELECT');
  expect(onDateChange).not.toHaveBeenCalled();

  tapDay(3);
  press('SELECT');
  expect(onDateChange.mock.calls).toEqual([[new Date(2027, 2, 3), new Date(2027, 2, 3)]]);
  expect(onClose).toHaveBeenCalledTimes(2);
});

test('with a limit the past cannot be chosen', () => {
  render(<DateRangePickerModal visible limitMinimum onClose={jest.fn()} onDateChange={jest.fn()} />);
  tapDay(14);
  tapDay(15);
  tapDay(16);
  screen.getByText('Mar 15, 2027 - Mar 16, 2027');
});
