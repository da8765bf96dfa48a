import {
  amountIn,
  amountsIn,
  amountText,
  formatCurrency,
  formatNumber,
  readAmount,
  roundToSen,
} from './money';

test.each([
  [0.1 + 0.2, 0.3],
  [3 * 1.1, 3.3],
  [1.005, 1.01],
  [10.05 * 0.9, 9.05],
  [12.344, 12.34],
  [0, 0],
])('a sum of %d is %d ringgit', (sum, rounded) => {
  expect(roundToSen(sum)).toBe(rounded);
});

test.each([
  [12.3, 12.3],
  ['12.30', 12.3],
  [0, 0],
  ['', null],
  ['free', null],
  [Number.NaN, null],
  [null, null],
  [undefined, null],
])('an amount that comes as %j is %s', (value, amount) => {
  expect(amountIn(value)).toBe(amount);
});

test('a record of amounts holds only those that came', () => {
  expect(amountsIn({ total: '3.00', fee: 0, tip: null })).toEqual({ total: 3, fee: 0 });
});

test.each([
  ['', 0],
  ['.', 0],
  ['0.5', 0.5],
  ['12.5', 12.5],
  ['1.2.3', 1.2],
  ['10.999', 11],
  ['2.005', 2.01],
  ['10,50', 10.5],
  ['10,5', 10.5],
  ['1,050', 1050],
  ['1,234,567.89', 1234567.89],
  ['1 050', 1050],
  ['1-050.5', 1050.5],
  ['\u202aRM 10.50 ', 10.5],
  ['١٠٫٥', 10.5],
  ['１0０', 100],
  ['10 50', Number.NaN],
  ['10-50', Number.NaN],
  ['10/50', Number.NaN],
  ['-500', Number.NaN],
])('"%s" is typed for RM %s', (text, amount) => {
  expect(readAmount(amountText(text))).toBe(amount);
});

test.each([
  [null, '0.00'],
  [undefined, '0.00'],
  [Number.NaN, '0.00'],
  [12, '12.00'],
  ['12.5', '12.50'],
  [0.125, '0.13'],
  [1.005, '1.00'],
  [2.675, '2.67'],
  [-1.5, '-1.50'],
])('an amount of %s is shown as %s', (amount, text) => {
  expect(formatCurrency(amount)).toBe(text);
});

test.each([
  [-5000, '-5000'],
  [12.5, '12.5'],
  [999, '999'],
  [1000, '1.0K'],
  [1250, '1.3K'],
  [999950, '1000.0K'],
  [2500000, '2.5M'],
  [1e9, '1.0B'],
])('a count of %d is shown as %s', (count, text) => {
  expect(formatNumber(count)).toBe(text);
});
