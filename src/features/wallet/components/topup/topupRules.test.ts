import { topupMethods } from './topupRules';

test('the wallet is filled by the ways that bring new money, in their own order', () => {
  const methods = ['gp_ap', 'COD', 'fpx', 'wallet', 'dc_cc'].map((code, index) => ({
    pId: 9 - index,
    code,
    name: code,
  }));
  expect(topupMethods(methods).map(({ code }) => code)).toEqual(['dc_cc', 'fpx', 'gp_ap']);
});
