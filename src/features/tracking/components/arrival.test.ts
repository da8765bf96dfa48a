/*
 * Runs each estimate through `minutesOf` and then `arrivalIn`, so that reading the text, capping
 * at 30 minutes and stopping the ring at 0.8 are checked together.
 */
import { arrivalIn, minutesOf } from './arrival';

test.each([
  [45, '25 - 30 mins', 0],
  [30, '25 - 30 mins', 0],
  [25, '25 - 30 mins', 5 / 30],
  [24, '20 - 25 mins', 6 / 30],
  ['12', '10 - 15 mins', 0.6],
  ['5.9 min', '5 - 10 mins', 0.8],
  [4, 'Arriving Soon', 0.8],
  [-3, 'Arriving Soon', 0.8],
  ['soon', 'Arriving Soon', 0.8],
])('an estimate of %j minutes reads "%s"', (estimate, text, share) => {
  const { timeRemaining, progress } = arrivalIn(minutesOf(estimate));
  expect(timeRemaining).toBe(text);
  expect(progress).toBeCloseTo(share);
});
