import { nearestStreet } from '@/core/platform/streets';
import { distanceInKm, type Point } from './places';

/** A route along the streets of the browser's map, with a few turns. */
export function wayBetween(from: Point, to: Point): Point[] {
  const avenue = (share: number) => nearestStreet(from.lng + (to.lng - from.lng) * share);
  const [first, last] = [nearestStreet(from.lat), nearestStreet(to.lat)];
  const middle = nearestStreet((from.lat + to.lat) / 2);
  return [
    from,
    { lat: first, lng: from.lng },
    { lat: first, lng: avenue(0.3) },
    { lat: middle, lng: avenue(0.3) },
    { lat: middle, lng: avenue(0.7) },
    { lat: last, lng: avenue(0.7) },
    { lat: last, lng: to.lng },
    to,
  ];
}

/** The point after this share of the route. */
export function pointAlong(way: Point[], share: number): Point {
  const legs = way.slice(1).map((to, index) => ({ from: way[index], to, km: distanceInKm(way[index], to) }));
  let rest = legs.reduce((sum, { km }) => sum + km, 0) * share;
  for (const { from, to, km } of legs) {
    if (rest < km) {
      const part = rest / km;
      return { lat: from.lat + (to.lat - from.lat) * part, lng: from.lng + (to.lng - from.lng) * part };
    }
    rest -= km;
  }
  const { lat, lng } = way[way.length - 1];
  return { lat, lng };
}
