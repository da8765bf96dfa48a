import { getOfflineStatus } from './getOfflineStatus';

test.each([
  { isConnected: null, isInternetReachable: false, android: false, ios: false },
  { isConnected: false, isInternetReachable: null, android: true, ios: true },
  { isConnected: true, isInternetReachable: null, android: false, ios: false },
  { isConnected: true, isInternetReachable: true, android: false, ios: false },
  { isConnected: true, isInternetReachable: false, android: true, ios: false },
])('connected $isConnected, internet $isInternetReachable', ({ android, ios, ...state }) => {
  expect(getOfflineStatus(state, 'android')).toBe(android);
  expect(getOfflineStatus(state, 'ios')).toBe(ios);
});
