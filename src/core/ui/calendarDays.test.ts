import { getDayKind, getWeeks, isBetween } from './calendarDays';

const day = (date: number, hour = 0) => new Date(2027, 2, date, hour);

test.each([
  ['no start yet', day(9), null, null, 'START_DATE'],
  ['later than the start', day(9), day(3), null, 'END_DATE'],
  ['the start once more', day(3), day(3, 15), null, 'END_DATE'],
  ['before the start', day(2), day(3), null, 'START_DATE'],
  ['a whole range', day(9), day(3), day(5), 'START_DATE'],
] as const)('with %s a tap is the %s', (_case, tapped, start, end, kind) => {
  expect(getDayKind(tapped, start, end)).toBe(kind);
});

test('limits are days, whatever the time of day', () => {
  expect(isBetween(day(3), day(3, 15), day(3))).toBe(true);
  expect(isBetween(day(2, 23), day(3), null)).toBe(false);
  expect(isBetween(day(4), null, day(3, 23))).toBe(false);
});

test.each([
  ['February 2026', new Date(2026, 1, 14), 4, '1 Feb', '28 Feb'],
  ['March 2027', day(31), 5, '28 Feb', '3 Apr'],
  ['May 2027', new Date(2027, 4, 1), 6, '25 Apr', '5 Jun'],
])('the grid of %s', (_month, shown, weeks, first, last) => {
  const days = getWeeks(shown).flat();
  const name = (date: Date) => date.toLocaleDateString('en-GB', { day: 'numeric', month: 'short' });
  expect([days.length, name(days[0]), name(days[days.length - 1])]).toEqual([weeks * 7, first, last]);
});
