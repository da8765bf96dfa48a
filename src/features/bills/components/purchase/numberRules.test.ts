import { totalOf } from '../../totalOf';
import { amountFault, isTooShort, typedAmountFault, typedNumber, withoutCode } from './numberRules';

const limits = { min_length: 10, max_length: 11, min_amount: 5, max_amount: 50 };

test.each([
  ['+60123456789', 6, '0123456789'],
  ['60123456789', 6, '0123456789'],
  ['0123456789', 6, '0123456789'],
  ['+6581234567', 65, '81234567'],
  [null, 6, ''],
])('%s with the code %d is typed as "%s"', (number, code, typed) => {
  expect(withoutCode(number, code)).toBe(typed);
});

test.each([
  ['+60 12-345 6789', '6', '0123456789'],
  ['60123456789', '6', '0123456789'],
  ['0060 12-345 6789', '6', '0123456789'],
  ['+60 (0)12-345 6789', '6', '0123456789'],
  ['012-345 6789', '6', '0123456789'],
  ['011-1234 5678', '6', ''],
  ['+65 8123 4567', '6', ''],
  ['+65 8123 4567', '65', '81234567'],
  ['+60 12-345 6789', '65', ''],
  ['+60 12-345 6789', '', '0123456789'],
  ['1234 5678-90123', '', ''],
])('%s, pasted behind the code "%s", becomes "%s"', (text, code, number) => {
  expect(typedNumber(text, '0199999991', limits, code)).toBe(number);
});

test('typing stops at the longest number', () => {
  expect(typedNumber('01234567890', '0123456789', limits, '6')).toBe('0123456789');
});

test.each([
  ['', '6', true],
  ['12345678', '6', true],
  ['123456789', '6', false],
  ['12345678', '65', false],
  ['123456789', '', true],
])('"%s" after the code "%s" is too short: %s', (number, code, isFault) => {
  expect(isTooShort(number, limits, code)).toBe(isFault);
});

test('both limits of the amount can be paid', () => {
  const fault = 'Please enter a valid amount between RM 5.00 and RM 50.00';
  expect([undefined, 4.99, 5, 50, 50.01].map((amount) => amountFault(amount, limits))).toEqual([
    fault,
    fault,
    null,
    null,
    fault,
  ]);
});

test.each([
  ['', null],
  ['4', 'Minimum amount is RM 5.00'],
  ['10', null],
  ['10.00', null],
  ['10.50', 'Please enter whole ringgit, without sen'],
  ['10,5', 'Please enter whole ringgit, without sen'],
  ['1,000', 'Maximum amount is RM 50.00'],
])('the amount "%s" of a bill: %s', (text, fault) => {
  expect(typedAmountFault(text, limits)).toBe(fault);
});

test('price and fee are summed to the sen, also when they come as texts', () => {
  expect(totalOf({ amount: 4.9, convenienceFee: 0.2 })).toBe(5.1);
  expect(totalOf(JSON.parse('{"amount": "10.00", "convenienceFee": "0.50"}'))).toBe(10.5);
});
