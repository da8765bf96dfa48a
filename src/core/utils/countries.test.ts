import { getCountryFromPhoneNumber } from './countries';

test.each([
  ['+60 12-345 6789', 'MY'],
  ['(673) 712 3456', 'BN'],
  ['012-345 6789', undefined],
  ['', undefined],
  [null, undefined],
])('the number %s belongs to %s', (phone, code) => {
  expect(getCountryFromPhoneNumber(phone)?.code).toBe(code);
});
