import type { MapPoint, Point } from '@/core/platform/types';

/** The backend sends 0, 0 for an unknown place. */
type MaybePlace = { lat?: number | null; lng?: number | null } | null | undefined;

export function toPoint(place: MaybePlace): Point | undefined {
  return place?.lat && place.lng ? { latitude: place.lat, longitude: place.lng } : undefined;
}

const METRES_IN_DEGREE = 111_195;

/** How far beside the truth phones may find their position. */
export const POSITION_METRES = 200;

/** Within 5 metres, unless told otherwise: maps come to rest a bit beside their target. */
export function isSamePlace(one: MaybePlace, other: MapPoint, metres = 5): boolean {
  if (!one?.lat || !one.lng) return false;
  const north = one.lat - other.lat;
  const east = (one.lng - other.lng) * Math.cos((one.lat * Math.PI) / 180);
  return Math.hypot(north, east) * METRES_IN_DEGREE < metres;
}
