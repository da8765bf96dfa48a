/*
 * Checks which text reaches the user: the backend's own words, the one for a refusal without
 * words, or the one for a failed request.
 */
import { failureText, replyText } from './failureText';
import { Refusal } from './Refusal';

test.each([
  ['a refusal in words', new Refusal({ status: 'ERROR', message: 'Closed.', data: null }), 'Closed.'],
  ['a refusal without words', new Refusal({ status: 'ERROR', data: null }), 'Not now.'],
  ['a lost connection', new Error('Network Error'), 'Not sent.'],
  ["an HTTP error's body", { status: 'ERROR', message: 'Bad request' }, 'Not sent.'],
])('the text for %s', (_case, failure, text) => {
  expect(failureText(failure, 'Not sent.', 'Not now.')).toBe(text);
});

test('an HTTP error speaks for itself where its words are meant for users', () => {
  expect(replyText({ status: 'ERROR', message: 'It belongs to Ben.' }, 'Not sent.')).toBe(
    'It belongs to Ben.',
  );
  // A numeric `status` does not mark a reply's body, so `replyText` hands over to `failureText`,
  // which ignores the message of anything but a `Refusal`.
  expect(replyText({ status: 500, message: 'Network Error' }, 'Not sent.')).toBe('Not sent.');
});
