import { stopTyping } from './stopTyping';

test.each([
  ['12345', '1234', '12345'],
  ['123456', '12345', '12345'],
  ['1234567', '12345', '12345'],
  ['1234567', '1234', '1234567'],
  ['7654321', '12345', '7654321'],
  ['1234567', '', '1234567'],
])('%s in place of "%s", where 5 characters fit, leaves %s', (text, before, kept) => {
  expect(stopTyping(text, before, 5)).toBe(kept);
});
