import {
  Accuracy,
  enableNetworkProviderAsync,
  getForegroundPermissionsAsync,
  hasServicesEnabledAsync,
  type LocationSubscription,
  watchPositionAsync,
} from 'expo-location';
import { positionError } from './positionError';
import type { Fix, PositionError, PositionOptions } from './types';

/** For a single position, stop at the first one. Returns a function that ends the watch. */
export function watchPosition(
  options: PositionOptions,
  onFix: (fix: Fix) => void,
  onError: (error: PositionError) => void,
): () => void {
  let ended = false;
  let subscription: LocationSubscription | undefined;

  const fail = async () => {
    clearTimeout(timer);
    const { granted } = await getForegroundPermissionsAsync();
    if (!ended) onError(positionError(granted ? 2 : 1));
  };
  const timer = setTimeout(() => onError(positionError(3)), options.timeoutMs);

  watchPositionAsync(
    {
      accuracy: options.highAccuracy ? Accuracy.High : Accuracy.Balanced,
      distanceInterval: options.distanceMetres,
      timeInterval: options.intervalMs,
      // The app decides itself when to show the prompt for the location service.
      mayShowUserSettingsDialog: false,
    },
    ({ coords, timestamp }) => {
      clearTimeout(timer);
      if (!ended) onFix({ ...coords, accuracy: coords.accuracy ?? 0, timestamp });
    },
    fail,
  ).then((started) => {
    if (ended) started.remove();
    else subscription = started;
  }, fail);

  return () => {
    ended = true;
    clearTimeout(timer);
    subscription?.remove();
  };
}

export function isLocationServiceOn(): Promise<boolean> {
  return hasServicesEnabledAsync();
}

/**
 * Shows Android's prompt. Rejects with `code` 'ERR00' when the user declines it, 'ERR02' when it cannot be
 * shown.
 */
export async function turnLocationServiceOn(): Promise<'enabled' | 'already-enabled'> {
  if (await hasServicesEnabledAsync()) return 'already-enabled';
  try {
    await enableNetworkProviderAsync();
    return 'enabled';
  } catch (error) {
    const declined = (error as { code?: string }).code === 'ERR_LOCATION_SETTINGS_UNSATISFIED';
    throw Object.assign(new Error('The location service is off'), { code: declined ? 'ERR00' : 'ERR02' });
  }
}
