import { safeParse } from '@/core/utils/safeParse';
import type { RestaurantRoutes } from './routes';
import type { MenuTag, RestaurantMenuItem } from './types';

/** Dishes of the menu go by `menuId`, those of the search by `id`. */
export function menuIdOf({ menuId, id }: { menuId?: number | null; id?: number }): number {
  return menuId || id || 0;
}

type Described = Pick<RestaurantMenuItem, 'description' | 'menuDescription' | 'desc'>;

/** Without the markup that some restaurants write. */
export function getDescription({ description, menuDescription, desc }: Described): string {
  const text: unknown = description ?? menuDescription ?? desc;
  return typeof text === 'string' ? text.replace(/<[^>]+>/g, '').trim() : '';
}

/** What the dish's own screen shows of it before it has loaded more. */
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
