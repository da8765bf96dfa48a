import { useState } from 'react';
import { useAppSelector } from '@/core/store/store';
import type { Coordinates } from './restaurantsApi';

/** The delivery location. It changes only to another whole one, and then is another object. */
export function useCoordinates(): Coordinates {
  const lat = useAppSelector(({ auth }) => auth.lat);
  const lng = useAppSelector(({ auth }) => auth.lng);
  const [coordinates, setCoordinates] = useState({ lat, lng });
  if (lat && lng && (lat !== coordinates.lat || lng !== coordinates.lng)) setCoordinates({ lat, lng });
  return coordinates;
}
