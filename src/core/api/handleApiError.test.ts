/*
 * Runs failures of different shapes through `handleApiError` and looks at the text that reaches
 * the mocked toast: the failure's own words, a fixed text for a known cause, or the fallback.
 */
import { showError } from '@/core/utils/showError';
import { handleApiError } from './handleApiError';

jest.mock('@/core/utils/showError');

/**
 * Rows with a `response` need it too: `isNetworkError` takes a `request` without a `response` for
 * a lost connection, and must not do so once the server has answered.
 */
const request = {};

test.each<[unknown, string]>([
  [null, 'Failed to sign in.'],
  [new Error(''), 'Failed to sign in.'],
  [new TypeError('x is undefined'), 'Failed to sign in.'],
  ['Choose a place first.', 'Choose a place first.'],
  ['<html>502 Bad Gateway</html>', 'Failed to sign in.'],
  [{ status: 'ERROR', message: 'Invalid email or password.' }, 'Invalid email or password.'],
  [{ status: 'ERROR', message: 'Bank timeout' }, 'Please check your internet connection.'],
  [{ message: 'Failed', request, response: { status: 429 } }, 'Too many requests. Please try again later.'],
  [{ message: 'Failed with 503', request, response: { status: 503, data: '' } }, 'Failed with 503'],
  [{ message: 'Failed', request, response: { status: 400, data: { message: 'Closed.' } } }, 'Closed.'],
])('%p is shown as "%s"', (failure, text) => {
  handleApiError(failure, 'Failed to sign in.');
  expect(showError).toHaveBeenLastCalledWith(text, undefined);
});
