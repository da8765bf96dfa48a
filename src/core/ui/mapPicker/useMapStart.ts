import type { MapPoint } from '@/core/platform/types';
import { useAppSelector } from '@/core/store/store';
import { getInitialRegion } from '@/core/utils/initialRegion';

/** The last known place, or one that lets the map work without it. */
export function useMapStart(): MapPoint {
  const { lastLat, lastLng } = useAppSelector(({ lastLocation }) => lastLocation);
  const { latitude, longitude } = getInitialRegion([]);
  return { lat: lastLat ?? latitude, lng: lastLng ?? longitude };
}
