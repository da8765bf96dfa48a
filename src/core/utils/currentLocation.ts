import { platformVariant } from '@/core/config/platformVariant';
import type { Fix, Point, PositionError } from '@/core/platform/types';
import { getAddressFromCoordinates } from './geocoding';
import { LocationService } from './LocationService';
import { showError } from './showError';

type Navigation = { navigate(screen: 'Location', params: { openFromRoot: boolean }): void };

/** The user's position. Without permission it also opens the screen that asks for it. */
export async function findUser(
  navigation: Navigation,
  signal?: AbortSignal,
  variant = platformVariant,
): Promise<Point> {
  try {
    const position =
      variant === 'ios'
        ? getLocationWithWatch(undefined, signal)
        : LocationService.getCurrentPosition(signal);
    const { latitude, longitude } = await position;
    if (!latitude || !longitude) throw new Error('Could not retrieve location coordinates.');
    return { latitude, longitude };
  } catch (error) {
    const { message } = error as Error | PositionError;
    if (message.includes('permission denied')) navigation.navigate('Location', { openFromRoot: false });
    throw error;
  }
}

/** The same with its address. */
export async function getCurrentLocation(navigation: Navigation): Promise<Point & { address: string }> {
  const { latitude, longitude } = await findUser(navigation);
  return { latitude, longitude, address: await getAddressFromCoordinates(latitude, longitude, true) };
}

/** The position for a button: it also tells the user when it fails. */
export async function locateUser(navigation: Navigation, signal: AbortSignal): Promise<Point> {
  try {
    return await findUser(navigation, signal);
  } catch (error) {
    if (!signal.aborted) showError('Could not fetch current location.');
    throw error;
  }
}

/** Rejects after the timeout, or when `signal` aborts. */
export async function getLocationWithWatch(timeoutMs = 15000, signal?: AbortSignal): Promise<Point> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let giveUp = () => {};
  let stop = () => {};
  try {
    const { latitude, longitude } = await new Promise<Fix>((resolve, reject) => {
      const fail = (message: string) => reject({ code: 3, message } satisfies PositionError);
      giveUp = () => fail('Location no longer needed');
      signal?.addEventListener('abort', giveUp);
      timer = setTimeout(() => fail('Location request timed out'), timeoutMs);
      stop = LocationService.startWatchingPosition(resolve, reject);
    });
    return { latitude, longitude };
  } finally {
    stop();
    clearTimeout(timer);
    signal?.removeEventListener('abort', giveUp);
  }
}
