/*
 * Checks the search, sorting, wishlist, discount and recent search rules against the real
 * catalogue, not against fixtures. Editing a title, seller, price, rating, badge or the order of
 * the products can therefore change the expected ids.
 */
import {
  byPrice,
  byRating,
  discountPercent,
  inOrder,
  newFirst,
  productsById,
  productsIn,
  productsWith,
  withSearch,
} from './productRules';
import { MARKETPLACE_PRODUCTS } from './tables/catalogue';

const ids = (products: readonly { id: string }[]) => products.map(({ id }) => id).join(' ');

// "my" matches sellers such as TechMart MY, whatever the case. A trailing blank counts, so "watch
// " misses a title that ends in "Watch", and "Smart Watch" misses "Smart Fitness Watch" because
// the words must be adjacent.
test.each([
  ['electronics', 'p1 p2 p3'],
  ['Home', 'p10 p11'],
  ['my', 'p1 p9 p10 p11 p12'],
  ['ing', 'p1 p6 p8'],
  ['watch', 'p2'],
  ['watch ', ''],
  ['Smart Watch', ''],
  ['  ', ''],
])('"%s" finds: %s', (query, found) => {
  expect(ids(productsWith(query))).toBe(found);
});

test('sorting keeps the order of equal products', () => {
  const found = productsWith('ing');
  // p1 and p8 both have 4.7, so they stay in catalogue order behind p6 with 4.8.
  expect(ids(inOrder(found, byRating))).toBe('p6 p1 p8');
  expect(ids(inOrder(found, byPrice))).toBe('p8 p1 p6');
  expect(ids(inOrder(productsIn('electronics'), newFirst))).toBe('p3 p1 p2');
  expect(inOrder(productsIn('all'))).toEqual(MARKETPLACE_PRODUCTS);
});

test('the wishlist keeps its own order and skips what is no longer sold', () => {
  expect(ids(productsById(['p7', 'gone', 'p1']))).toBe('p7 p1');
});

// The price is that of the first product, 89.90: 1 - 89.9 / 149 is 0.397, hence 40. From 90 the
// saving is 0.1% and rounds to 0; an original price of 80 would give -12 and is held at 0.
test.each([
  [149, 40],
  [undefined, 0],
  [90, 0],
  [80, 0],
])('RM 89.90 instead of RM %s saves %d%%', (originalPrice, percent) => {
  expect(discountPercent({ ...MARKETPLACE_PRODUCTS[0], originalPrice })).toBe(percent);
});

test('a search moves to the front of the latest six, without blanks around it', () => {
  // The seventh entry, "f", falls off the end.
  expect(withSearch(['a', 'b', 'c', 'd', 'e', 'f'], ' g ')).toEqual(['g', 'a', 'b', 'c', 'd', 'e']);
  expect(withSearch(['a', 'b'], 'b')).toEqual(['b', 'a']);
  expect(withSearch(['a'], '  ')).toEqual(['a']);
});
