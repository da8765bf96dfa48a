/*
 * Checks the cart's amounts from grouping to totals, and the defaults of the checkout.
 */
import { getDelivery, groupCart, totalsOf, withDefaults } from './cartRules';
import { SAMPLE_CART } from './tables/sampleCart';

/**
 * A line without a quantity, or with 0, is dropped by flatMap. The order stays that of
 * SAMPLE_CART.
 */
const cartOf = (quantities: Record<string, number>) =>
  SAMPLE_CART.flatMap((line) => (quantities[line.id] ? { ...line, qty: quantities[line.id] } : []));

// In the sample, 284.80 plus a fee of 5 minus the voucher's 10 gives 279.80.
test.each([
  ['the sample', { p1: 1, p3: 1, p8: 2, p7: 1 }, [0, 0, 5], 284.8, 279.8],
  ['another mat, which saves the delivery fee', { p1: 1, p3: 1, p8: 2, p7: 2 }, [0, 0, 0], 324.7, 314.7],
  ['no mat', { p1: 1, p3: 1, p8: 2 }, [0, 0], 244.9, 234.9],
  ['only the stand', { p3: 1 }, [5], 45, 40],
])('the cart with %s', (_, quantities, fees, subtotal, total) => {
  const groups = groupCart(cartOf(quantities));
  expect(groups.map(({ delivery }) => delivery)).toEqual(fees);
  expect(totalsOf(groups, true)).toMatchObject({ subtotal, discount: 10, total });
  expect(totalsOf(groups, false)).toMatchObject({ subtotal, discount: 0, total: total + 10 });
});

test('a shop delivers for free from RM 50.00 on', () => {
  expect([49.99, 50].map(getDelivery)).toEqual([5, 0]);
});

// A total of 0 counts as absent and is computed: 20 + 5 = 25, while 5 - 10 is raised to 0. A given
// 18 is kept.
test.each([
  [{}, 0],
  [{ subtotal: 20, delivery: 5, total: 0 }, 25],
  [{ subtotal: 5, discount: 10, total: 0 }, 0],
  [{ subtotal: 20, total: 18 }, 18],
])('the checkout opened with %j shows a total of %d', (params, total) => {
  expect(withDefaults(params).total).toBe(total);
});
