import { recordIdOf } from './routes';

test.each([
  [{ id: 7, providerId: 31 }, '7'],
  [{ orderId: 90, restaurantId: 50 }, '90'],
  [{ item: { id: 12 } }, '12'],
  [{ receiverId: 4, order: { orderId: 90 } }, '90'],
  [{ receiverId: 4 }, '4'],
  [{ draft: 1, serviceId: 1, providerId: 31 }, undefined],
  [undefined, undefined],
])('a page with the parameters %j is about the record %s', (params, id) => {
  expect(recordIdOf({ params })).toBe(id);
});
