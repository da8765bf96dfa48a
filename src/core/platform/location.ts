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

/** A phone that lies still may take long to report a newer position than that of a moment ago. */
const FRESH_MS = 5000;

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

  const start = async () => {
    // While it is off, Android reports neither a position nor an error.
    if (!(await hasServicesEnabledAsync())) return fail();
    const { ios } = await getForegroundPermissionsAsync();
    // iPhones begin with the last position that they know, however old it is. To apps that may only know the area,
    // they report no other one.
    const oldest = ios?.accuracy === 'full' ? Date.now() - FRESH_MS : 0;
    subscription = await watchPositionAsync(
      {
        accuracy: options.highAccuracy ? Accuracy.High : Accuracy.Balanced,
        // The app decides itself when to show the prompt for the location service.
        mayShowUserSettingsDialog: false,
      },
      ({ coords, timestamp }) => {
        if (ended || timestamp < oldest) return;
        clearTimeout(timer);
        onFix({ ...coords, accuracy: coords.accuracy ?? 0, timestamp });
      },
      fail,
    );
    if (ended) subscription.remove();
  };
  start().catch(fail);

  return () => {
    ended = true;
    clearTimeout(timer);
    subscription?.remove();
  };
}

export function isLocationServiceOn(): Promise<boolean> {
  return hasServicesEnabledAsync();
}

/** Shows Android's prompt. Rejects with `code` 'ERR02' when the service stays off, for whatever reason. */
export async function turnLocationServiceOn(): Promise<'enabled' | 'already-enabled'> {
  if (await hasServicesEnabledAsync()) return 'already-enabled';
  try {
    await enableNetworkProviderAsync();
    return 'enabled';
  } catch {
    throw Object.assign(new Error('The location service is off'), { code: 'ERR02' });
  }
}
