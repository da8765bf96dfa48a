import { act, render, screen } from '@testing-library/react';
import { hook } from '@/core/platform/sandboxHook';
import { ArrivalCard } from './ArrivalCard';

const card = (estimate?: number) => <ArrivalCard estimate={estimate} cardWidth={300} cardHeight={100} />;

test('the card counts down from the last estimate', () => {
  jest.useFakeTimers();
  const { rerender } = render(card(10));
  screen.getByText('10 - 15 mins');
  act(() => jest.advanceTimersByTime(60_000));
  screen.getByText('5 - 10 mins');
  rerender(card());
  screen.getByText('5 - 10 mins');
  rerender(card(22));
  screen.getByText('20 - 25 mins');
  // The phone's timers stood still meanwhile.
  jest.setSystemTime(Date.now() + 6 * 60_000);
  act(() => hook.setAppState('active'));
  screen.getByText('15 - 20 mins');
  for (let minute = 0; minute < 30; minute += 1) act(() => jest.advanceTimersByTime(60_000));
  screen.getByText('Arriving Soon');
  expect(jest.getTimerCount()).toBe(0);
});
