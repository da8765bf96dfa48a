import { isComplete, isTooShort, nationalDigits } from './phoneNumber';

test.each([
  ['12-345 0007', '+60', '123450007'],
  [' +60 12-345 0007', '+60', '123450007'],
  ['601234567', '+60', '601234567'],
  ['1234567890123', '+60', '123456789012'],
  ['1234567890123', '+673', '12345678901'],
])('the field keeps of %j behind %s', (text, dialCode, digits) => {
  expect(nationalDigits(text, dialCode)).toBe(digits);
});

test.each([
  ['', '+60', false, false],
  ['1234567', '+60', true, false],
  ['12345678', '+60', false, true],
  ['123456', '+673', true, false],
  ['1234567', '+673', false, false],
  ['12345678', '+673', false, true],
])('%j behind %s: a fault %s, ready to go on %s', (digits, dialCode, fault, ready) => {
  expect([isTooShort(digits, dialCode), isComplete(digits)]).toEqual([fault, ready]);
});
