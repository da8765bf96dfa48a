import { safeParse } from '@/core/utils/safeParse';
import type { RestaurantRoutes } from './routes';
import type { MenuTag, RestaurantMenuItem } from './types';

/** Dishes from the menu have `menuId`, those from the search `id`. */
export function menuIdOf({ menuId, id }: { menuId?: number | null; id?: number | null }): number {
  return menuId || id || 0;
}

type Described = Pick<RestaurantMenuItem, 'description' | 'menuDescription' | 'desc'>;

const ENTITIES: Record<string, string | undefined> = { amp: '&', lt: '<', gt: '>', quot: '"', nbsp: ' ' };

/** "Fish &amp; chips" becomes "Fish & chips". Unknown names stay as they are. */
const decoded = (text: string) =>
  text.replace(/&(?:#(x[\da-f]{1,4}|\d{1,5})|([a-z]+));/gi, (entity, code?: string, name = '') =>
    code ? String.fromCharCode(Number(`0${code}`)) : (ENTITIES[name.toLowerCase()] ?? entity),
  );

/** Removes the HTML that some restaurants write. */
export function getDescription({ description, menuDescription, desc }: Described): string {
  const text: unknown = description ?? menuDescription ?? desc;
  return typeof text === 'string' ? decoded(text.replace(/<[^>]+>/g, '')).trim() : '';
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
