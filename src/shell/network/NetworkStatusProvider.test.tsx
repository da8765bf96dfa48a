import { act, render, screen } from '@testing-library/react';
import { hook } from '@/core/platform/sandboxHook';
import { NetworkStatusProvider } from './NetworkStatusProvider';

const offline = { isConnected: false, isInternetReachable: false };
const isCovered = () => screen.queryByText('No Internet Connection') !== null;
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

test('what happens in the background shows 2 seconds after the last return', async () => {
  jest.useFakeTimers();
  render(<NetworkStatusProvider>{null}</NetworkStatusProvider>);
  await pass(0);

  act(() => hook.setAppState('background'));
  act(() => hook.setNetwork(offline));
  act(() => hook.setAppState('active'));
  await pass(1500);
  act(() => hook.setAppState('inactive'));
  act(() => hook.setAppState('active'));
  await pass(1999);
  expect(isCovered()).toBe(false);
  await pass(1);
  expect(isCovered()).toBe(true);

  act(() => hook.setNetwork({ isConnected: true, isInternetReachable: null }));
  expect(isCovered()).toBe(false);
});
