import { act, renderHook } from '@testing-library/react';
import { noteAnyTouch, useIsReadable } from './useIsReadable';

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => jest.useFakeTimers());

test('each new total has to be read before it is paid', () => {
  const { result, rerender } = renderHook(useIsReadable, { initialProps: 60 });
  for (const total of [60, 75]) {
    rerender(total);
    expect(result.current).toBe(false);
    wait(600);
    expect(result.current).toBe(true);
  }
});

test('hands that shake have to rest first, but a palm on the screen does not block for good', () => {
  const { result } = renderHook(() => useIsReadable());
  for (const _ of [1, 2]) {
    wait(400);
    noteAnyTouch();
  }
  wait(599);
  expect(result.current).toBe(false);
  wait(1);
  expect(result.current).toBe(true);
  noteAnyTouch();
  wait(100);
  expect(result.current).toBe(true);

  const restless = renderHook(() => useIsReadable());
  for (let touches = 0; touches < 10; touches++) {
    expect(restless.result.current).toBe(false);
    noteAnyTouch();
    wait(300);
  }
  expect(restless.result.current).toBe(true);
});
