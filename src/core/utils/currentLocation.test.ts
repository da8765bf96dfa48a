import { watchPosition } from '@/core/platform/location';
import type { PositionError } from '@/core/platform/types';
import { findUser, getCurrentLocation, getLocationWithWatch } from './currentLocation';
import { LocationService } from './LocationService';

jest.mock('@/core/platform/location');
jest.mock('./geocoding', () => ({ getAddressFromCoordinates: async () => 'Jalan 1' }));

const fix = {
  latitude: 3.1,
  longitude: 101.6,
  accuracy: 5,
  altitude: null,
  heading: null,
  speed: null,
  timestamp: 1,
};
const refused: PositionError = { code: 1, message: 'Location permission denied' };
const navigation = { navigate: jest.fn() };

type Watch = { fix(change?: Partial<typeof fix>): void; fail(error: PositionError): void; stop: jest.Mock };
let watches: Watch[];

beforeEach(() => {
  jest.useFakeTimers();
  watches = [];
  navigation.navigate.mockClear();
  jest.mocked(watchPosition).mockImplementation((_options, onFix, onError) => {
    const stop = jest.fn();
    watches.push({ fix: (change) => onFix({ ...fix, ...change }), fail: onError, stop });
    return stop;
  });
});
afterEach(() => jest.useRealTimers());

test('the position comes with its address', async () => {
  const position = getCurrentLocation(navigation);
  watches[0].fix();
  expect(await position).toEqual({ latitude: 3.1, longitude: 101.6, address: 'Jalan 1' });
  expect(watches[0].stop).toHaveBeenCalled();
});

test.each(['ios', 'android'] as const)('nobody is looked for once they have left, on %s', async (variant) => {
  const left = new AbortController();
  const position = findUser(navigation, left.signal, variant);
  left.abort();
  await expect(position).rejects.toMatchObject({ message: expect.stringContaining('no longer needed') });
  expect(watches[0].stop).toHaveBeenCalled();
});

test.each(['ios', 'android'] as const)(
  'a refused position opens the location screen on %s',
  async (variant) => {
    const position = findUser(navigation, undefined, variant);
    watches[0].fail(refused);
    await expect(position).rejects.toEqual(refused);
    expect(navigation.navigate).toHaveBeenCalledWith('Location', { openFromRoot: false });
    expect(watches[0].stop).toHaveBeenCalled();
  },
);

test('a position without coordinates counts as none', async () => {
  const position = getCurrentLocation(navigation);
  watches[0].fix({ latitude: 0 });
  await expect(position).rejects.toThrow('Could not retrieve location coordinates.');
  expect(navigation.navigate).not.toHaveBeenCalled();
});

test('a second caller takes over the watch, and the first one gets an error', async () => {
  const first = findUser(navigation, undefined, 'ios');
  const second = getLocationWithWatch();
  await expect(first).rejects.toMatchObject({ code: 2 });
  expect(watches[0].stop).toHaveBeenCalled();
  expect(watches[1].stop).not.toHaveBeenCalled();
  watches[1].fix();
  expect(await second).toEqual({ latitude: 3.1, longitude: 101.6 });
});

test('leaving a search that another one has taken over does not end the other', async () => {
  const left = new AbortController();
  const first = findUser(navigation, left.signal, 'ios');
  const second = getLocationWithWatch();
  left.abort();
  await expect(first).rejects.toMatchObject({ code: 2 });
  expect(watches[1].stop).not.toHaveBeenCalled();
  watches[1].fix();
  expect(await second).toEqual({ latitude: 3.1, longitude: 101.6 });
});

test('a watch without any answer ends in time', async () => {
  const position = getLocationWithWatch();
  jest.advanceTimersByTime(14999);
  expect(watches[0].stop).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  await expect(position).rejects.toEqual({ code: 3, message: 'Location request timed out' });
  expect(watches[0].stop).toHaveBeenCalled();

  LocationService.startWatchingPosition(() => {});
  jest.runAllTimers();
  expect(watches[1].stop).not.toHaveBeenCalled();
});
