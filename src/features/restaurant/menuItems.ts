import { safeParse } from '@/core/utils/safeParse';
import type { RestaurantRoutes } from './routes';
import type { MenuTag, RestaurantMenuItem } from './types';

/** Dishes from the menu have `menuId`, those from the search `id`. */
export function menuIdOf({ menuId, id }: { menuId?: number | null; id?: number }): number {
  return menuId || id || 0;
}

type Described = Pick<RestaurantMenuItem, 'description' | 'menuDescription' | 'desc'>;

/** Removes the HTML that some restaurants write. */
export function getDescription({ description, menuDescription, desc }: Described): string {
  const text: unknown = description ?? menuDescription ?? desc;
  return typeof text === 'string' ? text.replace(/<[^>]+>/g, '').trim() : '';
}

/** What the dish's screen can show before it has loaded the rest. */
export function toMenuItemParams(dish: RestaurantMenuItem): RestaurantRoutes['MenuItemDetails'] {
  return {
    id: menuIdOf(dish),
    headerImage: dish.imgURL,
    name: dish.name,
    soldCount: dish.soldCount,
    menuTags: safeParse<MenuTag>(dish.ratingTags),
    price: dish.minMenuCommissionPrice,
  };
}
