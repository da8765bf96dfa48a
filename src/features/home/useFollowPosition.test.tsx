import { act, renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';
import { api } from '@/core/api/client';
import { hook } from '@/core/platform/sandboxHook';
import { followPosition, leaveLocation, setLocation, setUser } from '@/core/store/authSlice';
import { GUEST_ID } from '@/core/store/records';
import { store } from '@/core/store/store';
import { getAddressFromCoordinates, UNKNOWN_LOCATION } from '@/core/utils/geocoding';
import { LocationService } from '@/core/utils/LocationService';
import { useFollowPosition } from './useFollowPosition';

jest.mock('@/core/utils/geocoding', () => ({
  ...jest.requireActual('@/core/utils/geocoding'),
  getAddressFromCoordinates: jest.fn(),
}));

const former = { lat: 1, lng: 1, tempLocation: 'Home' };
const chosen = { lat: 2, lng: 2, tempLocation: 'Work' };
const here = { lat: 3.1, lng: 101.6, tempLocation: 'KL Sentral' };
const fix = { latitude: 3.1, longitude: 101.6, accuracy: 5, altitude: null, heading: null, speed: null };

const lookUp = jest.mocked(getAddressFromCoordinates);
const send = jest.spyOn(api, 'post').mockResolvedValue({ data: { status: 'OK' } });
const locate = jest.spyOn(LocationService, 'getCurrentPosition');

beforeEach(() => {
  jest.clearAllMocks();
  locate.mockResolvedValue({ ...fix, timestamp: 1 });
  lookUp.mockResolvedValue(here.tempLocation);
  store.dispatch(setUser({ id: GUEST_ID, name: 'Guest', email: '' }));
  store.dispatch(setLocation(former));
});

const settle = () => act(() => new Promise((resolve) => setTimeout(resolve)));
const follow = () =>
  renderHook(useFollowPosition, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });

test.each([
  ['becomes the place of delivery', 3.1, null, here],
  ['comes too late for an address chosen meanwhile', 3.1, chosen, chosen],
  ['comes too late when the same address is chosen again', 3.1, former, former],
  ['is ignored when it has no latitude', 0, null, former],
])('the position %s', async (_what, latitude, meanwhile, expected) => {
  locate.mockResolvedValue({ ...fix, latitude, timestamp: 1 });
  store.dispatch(followPosition());
  const { unmount } = follow();
  if (meanwhile) act(() => void store.dispatch(setLocation(meanwhile)));
  await settle();
  unmount();

  expect(store.getState().auth).toMatchObject(expected);
  expect(send).toHaveBeenCalledTimes(expected === here ? 1 : 0);
});

const kept = { tempLocation: 'Home' };

test.each<[string, number, number, string, object]>([
  ['stays where it is, a few metres beside the last one', 3.1012, 5, 'KL Sentral', { ...kept, lat: 3.1012 }],
  ['stays when the new one is only rough', 3.11, 1400, 'KL Sentral', { ...kept, lat: 3.11, locatedAt: 1 }],
  ['follows the phone', 3.11, 5, 'KL Sentral', here],
  ['gets its address later without a connection', 3.2, 5, UNKNOWN_LOCATION, { lat: here.lat, locatedAt: 0 }],
])('a position that was found before %s', async (_what, lat, accuracy, address, expected) => {
  locate.mockResolvedValue({ ...fix, accuracy, timestamp: 1 });
  lookUp.mockResolvedValue(address);
  store.dispatch(setLocation({ ...here, ...kept, lat, locatedAt: 1 }));
  store.dispatch(followPosition());
  const { unmount } = follow();
  await settle();
  unmount();
  expect(store.getState().auth).toMatchObject(expected);
});

test('the phone is looked for again half an hour after it was found, but not once a place is chosen', async () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(0);
  const comeBackAfter = async (minutes: number) => {
    now.mockReturnValue(Date.now() + minutes * 60_000);
    act(() => hook.setAppState('background'));
    act(() => hook.setAppState('active'));
    await settle();
    return locate.mock.calls.length;
  };
  const { unmount } = follow();
  expect(await comeBackAfter(600)).toBe(0);
  // A deleted address is no place any more.
  act(() => void store.dispatch(leaveLocation(former)));
  await settle();
  expect(store.getState().auth).toMatchObject(here);
  expect(await comeBackAfter(29)).toBe(1);
  expect(await comeBackAfter(1)).toBe(2);
  act(() => void store.dispatch(setLocation(chosen)));
  expect(await comeBackAfter(600)).toBe(2);
  unmount();
  now.mockRestore();
});
