type Position = { coords: { latitude: number; accuracy: number }; timestamp: number };

let mockIsOn: boolean;
let mockAccuracy: 'full' | 'reduced';
let mockReport: (position: Position) => void;
jest.mock('expo-location', () => ({
  ...jest.requireActual('expo-location'),
  hasServicesEnabledAsync: async () => mockIsOn,
  getForegroundPermissionsAsync: async () => ({ granted: true, ios: { accuracy: mockAccuracy } }),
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

test.each([
  ['full', 60_000, 2],
  ['full', 2000, 1],
  ['reduced', 60_000, 1],
] as const)(
  'the last position, with which iPhones begin, counts if it is fresh or the only one: %s, %i ms',
  async (accuracy, age, first) => {
    [mockIsOn, mockAccuracy] = [true, accuracy];
    const { onFix, stop } = await watch();
    mockReport({ coords: { latitude: 1, accuracy: 5 }, timestamp: Date.now() - age });
    mockReport({ coords: { latitude: 2, accuracy: 5 }, timestamp: Date.now() });
    expect(onFix.mock.calls[0][0].latitude).toBe(first);
    stop();
  },
);

test('a location service that is off is told at once, and one that stays off opens the settings', async () => {
  mockIsOn = false;
  const { onError } = await watch();
  expect(onError).toHaveBeenCalledWith(expect.objectContaining({ code: 2 }));
  await expect(turnLocationServiceOn()).rejects.toMatchObject({ code: 'ERR02' });
});
