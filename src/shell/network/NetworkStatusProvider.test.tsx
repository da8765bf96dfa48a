/*
 * Drives the provider through simulated network and app states on a fake clock, and checks when
 * its cover is on the screen. Each test starts online, with navigation reported as started.
 */
import { act, render, screen } from '@testing-library/react';
import { hook } from '@/core/platform/sandboxHook';
import { hasStarted } from '../navigation/navigationRef';
import { NetworkStatusProvider } from './NetworkStatusProvider';

jest.mock('../navigation/navigationRef', () => ({ followNavigation: () => () => {}, hasStarted: jest.fn() }));

const offline = { isConnected: false, isInternetReachable: false };
const isCovered = () => screen.queryByText('No Internet Connection') !== null;
/**
 * The async variant also lets promises settle, such as the provider's first reading of the
 * network.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

const app = <NetworkStatusProvider>{null}</NetworkStatusProvider>;

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(hasStarted).mockReturnValue(true);
  act(() => hook.setNetwork({ isConnected: true, isInternetReachable: true }));
});

test('what happens in the background shows 2 seconds after the last return', async () => {
  render(app);
  await pass(0);

  act(() => hook.setAppState('background'));
  // The provider ignores this report because the app is not active. Only the delayed check after
  // the return finds out.
  act(() => hook.setNetwork(offline));
  act(() => hook.setAppState('active'));
  await pass(1500);
  // Leaving again clears the timer of the first return, so the cover is due 2000 ms after the
  // second one, at 3500 and not at 2000.
  act(() => hook.setAppState('inactive'));
  act(() => hook.setAppState('active'));
  await pass(1999);
  expect(isCovered()).toBe(false);
  await pass(1);
  expect(isCovered()).toBe(true);

  act(() => hook.setNetwork({ isConnected: true, isInternetReachable: null }));
  expect(isCovered()).toBe(false);
});

test('who gets on from a start without a network is covered only when it is lost again', async () => {
  jest.mocked(hasStarted).mockReturnValue(false);
  const { rerender } = render(app);
  await pass(0);
  act(() => hook.setNetwork({ isConnected: true, isInternetReachable: false }));
  expect(isCovered()).toBe(false);
  jest.mocked(hasStarted).mockReturnValue(true);
  // The mocked `followNavigation` never notifies, so a new render is needed to read `hasStarted`
  // again.
  rerender(<NetworkStatusProvider>{null}</NetworkStatusProvider>);
  expect(isCovered()).toBe(false);
  // Being online drops the exemption from the start, so the next loss covers the app.
  act(() => hook.setNetwork({ isConnected: true, isInternetReachable: true }));
  act(() => hook.setNetwork(offline));
  expect(isCovered()).toBe(true);
});
