/*
 * Checks the text over the picture and the alert for the same opening state, using the real
 * translations. Importing the i18n engine is needed for its side effect, as i18next.t is used
 * directly afterwards.
 */
import i18next from 'i18next';
import '@/core/i18n/engine';
import { closureAlert, closureText } from './closure';

const BUSY = 'This restaurant is busy until';
const CLOSED = 'This restaurant is currently closed. It will reopen at';

// An open restaurant gets neither text, even with a closure type. The last row shows that
// "close_until_reopen" suppresses only the alert.
test.each([
  [1, 'busy_now', '5:00 PM', undefined, undefined],
  [
    0,
    'busy_now',
    '5:00 PM',
    `${BUSY} 5:00 PM`,
    'Busy Now: Restaurant is currently busy until 5:00 PM but you can schedule your order by selecting your preferred time.',
  ],
  [
    0,
    'busy_now',
    'Temporarily closed',
    `${BUSY} Temporarily Closed`,
    'Busy Now: Restaurant is busy right now and temporarily closed.',
  ],
  [
    0,
    null,
    '9:00 AM',
    `${CLOSED} 9:00 AM`,
    'Restaurant Closed: This restaurant is closed for now. You can schedule an order for later.',
  ],
  [
    0,
    '',
    'Temporarily closed',
    `${CLOSED} Temporarily Closed`,
    'Restaurant Closed: This restaurant is temporarily closed. You can schedule an order for later.',
  ],
  [0, 'close_until_reopen', 'Temporarily closed', `${CLOSED} Temporarily Closed`, undefined],
])('isOpen %d, "%s", "%s"', (isOpen, closureType, formattedOpeningTime, text, told) => {
  // Title and message are joined to compare them as one string; a missing alert stays undefined.
  const state = { isOpen, closureType, formattedOpeningTime };
  const alert = closureAlert(state, i18next.t);
  expect(closureText(state, i18next.t)).toBe(text);
  expect(alert && `${alert.title}: ${alert.message}`).toBe(told);
});
