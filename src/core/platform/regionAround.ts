import type { Point, Region } from './types';

/** A place with the streets around it. */
export const regionAround = ({ latitude, longitude }: Point): Region => ({
  latitude,
  longitude,
  latitudeDelta: 0.008,
  longitudeDelta: 0.008,
});
