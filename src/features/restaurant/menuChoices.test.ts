import {
  areChoicesComplete,
  choicesOf,
  chooseOption,
  isMoreInStock,
  isStillOffered,
  requiredQty,
  toLineIds,
} from './menuChoices';
import type { MenuItemDetail, MenuOptionGroup } from './types';

const group = (isRequired: number, requiredQuantity?: MenuOptionGroup['requiredQuantity'], id = 1) =>
  ({ id, isRequired, requiredQuantity }) as MenuOptionGroup;

test.each([
  [2, 2],
  ['3', 3],
  [0, 1],
  [-2, 1],
  ['abc', 1],
  [null, 1],
  [undefined, 1],
])('a required quantity of %j asks for %i', (requiredQuantity, needed) => {
  expect(requiredQty(group(1, requiredQuantity))).toBe(needed);
});

const [A, B, C, D] = [11, 12, 13, 14];

test.each([
  ['one choice, kept when it is tapped again', group(1), [A, A], [A]],
  ['one choice, changed', group(1), [A, B], [B]],
  ['an optional choice, taken back', group(0), [A, B, B], []],
  ['an optional choice, one whatever the quantity', group(0, 3), [A, B], [B]],
  ['two choices, the first of them replaced', group(1, 2), [A, B, C], [C, B]],
  ['two choices, replaced again', group(1, 2), [A, B, C, D], [D, B]],
  ['two choices, one taken out and another added', group(1, 2), [A, B, A, C], [B, C]],
])('%s', (_, options, taps, chosen) => {
  const afterTaps = taps.reduce<number[]>((held, tapped) => chooseOption(options, held, tapped), []);
  expect(afterTaps).toEqual(chosen);
});

test.each([
  [{ 7: [A, B], 9: [C] }, true],
  [{ 7: [A, B], 9: [C], 2: [D] }, true],
  [{ 7: [A], 9: [C] }, false],
  [{ 7: [A, B] }, false],
])('the choices %j are complete: %s', (choices, complete) => {
  const groups = [group(1, 2, 7), group(1, 1, 9), group(0, 0, 2)];
  expect(areChoicesComplete(groups, choices)).toBe(complete);
});

test.each([
  [1, undefined, true],
  [2, 3, true],
  [3, 3, false],
  [1, 0, false],
  [1, null, false],
])('at quantity %i with %s left there is one more: %s', (quantity, remainingQuantity, isMore) => {
  expect(isMoreInStock(quantity, { remainingQuantity } as MenuItemDetail)).toBe(isMore);
});

const spiciness = { ...group(1), optionDetails: [{ id: A }, { id: B }] };
const sides = { ...group(1, 2, 2), optionDetails: [{ id: C }, { id: D }] };
const menu = { options: [spiciness, sides], addons: [{ id: 3 }] } as MenuItemDetail;

test.each([
  ['everything that was chosen', [A, C, D], [3], true, [A, C, D]],
  ['an option that is gone', [99, C, D], [], false, [C, D]],
  ['a required option that is missing', [C, D], [], false, [C, D]],
  ['more than it allows now', [A, B, C, D], [], false, [A, C, D]],
  ['an add-on that is gone', [A, C, D], [4], false, [A, C, D]],
])('whether a dish is still offered, with %s', (_what, chosen, addonsIdz, isOffered, kept) => {
  expect(isStillOffered(menu, { menuOptionDetailIdz: chosen, addonsIdz })).toBe(isOffered);
  expect(Object.values(choicesOf(menu, chosen)).flat()).toEqual(kept);
});

test('a line names its choices by group, each group as it was filled', () => {
  expect(toLineIds({ 20: [201], 7: [73, 71] }, [9, 3, 10])).toEqual({
    menuOptionDetailIdz: [73, 71, 201],
    addonsIdz: [3, 9, 10],
  });
});
