/*
 * Serves the rating screen and takes the ratings for the rider and the restaurant of a delivered
 * order. Both ratings pass the same gate, `rateable`, and have their tags checked against the
 * subject they are about. Only the restaurant's rating is stored and closes the order. Whether an
 * order can be rated and whether the user is still asked about it are kept apart, in the order and
 * in the settings.
 */
import type {
  OrderRatingInfo,
  RestaurantRatingRequest,
  RiderRatingRequest,
} from '@/features/orders/ratingApi';
import { call, done } from '../../core/calls';
import { refuse } from '../../core/refusals';
import { dishes } from '../menus/dishes';
import { restaurants } from '../restaurants/restaurants';
import { reviews } from '../restaurants/reviews';
import { type ReviewTag, reviewTags } from '../restaurants/reviewTags';
import { setLastOrderRating, settingsOf } from '../settings';
import { type FoodOrder, orders } from './orders';

call('GET /orders/details/getOrderForRatingById/:orderId', 'customer', ({ user, params }) => {
  const { orderType, restaurantId, riderInfo, lines } = orders.get(params.orderId, user.id);
  const { name, profileUrl } = restaurants.get(restaurantId, user.id);
  return {
    info: {
      orderType,
      riderName: riderInfo?.name ?? '',
      riderProfileUrl: riderInfo?.profileImage ?? '',
      restaurantName: name,
      restaurantProfileUrl: profileUrl,
      menuItems: menuIdsOf(lines).map((id) => {
        const dish = dishes.get(id, user.id);
        return { id, menuName: dish.name, imgURL: dish.image };
      }),
    },
    tags: {
      rider: tagsAbout('rider'),
      restaurant: tagsAbout('restaurant'),
      menu_item: tagsAbout('menu_item'),
    },
  } satisfies OrderRatingInfo;
});

/** May be sent again when the customer left before rating the restaurant. */
call<RiderRatingRequest>('POST /rider/rating/add/', 'customer', ({ user, body }) => {
  // Nothing is written in this handler, so the order stays open for the restaurant's rating.
  const { riderId } = rateable(body, user.id);
  // Orders without a rider, such as those picked up, can only have their restaurant rated.
  if (!riderId) refuse('No rider brought this order.');
  checkTags(body.selectedRiderTagsIdz, 'rider');
  return done('Thank you for your rating.');
});

call<RestaurantRatingRequest>('POST /restaurant/rating/add/', 'customer', ({ user, body }) => {
  const { id, restaurantId, lines } = rateable(body, user.id);
  const { rating, review, selectedRestTagsIdz, menuSelectedTags, restaurantRatingImages } = body;
  // All checks run before the first write, so a refused rating leaves neither a review nor a
  // changed order.
  checkTags(selectedRestTagsIdz, 'restaurant');
  for (const { menuId, tagIdz } of menuSelectedTags) {
    if (!menuIdsOf(lines).includes(menuId)) refuse('This dish was not in your order.');
    checkTags(tagIdz, 'menu_item');
  }
  reviews.add({
    userId: user.id,
    restaurantId,
    name: 'Anonymous',
    rating,
    date: new Date().toISOString(),
    review: review || null,
    merchantReply: null,
    tagIds: selectedRestTagsIdz,
    menuIds: menuSelectedTags.map(({ menuId }) => menuId),
    images: restaurantRatingImages,
  });
  // From here on `rateable` refuses this order, for the rider's rating as well.
  orders.change(id, { isRated: 1 });
  stopAsking(id, user.id);
  return done('Thank you for your rating.');
});

// Leaves `isRated` alone, so the user can still rate the order later.
call<{ orderId: number }>('POST /restaurant/order/updateCancelStatus', 'customer', ({ user, body }) =>
  stopAsking(orders.get(body.orderId, user.id).id, user.id),
);

/**
 * Returns the order only if it is delivered, not yet rated and given a whole number of stars from
 * 1 to 5; 0 and 4.5 are refused.
 */
function rateable({ orderId, rating }: { orderId: number; rating: number }, userId: number): FoodOrder {
  const order = orders.get(orderId, userId);
  if (order.status !== 'delivered') refuse('You can rate this order once it has arrived.');
  if (order.isRated) refuse('You have rated this order already.');
  if (![1, 2, 3, 4, 5].includes(rating)) refuse('Please choose how many stars you give.');
  return order;
}

function stopAsking(orderId: number, userId: number): void {
  // Clears the question only if it is about this order, so that a question about another order is
  // kept.
  if (settingsOf(userId).lastOrderRating === orderId) setLastOrderRating(userId, null);
}

/**
 * A dish ordered in several lines is listed once, at its first place: 12, 15, 12 gives 12, 15.
 */
const menuIdsOf = (lines: FoodOrder['lines']) => [...new Set(lines.map(({ menuId }) => menuId))];

function tagsAbout(subject: ReviewTag['about']) {
  return reviewTags
    .all()
    .filter(({ about }) => about === subject)
    .map(({ id, name, category, icon }) => ({ id, name, category, icon }));
}

function checkTags(ids: number[], subject: ReviewTag['about']): void {
  // One tag about another subject refuses the whole rating; an empty list passes.
  if (ids.some((id) => reviewTags.get(id).about !== subject)) refuse('Please choose from the tags shown.');
}
