import { mapColors } from '@/core/config/theme';
import { rankOf, street } from './plan';
import { addLine, type View } from './view';

export type Streets = { rank: number; path: Path2D };

const MAIN_ROAD = 2;
/** Main roads closer together than this many pixels look like any other. */
const LEAST_DISTANCE = 60;

/** All streets of a rank, or also those above it. */
export function streetsOf(view: View, rank: number, withHigher = false): Streets {
  const [left, bottom, right, top] = view.box;
  const path = new Path2D();
  for (const column of numbers(left, right, rank, withHigher)) {
    addLine(path, view, bottom, top, (row) => [street(column), row]);
  }
  for (const row of numbers(bottom, top, rank, withHigher)) {
    addLine(path, view, left, right, (column) => [column, street(row)]);
  }
  return { rank, path };
}

function numbers(from: number, to: number, rank: number, withHigher: boolean): number[] {
  const step = 4 ** rank;
  const first = Math.ceil(from / step) * step;
  const count = Math.max(0, Math.floor((to - first) / step) + 1);
  return Array.from({ length: count }, (_, index) => first + index * step).filter(
    (number) => withHigher || rankOf(number) === rank,
  );
}

/** Draws all edges first, so that streets open into each other. */
export function drawStreets({ pixels, block }: View, streets: Streets[]): void {
  const isMain = (rank: number) => rank >= MAIN_ROAD && 4 ** rank * block >= LEAST_DISTANCE;
  for (const { rank, path } of streets) {
    const width = streetWidth(block, rank);
    pixels.strokeStyle = isMain(rank) ? mapColors.mainRoadEdge : mapColors.streetEdge;
    pixels.lineWidth = width + Math.min(1.8, width / 2);
    pixels.stroke(path);
  }
  for (const { rank, path } of streets) {
    pixels.strokeStyle = isMain(rank) ? mapColors.mainRoad : mapColors.street;
    pixels.lineWidth = streetWidth(block, rank);
    pixels.stroke(path);
  }
}

/** In pixels. From afar, streets are wider than they would be, but leave most of the land free. */
export function streetWidth(block: number, rank: number): number {
  const width = 1.9 * (block / 23) ** 0.8;
  const wish = [width, width * 1.6 + 0.9, width * 1.9 + 1.8][rank] ?? width * 1.9 + 2.4;
  return Math.min(wish, (4 ** rank * block) / 9);
}
