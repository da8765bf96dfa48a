import { getBookingStatusStyle } from './getBookingStatusStyle';

test.each([
  ['Completed', '#34C759'],
  ['REJECTED', '#FF3B30'],
  ['unpaid', undefined],
  [null, undefined],
])('a booking that is %s has the text colour %s', (status, color) => {
  expect(getBookingStatusStyle(status).text.color).toBe(color);
});
