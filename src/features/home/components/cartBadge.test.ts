import { cartBadge } from './cartBadge';

const guest = { id: -1, email: '', name: 'Guest' };

test.each([
  [5, 2, '3'],
  [9, 0, '9'],
  [12, 1, '9+'],
  [2, 2, undefined],
  [1, 3, undefined],
  [3, undefined, undefined],
])('%s baskets, %s of them ongoing orders: %s', (basketCount, onGoingOrdersCount, badge) => {
  expect(cartBadge({ ...guest, basketCount, onGoingOrdersCount })).toBe(badge);
});
