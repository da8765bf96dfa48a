import {
  capitalizeSentences,
  capitalizeWords,
  getInitials,
  isSearchable,
  joinSentences,
  normalizeWords,
} from './words';

test.each([
  [capitalizeWords, 'hELLO  wORLD', 'Hello  World'],
  [capitalizeWords, null, ''],
  [normalizeWords, 'out_for_delivery', 'Out For Delivery'],
  [normalizeWords, undefined, ''],
  [capitalizeSentences, 'one. two.  three.four', 'One. Two.  three.four'],
  [capitalizeSentences, null, null],
  [getInitials, 'ana', 'A'],
  [getInitials, 'ana maria lee', 'AL'],
  [getInitials, ' ana lee', 'L'],
  [getInitials, '🍜 noodles', '🍜N'],
  [getInitials, '', 'NA'],
])('%p of "%s" is "%s"', (change, text, changed) => {
  expect(change(text)).toBe(changed);
});

test.each([
  ['ro', false],
  ['rot', true],
  ['奶', true],
])('"%s" can be searched for: %s', (text, expected) => {
  expect(isSearchable(text)).toBe(expected);
});

test('sentences follow each other with one space, which Chinese ones hold already', () => {
  expect(joinSentences('One.', false, undefined, 'Two.')).toBe('One. Two.');
  expect(joinSentences('一。', '二。')).toBe('一。二。');
});
