/*
 * Holds the kinds of restaurant and serves them page by page, in the order in which they are
 * listed.
 */
import type { RestaurantType } from '@/core/store/records';
import { call, paged } from '../core/calls';
import { Records } from '../core/records';

/**
 * The ids are written out and do not depend on the position, so entries can be moved without
 * changing what an id means.
 */
export const restaurantTypes = new Records<RestaurantType>('restaurantTypes', [
  { id: 1, name: 'Malay', icon: '/pictures/malay.webp' },
  { id: 2, name: 'Chinese', icon: '/pictures/chinese.webp' },
  { id: 3, name: 'Indian', icon: '/pictures/indian.webp' },
  { id: 4, name: 'Western', icon: '/pictures/western.webp' },
  { id: 5, name: 'Fast food', icon: '/pictures/fast-food.webp' },
  { id: 6, name: 'Japanese', icon: '/pictures/japanese.webp' },
  { id: 7, name: 'Korean', icon: '/pictures/korean.webp' },
  { id: 8, name: 'Thai', icon: '/pictures/thai.webp' },
  { id: 9, name: 'Seafood', icon: '/pictures/seafood.webp' },
  { id: 10, name: 'Vegetarian', icon: '/pictures/vegetarian.webp' },
  { id: 11, name: 'Bakery', icon: '/pictures/bakery.webp' },
  { id: 12, name: 'Desserts', icon: '/pictures/desserts.webp' },
  { id: 13, name: 'Drinks', icon: '/pictures/drinks.webp' },
]);

// Open to callers of the kind `anyone`, so the handler uses no user. The rows go out as they are
// stored.
call('GET /restType/getAllRestType/:limit/:page', 'anyone', ({ params }) =>
  paged(restaurantTypes.all(), params),
);
