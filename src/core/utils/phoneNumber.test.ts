import { countries } from './countries';
import { compact, isComplete, isTooShort, readNumber } from './phoneNumber';

const [malaysia, brunei] = countries;

test.each([
  ['12-345 0007', malaysia, '+60', '123450007'],
  [' +60 12-345 0007', malaysia, '+60', '123450007'],
  ['\u202a+60 12-345 0007\u202c', malaysia, '+60', '123450007'],
  ['0060 12-345 0007', malaysia, '+60', '123450007'],
  ['012-345 0007', malaysia, '+60', '123450007'],
  ['+60 (0)12-345 0007', malaysia, '+60', '123450007'],
  ['0123456', brunei, '+673', '0123456'],
  ['601234567', malaysia, '+60', '601234567'],
  ['1234567890123', malaysia, '+60', '123456789012'],
  ['1234567890123', brunei, '+673', '12345678901'],
  ['+673 712 3456', malaysia, '+673', '7123456'],
  ['+60 12-345 0007', brunei, '+60', '123450007'],
  ['+65 8123 4567', malaysia, '+60', ''],
])('%j, typed or pasted behind %j, is the number %s %s', (text, chosen, dialCode, digits) => {
  const read = readNumber(text, chosen);
  expect([read.country.dialCode, read.digits]).toEqual([dialCode, digits]);
});

test.each([
  ['', '+60', false, false],
  ['1234567', '+60', true, false],
  ['12345678', '+60', false, true],
  ['123456', '+673', true, false],
  ['1234567', '+673', false, true],
])('%j behind %s: a fault %s, ready to go on %s', (digits, dialCode, fault, ready) => {
  expect([isTooShort(digits, dialCode), isComplete(digits, dialCode)]).toEqual([fault, ready]);
});

test('an account loses only blanks, dashes and invisible marks', () => {
  expect(compact('\u200e AB-12\u201334 #5\u00a06.7 ')).toBe('AB1234#56.7');
});
