import { platformVariant } from '@/core/config/platformVariant';
import type { Fix, Point, PositionError } from '@/core/platform/types';
import { getAddressFromCoordinates } from './geocoding';
import { LocationService } from './LocationService';
import { showError } from './showError';

type Navigation = { navigate(screen: 'Location', params: { openFromRoot: boolean }): void };

/** The user's position and its address. Without permission it also opens the screen that asks for it. */
export async function getCurrentLocation(
  navigation: Navigation,
  variant = platformVariant,
): Promise<Point & { address: string }> {
  try {
    const fix = await (variant === 'ios' ? watchForOneFix() : LocationService.getCurrentPosition());
    const { latitude, longitude } = fix;
    if (!latitude || !longitude) throw new Error('Could not retrieve location coordinates.');
    return { latitude, longitude, address: await getAddressFromCoordinates(latitude, longitude, true) };
  } catch (error) {
    const { message } = error as Error | PositionError;
    if (message.includes('permission denied')) navigation.navigate('Location', { openFromRoot: false });
    throw error;
  }
}

/** The same for a button on a map: it also tells the user when it fails. */
export async function locateUser(navigation: Navigation, signal: AbortSignal) {
  try {
    return await getCurrentLocation(navigation);
  } catch (error) {
    if (!signal.aborted) showError('Could not fetch current location.');
    throw error;
  }
}

/** Rejects after the timeout, or when `signal` aborts. */
export async function getLocationWithWatch(timeoutMs = 15000, signal?: AbortSignal): Promise<Point> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let giveUp = () => {};
  const end = new Promise<never>((_, reject) => {
    const stop = (message: string) => {
      LocationService.stopWatchingPosition();
      reject({ code: 3, message } satisfies PositionError);
    };
    giveUp = () => stop('Location no longer needed');
    timer = setTimeout(() => stop('Location request timed out'), timeoutMs);
  });
  signal?.addEventListener('abort', giveUp);
  try {
    const { latitude, longitude } = await Promise.race([watchForOneFix(), end]);
    return { latitude, longitude };
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', giveUp);
  }
}

function watchForOneFix(): Promise<Fix> {
  return new Promise((resolve, reject) => {
    LocationService.startWatchingPosition(
      (fix) => {
        LocationService.stopWatchingPosition();
        resolve(fix);
      },
      (error) => {
        LocationService.stopWatchingPosition();
        reject(error);
      },
    );
  });
}
