import { fetch } from '@react-native-community/netinfo';
import { getInitialNotification } from '@react-native-firebase/messaging';
import { getLocales } from 'expo-localization';
import { getItemAsync, setItem } from 'expo-secure-store';
import { AccessibilityInfo, Linking, RefreshControl as NativeRefreshControl, type View } from 'react-native';
import { act, create } from 'react-test-renderer';
import { getLocaleIdentifier } from '@/core/platform/device';
import { holdFocus } from '@/core/platform/holdFocus';
import { RefreshControl } from '@/core/platform/RefreshControl';

jest.mock('@/core/config/platformVariant', () => ({ platformVariant: 'android', systemVersion: 34 }));
jest.mock('@react-native-community/netinfo', () => ({ fetch: jest.fn() }));
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => ({}),
  getInitialNotification: jest.fn(),
}));
jest.mock('expo-application', () => ({}));
jest.mock('expo-localization', () => ({ getLocales: jest.fn() }));
jest.mock('expo-secure-store', () => ({
  getItemAsync: jest.fn(),
  setItem: jest.fn(),
  deleteItemAsync: jest.fn(),
}));

const { getNetworkState } = jest.requireActual('@/core/platform/network');
const { getInitialPush } = jest.requireActual('@/core/platform/push');
const { secureValue } = jest.requireActual('@/core/platform/secureValue');

test.each([
  ['wifi', true, true],
  ['wifi', false, false],
  ['vpn', true, true],
  // Android says so of VPNs that work.
  ['vpn', false, null],
])('a network of type %s that is reachable: %s counts as %s', async (type, isInternetReachable, expected) => {
  jest.mocked(fetch).mockResolvedValue({ type, isConnected: true, isInternetReachable } as never);
  expect(await getNetworkState()).toEqual({ isConnected: true, isInternetReachable: expected });
});

test("Android's locale has the region, also when the user prefers another first day of the week", () => {
  const locale = { languageTag: 'ms-BN-u-fw-mon-mu-celsius', languageCode: 'ms', languageRegionCode: 'BN' };
  jest.mocked(getLocales).mockReturnValue([locale] as never);
  expect(getLocaleIdentifier()).toBe('ms_BN');
});

test('the notification that started the app is asked for once the window is there', async () => {
  let hasWindow = false;
  jest.spyOn(Linking, 'getInitialURL').mockImplementation(async () => {
    hasWindow = true;
    return null;
  });
  const message = { data: { type: 'order_update' } };
  jest.mocked(getInitialNotification).mockImplementation(async () => (hasWindow ? message : null) as never);
  expect(await getInitialPush()).toEqual(message);
});

test('a secret is decrypted once, and written only when it changes', async () => {
  jest.mocked(getItemAsync).mockResolvedValue('old');
  for (const _ of [1, 2]) expect(await secureValue.get('token')).toBe('old');
  for (const text of ['old', 'new', 'new']) await secureValue.set('token', text);
  expect(await secureValue.get('token')).toBe('new');
  await secureValue.remove('token');
  expect(await secureValue.get('token')).toBeNull();

  expect(getItemAsync).toHaveBeenCalledTimes(1);
  expect(setItem).toHaveBeenCalledTimes(1);
});

test('on iOS, only a pull shows the spinner, until the list has been read', () => {
  jest.useFakeTimers();
  const list = (refreshing: boolean) => <RefreshControl refreshing={refreshing} onRefresh={() => {}} />;
  let app = {} as ReturnType<typeof create>;
  act(() => {
    app = create(list(false));
  });
  const control = () => app.root.findByType(NativeRefreshControl).props;
  const isShown = (refreshing: boolean) => {
    act(() => app.update(list(refreshing)));
    act(() => jest.advanceTimersByTime(1000));
    return control().refreshing;
  };

  expect([isShown(true), isShown(false)]).toEqual([false, false]);
  act(() => control().onRefresh());
  expect(control().refreshing).toBe(true);
  act(() => app.update(list(true)));
  expect([isShown(true), isShown(false)]).toEqual([true, false]);
  jest.useRealTimers();
});

test('screen readers are called into a sheet once the phone shows it', () => {
  jest.useFakeTimers();
  const call = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockReturnValue();
  const sheet = {} as View;
  holdFocus(sheet);
  // The phone gets a new view only after this step.
  expect(call).not.toHaveBeenCalled();
  jest.runAllTimers();
  expect(call).toHaveBeenCalledWith(sheet, 'windowStateChange');
  jest.useRealTimers();
});
