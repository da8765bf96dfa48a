import { act, renderHook } from '@testing-library/react';
import type { MapPoint } from '@/core/platform/types';
import type { SelectedLocation } from '@/core/store/records';
import { getAddressFromCoordinates, UNKNOWN_LOCATION } from '@/core/utils/geocoding';
import { type MapChoiceOptions, useMapChoice } from './useMapChoice';

jest.mock('@/core/utils/geocoding', () => ({
  ...jest.requireActual('@/core/utils/geocoding'),
  getAddressFromCoordinates: jest.fn(),
}));
jest.mock('@react-navigation/native', () => ({
  useFocusEffect: (effect: () => void) => require('react').useEffect(effect, [effect]),
}));

const start = { lat: 3.1, lng: 101.6 };
const park = { lat: 3.2, lng: 101.7 };
const mall = { lat: 3.3, lng: 101.8 };

let chosen: SelectedLocation | null;
/** Answers the address lookup of a point. */
let answer: (point: MapPoint, address: string) => Promise<void>;

beforeEach(() => {
  chosen = null;
  const lookups = new Map<number, (address: string) => void>();
  jest
    .mocked(getAddressFromCoordinates)
    .mockImplementation((lat) => new Promise((resolve) => lookups.set(lat, resolve)));
  answer = (point, address) => act(async () => lookups.get(point.lat)?.(address));
});

function openPicker(options: Partial<MapChoiceOptions> = {}) {
  const { result, unmount } = renderHook(() =>
    useMapChoice({
      start,
      onChoose: (place) => {
        chosen = place;
      },
      ...options,
    }),
  );
  const rest = ({ lat, lng }: MapPoint) =>
    act(async () =>
      result.current.handleRegionChangeComplete({
        latitude: lat,
        longitude: lng,
        latitudeDelta: 0.005,
        longitudeDelta: 0.005,
      }),
    );
  act(() => result.current.handleMapReady());
  return {
    result,
    rest,
    unmount,
    pick: (place: SelectedLocation) => act(async () => result.current.moveTo(place)),
  };
}

test('each place under the pin is chosen at once, and gets its own address later', async () => {
  const { rest } = openPicker();
  await rest(start);
  expect(chosen).toBeNull();
  await rest(park);
  expect(chosen).toEqual({ address: '', location: park });
  await rest(mall);
  await answer(park, 'Park Road');
  expect(chosen).toEqual({ address: '', location: mall });
  await answer(mall, 'Mall Road');
  expect(chosen).toEqual({ address: 'Mall Road', location: mall });
});

test('a picked place keeps its name when the map comes to rest there', async () => {
  const { pick, rest } = openPicker();
  await pick({ address: 'City Park', location: park });
  await rest({ lat: park.lat + 0.00003, lng: park.lng });
  expect(chosen).toEqual({ address: 'City Park', location: park });
  await rest({ lat: park.lat + 0.0001, lng: park.lng });
  expect(chosen?.address).toBe('');
});

test('an address that was not found before is looked up again', async () => {
  const { pick } = openPicker();
  await pick({ address: UNKNOWN_LOCATION, location: park });
  expect(chosen).toEqual({ address: '', location: park });
  await answer(park, 'Park Road');
  expect(chosen?.address).toBe('Park Road');
});

test('a place picked right where the map rests keeps its name when the address comes late', async () => {
  const { pick, rest } = openPicker();
  await rest(park);
  await pick({ address: 'City Park', location: { ...park } });
  await answer(park, 'Park Road');
  expect(chosen).toEqual({ address: 'City Park', location: park });
});

test('the position found at the opening comes too late for a user who has chosen', async () => {
  let find = (_: { latitude: number; longitude: number }) => {};
  let signal = new AbortController().signal;
  const findStart: MapChoiceOptions['findStart'] = (given) => {
    signal = given;
    return new Promise((resolve) => {
      find = resolve;
    });
  };
  const { rest } = openPicker({ findStart });
  expect(signal.aborted).toBe(false);
  await rest(park);
  expect(signal.aborted).toBe(true);
  await act(async () => find({ latitude: mall.lat, longitude: mall.lng }));
  expect(chosen?.location).toEqual(park);
});

test('who asks where they are while the map still glides is found, unless they move it again', async () => {
  const { result, rest } = openPicker();
  let signal = new AbortController().signal;
  result.current.handleMove();
  act(() => {
    result.current.locate((given) => {
      signal = given;
      return new Promise(() => {});
    });
  });
  await rest(park);
  expect(signal.aborted).toBe(false);
  expect(result.current.isLocating).toBe(true);
  result.current.handleMove();
  await rest(mall);
  expect(signal.aborted).toBe(true);
  expect(result.current.isLocating).toBe(false);
});

test('an address still arrives after the picker is closed, unless a new one has chosen another place', async () => {
  const getChosen = () => chosen?.location;
  const first = openPicker({ getChosen });
  await first.rest(park);
  first.unmount();
  await answer(park, 'Park Road');
  expect(chosen).toEqual({ address: 'Park Road', location: park });

  const second = openPicker({ getChosen });
  await second.rest(mall);
  second.unmount();
  await openPicker({ getChosen }).rest(park);
  await answer(mall, 'Mall Road');
  expect(chosen).toEqual({ address: '', location: park });
});

test('a picked place is final at once, while the map is still on its way there', async () => {
  const { result, pick, rest } = openPicker();
  await pick({ address: 'City Park', location: park });
  result.current.handleMove();
  expect(await result.current.getFinalChoice()).toEqual(park);
  await rest(park);
  result.current.handleMove();
  const final = result.current.getFinalChoice();
  await rest(mall);
  expect(await final).toEqual(mall);
});

test('a choice made final while the map glides is the place where it comes to rest', async () => {
  const { result, rest } = openPicker();
  await rest(park);
  result.current.handleMove();
  const final = result.current.getFinalChoice();
  await rest(mall);
  expect(await final).toEqual(mall);
  expect(await result.current.getFinalChoice()).toEqual(mall);
});

test('a move that began before the map was ready has ended by then', async () => {
  const { result, rest } = openPicker();
  await rest(park);
  result.current.handleMove();
  result.current.handleMapReady();
  expect(await result.current.getFinalChoice()).toEqual(park);
});

test('who leaves waits until the map rests, but not for long', async () => {
  jest.useFakeTimers();
  const { result, rest } = openPicker();
  const leave = jest.fn();
  result.current.handleMove();
  result.current.untilResting().then(leave);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(leave).not.toHaveBeenCalled();
  await rest(park);
  expect(leave).toHaveBeenCalledTimes(1);
  result.current.handleMove();
  result.current.untilResting().then(leave);
  await act(() => jest.advanceTimersByTimeAsync(1500));
  expect(leave).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

test('after choosing the place that is under the pin already, a drag is waited for', async () => {
  const { result, pick, rest } = openPicker();
  const moveTo = jest.fn();
  result.current.map.current = { moveTo, fitTo: jest.fn() };
  await rest(park);
  await pick({ address: 'City Park', location: park });
  expect(moveTo).toHaveBeenCalledWith(expect.objectContaining({ latitude: park.lat }), 0);
  result.current.handleMove();
  const final = result.current.getFinalChoice();
  await act(async () => {});
  await rest(mall);
  expect(await final).toEqual(mall);
});
