import type { MapPoint } from '../types';

/**
 * The plan of the invented town that the browser's maps show all over the earth. It is drawn by `drawTile.ts`, and
 * the sandbox's riders follow its streets.
 *
 * On the plan the town is a chessboard: a spot is counted in blocks, and each street keeps its x or its y. On
 * the map the streets are bent.
 */
export type Spot = readonly [x: number, y: number];

const BLOCK_DEGREES = 0.002;
/** Only avenues cross the river. */
const RIVER_EVERY = 40;
const RIVER_AT = 3;

/** Always the same number from 0 to 1 for the same whole numbers. */
export function chance(a: number, b = 0, c = 0): number {
  let bits = Math.imul(a, 0x27d4eb2d) ^ Math.imul(b, 0x165667b1) ^ Math.imul(c, 0x5bd1e995);
  bits = Math.imul(bits ^ (bits >>> 15), 0x2c1b3c6d);
  bits = Math.imul(bits ^ (bits >>> 12), 0x297a2d39);
  return ((bits ^ (bits >>> 15)) >>> 0) / 2 ** 32;
}

/** Where a street lies on the plan. Blocks differ in size. */
export function street(number: number): number {
  return number + 0.34 * (chance(number) - 0.5);
}

/** Every fourth street is an avenue, every fourth avenue a main road, and so on. */
export function rankOf(number: number): number {
  let rank = 0;
  while (rank < 6 && number % 4 ** (rank + 1) === 0) rank += 1;
  return rank;
}

/** The number of the nearest street of this rank or above. */
export function nearestStreet(place: number, rank = 0): number {
  const step = 4 ** rank;
  const middle = Math.round(place / step) * step;
  const distance = (number: number) => Math.abs(street(number) - place);
  return [middle - step, middle + step].reduce(
    (best, other) => (distance(other) < distance(best) ? other : best),
    middle,
  );
}

/** The river flows between two streets, from this one to the next. */
export function isRiver(number: number): boolean {
  return (number - RIVER_AT) % RIVER_EVERY === 0;
}

/** From the plan to the map, both in blocks. */
export function bend([x, y]: Spot): Spot {
  return [
    x + 1.2 * Math.sin(y / 7 + Math.sin(x / 23)) + 5 * Math.sin(y / 33 + x / 97),
    y + 0.9 * Math.sin(x / 6 + Math.sin(y / 19)) - 5 * Math.sin(x / 37 - y / 89),
  ];
}

export function straighten([mapX, mapY]: Spot): Spot {
  let [x, y] = [mapX, mapY];
  // Each step brings the spot at least twice as close.
  for (let step = 0; step < 24; step += 1) {
    const [bentX, bentY] = bend([x, y]);
    [x, y] = [x + mapX - bentX, y + mapY - bentY];
  }
  return [x, y];
}

/** Like the map's tiles, blocks stay square far from the equator. */
export function spotAt({ lat, lng }: MapPoint): Spot {
  const stretched = Math.asinh(Math.tan((lat * Math.PI) / 180)) * (180 / Math.PI);
  return straighten([lng / BLOCK_DEGREES, stretched / BLOCK_DEGREES]);
}

export function placeOf(spot: Spot): MapPoint {
  const [x, y] = bend(spot);
  const lat = Math.atan(Math.sinh((y * BLOCK_DEGREES * Math.PI) / 180)) * (180 / Math.PI);
  return { lat, lng: x * BLOCK_DEGREES };
}

/** Blocks around the earth. */
export const EARTH = 360 / BLOCK_DEGREES;
