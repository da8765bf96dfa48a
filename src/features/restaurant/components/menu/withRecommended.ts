import { menuIdOf } from '../../menuItems';
import type { RestaurantMenuCategory } from '../../types';

/** Adds a category "Recommended" with the ranked dishes in front of the menu. */
export function withRecommended(menu: RestaurantMenuCategory[], ranking: number[]): RestaurantMenuCategory[] {
  const dishes = new Map(menu.flatMap(({ data }) => data ?? []).map((dish) => [menuIdOf(dish), dish]));
  const recommended = ranking.flatMap((id) => dishes.get(id) ?? []);
  if (!recommended.length) return menu;
  return [{ categoryId: 'recommended', categoryName: 'Recommended', data: recommended }, ...menu];
}
