/*
 * Checks the rules for phone numbers, account numbers and amounts, and the sum of price and fee.
 * Numbers are followed through the same functions as in a field: `typedNumber` or `proposedNumber`
 * gives the text, `typedNumberFault` judges it while it is typed, and `isWrongNumber` judges it
 * when complete. The code "6" stands for numbers at home, and an empty code for accounts.
 */
import { totalOf } from '../../totalOf';
import {
  amountFault,
  isWrongNumber,
  proposedNumber,
  typedAmountFault,
  typedNumber,
  typedNumberFault,
} from './numberRules';
import { loadNumbersAbroad } from './numbersAbroad';

// `numberAbroad` works without the rules too, but then leaves digits as typed: "65 8123 4567"
// would keep its 65.
beforeAll(loadNumbersAbroad);

/**
 * The code counts towards the lengths: behind "6" a number may have 9 or 10 digits of its own,
 * behind "65" 8 or 9.
 */
const limits = { min_length: 10, max_length: 11, min_amount: 5, max_amount: 50 };

test.each([
  ['+60123456789', '6', '0123456789'],
  ['60123456789', '6', '0123456789'],
  ['0123456789', '6', '0123456789'],
  ['+6581234567', '65', '81234567'],
  ['+60123456789', '', '0123456789'],
  [null, '6', ''],
])('%s, proposed behind the code "%s", is filled in as "%s"', (number, code, filledIn) => {
  expect(proposedNumber(number, code)).toBe(filledIn);
});

// "6512 3456" keeps its 65, since it is valid as it stands, while "65 8123 4567" is valid only
// when the 65 is read as the code. A lone "+6" is no fault yet, as it may become "+60".
test.each([
  ['+60 12-345 6789', '6', '0123456789', null],
  ['60123456789', '6', '0123456789', null],
  ['0060 12-345 6789', '6', '0123456789', null],
  ['012-345 6789', '6', '0123456789', null],
  ['12-345 6789', '6', '0123456789', null],
  ['+6', '6', '+6', null],
  ['+65 8123 4567', '6', '+6581234567', 'Only numbers with +60 can be used here'],
  ['+65 8123 4567', '65', '81234567', null],
  ['65 8123 4567', '65', '81234567', null],
  ['6512 3456', '65', '65123456', null],
  ['91 98765 43210', '91', '9876543210', null],
  ['91234 56789', '91', '9123456789', null],
  ['0812-3456-7890', '62', '81234567890', null],
  ['62 0812-3456-7890', '62', '81234567890', null],
  ['07 12 34 56 78', '225', '0712345678', null],
  ['+7 777 123 4567', '7', '7771234567', null],
  ['39 392 123 4567', '39', '3921234567', null],
  ['+55 55 99123 4567', '55', '55991234567', null],
  ['+673 712-3456', '673', '7123456', null],
  ['673 712-3456', '673', '7123456', null],
  ['+60 12-345 6789', '65', '+60123456789', 'Only numbers with +65 can be used here'],
  ['+60 12-345 6789', '', '0123456789', null],
])('%s, typed or pasted behind the code "%s", becomes "%s": %s', (text, code, number, fault) => {
  const wide = { ...limits, max_length: 13 };
  // Starts with null, so that a row without a fault expects just null. For the others, the
  // comparison at the end proves that no different fault flashes up on the way.
  const faults = new Set<string | null>([null]);
  let typed = '';
  for (const key of text) {
    typed = typedNumber(typed + key, typed, wide, code);
    faults.add(typedNumberFault(typed, wide, code));
  }
  // Typing key by key and pasting over a full number must end in the same text.
  expect([typed, typedNumber(text, '0199999991', wide, code)]).toEqual([number, number]);
  expect(faults).toEqual(new Set([null, fault]));
});

// Behind "6" the field takes 10 digits. One typed beyond them is dropped and the text before
// stays, but a pasted number that is too long is kept whole and reported.
test.each([
  ['+60 (0)12-345 6789', '', '6', '0123456789', null],
  ['01234567890', '0123456789', '6', '0123456789', null],
  ['012345678901', '0123456789', '6', '0123456789', null],
  ['011-1234 56789', '0199999991', '6', '011123456789', 'This number is too long'],
  ['1234 5678-90123', '', '', '1234567890123', 'This number is too long'],
])('%s in place of "%s" behind "%s" leaves %s: nothing is cut', (text, before, code, number, fault) => {
  expect(typedNumber(text, before, limits, code)).toBe(number);
  expect(typedNumberFault(number, limits, code)).toBe(fault);
});

// "012345678" is just long enough with its code, 9 + 1 = 10. "212345678" has the same length, but
// lacks the 0 at its start.
test.each([
  ['', '6', true],
  ['12345678', '6', true],
  ['012345678', '6', false],
  ['212345678', '6', true],
  ['12345678', '65', false],
  ['123456789', '', true],
  ['12345678901', '6', true],
  ['+6012345678', '65', true],
  ['+6', '6', true],
])('"%s" after the code "%s" is wrong: %s', (number, code, isWrong) => {
  expect(isWrongNumber(number, limits, code)).toBe(isWrong);
});

test('a number for Brunei is wrong while a digit is missing, also when the limits take it', () => {
  // With the code, "712345" has 9 digits, which is within 8 to 13. Only the check for completeness
  // can refuse it.
  const wide = { ...limits, min_length: 8, max_length: 13 };
  expect(['712345', '7123456'].map((number) => isWrongNumber(number, wide, '673'))).toEqual([true, false]);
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

// Whole ringgit are checked before the limits. "10.00" passes because its value is whole, and
// "1,000" is read as a thousand, so it is above the maximum.
test.each([
  ['', null],
  ['4', 'Minimum amount is RM 5.00'],
  ['10', null],
  ['10.00', null],
  ['10.50', 'Please enter whole ringgit, without sen'],
  ['10,5', 'Please enter whole ringgit, without sen'],
  ['10 50', 'Please enter whole ringgit, without sen'],
  ['1,000', 'Maximum amount is RM 50.00'],
])('the amount "%s" of a bill: %s', (text, fault) => {
  expect(typedAmountFault(text, limits)).toBe(fault);
});

test('price and fee are summed to the sen, also when they come as texts', () => {
  // As plain floating point numbers these add up to 5.1000000000000005.
  expect(totalOf({ amount: 4.9, convenienceFee: 0.2 })).toBe(5.1);
  expect(totalOf(JSON.parse('{"amount": "10.00", "convenienceFee": "0.50"}'))).toBe(10.5);
});
