import { api } from '@/core/api/client';
import { followPosition, setLocation, setUser } from '@/core/store/authSlice';
import { GUEST_ID } from '@/core/store/records';
import { store } from '@/core/store/store';
import { getLocationWithWatch } from '@/core/utils/currentLocation';
import { fetchLocationAndPushToken } from './fetchLocationAndPushToken';

jest.mock('@/core/utils/currentLocation', () => ({ getLocationWithWatch: jest.fn() }));
jest.mock('@/core/utils/geocoding', () => ({ getAddressFromCoordinates: async () => 'KL Sentral' }));

const former = { lat: 1, lng: 1, tempLocation: 'Home' };
const chosen = { lat: 2, lng: 2, tempLocation: 'Work' };
const here = { lat: 3.1, lng: 101.6, tempLocation: 'KL Sentral' };

test.each([
  ['becomes the place of delivery', 3.1, null, here],
  ['comes too late for an address chosen meanwhile', 3.1, chosen, chosen],
  ['comes too late when the same address is chosen again', 3.1, former, former],
  ['is ignored when it has no latitude', 0, null, former],
])('the position %s', async (_what, latitude, meanwhile, expected) => {
  const send = jest.spyOn(api, 'post').mockResolvedValue({ data: { status: 'OK' } });
  send.mockClear();
  jest.mocked(getLocationWithWatch).mockResolvedValue({ latitude, longitude: 101.6 });
  store.dispatch(setUser({ id: GUEST_ID, name: 'Guest', email: '' }));
  store.dispatch(setLocation(former));
  store.dispatch(followPosition());
  fetchLocationAndPushToken(GUEST_ID);
  if (meanwhile) store.dispatch(setLocation(meanwhile));
  await new Promise((resolve) => setTimeout(resolve));

  expect(store.getState().auth).toMatchObject(expected);
  expect(send).toHaveBeenCalledTimes(expected === here ? 1 : 0);

  // As after an order, when Home opens anew.
  store.dispatch(setLocation(chosen));
  fetchLocationAndPushToken(GUEST_ID);
  await new Promise((resolve) => setTimeout(resolve));
  expect(store.getState().auth).toMatchObject(chosen);
});
