import { mapColors } from '@/core/config/theme';
import { STREET_DEGREES } from './streets';

/** Every fourth street is a main road. From afar only these are drawn. */
const MAIN_ROAD = 4;
const SMALLEST_BLOCK = 24;

export const TILE_SIZE = 256;

/** One tile of the map, as SVG. Blocks reach into the next tile, which draws them too, so no seam shows. */
export function drawTile({ x, y, z }: { x: number; y: number; z: number }): string {
  const tiles = 2 ** z;
  const [west, east] = [x, x + 1].map((column) => (column / tiles) * 360 - 180);
  const [north, south] = [y, y + 1].map((row) => latitudeOf(row / tiles));
  const acrossDegree = TILE_SIZE / (east - west);
  const downDegree = TILE_SIZE / (north - south);
  let block = STREET_DEGREES;
  while (block * acrossDegree < SMALLEST_BLOCK) block *= MAIN_ROAD;

  const halfStreet = (street: number) => block * acrossDegree * (street % MAIN_ROAD === 0 ? 0.1 : 0.055);
  const blocks = streetsFrom(west / block, east / block).flatMap((column) =>
    streetsFrom(south / block, north / block).map((row) => {
      const left = (column * block - west) * acrossDegree + halfStreet(column);
      const right = ((column + 1) * block - west) * acrossDegree - halfStreet(column + 1);
      const top = (north - (row + 1) * block) * downDegree + halfStreet(row + 1);
      const bottom = (north - row * block) * downDegree - halfStreet(row);
      return drawBlock(left, top, right - left, bottom - top, chance(column, row));
    }),
  );
  return `<svg width="${TILE_SIZE}" height="${TILE_SIZE}" overflow="visible">${blocks.join('')}</svg>`;
}

/** The streets between two borders, and the last one before them. */
function streetsFrom(start: number, end: number): number[] {
  const first = Math.floor(start);
  return Array.from({ length: Math.ceil(end) - first }, (_, index) => first + index);
}

function latitudeOf(share: number): number {
  return (Math.atan(Math.sinh(Math.PI * (1 - 2 * share))) * 180) / Math.PI;
}

/** A number between 0 and 1 that is always the same for the same block. */
function chance(column: number, row: number): number {
  const noise = Math.sin(column * 12.9898 + row * 78.233) * 43758.5453;
  return noise - Math.floor(noise);
}

function drawBlock(x: number, y: number, width: number, height: number, kind: number): string {
  const part = (left: number, top: number, across: number, down: number, colour: string, round = 0.04) =>
    `<rect x="${x + width * left}" y="${y + height * top}" width="${width * across}" height="${height * down}" rx="${width * round}" fill="${colour}"/>`;
  if (kind < 0.05)
    return part(0, 0, 1, 1, mapColors.lawn, 0.08) + part(0.16, 0.2, 0.66, 0.58, mapColors.water, 0.28);
  if (kind < 0.17) {
    const trees = [0.16, 0.5, 0.72].map((left, index) =>
      part(left, 0.18 + ((kind * 40 + index * 0.27) % 0.6), 0.14, 0.14, mapColors.tree, 0.07),
    );
    return part(0, 0, 1, 1, mapColors.park, 0.08) + trees.join('');
  }
  const split = 0.36 + (kind % 0.3);
  return [
    part(0, 0, 1, 1, mapColors.block, 0.06),
    part(0.1, 0.12, split - 0.16, 0.34, mapColors.house),
    part(split, 0.12, 0.88 - split, 0.24, mapColors.house),
    part(0.1, 0.56, split - 0.06, 0.3, mapColors.house),
    part(split + 0.12, 0.46, 0.76 - split, 0.4, mapColors.house),
  ].join('');
}
