import type { OrderMenuLine } from '@/features/restaurant/types';
import { findShortages, roomFor } from './stock';

/** Lines of dish 1, or of the dish given last. */
const lineOf = ([quantity, remainingQuantity, menuId = 1]: [number, number?, number?], id: number) =>
  ({ id, menuId, quantity, remainingQuantity, menuisActive: 1 }) as OrderMenuLine;

test.each<[string, Parameters<typeof lineOf>[0][], number[][]]>([
  ['more than is left', [[3, 2]], [[0, 2]]],
  ['as much as is left', [[2, 2]], []],
  ['without a limit', [[9]], []],
  [
    'two lines together',
    [
      [2, 3],
      [2, 3],
    ],
    [[1, 1]],
  ],
  [
    'a line for which nothing is left',
    [
      [2, 2],
      [1, 2],
    ],
    [[1, 0]],
  ],
  [
    'lines of two dishes',
    [
      [2, 3],
      [2, 3, 2],
    ],
    [],
  ],
])('the shortage of %s', (_what, lines, expected) => {
  const shortages = findShortages(lines.map(lineOf));
  expect(shortages.map(({ line, quantity }) => [line.id, quantity])).toEqual(expected);
});

test('a line may grow by what the others have left', () => {
  const lines = (
    [
      [2, 5],
      [1, 5],
      [4, 5, 2],
    ] as const
  ).map((line, id) => lineOf([...line], id));
  expect(roomFor(lines[0], lines)).toBe(4);
  expect(roomFor({ ...lines[0], remainingQuantity: undefined }, lines)).toBeUndefined();
});

test('a line whose stock is not known can be ordered, but does not grow', () => {
  const line = { ...lineOf([2], 1), remainingQuantity: null };
  expect(findShortages([line])).toEqual([]);
  expect(roomFor(line, [line])).toBeNull();
});
