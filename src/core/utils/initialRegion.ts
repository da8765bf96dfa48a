import type { Point, Region } from '@/core/platform/types';

const KUALA_LUMPUR: Region = {
  latitude: 3.139,
  longitude: 101.6869,
  latitudeDelta: 0.01,
  longitudeDelta: 0.01,
};
const LEAST_SPAN = 0.005;

/** The first region of a map: all points with some space around them. */
export function getInitialRegion(points: Point[]): Region {
  if (points.length === 0) return KUALA_LUMPUR;
  const latitudes = points.map(({ latitude }) => latitude);
  const longitudes = points.map(({ longitude }) => longitude);
  return {
    latitude: middle(latitudes),
    longitude: middle(longitudes),
    latitudeDelta: span(latitudes),
    longitudeDelta: span(longitudes),
  };
}

function middle(degrees: number[]): number {
  return (Math.min(...degrees) + Math.max(...degrees)) / 2;
}

function span(degrees: number[]): number {
  return Math.max((Math.max(...degrees) - Math.min(...degrees)) * 1.3, LEAST_SPAN);
}
