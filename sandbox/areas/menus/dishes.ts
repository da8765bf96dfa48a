import type { MenuAddon, MenuItemDetail, MenuOptionGroup, MenuTag } from '@/features/restaurant/types';
import { type Item, Records } from '../../core/records';
import { restaurants } from '../restaurants/restaurants';
import { reviewTags } from '../restaurants/reviewTags';
import { restaurantPrice } from './choices';
import { eastAsianMenus } from './eastAsianMenus';
import { indianMenus } from './indianMenus';
import { malayMenus } from './malayMenus';
import { sweetMenus } from './sweetMenus';
import { westernMenus } from './westernMenus';

export type Dish = Item &
  Omit<MenuItemDetail, 'menuTags' | 'remainingQuantity'> & {
    category: string;
    isPopular: boolean;
    /** 0 when it is no longer sold. Old carts and the search may still contain it. */
    isActive: number;
    /** Missing while the stock is unlimited. */
    remainingQuantity?: number;
    menuTags: MenuTag[];
  };

/** A dish of a menu. The first number is its place in the menu: dish 3 of restaurant 42 has the id 4203. */
type Row = [
  number: number,
  name: string,
  price: number,
  picture: string,
  options: MenuOptionGroup[],
  addons: MenuAddon[],
  description: string,
  more?: Partial<Dish>,
];

/** By restaurant and category. */
export type Menus = Record<number, Record<string, Row[]>>;

const menus: Menus = { ...malayMenus, ...eastAsianMenus, ...indianMenus, ...westernMenus, ...sweetMenus };

export const dishes = new Records<Dish>(
  'dishes',
  Object.entries(menus).flatMap(([restaurantId, menu]) =>
    Object.entries(menu).flatMap(([category, rows]) =>
      rows.map((row) => newDish(Number(restaurantId), category, row)),
    ),
  ),
);

function newDish(restaurantId: number, category: string, row: Row): Dish {
  const [number, name, minCommissionedPrice, picture, options, addons, description, more] = row;
  const id = restaurantId * 100 + number;
  const isPopular = more?.isPopular ?? false;
  const soldCount = soldOf(id, restaurantId, isPopular);
  return {
    id,
    restaurantId,
    category,
    name,
    description,
    image: `/pictures/dishes/${picture}.webp`,
    price: restaurantPrice(minCommissionedPrice),
    minCommissionedPrice,
    soldCount,
    options,
    addons,
    menuTags: isPopular ? praise(id, soldCount) : [],
    isPopular,
    isActive: 1,
    ...more,
  };
}

/** Popular dishes are in about every second order, the others in fewer. */
function soldOf(id: number, restaurantId: number, isPopular: boolean): number {
  const { deliveredOrdersCount } = restaurants.get(restaurantId);
  const percent = (isPopular ? 40 : 5) + ((id * 7) % 20);
  return Math.round((deliveredOrdersCount * percent) / 100);
}

function praise(id: number, soldCount: number): MenuTag[] {
  const good = reviewTags
    .all()
    .filter(({ about, category }) => about === 'menu_item' && category === 'positive');
  return [good[0], good[1 + (id % 3)]]
    .map(({ name, icon }, index) => ({ name, icon, count: Math.round(soldCount / (6 + index * 5)) }))
    .filter(({ count }) => count > 0);
}

export function menuOf(restaurantId: number, userId?: number): Dish[] {
  return dishes.all(userId).filter((dish) => dish.restaurantId === restaurantId && dish.isActive);
}
