import { useEffect } from 'react';
import { useIsActive } from '@/core/platform/useIsActive';
import { followPosition, setLocation } from '@/core/store/authSlice';
import { setLastLocation } from '@/core/store/lastLocationSlice';
import { store, useAppSelector } from '@/core/store/store';
import { getAddressFromCoordinates, UNKNOWN_LOCATION } from '@/core/utils/geocoding';
import { LocationService } from '@/core/utils/LocationService';
import { checkLocationPermission } from '@/core/utils/permissions';
import { isSamePlace, POSITION_METRES } from '@/core/utils/points';
import { updateUser } from '@/features/profile/userApi';

const OUTDATED_AFTER_MS = 30 * 60_000;

/**
 * Sets the delivery place to where the phone is, until the customer chooses another one. Phones keep apps for days, so
 * an old position is looked for again when the customer comes back.
 */
export function useFollowPosition(): void {
  const userId = useAppSelector(({ auth }) => auth.user?.id);
  const followsPosition = useAppSelector(({ auth }) => auth.followsPosition);
  const isActive = useIsActive();

  useEffect(() => {
    const { locatedAt } = store.getState().auth;
    const isOutdated = locatedAt !== null && Date.now() - locatedAt >= OUTDATED_AFTER_MS;
    if (isActive && isOutdated) store.dispatch(followPosition());
  }, [isActive]);

  useEffect(() => {
    if (!userId || !followsPosition || !isActive) return;
    const search = new AbortController();
    deliverToThisPlace(userId, search.signal).catch(() => {});
    return () => search.abort();
  }, [userId, followsPosition, isActive]);
}

/** Never asks for the permission. */
async function deliverToThisPlace(userId: number, signal: AbortSignal): Promise<void> {
  if ((await checkLocationPermission()) !== 'granted' || signal.aborted) return;
  // With a watch of its own: screens that look for the position end each other's.
  const { latitude, longitude, accuracy } = await LocationService.getCurrentPosition(signal);
  if (!latitude || !longitude) return;
  const here = { lat: latitude, lng: longitude };
  const { lat, lng, tempLocation, locatedAt } = store.getState().auth;
  const mayBeThere = isSamePlace({ lat, lng }, here, Math.max(POSITION_METRES, accuracy));
  if (locatedAt !== null && mayBeThere && tempLocation !== UNKNOWN_LOCATION) {
    // After a rough position, the next return looks again.
    const isSure = accuracy <= POSITION_METRES;
    store.dispatch(setLocation({ lat, lng, tempLocation, locatedAt: isSure ? Date.now() : locatedAt }));
    return;
  }
  const address = await getAddressFromCoordinates(here.lat, here.lng, true, () => !signal.aborted);
  if (signal.aborted) return;
  // A phone that has just woken up may have no connection yet. Then the next return looks again.
  const isFound = address !== UNKNOWN_LOCATION;
  store.dispatch(setLocation({ ...here, tempLocation: address, locatedAt: isFound ? Date.now() : 0 }));
  store.dispatch(setLastLocation({ ...here, address }));
  await updateUser({ id: userId, ...here });
}
