/** @jest-environment node */
import type { PagedRecords } from '@/core/api/types';
import type { UserSettings } from '@/core/store/records';
import type { OrderRatingInfo } from '@/features/orders/ratingApi';
import type { RestaurantReview } from '@/features/restaurant/types';
import { openTestClient } from '../../testClient';
import { orders } from './orders';

let client: Awaited<ReturnType<typeof openTestClient>>;
beforeAll(async () => {
  client = await openTestClient();
});
afterAll(() => client.close());

/** Has just got an order from restaurant 50. */
async function newDiner() {
  const { id: userId, 'auth-token': token } = await client.newCustomer({ like: 8 });
  // The test data must give the customer an order in `rider_picked`; the first one found is used.
  const [{ id: orderId }] = orders.all(userId).filter(({ status }) => status === 'rider_picked');
  // Delivery is set through a command, which needs no customer's token.
  await client.command(`POST /orders/${orderId}`, { status: 'delivered' });
  const call = (route: string, body?: object) => client.call(route, body, token);
  const info = (await call(`GET /orders/details/getOrderForRatingById/${orderId}`)).data as OrderRatingInfo;
  // The dish is taken from the order itself, because a rating for a dish outside the order is
  // refused.
  const [dish] = info.info.menuItems;
  const rating = { rating: 5, review: 'Wonderful', orderId, ratingStatus: 'rated' };
  return {
    orderId,
    call,
    rateRider: () => call('POST /rider/rating/add/', { ...rating, selectedRiderTagsIdz: [11] }),
    // `fields` comes last so that a test can swap one valid part for a wrong one.
    rateRestaurant: (fields: object = {}) =>
      call('POST /restaurant/rating/add/', {
        ...rating,
        selectedRestTagsIdz: [7],
        menuSelectedTags: [{ menuId: dish.id, tagIdz: [1] }],
        restaurantRatingImages: ['/uploads/1/image.jpg'],
        ...fields,
      }),
    // Gives the id of the order the user is still asked about, or null when there is none.
    waiting: async () =>
      ((await call('POST /settings/userSettings', { userId })).data as UserSettings).lastOrderRating,
    async newestReview() {
      const search = { restaurantId: 50, ratingFilter: null };
      const { data } = await call('POST /restaurant/getRating/50/10/1', search);
      // Relies on the list starting with the newest review.
      return (data as PagedRecords<RestaurantReview>).records[0];
    },
  };
}

test('an order is rated once, after as many riders’ ratings as it takes', async () => {
  const me = await newDiner();
  // Delivery alone makes this the order to ask about.
  expect(await me.waiting()).toBe(me.orderId);
  expect(await me.rateRider()).toMatchObject({ status: 'OK' });
  // A rider's rating does not mark the order as rated, so a second one is accepted.
  expect(await me.rateRider()).toMatchObject({ status: 'OK' });
  // Dish 1 is not in the order. The refusal comes before anything is stored, which is why the
  // correct rating below still succeeds.
  expect(await me.rateRestaurant({ menuSelectedTags: [{ menuId: 1, tagIdz: [] }] })).toMatchObject({
    status: 'ERROR',
  });
  expect(await me.rateRestaurant()).toMatchObject({ status: 'OK' });
  expect(await me.newestReview()).toMatchObject({ name: 'Anonymous', rating: 5, review: 'Wonderful' });
  expect(await me.waiting()).toBeNull();
  expect(orders.find(me.orderId)?.isRated).toBe(1);
  // Refused now because `isRated` is 1.
  expect(await me.rateRestaurant()).toMatchObject({ status: 'ERROR' });
});

test('a user who declines is not asked again, and may still rate', async () => {
  const me = await newDiner();
  await me.call('POST /restaurant/order/updateCancelStatus', { orderId: me.orderId });
  expect(await me.waiting()).toBeNull();
  // Declining only clears the question. The flag that blocks a rating stays 0, so the rating below
  // goes through.
  expect(orders.find(me.orderId)?.isRated).toBe(0);
  expect(await me.rateRestaurant()).toMatchObject({ status: 'OK' });
});
