/*
 * Fills the blocks in sight with houses. The ground of a block, inset from its streets, is split
 * again and again into plots, gathered in one path and painted twice, the shade first and a little
 * lower. Seeds come from the block's numbers alone, so tiles that share a block draw the same
 * houses.
 */
import { mapColors } from '@/core/config/theme';
import { streetWidth } from './drawStreets';
import { chance, rankOf, street } from './plan';
import { addBox, type Box, isInSight, type View } from './view';

/** The largest ground of one house. */
const GROUND = 0.055;

export function drawHouses(view: View): void {
  const { pixels, block } = view;
  const [left, bottom, right, top] = view.box;
  // Half the street's width plus 2 pixels, turned into blocks: a street 6 pixels wide at 50 pixels
  // per block gives (3 + 2) / 50 = 0.1.
  const kerb = (number: number) => (streetWidth(block, rankOf(number)) / 2 + 2) / block;
  const shade = block / 80;
  for (let column = left; column < right; column += 1) {
    for (let row = bottom; row < top; row += 1) {
      if (!isInSight(view, column + 0.5, row + 0.5, 1)) continue;
      const houses = new Path2D();
      const ground: Box = [
        street(column) + kerb(column),
        street(row) + kerb(row),
        street(column + 1) - kerb(column + 1),
        street(row + 1) - kerb(row + 1),
      ];
      addHouses(houses, view, ground, chance(column, row, 30));
      pixels.fillStyle = mapColors.houseShade;
      pixels.translate(0, shade);
      pixels.fill(houses);
      pixels.translate(0, -shade);
      pixels.fillStyle = mapColors.house;
      pixels.fill(houses);
    }
  }
}

/** Divides the ground until each part has room for one house. */
function addHouses(path: Path2D, view: View, ground: Box, seed: number): void {
  const [left, bottom, right, top] = ground;
  const [width, height] = [right - left, top - bottom];
  const next = (seed * 997.13) % 1;
  if (width * height < GROUND) {
    // A plot whose number is 0.1 or less stays empty.
    if (next > 0.1) {
      addBox(path, view, [left, bottom, right - width * 0.2 * seed, top - height * 0.25 * next]);
    }
    return;
  }
  // Taken off on both sides of the cut, so the parts lie twice this far apart: 0.07 blocks on
  // large grounds, else 0.024.
  const gap = width * height > 0.3 ? 0.035 : 0.012;
  const cut = 0.36 + next * 0.28;
  const [first, second]: [Box, Box] =
    width > height
      ? [
          [left, bottom, left + width * cut - gap, top],
          [left + width * cut + gap, bottom, right, top],
        ]
      : [
          [left, bottom, right, bottom + height * cut - gap],
          [left, bottom + height * cut + gap, right, top],
        ];
  addHouses(path, view, first, (next + 0.37) % 1);
  addHouses(path, view, second, (next + 0.74) % 1);
}
