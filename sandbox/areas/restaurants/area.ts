/*
 * Answers searches for restaurants and the request for a restaurant's main details. Lists start
 * from `restaurantsNear`, are filtered and sorted as full records, and become summaries only at
 * the end. Lists and details share `openState` and `favouriteMark`, so they agree on both.
 * Importing `banners` and `openingHours` is enough to register their routes.
 */
import type { RestaurantDiscount, RestaurantSummary } from '@/features/food/types';
import type { RestaurantProfile } from '@/features/restaurant/types';
import { call, paged } from '../../core/calls';
import type { Point } from '../../core/places';
import { currentVouchers } from '../vouchers/vouchers';
import './banners';
import { favouriteMark } from './favourites';
import './openingHours';
import { kmFromCentre, openState, type Restaurant, restaurants, restaurantsNear } from './restaurants';
import { reviewsOf } from './reviews';
import { restaurantTypes } from './typesAndTags';

type Order = (one: Restaurant, other: Restaurant) => number;

/** Any other value keeps the order of the records. */
const orders: Record<string, Order> = {
  // Measured from the town centre, not from the point that was searched, like the distance in the
  // summaries.
  distance: (one, other) => kmFromCentre(one) - kmFromCentre(other),
  rating: (one, other) => other.avgRating - one.avgRating,
  delivery_time: (one, other) => one.deliveryTime - other.deliveryTime,
  // New ones come first, and among equals the higher id. A new restaurant 5 stands before an older
  // restaurant 9, since 0 - 1 is negative.
  newest_first: (one, other) => other.isNew - one.isNew || other.id - one.id,
  most_popular: (one, other) => other.deliveredOrdersCount - one.deliveredOrdersCount,
};

const filters: Record<string, (restaurant: Restaurant, offers: RestaurantDiscount[]) => boolean> = {
  pickup: ({ canSelfPickup }) => canSelfPickup === 1,
  // A voucher for free delivery counts as much as a charge of 0.
  free_delivery: ({ deliveryCharges }, offers) =>
    deliveryCharges === 0 || offers.some(({ type }) => type === 'free_delivery'),
  offers: (_restaurant, offers) => offers.length > 0,
};

type Search = Point & { categoryId: number | null; tagId: number | null; sortBy: string; filters: string[] };

call<Search>('POST /restaurant/getNearBy/filtered/:limit/:page', 'guest', ({ user, params, body }) => {
  // A category or tag of null or 0 sets no limit. All named filters must hold, and a name that is
  // not in `filters` matches nothing, so the list is then empty.
  const found = restaurantsNear(body, user.id).filter(
    (restaurant) =>
      (!body.categoryId || restaurant.typeId === body.categoryId) &&
      (!body.tagId || restaurant.tagIds.includes(body.tagId)) &&
      body.filters.every((name) => filters[name]?.(restaurant, offersOf(restaurant, user.id))),
  );
  const order = orders[body.sortBy];
  // `found` is the result of `filter`, so sorting it in place does not reorder the records.
  return paged(order ? found.sort(order) : found, params, (restaurant) => toSummary(restaurant, user.id));
});

call<Point>('POST /restaurant/getTopTen', 'guest', ({ user, body }) => {
  // Sorted before it is cut, so these are the ten with the most delivered orders; with fewer than
  // ten nearby, all are sent.
  const best = restaurantsNear(body, user.id).sort(orders.most_popular).slice(0, 10);
  return { records: best.map((restaurant) => toSummary(restaurant, user.id)) };
});

call<{ rest_id: number }>('POST /restaurant/detail/necessary/info', 'guest', ({ user, body }) => {
  const restaurant = restaurants.get(body.rest_id, user.id);
  const { id, name, profileUrl, avgRating } = restaurant;
  return {
    name,
    profileUrl,
    ...openState(restaurant),
    ...favouriteMark(id, user.id),
    avgRating,
    totalRating: reviewsOf(id, user.id).length,
  } satisfies RestaurantProfile;
});

/**
 * Only vouchers tied to this very restaurant count. The app gets three of their fields, not the
 * whole voucher.
 */
function offersOf({ id }: Restaurant, userId: number): RestaurantDiscount[] {
  return currentVouchers(userId)
    .filter(({ restaurantId }) => restaurantId === id)
    .map(({ id, type, title }) => ({ id, type, title }));
}

/**
 * The distance is given twice, as text to show and as a number: 2.34 becomes "2.3 km" and 2.34.
 * `discounts` is JSON text, so a restaurant without offers has "[]".
 */
function toSummary(restaurant: Restaurant, userId: number): RestaurantSummary {
  const { name: categoryName, icon: categoryIcon } = restaurantTypes.get(restaurant.typeId);
  const distance_km = kmFromCentre(restaurant);
  const { id, name, profileUrl, deliveryCharges, deliveryTime, avgRating, deliveredOrdersCount } = restaurant;
  const { isTemporarilyClosed, isNew, isHomeChef } = restaurant;
  return {
    id,
    name,
    profileUrl,
    categoryName,
    categoryIcon,
    distance: `${distance_km.toFixed(1)} km`,
    distance_km,
    deliveryCharges,
    deliveryTime,
    avgRating,
    deliveredOrdersCount,
    discounts: JSON.stringify(offersOf(restaurant, userId)),
    ...openState(restaurant),
    isTemporarilyClosed,
    isNew,
    isHomeChef,
    ...favouriteMark(id, userId),
  };
}
