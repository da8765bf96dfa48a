/*
 * Checks how the date on a bank receipt is written, including midnight, noon and unusable digits.
 */
import { formatFpxDate } from './receipt';

test.each([
  ['20270315143000', '15 Mar 2027  ·  02:30 PM'],
  ['20270105000500', '05 Jan 2027  ·  12:05 AM'],
  ['20271301120000', '01 13 2027  ·  12:00 PM'],
  ['2027', '2027'],
  [undefined, ''],
])('%s is written %s', (text, expected) => {
  expect(formatFpxDate(text)).toBe(expected);
});
