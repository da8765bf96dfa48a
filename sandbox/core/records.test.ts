/*
 * Checks that a customer's records can be copied and removed as a whole, and that others cannot
 * read them. Creating a `Records` registers it by name in a module-wide map, which the copying and
 * removing functions walk through.
 */
import { copyEverything, type Item, Records, removeEverythingOf } from './records';

type Order = Item & { restaurantId: number; lines: { id: number; dishId: number }[] };
type Review = Item & { orderId: number; lineIds: number[] };

test('copies for a new customer refer to each other and leave the originals alone', () => {
  const orders = new Records<Order>('orders');
  const reviews = new Records<Review>('reviews');
  // The line id is above the range of catalogue ids, so copying must replace it. 42 and 201 lie
  // below and must stay.
  const order = orders.add({ userId: 7, restaurantId: 42, lines: [{ id: 10500, dishId: 201 }] });
  reviews.add({ userId: 7, orderId: order.id, lineIds: [10500] });

  copyEverything(7, 99);
  const [copy] = orders.all(99);
  const [review] = reviews.all(99);
  expect(copy).toMatchObject({ userId: 99, restaurantId: 42, lines: [{ dishId: 201 }] });
  expect(copy.id).not.toBe(order.id);
  // Holds only if one id mapping serves both kinds of records, including ids inside lists.
  expect(review).toMatchObject({ orderId: copy.id, lineIds: [copy.lines[0].id] });

  removeEverythingOf(99);
  expect([orders.all(99), reviews.all(99)]).toEqual([[], []]);
  expect(orders.all(7)).toEqual([order]);
});

test('a record of another customer is refused like one that does not exist', () => {
  const orders = new Records<Item>('orders');
  const { id } = orders.add({ userId: 7 });
  // An id given as text finds the record too.
  expect(orders.get(String(id), 7)).toEqual({ id, userId: 7 });
  expect(() => orders.get(id, 8)).toThrow('could not be found');
  expect(() => orders.get(1, 8)).toThrow('could not be found');
});
