import { readAmount, topupMethods } from './topupRules';

test.each([
  ['', 0],
  ['.', 0],
  ['0.5', 0.5],
  ['12.5', 12.5],
  ['1.2.3', 1.2],
  ['10.999', 11],
  ['2.005', 2.01],
])('"%s" is RM %s', (text, amount) => {
  expect(readAmount(text)).toBe(amount);
});

test('the wallet is filled by the ways that bring new money, in their own order', () => {
  const methods = ['gp_ap', 'COD', 'fpx', 'wallet', 'dc_cc'].map((code, index) => ({
    pId: 9 - index,
    code,
    name: code,
  }));
  expect(topupMethods(methods).map(({ code }) => code)).toEqual(['dc_cc', 'fpx', 'gp_ap']);
});
