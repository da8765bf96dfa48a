/*
 * Keeps two fixed lists, the kinds of restaurants and the tags for food, and serves each of them
 * page by page. The rows go out just as they are stored, because paged gets no function to change
 * them. The two calls differ in who may ask: the restaurant types are open to anyone, the food
 * tags need at least a guest.
 */
import type { RestaurantType } from '@/core/store/records';
import type { FoodTag } from '@/features/food/types';
import { call, paged } from '../../core/calls';
import { Records } from '../../core/records';

/**
 * The ids are written out by hand, so a new row needs a number of its own. Records elsewhere can
 * point to a type by this number, so changing one would move them to another type.
 */
export const restaurantTypes = new Records<RestaurantType>('restaurantTypes', [
  { id: 1, name: 'Malay', icon: '/pictures/restaurant-types/malay.webp' },
  { id: 2, name: 'Chinese', icon: '/pictures/restaurant-types/chinese.webp' },
  { id: 3, name: 'Indian', icon: '/pictures/restaurant-types/indian.webp' },
  { id: 4, name: 'Mamak', icon: '/pictures/restaurant-types/mamak.webp' },
  { id: 5, name: 'Western', icon: '/pictures/restaurant-types/western.webp' },
  { id: 6, name: 'Japanese', icon: '/pictures/restaurant-types/japanese.webp' },
  { id: 7, name: 'Korean', icon: '/pictures/restaurant-types/korean.webp' },
  { id: 8, name: 'Seafood', icon: '/pictures/restaurant-types/seafood.webp' },
  { id: 9, name: 'Bakery', icon: '/pictures/restaurant-types/bakery.webp' },
  { id: 10, name: 'Café', icon: '/pictures/restaurant-types/cafe.webp' },
  { id: 11, name: 'Vegetarian', icon: '/pictures/restaurant-types/vegetarian.webp' },
  { id: 12, name: 'Home chef', icon: '/pictures/restaurant-types/home-chef.webp' },
  { id: 13, name: 'Desserts', icon: '/pictures/restaurant-types/desserts.webp' },
]);

/**
 * These ids are counted apart from those of the restaurant types: 7 is Seafood here but Korean
 * there. A number therefore means nothing without its list.
 */
export const foodTags = new Records<FoodTag>('foodTags', [
  { id: 1, name: 'Rice', icon: '/pictures/food-tags/rice.webp' },
  { id: 2, name: 'Noodles', icon: '/pictures/food-tags/noodles.webp' },
  { id: 3, name: 'Chicken', icon: '/pictures/food-tags/chicken.webp' },
  { id: 4, name: 'Burgers', icon: '/pictures/food-tags/burgers.webp' },
  { id: 5, name: 'Pizza', icon: '/pictures/food-tags/pizza.webp' },
  { id: 6, name: 'Satay', icon: '/pictures/food-tags/satay.webp' },
  { id: 7, name: 'Seafood', icon: '/pictures/food-tags/seafood.webp' },
  { id: 8, name: 'Spicy', icon: '/pictures/food-tags/spicy.webp' },
  { id: 9, name: 'Breakfast', icon: '/pictures/food-tags/breakfast.webp' },
  { id: 10, name: 'Healthy', icon: '/pictures/food-tags/healthy.webp' },
  { id: 11, name: 'Sweets', icon: '/pictures/food-tags/sweets.webp' },
  { id: 12, name: 'Drinks', icon: '/pictures/food-tags/drinks.webp' },
]);

/** The app asks for them at its start, before the sign-in. */
call('GET /restType/getAllRestType/:limit/:page', 'anyone', ({ params }) =>
  paged(restaurantTypes.all(), params),
);

// Takes only the limit and the page from the path. The user plays no part, so everyone gets the
// same tags in the same order.
call('GET /restaurant/foodTags/getAll/:limit/:page', 'guest', ({ params }) => paged(foodTags.all(), params));
