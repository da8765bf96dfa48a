/*
 * Checks the sen still missing to a voucher's minimum.
 */
import { missingToMinimum } from './voucherRules';

test.each([
  ['discount', 30, 30, 0],
  ['discount', 30, 25.5, 4.5],
  ['price_off', 30, 29.99, 0.01],
  ['price_off', null, 5, 0],
  ['price_off', 30, null, 0],
  ['free_delivery', 30, 5, 0],
  ['menu_discount', 30, 5, 0],
] as const)('a %s from RM %s misses, at RM %s, RM %d', (type, minCartValue, totalPayable, missing) => {
  // 30 - 29.99 is slightly off 0.01 in floating point, so toBe needs the rounding.
  expect(missingToMinimum({ type, minCartValue }, totalPayable)).toBe(missing);
});
