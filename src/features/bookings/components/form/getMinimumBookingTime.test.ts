/*
 * Runs both functions on the same clock times.
 */
import { getMinimumBookingTime, getProposedTime } from './getMinimumBookingTime';

// In the row of 10:00:45 they differ: 11:00:45 is allowed with its seconds, but 11:30 is proposed.
test.each([
  ['10:05:10', '11:30:00', '11:30:00'],
  ['10:30:20', '11:30:00', '11:30:00'],
  ['10:31:00', '12:00:00', '12:00:00'],
  ['10:00:45', '11:00:45', '11:30:00'],
  ['23:40:00', '01:00:00', '01:00:00'],
])('at %s a visit can begin at %s, and %s is proposed', (now, earliest, proposed) => {
  const times = [getMinimumBookingTime, getProposedTime].map((get) => get(new Date(`2026-12-21T${now}`)));
  expect(times.map((time) => time.toTimeString().slice(0, 8))).toEqual([earliest, proposed]);
});
