import { useState } from 'react';
import { useAppSelector } from '@/core/store/store';
import type { Coordinates } from './restaurantsApi';

/** The delivery location. The object stays the same until both coordinates of a new place are known. */
export function useCoordinates(): Coordinates {
  const lat = useAppSelector(({ auth }) => auth.lat);
  const lng = useAppSelector(({ auth }) => auth.lng);
  const [coordinates, setCoordinates] = useState({ lat, lng });
  if (lat && lng && (lat !== coordinates.lat || lng !== coordinates.lng)) setCoordinates({ lat, lng });
  return coordinates;
}
