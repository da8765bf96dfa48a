/*
 * Paints the land's large shapes: tinted quarters, parks with lakes and trees, and rivers. Their
 * places follow from the plan's numbers alone, and `squares` starts on multiples of the size, so
 * neighbouring tiles agree on what they share. Parks must come after the lanes, since they cover
 * them and stroke them again as paths.
 */
import { mapColors } from '@/core/config/theme';
import { type Streets, streetWidth } from './drawStreets';
import { chance, isRiver, type Spot, street } from './plan';
import { addBox, addLine, isInSight, type View } from './view';

/** From further away there would be nothing but rivers. */
const LEAST_BLOCK_WITH_RIVERS = 2.5;

/** Some quarters are warmer than others. */
export function drawQuarters(view: View): void {
  const quarters = new Path2D();
  for (const rank of [1, 2, 3]) {
    const size = 4 ** rank;
    // At 10 pixels per block, sizes 4 and 16 are drawn, 40 and 160 pixels wide, while 64 would
    // take 640 and is skipped.
    if (size * view.block < 20 || size * view.block > 600) continue;
    for (const [column, row] of squares(view, size)) {
      if (chance(column, row, rank) > 0.3) continue;
      addBox(quarters, view, [street(column), street(row), street(column + size), street(row + size)]);
    }
  }
  view.pixels.fillStyle = mapColors.quarter;
  view.pixels.fill(quarters);
}

/** Parks lie between avenues, large ones between main roads. The streets inside are only paths. */
export function drawParks(view: View, lanes: Streets[]): void {
  const { pixels, block } = view;
  const parks = new Path2D();
  const lakes = new Path2D();
  const trees = new Path2D();
  for (const part of [1, 4]) {
    if (part * block < 3) continue;
    for (const [column, row] of squares(view, part * 4)) {
      // Column and row are swapped because the smallest quarters also pass 1 as the third number:
      // small parks would otherwise repeat their chances.
      const kind = chance(row, column, part);
      if (kind > 0.4) continue;
      const [across, down] = kind < 0.12 ? [2, 2] : kind < 0.26 ? [2, 1] : [1, 2];
      // The shift is 0, 1 or 2 parts and the park at most 2 parts long, so it ends within its
      // square of 4.
      const left = column + part * Math.floor(chance(column, row, 20) * 3);
      const bottom = row + part * Math.floor(chance(column, row, 21) * 3);
      const [right, top] = [left + part * across, bottom + part * down];
      addBox(parks, view, [street(left), street(bottom), street(right), street(top)]);
      if (kind < 0.16) addLake(lakes, view, [(left + right) / 2, (bottom + top) / 2], part * 0.5);
      if (block >= 20) addTrees(trees, view, [left, bottom], [right, top]);
    }
  }
  pixels.fillStyle = mapColors.park;
  pixels.fill(parks);
  // Paths, trees and lakes are cut off at the parks' edges. Without the `restore` below, rivers
  // and avenues would be clipped too.
  pixels.save();
  pixels.clip(parks);
  pixels.strokeStyle = mapColors.path;
  pixels.lineWidth = streetWidth(block, 0) * 0.6;
  for (const { path } of lanes) pixels.stroke(path);
  pixels.fillStyle = mapColors.tree;
  pixels.fill(trees);
  pixels.fillStyle = mapColors.water;
  pixels.fill(lakes);
  pixels.restore();
}

function addLake(path: Path2D, view: View, [x, y]: Spot, size: number): void {
  for (let step = 0; step < 32; step += 1) {
    const angle = (step / 32) * 2 * Math.PI;
    // Whole multiples of the angle let the outline close without a step, while x and y vary the
    // shape. It reaches less than 1.3 times `size`.
    const reach = size * (1 + 0.2 * Math.sin(angle * 2 + x) + 0.1 * Math.sin(angle * 3 + y));
    const [pixelX, pixelY] = view.at(x + reach * Math.cos(angle), y + 0.7 * reach * Math.sin(angle));
    if (step === 0) path.moveTo(pixelX, pixelY);
    else path.lineTo(pixelX, pixelY);
  }
  path.closePath();
}

function addTrees(path: Path2D, view: View, [left, bottom]: Spot, [right, top]: Spot): void {
  for (let column = left; column < right; column += 1) {
    for (let row = bottom; row < top; row += 1) {
      if (!isInSight(view, column, row, 2)) continue;
      for (let tree = 0; tree < 9; tree += 1) {
        const [x, y] = view.at(column + chance(column, row, 40 + tree), row + chance(column, row, 60 + tree));
        const radius = view.block * (0.025 + 0.03 * chance(column, row, 80 + tree));
        // Without this, a line would join each tree to the one before.
        path.moveTo(x + radius, y);
        path.arc(x, y, radius, 0, 2 * Math.PI);
      }
    }
  }
}

export function drawRivers(view: View): void {
  const { pixels, block } = view;
  if (block < LEAST_BLOCK_WITH_RIVERS) return;
  const [left, bottom, right, top] = view.box;
  const rivers = new Path2D();
  for (let column = left; column < right; column += 1) {
    if (!isRiver(column)) continue;
    const middle = (street(column) + street(column + 1)) / 2;
    addLine(rivers, view, bottom, top, (row) => [
      middle + 0.1 * Math.sin(row * 1.7) + 0.05 * Math.sin(row * 4.1),
      row,
    ]);
  }
  // From wide to narrow, so each stroke leaves a rim of the last: at 50 pixels per block they are
  // 40, 34 and 30 pixels wide in proportion 1, 0.68 and 0.6 of the first, that is 40, 27.2 and 24.
  for (const [color, share] of [
    [mapColors.park, 1],
    [mapColors.shore, 0.68],
    [mapColors.water, 0.6],
  ] as const) {
    pixels.strokeStyle = color;
    pixels.lineWidth = share * Math.max(block * 0.8, 5);
    pixels.stroke(rivers);
  }
}

/** The corners of all squares with sides of so many blocks. */
function squares({ box: [left, bottom, right, top] }: View, size: number): Spot[] {
  // Rounds down below zero too: from -5 with size 4, the first corner is -8.
  const from = (start: number) => Math.floor(start / size) * size;
  const corners: Spot[] = [];
  for (let column = from(left); column < right; column += size) {
    for (let row = from(bottom); row < top; row += size) corners.push([column, row]);
  }
  return corners;
}
