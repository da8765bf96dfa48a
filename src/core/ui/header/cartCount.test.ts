import { cartCount } from './cartCount';

const guest = { id: -1, email: '', name: 'Guest' };

test.each([
  [5, 2, 3],
  [12, 1, 11],
  [2, 2, 0],
  [3, undefined, 0],
])('%s baskets, %s of them ongoing orders: %s carts', (basketCount, onGoingOrdersCount, count) => {
  expect(cartCount({ ...guest, basketCount, onGoingOrdersCount })).toBe(count);
});
