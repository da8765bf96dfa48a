/** Replaces the phone facilities that the screens need to render. */
const mockStore = () => {
  const texts = new Map();
  return {
    get: async (key) => texts.get(key) ?? null,
    set: async (key, text) => void texts.set(key, text),
    remove: async (key) => void texts.delete(key),
  };
};
jest.mock('@/core/platform/keyValue', () => ({ keyValue: mockStore() }));
jest.mock('@/core/platform/secureValue', () => ({ secureValue: mockStore() }));

jest.mock('@/core/platform/network', () => {
  const online = { isConnected: true, isInternetReachable: true };
  return { getNetworkState: async () => online, onNetworkChange: () => () => {} };
});
jest.mock('@/core/platform/payments', () => ({ PaymentsProvider: ({ children }) => children }));
jest.mock('@/core/platform/files', () => ({}));
jest.mock('@/core/platform/links', () => ({ onLink: () => () => {} }));
jest.mock('@/core/platform/push', () => ({
  getInitialPush: async () => null,
  isPushAllowed: async () => false,
  askForPush: async () => false,
  onForegroundPush: () => () => {},
  onPushOpened: () => () => {},
  onPushToken: () => () => {},
}));
jest.mock('@/core/platform/signIn', () => ({ configureGoogle() {} }));
jest.mock('@/core/platform/location', () => ({
  watchPosition(_options, _onFix, onError) {
    queueMicrotask(() => onError({ code: 1, message: 'Location permission denied' }));
    return () => {};
  },
}));
jest.mock('@/core/platform/permissions', () => ({ checkPermission: async () => 'denied' }));
jest.mock('@/core/platform/MapView', () => ({
  MapView: 'MapView',
  MapMarker: 'MapMarker',
  MapLine: 'MapLine',
}));
jest.mock('@/core/platform/WebPage', () => ({ WebPage: 'WebPage' }));
jest.mock('@/core/platform/fonts', () => ({ useAppFonts: () => true }));
jest.mock('socket.io-client', () => ({ io: () => ({ on() {}, disconnect() {} }) }));
jest.mock('react-native-safe-area-context', () => {
  const { default: mock } = require('react-native-safe-area-context/jest/mock');
  // An Android phone with three buttons at the bottom.
  Object.assign(mock.initialWindowMetrics.insets, { top: 24, bottom: 48 });
  return mock;
});
