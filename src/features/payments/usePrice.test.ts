/*
 * Renders `usePrice` against a backend whose answers the test gives by hand, so that they can come
 * late, out of order or as failures. `open` keeps a function that settles the request for each
 * `km`, and `answer` calls it, so the hook must have asked before. `confirm` presses the button
 * and answers the request that this starts. The tests share the app's query client and `focus`.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import { createElement, type ReactNode } from 'react';
import { queryClient } from '@/core/api/queryClient';
import { currentToast } from '@/core/utils/showToast';
import { usePrice } from './usePrice';

const focus = { isInFront: true, return: () => {} };
jest.mock('@/core/utils/routes', () => ({
  useAppNavigation: () => ({ isFocused: () => focus.isInFront }),
  useWhenInFront: () => (goOn: () => void) => {
    // Kept even while the screen is in front, so the message about a changed total is not shown in
    // these tests.
    focus.return = goOn;
  },
}));

type Price = { total?: number };

/** The backend answers when the test says so. */
function open(initial: { km: number; isFixed?: boolean }) {
  const answers: Record<number, (price: Price | Error) => void> = {};
  const tell = jest.fn();
  const ask = ({ km }: { km: number }) =>
    new Promise<Price>((resolve, reject) => {
      // A repeated request for the same `km` replaces the function of the one before, so `answer`
      // settles the newest.
      answers[km] = (price) => (price instanceof Error ? reject(price) : resolve(price));
    });
  const hook = renderHook(
    ({ km, isFixed }: { km: number; isFixed?: boolean }) =>
      usePrice<{ km: number }, Price>({
        request: { km },
        ask: isFixed ? null : ask,
        totalOf: ({ total }) => total,
        initialPrice: { total: 5 },
        tell,
      }),
    {
      initialProps: initial,
      // Must be the client that `confirmPrice` fetches with, or a confirmed price would not reach
      // the `price` on screen.
      wrapper: ({ children }: { children: ReactNode }) =>
        createElement(QueryClientProvider, { client: queryClient }, children),
    },
  );
  const answer = (km: number, price: Price | Error) => act(async () => answers[km](price));
  const total = () => hook.result.current.price.total;
  return { hook, answer, tell, total };
}

/** Presses the button, and resolves with the total that may be paid. */
async function confirm({ hook, answer }: ReturnType<typeof open>, km: number, price: Price | Error) {
  let confirmed: Promise<Price | null> = Promise.resolve(null);
  // The press has to ask first: until then, `answers[km]` still belongs to a request that has
  // already been settled.
  act(() => {
    confirmed = hook.result.current.confirmPrice();
  });
  await answer(km, price);
  return (await confirmed)?.total ?? null;
}

beforeEach(() => queryClient.clear());

test('a late answer to an earlier choice changes nothing, and its failure is not told', async () => {
  const screen = open({ km: 1 });
  screen.hook.rerender({ km: 2 });
  await screen.answer(2, { total: 20 });
  await waitFor(() => expect(screen.total()).toBe(20));
  await screen.answer(1, { total: 10 });
  screen.hook.rerender({ km: 2 });
  expect(screen.total()).toBe(20);

  screen.hook.rerender({ km: 3 });
  screen.hook.rerender({ km: 4 });
  // Moving on to 4 has aborted the signal of the request for 3, and `queryFn` tells nothing once
  // it is aborted.
  await screen.answer(3, new Error('Down'));
  expect(screen.tell).not.toHaveBeenCalled();
});

test.each<[string, Price | Error]>([
  ['a failure', new Error('Down')],
  ['an answer without a total', {}],
])('after %s a press asks again, and goes on only with the total that was shown', async (_what, failed) => {
  const screen = open({ km: 1 });
  await screen.answer(1, { total: 10 });
  await waitFor(() => expect(screen.total()).toBe(10));
  screen.hook.rerender({ km: 2 });
  await screen.answer(2, failed);
  await waitFor(() => expect(screen.tell).toHaveBeenCalledTimes(1));
  // The failed request for 2 has no data, so the hook goes on showing the last price it got.
  expect(screen.total()).toBe(10);

  // An error toast that is still up would silence the next failure. `confirmPrice` hides it first,
  // hence the second call of `tell`.
  currentToast.set({ type: 'error', text1: 'Error', key: 1 });
  expect(await confirm(screen, 2, failed)).toBeNull();
  expect(screen.tell).toHaveBeenCalledTimes(2);
  // 12 is not the 10 on screen, so nothing is confirmed, but 12 is now shown and the next press
  // can confirm it.
  expect(await confirm(screen, 2, { total: 12 })).toBeNull();
  expect(screen.total()).toBe(12);
  expect(await confirm(screen, 2, { total: 12 })).toBe(12);
});

test('a fixed price needs no request', async () => {
  const { hook, total } = open({ km: 1, isFixed: true });
  expect([total(), hook.result.current.isPending]).toEqual([5, false]);
  expect(await hook.result.current.confirmPrice()).toEqual({ total: 5 });
});

test('a failure is not told over another screen: the price is asked for again on return', async () => {
  const screen = open({ km: 1 });
  focus.isInFront = false;
  await screen.answer(1, new Error('Down'));
  expect(screen.tell).not.toHaveBeenCalled();
  focus.isInFront = true;
  // Runs the refetch that the failure left behind, which puts a new function under `answers[1]`
  // for the next line.
  act(() => void focus.return());
  await screen.answer(1, { total: 10 });
  await waitFor(() => expect(screen.total()).toBe(10));
});
