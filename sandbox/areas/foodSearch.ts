/*
 * Answers the food searches, either across the restaurants near a point or within the menu of one
 * restaurant. Each candidate is turned into one text, matched word by word, put in order and cut
 * to a limit before it is shaped into a hit. Restaurants and dishes share the matching and differ
 * only in the text they offer to it.
 */
import type { FoodSearchResults, MenuHit, RestaurantHit } from '@/features/food/types';
import { call } from '../core/calls';
import { type Dish, dishes, menuOf } from './menus/dishes';
import {
  kmFromCentre,
  openState,
  type Restaurant,
  restaurants,
  restaurantsNear,
} from './restaurants/restaurants';
import { reviewsOf } from './restaurants/reviews';
import { foodTags, restaurantTypes } from './restaurants/typesAndTags';

const MOST = 20;
const RANKED = 5;

call('GET /algolia-search/restaurant-and-menu', 'guest', ({ user, query }): FoodSearchResults => {
  const near = restaurantsNear({ lat: Number(query.lat), lng: Number(query.lng) }, user.id);
  // Only the menus of restaurants near the point are searched, so a dish cannot turn up from
  // farther away.
  const menus = near.flatMap(({ id }) => menuOf(id, user.id));
  return {
    restaurants: search(near, query.q, textOfRestaurant).map((hit) => toRestaurantHit(hit, user.id)),
    menus: search(menus, query.q, textOfDish).map((hit) => toMenuHit(hit, user.id)),
  };
});

/**
 * Without a text, ranks a restaurant's dishes. Like a real search index it may contain dishes that are no
 * longer sold.
 */
call('GET /algolia-search/menu-items', 'guest', ({ user, query }): FoodSearchResults => {
  const restaurantId = Number(query.restaurantId);
  // `filter` makes a new array, so sorting it does not reorder the stored dishes.
  const found = query.q
    ? search(menuOf(restaurantId, user.id), query.q, textOfDish)
    : dishes
        .all(user.id)
        .filter((dish) => dish.restaurantId === restaurantId)
        .sort((one, other) => other.soldCount - one.soldCount)
        .slice(0, RANKED);
  return { restaurants: [], menus: found.map((dish) => toMenuHit(dish, user.id)) };
});

/** Items with the words in their name come first. */
function search<Item extends { name: string }>(
  items: Item[],
  wanted: string,
  textOf: (item: Item) => string,
): Item[] {
  const found = items.filter((item) => fits(wanted, textOf(item)));
  // Splits the matches by whether the name alone holds all the words; each group keeps its earlier
  // order.
  const [named, others] = [true, false].map((isNamed) =>
    found.filter(({ name }) => fits(wanted, name) === isNamed),
  );
  // The cut comes after the ordering, so name matches are the last to be dropped.
  return [...named, ...others].slice(0, MOST);
}

/** All words must occur, in any order. */
function fits(wanted: string, text: string): boolean {
  // Matching is by part of a word and ignores case: "rice chick" finds "Chicken Rice". An empty
  // text yields one empty word, which occurs in everything, so all items fit.
  const words = wanted.toLowerCase().split(' ');
  return words.every((word) => text.toLowerCase().includes(word));
}

/**
 * Type and tag names are part of the text, so a search for a kind of food also finds restaurants
 * that do not have it in their name.
 */
function textOfRestaurant({ name, menuDescription, typeId, tagIds }: Restaurant): string {
  const tags = tagIds.map((id) => foodTags.get(id).name);
  return [name, menuDescription, restaurantTypes.get(typeId).name, ...tags].join(' ');
}

function textOfDish({ name, category, description }: Dish): string {
  return [name, category, description].join(' ');
}

function toRestaurantHit(restaurant: Restaurant, userId: number): RestaurantHit {
  const { address, menuDescription } = restaurant;
  const { openingTime, isOpen } = openState(restaurant);
  return {
    ...placeOf(restaurant, userId),
    id: restaurant.id,
    name: restaurant.name,
    address,
    menuOptions: menuDescription,
    profileUrl: restaurant.profileUrl,
    openingTime,
    isOpen,
  };
}

function toMenuHit(dish: Dish, userId: number): MenuHit {
  return {
    ...placeOf(restaurants.get(dish.restaurantId, userId), userId),
    id: dish.id,
    name: dish.name,
    menuOptions: choicesOf(dish).join(', '),
    profileUrl: dish.image,
    soldCount: dish.soldCount,
    ratingTags: JSON.stringify(dish.menuTags),
    minMenuCommissionPrice: dish.minCommissionedPrice,
  };
}

/**
 * Flattens the options, so the result no longer shows which choice belongs to which option.
 */
function choicesOf({ options }: Dish): string[] {
  return options.flatMap(({ optionDetails }) => optionDetails.map(({ name }) => name));
}

/** Dishes have the rating of their restaurant. */
function placeOf(restaurant: Restaurant, userId: number) {
  // The rating count is taken from the reviews the user can get, and the distance is text with one
  // decimal, such as "2.3 km".
  return {
    avgRating: restaurant.avgRating,
    totalRating: reviewsOf(restaurant.id, userId).length,
    distance: `${kmFromCentre(restaurant).toFixed(1)} km`,
  };
}
