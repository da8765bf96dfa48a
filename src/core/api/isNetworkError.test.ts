/*
 * Pins down where `isNetworkError` draws the line between a server that was not reached and one
 * that answered.
 */
import { isNetworkError } from './isNetworkError';
import { Refusal } from './Refusal';

// A string `status` marks a reply's body, whose text counts only if it contains 'timeout': 'Bank
// timeout' gives true, 'Network Error' false. A `Refusal` with the same words gives false, as it
// is ruled out before its text is read.
test.each<[unknown, boolean]>([
  [null, false],
  ['Network Error', false],
  [new Error('Network request failed'), true],
  [new Error('connect ECONNREFUSED 127.0.0.1'), true],
  [new Error('Could not retrieve location coordinates.'), false],
  [{ message: 'timeout of 60000ms exceeded', code: 'ECONNABORTED', request: {} }, true],
  [{ message: 'Sent, never answered', request: {} }, true],
  [{ message: 'Request failed with status code 503', request: {}, response: { status: 503 } }, false],
  [{ status: 'ERROR', message: 'Invalid email or password.' }, false],
  [{ status: 'ERROR', message: 'Network Error' }, false],
  [{ status: 'ERROR', message: null }, false],
  [{ status: 'ERROR', message: 'Bank timeout' }, true],
  [new Refusal({ status: 'ERROR', message: 'Bank timeout', data: null }), false],
])('%p is a lost connection: %s', (failure, expected) => {
  expect(isNetworkError(failure)).toBe(expected);
});
