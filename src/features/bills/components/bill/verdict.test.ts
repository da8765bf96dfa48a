import { verdictOf } from './verdict';

test.each([
  ['INVALID account', 'alert'],
  ['This account is Valid.', 'verified'],
  ['Please pay by the 25th.', 'neutral'],
  [undefined, 'neutral'],
])('"%s" looks %s', (message, look) => {
  expect(verdictOf(message)).toBe(look);
});
