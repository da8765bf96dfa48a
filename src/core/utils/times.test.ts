import { clockTime, formatDate, formatTime, getSmartTimestamp } from './times';

test.each([
  ['', ''],
  [null, ''],
  ['00:00', '12:00 AM'],
  ['09:7', '9:07 AM'],
  ['12:00', '12:00 PM'],
  ['13:30:00', '1:30 PM'],
  ['23:59', '11:59 PM'],
])('the time %s is shown as "%s"', (time, text) => {
  expect(formatTime(time)).toBe(text);
});

test.each([
  ['2026-03-05T23:59:00Z', undefined, '05 Mar 2026'],
  ['2026-03-05T23:59:00Z', 'EEE, dd MMMM yy, hh:mm a', 'Thu, 05 March 26, 11:59 PM'],
  ['2026-03-05T00:07:00Z', 'EEEE · h:mm a', 'Thursday · 12:07 AM'],
  ['2026-03-05T17:07:09Z', 'HH:mm:ss', '17:07:09'],
  [new Date(2026, 2, 5), 'yyyy-MM-dd', '2026-03-05'],
  [new Date(2026, 2, 5, 23, 59), 'd/MM/yyyy h:mm a', '5/03/2026 11:59 PM'],
  [null, undefined, ''],
  ['soon', 'h:mm a', ''],
])('the time %s by the pattern %s is shown as "%s"', (time, pattern, text) => {
  expect(formatDate(time, pattern)).toBe(text);
});

test.each([
  ['2026-12-21 11:30:00', new Date(2026, 11, 21, 11, 30)],
  ['2026-12-21T11:30:00.000Z', new Date(2026, 11, 21, 11, 30)],
  ['2026-12-21', Number.NaN],
  ['now', Number.NaN],
])('the clock shows "%s" at %s', (text, time) => {
  expect(clockTime(text)).toBe(Number(time));
});

describe('a message in a list', () => {
  const wednesday = new Date(2025, 0, 15).getTime();

  test.each([
    ['2025-01-15T15:05:00Z', '3:05 PM'],
    [Date.UTC(2025, 0, 15), '12:00 AM'],
    ['2025-01-14T23:30:00Z', 'Yesterday'],
    ['2025-01-13T10:00:00Z', 'Monday'],
    ['2025-01-12T00:00:00Z', 'Sunday'],
    ['2025-01-18T10:00:00Z', 'Saturday'],
    ['2025-01-11T23:59:00Z', 'Jan 11, 2025'],
    ['2024-12-05T10:00:00Z', 'Dec 05, 2024'],
    [null, ''],
    ['soon', ''],
  ])('of %s shows "%s"', (time, text) => {
    expect(getSmartTimestamp(time, wednesday)).toBe(text);
  });
});
