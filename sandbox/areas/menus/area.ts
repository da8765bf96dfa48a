/*
 * Serves a restaurant's menu grouped by category, and the details of a single dish. The groups are
 * built from the dishes on each request, so a category exists only while a dish names it.
 */
import type { MenuItemDetail, RestaurantMenuCategory, RestaurantMenuItem } from '@/features/restaurant/types';
import { call } from '../../core/calls';
import { restaurants } from '../restaurants/restaurants';
import { type Dish, dishes, menuOf } from './dishes';

call('POST /restaurant/menuItem/getAllAndCategoriesByRestId/:restaurantId', 'guest', ({ user, params }) => {
  const { id } = restaurants.get(params.restaurantId, user.id);
  const menu = menuOf(id, user.id);
  // A set keeps the order of first appearance, so categories follow the menu.
  const categories = [...new Set(menu.map(({ category }) => category))].map((name) => ({
    name,
    dishes: menu.filter(({ category }) => category === name),
  }));
  const popular = menu.filter(({ isPopular }) => isPopular);
  // Popular dishes are listed here and again under their own category.
  if (popular.length) categories.unshift({ name: 'Popular Dishes', dishes: popular });
  // Ids come from the position: restaurant 42 has 4200, 4201 and so on, which stay distinct for up
  // to 100 categories.
  return categories.map(
    ({ name, dishes }, index): RestaurantMenuCategory => ({
      categoryId: id * 100 + index,
      categoryName: name,
      data: dishes.map(toMenuItem),
    }),
  );
});

function toMenuItem(dish: Dish): RestaurantMenuItem {
  const { id, name, description, image, soldCount, minCommissionedPrice, menuTags } = dish;
  return {
    menuId: id,
    name,
    description,
    imgURL: image,
    soldCount,
    minMenuCommissionPrice: minCommissionedPrice,
    ratingTags: JSON.stringify(menuTags),
  };
}

call('GET /restaurant/menuItem/menuOptionAndAddons/getByMenuItemId/:menuId', 'guest', ({ user, params }) => {
  // Takes out the three fields that are not part of the answer.
  const { category, isPopular, isActive, ...dish } = dishes.get(params.menuId, user.id);
  return dish satisfies MenuItemDetail;
});
