import { fillBoxes } from './fillBoxes';

test.each([
  ['a typed digit', '1...', 1, '2', '12..'],
  ['a deleted digit', '123.', 2, '', '12..'],
  ['a digit typed beside the old one', '12..', 1, '27', '17..'],
  ['the same digit typed again', '12..', 1, '22', '12..'],
  ['an offered code', '....', 0, '0123', '0123'],
  ['a pasted code with a blank', '9...', 1, '01 23', '0123'],
  ['a message with the code', '....', 0, 'Your code is 0123.', '0123'],
  ['the rest of a code', '1...', 1, '234', '1234'],
  ['other digits', '....', 0, '٠١٢٣', '0123'],
  ['a letter', '1...', 1, 'x', '1...'],
])('%s', (_case, before, index, text, after) => {
  const boxes = [...before].map((box) => box.replace('.', ''));
  const filled = fillBoxes(boxes, index, text);
  expect(filled.map((box) => box || '.').join('')).toBe(after);
});
