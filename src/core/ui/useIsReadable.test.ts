import { act, renderHook } from '@testing-library/react';
import { noteAnyTouch, useIsReadable } from './useIsReadable';

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const touch = (pageX = 100) => noteAnyTouch({ nativeEvent: { changedTouches: [{ pageX, pageY: 0 }] } });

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
  touch();
  const { result } = renderHook(() => useIsReadable());
  for (const _ of [1, 2]) {
    wait(400);
    touch();
  }
  wait(599);
  expect(result.current).toBe(false);
  wait(1);
  expect(result.current).toBe(true);
  touch();
  wait(100);
  expect(result.current).toBe(true);

  const restless = renderHook(() => useIsReadable());
  for (let touches = 0; touches < 10; touches++) {
    expect(restless.result.current).toBe(false);
    touch();
    wait(300);
  }
  expect(restless.result.current).toBe(true);
});

test('quick hands that aim elsewhere wait no longer', () => {
  touch();
  const { result } = renderHook(() => useIsReadable());
  wait(300);
  touch(200);
  wait(300);
  expect(result.current).toBe(true);
});
