import { setLocation } from '@/core/store/authSlice';
import { setLastLocation } from '@/core/store/lastLocationSlice';
import { GUEST_ID } from '@/core/store/records';
import { store } from '@/core/store/store';
import { getLocationWithWatch } from '@/core/utils/currentLocation';
import { getAddressFromCoordinates } from '@/core/utils/geocoding';
import { updateUser } from '@/features/profile/userApi';
import { registerDevice } from './registerDevice';

/**
 * Sets the delivery place to where the phone is, once in a session, and tells the backend how to send push
 * messages. Fails silently.
 */
export function fetchLocationAndPushToken(userId: number): void {
  deliverToThisPlace(userId).catch(() => {});
  if (userId !== GUEST_ID) registerDevice(userId).catch(() => {});
}

async function deliverToThisPlace(userId: number): Promise<void> {
  // Home opens again after each order, and must not replace what the user has chosen.
  if (!store.getState().auth.followsPosition) return;
  const { latitude: lat, longitude: lng } = await getLocationWithWatch();
  if (!lat || !lng) return;
  const address = await getAddressFromCoordinates(lat, lng, true);

  // The user may have chosen an address or signed out meanwhile.
  const { user, followsPosition } = store.getState().auth;
  if (!followsPosition || user?.id !== userId) return;
  store.dispatch(setLocation({ lat, lng, tempLocation: address }));
  store.dispatch(setLastLocation({ lat, lng, address }));
  await updateUser({ id: userId, lat, lng });
}
