import { menuIdOf } from '../../menuItems';
import type { RestaurantMenuCategory } from '../../types';

/** Puts the ranked dishes that are on the menu in front of it, as a category of their own. */
export function withRecommended(menu: RestaurantMenuCategory[], ranking: number[]): RestaurantMenuCategory[] {
  const dishes = new Map(menu.flatMap(({ data }) => data ?? []).map((dish) => [menuIdOf(dish), dish]));
  const recommended = ranking.flatMap((id) => dishes.get(id) ?? []);
  if (!recommended.length) return menu;
  return [{ categoryId: 'recommended', categoryName: 'Recommended', data: recommended }, ...menu];
}
