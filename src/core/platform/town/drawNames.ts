import { mapColors } from '@/core/config/theme';
import { streetWidth } from './drawStreets';
import { chance, isRiver, rankOf, type Spot, street } from './plan';
import { isInSight, type View } from './view';

/** Every street is named after a plant, these from north to south and the others from west to east. */
const UPRIGHT = [
  'Melur',
  'Cempaka',
  'Kenanga',
  'Seroja',
  'Teratai',
  'Kemboja',
  'Dahlia',
  'Mawar',
  'Tanjung',
  'Anggerik',
  'Kesidang',
];
const ACROSS = [
  'Melati',
  'Bakawali',
  'Orkid',
  'Matahari',
  'Kenari',
  'Angsana',
  'Semarak',
  'Pandan',
  'Kekwa',
  'Delima',
  'Puspa',
];
/** Pixels between two names on a street, at least. */
const LEAST_DISTANCE = 230;
const LEAST_WIDTH = 3.6;

/** Writes the names of the larger streets along them. */
export function drawNames(view: View): void {
  const { pixels, block } = view;
  const [left, bottom, right, top] = view.box;
  const every = 2 ** Math.max(0, Math.ceil(Math.log2(LEAST_DISTANCE / block)));
  /** Names stand between crossings: of all streets when they are far apart, else of avenues. */
  const gap = every > 4 ? 4 : 1;
  const middleAfter = (crossing: number) => (street(crossing) + street(crossing + gap)) / 2;
  pixels.font = `${block > 60 ? 12 : 10.5}px Nunito-SemiBold, sans-serif`;
  pixels.textAlign = 'center';
  pixels.textBaseline = 'middle';
  pixels.lineWidth = 3;
  pixels.strokeStyle = mapColors.street;
  pixels.fillStyle = mapColors.name;

  const write = (number: number, isColumn: boolean, from: number, to: number) => {
    const rank = rankOf(number);
    if (streetWidth(block, rank) < LEAST_WIDTH) return;
    const name = `${rank > 1 ? 'Persiaran' : 'Jalan'} ${(isColumn ? UPRIGHT : ACROSS).at(number % 11)}`;
    const spot = (along: number): Spot => (isColumn ? [street(number), along] : [along, street(number)]);
    for (let step = Math.floor(from / every) - 1; step * every < to; step += 1) {
      // Not beside the names of the next streets.
      const crossing = step * every + gap * Math.floor((chance(number, 3) * every) / gap);
      const along = middleAfter(crossing);
      if (chance(step, number, every) < 0.4 || !isInSight(view, ...spot(along), 80 / block)) continue;
      // Only avenues have bridges.
      if (rank === 0 && !isColumn && isRiver(crossing)) continue;
      writeAlong(view, name, spot(along), spot(along + 0.2));
    }
  };
  for (let column = left; column <= right; column += 1) write(column, true, bottom, top);
  for (let row = bottom; row <= top; row += 1) write(row, false, left, right);
}

function writeAlong({ pixels, at }: View, name: string, spot: Spot, next: Spot): void {
  const [x, y] = at(...spot);
  const [nextX, nextY] = at(...next);
  pixels.save();
  pixels.translate(x, y);
  // Never upside down.
  pixels.rotate(Math.atan((nextY - y) / (nextX - x)));
  pixels.strokeText(name, 0, 0);
  pixels.fillText(name, 0, 0);
  pixels.restore();
}
