import { useState } from 'react';
import { useAppSelector } from '@/core/store/store';
import { isSamePlace, POSITION_METRES } from '@/core/utils/points';
import type { Coordinates } from './restaurantsApi';

/** The delivery location. The object stays the same until another place is known, so that lists don't begin anew. */
export function useCoordinates(): Coordinates {
  const lat = useAppSelector(({ auth }) => auth.lat);
  const lng = useAppSelector(({ auth }) => auth.lng);
  const [coordinates, setCoordinates] = useState({ lat, lng });
  if (lat && lng && !isSamePlace(coordinates, { lat, lng }, POSITION_METRES)) setCoordinates({ lat, lng });
  return coordinates;
}
