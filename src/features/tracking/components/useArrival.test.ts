import { act, renderHook } from '@testing-library/react';
import { hook } from '@/core/platform/sandboxHook';
import { riderNews } from './riderNews';
import { useArrival } from './useArrival';

const picked = (estimatedDeliveredTime?: number) => ({
  status: 'rider_picked' as const,
  estimatedDeliveredTime,
});

test('the arrival counts down from the last estimate, for the eye and the ear', () => {
  jest.useFakeTimers();
  const { result, rerender } = renderHook(useArrival, { initialProps: picked(10) });
  const expectArrival = (shown: string, said = shown) => {
    expect(result.current.timeRemaining).toBe(shown);
    expect(riderNews('rider_picked', result.current)).toBe(`Out for delivery, ${said}`);
  };
  expectArrival('10 - 15 mins', '10 to 15 mins');
  act(() => jest.advanceTimersByTime(60_000));
  expectArrival('5 - 10 mins', '5 to 10 mins');
  rerender(picked());
  expectArrival('5 - 10 mins', '5 to 10 mins');
  rerender(picked(22));
  expectArrival('20 - 25 mins', '20 to 25 mins');
  // The phone's timers stood still meanwhile.
  jest.setSystemTime(Date.now() + 6 * 60_000);
  act(() => hook.setAppState('active'));
  expectArrival('15 - 20 mins', '15 to 20 mins');
  for (let minute = 0; minute < 30; minute += 1) act(() => jest.advanceTimersByTime(60_000));
  expectArrival('Arriving Soon');
  expect(jest.getTimerCount()).toBe(0);
});
