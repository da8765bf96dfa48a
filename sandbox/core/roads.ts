import { isRiver, nearestStreet, placeOf, type Spot, spotAt, street } from '@/core/platform/town/plan';
import { distanceInKm, type Point } from './places';

const AVENUE = 1;
/** A point for every quarter of a block keeps the route on bent streets. */
const STEP = 0.25;

/** A route along the streets of the browser's map, with a few turns. */
export function wayBetween(from: Point, to: Point): Point[] {
  const [start, end] = [spotAt(from), spotAt(to)];
  const between = (axis: 0 | 1, share: number) => start[axis] + (end[axis] - start[axis]) * share;
  const [first, last] = [nearestStreet(start[0]), nearestStreet(end[0])];
  // Long ways take avenues, and so does who crosses the river: only they have bridges.
  const isLong = (axis: 0 | 1) => Math.abs(end[axis] - start[axis]) > 8;
  const rank = isLong(0) || isLong(1) || crossesRiver(first, last) ? AVENUE : 0;
  const [firstRow, lastRow] = [0.3, 0.8].map((share) => street(nearestStreet(between(1, share), rank)));
  const avenue = street(nearestStreet(between(0, 0.5), isLong(0) ? AVENUE : 0));
  const corners: Spot[] = [
    start,
    [street(first), start[1]],
    [street(first), firstRow],
    [avenue, firstRow],
    [avenue, lastRow],
    [street(last), lastRow],
    [street(last), end[1]],
    end,
  ];
  return [
    from,
    ...corners
      .slice(1)
      .flatMap((corner, index) => follow(corners[index], corner))
      .map(placeOf),
  ];
}

function crossesRiver(first: number, last: number): boolean {
  const [left, right] = [Math.min(first, last), Math.max(first, last)];
  return Array.from({ length: right - left }, (_, index) => left + index).some(isRiver);
}

/** The points from one corner to the next, without the first. */
function follow([fromX, fromY]: Spot, [toX, toY]: Spot): Spot[] {
  const steps = Math.ceil(Math.hypot(toX - fromX, toY - fromY) / STEP);
  return Array.from({ length: steps }, (_, index) => {
    const share = (index + 1) / steps;
    return [fromX + (toX - fromX) * share, fromY + (toY - fromY) * share];
  });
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
