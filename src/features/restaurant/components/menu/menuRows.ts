/*
 * Flattens the menu's categories into one list of typed rows and finds a category again from such
 * rows. Each row except the tabs carries the index of its category in the input array, which links
 * the list to the active tab. Reordering the categories therefore changes what an index means.
 */
import type { RestaurantMenuCategory, RestaurantMenuItem } from '../../types';

export type MenuSection = {
  categoryName: string;
  itemCount: number;
  /** Shown as pairs of large cards. */
  isPopular: boolean;
  /**
   * Implies isPopular.
   */
  isRecommended: boolean;
};

/** The menu as one list of rows. */
export type MenuListRow =
  | { kind: 'categoryTabs' }
  | { kind: 'header'; categoryIndex: number; data: MenuSection }
  | {
      kind: 'popularPair';
      categoryIndex: number;
      leftItem: RestaurantMenuItem;
      /**
       * Null when the number of dishes is odd and this is the last pair.
       */
      rightItem: RestaurantMenuItem | null;
    }
  | { kind: 'menuItem'; categoryIndex: number; menu: RestaurantMenuItem };

/**
 * The tabs row comes first, even for an empty menu.
 */
export function toMenuRows(categories: RestaurantMenuCategory[]): MenuListRow[] {
  return [{ kind: 'categoryTabs' }, ...categories.flatMap(toCategoryRows)];
}

function toCategoryRows(
  { categoryName, data }: RestaurantMenuCategory,
  categoryIndex: number,
): MenuListRow[] {
  const dishes = data ?? [];
  // Sections are recognised by name, ignoring case, so a renamed category falls back to single
  // rows.
  const name = categoryName.toLowerCase();
  const isRecommended = name === 'recommended';
  const isPopular = isRecommended || name === 'popular dishes';
  const section = { categoryName, itemCount: dishes.length, isPopular, isRecommended };
  const rows = isPopular ? toPairs(dishes, categoryIndex) : toSingles(dishes, categoryIndex);
  // A category without dishes still gets its heading, so its tab has a row to scroll to.
  return [{ kind: 'header', categoryIndex, data: section }, ...rows];
}

function toSingles(dishes: RestaurantMenuItem[], categoryIndex: number): MenuListRow[] {
  return dishes.map((menu) => ({ kind: 'menuItem', categoryIndex, menu }));
}

function toPairs(dishes: RestaurantMenuItem[], categoryIndex: number): MenuListRow[] {
  // Even positions start a pair and odd ones add nothing: three dishes give (0, 1) and (2, null).
  return dishes.flatMap((leftItem, index) =>
    index % 2 ? [] : { kind: 'popularPair', categoryIndex, leftItem, rightItem: dishes[index + 1] ?? null },
  );
}

export function isHeaderOf(row: MenuListRow, categoryIndex: number): boolean {
  return row.kind === 'header' && row.categoryIndex === categoryIndex;
}

/**
 * The category to mark while these rows are visible: that of the first heading, or else that of the dishes.
 */
export function categoryInView(rows: MenuListRow[]): number | undefined {
  // A heading wins even when dishes of the previous category stand above it.
  const row = rows.find(({ kind }) => kind === 'header') ?? rows.find(({ kind }) => kind !== 'categoryTabs');
  return row && 'categoryIndex' in row ? row.categoryIndex : undefined;
}
