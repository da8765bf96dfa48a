import { bend, EARTH, type Spot, straighten } from './plan';

export type Box = readonly [left: number, bottom: number, right: number, top: number];

/** The part of the plan that a tile shows, and how to draw there. Lengths are blocks, unless they are pixels. */
export type View = {
  pixels: CanvasRenderingContext2D;
  size: number;
  /** Pixels of one block. */
  block: number;
  /** Everything that could reach into the tile. */
  box: Box;
  at(x: number, y: number): Spot;
};

export function viewOf(
  pixels: CanvasRenderingContext2D,
  size: number,
  { x, y, z }: { x: number; y: number; z: number },
): View {
  const across = EARTH / 2 ** z;
  const [west, north] = [x * across - EARTH / 2, EARTH / 2 - y * across];
  const block = size / across;
  const corners = [0, across].flatMap((right) =>
    [0, across].map((down) => straighten([west + right, north - down])),
  );
  const [columns, rows] = [0, 1].map((axis) => corners.map((corner) => corner[axis]));
  // Between the corners, the tile's bent edges reach further out.
  const margin = 1 + Math.min(across / 10, 8);
  return {
    pixels,
    size,
    block,
    box: [
      Math.floor(Math.min(...columns) - margin),
      Math.floor(Math.min(...rows) - margin),
      Math.ceil(Math.max(...columns) + margin),
      Math.ceil(Math.max(...rows) + margin),
    ],
    at(column, row) {
      const [mapX, mapY] = bend([column, row]);
      return [(mapX - west) * block, (north - mapY) * block];
    },
  };
}

/** Whether a thing around this spot can reach into the tile. */
export function isInSight({ at, block, size }: View, x: number, y: number, reach: number): boolean {
  return at(x, y).every((pixel) => pixel > -reach * block && pixel < size + reach * block);
}

/** Adds a bent rectangle to a path. */
export function addBox(path: CanvasPath, view: View, [left, bottom, right, top]: Box): void {
  const [width, height] = [right - left, top - bottom];
  const steps = Math.min(8, Math.ceil((Math.max(width, height) * view.block) / 60));
  const shares = Array.from({ length: steps }, (_, index) => index / steps);
  const outline = [
    ...shares.map((share) => view.at(left + width * share, bottom)),
    ...shares.map((share) => view.at(right, bottom + height * share)),
    ...shares.map((share) => view.at(right - width * share, top)),
    ...shares.map((share) => view.at(left, top - height * share)),
  ];
  path.moveTo(...outline[0]);
  for (const corner of outline.slice(1)) path.lineTo(...corner);
  path.closePath();
}

/** Adds a bent line to a path. `at` gives the spot after so many blocks. */
export function addLine(
  path: CanvasPath,
  view: View,
  from: number,
  to: number,
  at: (along: number) => Spot,
): void {
  const steps = Math.ceil(((to - from) * view.block) / 24);
  path.moveTo(...view.at(...at(from)));
  for (let step = 1; step <= steps; step += 1) {
    path.lineTo(...view.at(...at(from + ((to - from) * step) / steps)));
  }
}
