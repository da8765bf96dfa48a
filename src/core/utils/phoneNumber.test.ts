import { countries } from './countries';
import { compact, isComplete, isMistake, readNumber, storedNumber } from './phoneNumber';

const [malaysia, brunei] = countries;

/** As somebody types, character by character. */
function typed(text: string, chosen = malaysia) {
  let number = { country: chosen, digits: '' };
  for (const key of text) number = readNumber(number.digits + key, number.country, number.digits);
  return number;
}

test.each([
  ['12-345 0007', malaysia, '+60', '123450007'],
  [' +60 12-345 0007', malaysia, '+60', '123450007'],
  ['\u202a+60 12-345 0007\u202c', malaysia, '+60', '123450007'],
  ['0060 12-345 0007', malaysia, '+60', '123450007'],
  ['60 12-345 0007', malaysia, '+60', '123450007'],
  ['012-345 0007', malaysia, '+60', '123450007'],
  ['+60 012-345 0007', malaysia, '+60', '123450007'],
  ['٠١٢-٣٤٥ ٠٠٠٧', malaysia, '+60', '123450007'],
  ['0123456', brunei, '+673', '0123456'],
  ['601234567', malaysia, '+60', '601234567'],
  ['+673 712-3456', malaysia, '+673', '7123456'],
  ['00673 712 3456', malaysia, '+673', '7123456'],
  ['673 712 3456', brunei, '+673', '7123456'],
  ['+60 12-345 0007', brunei, '+60', '123450007'],
  ['+65 8123 4567', malaysia, '+60', '+6581234567'],
])('%j, typed or pasted behind %j, is the number %s %s', (text, chosen, dialCode, digits) => {
  for (const { country, digits: read } of [typed(text, chosen), readNumber(text, chosen)]) {
    expect([country.dialCode, read]).toEqual([dialCode, digits]);
  }
});

test('a number that is too long is never cut: typing stops, and a pasted one is a mistake', () => {
  expect(typed('1234567890123').digits).toBe('123456789012');
  const { digits } = readNumber('1234567890123', malaysia);
  expect([digits, isMistake(digits, '+60')]).toEqual(['1234567890123', true]);
});

test.each([
  ['', '+60', false, false],
  ['1234567', '+60', true, false],
  ['12345678', '+60', false, true],
  ['123456', '+673', true, false],
  ['1234567', '+673', false, true],
  ['+6581234567', '+60', true, false],
  ['1+60123450007', '+60', true, false],
])('%j behind %s: a mistake %s, ready to go on %s', (digits, dialCode, fault, ready) => {
  expect([isMistake(digits, dialCode), isComplete(digits, dialCode)]).toEqual([fault, ready]);
});

test.each([
  ['+6737123456', '+673', '7123456'],
  ['673 712 3456', '+673', '7123456'],
  ['012-345 6789', '+60', '123456789'],
  [null, '+60', ''],
])('%j of a record is the number %s %s', (phoneNumber, dialCode, digits) => {
  expect(storedNumber(phoneNumber)).toMatchObject({ country: { dialCode }, digits });
});

test('an account loses only blanks, dashes and invisible marks', () => {
  expect(compact('\u200e AB-12\u201334 #5\u00a06.7 ')).toBe('AB1234#56.7');
});
