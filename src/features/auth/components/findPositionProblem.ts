import { platformVariant } from '@/core/config/platformVariant';
import { isLocationServiceOn } from '@/core/platform/location';
import type { PositionError } from '@/core/platform/types';
import { getLocationWithWatch } from '@/core/utils/currentLocation';
import { LocationService } from '@/core/utils/LocationService';
import { permissions } from '@/core/utils/permissions';

export type PositionProblem = 'permission_denied' | 'location_unavailable' | 'timeout';

const problems: Partial<Record<number, PositionProblem>> = { 1: 'permission_denied', 3: 'timeout' };

/** Asks for the permission, then for the position. Returns what went wrong, or null. */
export async function findPositionProblem(): Promise<PositionProblem | null> {
  if (platformVariant === 'android' && !(await isLocationServiceOn().catch(() => true))) {
    return 'location_unavailable';
  }
  if (!(await mayLocate())) return 'permission_denied';
  try {
    const { latitude, longitude } = await getLocationWithWatch(15000);
    return latitude && longitude ? null : 'location_unavailable';
  } catch (error) {
    return problems[(error as PositionError).code] ?? 'location_unavailable';
  }
}

async function mayLocate(): Promise<boolean> {
  if (platformVariant === 'ios') return LocationService.requestAuthorization();
  const { checkLocationPermission, requestLocationPermission } = permissions;
  if ((await checkLocationPermission()) || (await requestLocationPermission())) return true;
  // Users who allow only the rough position have refused the exact one. The rough one is enough.
  return checkLocationPermission();
}
