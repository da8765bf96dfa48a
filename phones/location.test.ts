type Position = { coords: { latitude: number; accuracy: number }; timestamp: number };

let mockIsOn: boolean;
let mockReport: (position: Position) => void;
jest.mock('expo-location', () => ({
  ...jest.requireActual('expo-location'),
  hasServicesEnabledAsync: async () => mockIsOn,
  getForegroundPermissionsAsync: async () => ({ granted: true }),
  async watchPositionAsync(_options: object, onPosition: typeof mockReport) {
    mockReport = onPosition;
    return { remove() {} };
  },
  async enableNetworkProviderAsync() {
    throw Object.assign(new Error(), { code: 'ERR_LOCATION_SETTINGS_UNSATISFIED' });
  },
}));

const { turnLocationServiceOn, watchPosition } = jest.requireActual('@/core/platform/location');

const watch = async () => {
  const [onFix, onError] = [jest.fn(), jest.fn()];
  const stop = watchPosition({ highAccuracy: true, timeoutMs: 10_000 }, onFix, onError);
  await new Promise(setImmediate);
  return { onFix, onError, stop };
};

test('an old position, with which iPhones begin, is ignored', async () => {
  mockIsOn = true;
  const { onFix, stop } = await watch();
  mockReport({ coords: { latitude: 1, accuracy: 5 }, timestamp: Date.now() - 60_000 });
  expect(onFix).not.toHaveBeenCalled();
  mockReport({ coords: { latitude: 2, accuracy: 5 }, timestamp: Date.now() });
  expect(onFix).toHaveBeenCalledWith(expect.objectContaining({ latitude: 2 }));
  stop();
});

test('a location service that is off is told at once, and one that stays off opens the settings', async () => {
  mockIsOn = false;
  const { onError } = await watch();
  expect(onError).toHaveBeenCalledWith(expect.objectContaining({ code: 2 }));
  await expect(turnLocationServiceOn()).rejects.toMatchObject({ code: 'ERR02' });
});
