import { act, renderHook } from '@testing-library/react';
import { useIsReadable } from './useIsReadable';

test('each new total has to be read before it is paid', () => {
  jest.useFakeTimers();
  const { result, rerender } = renderHook(useIsReadable, { initialProps: 60 });
  for (const total of [60, 75]) {
    rerender(total);
    expect(result.current).toBe(false);
    act(() => jest.advanceTimersByTime(700));
    expect(result.current).toBe(true);
  }
});
