import { MARKETPLACE_PRODUCTS } from './tables/catalogue';
import type { MarketplaceProduct } from './types';

/** In whole percent; 0 without a discount. */
export function discountPercent({ price, originalPrice }: MarketplaceProduct): number {
  return originalPrice ? Math.max(0, Math.round((1 - price / originalPrice) * 100)) : 0;
}

/** The products with these ids, in the order of the ids. */
export function productsById(ids: string[]): MarketplaceProduct[] {
  return ids.flatMap((id) => MARKETPLACE_PRODUCTS.find((product) => product.id === id) ?? []);
}

type Order = (one: MarketplaceProduct, other: MarketplaceProduct) => number;

export const byPrice: Order = (one, other) => one.price - other.price;
export const byPriceFalling: Order = (one, other) => other.price - one.price;
export const byRating: Order = (one, other) => other.rating - one.rating;
export const byReviews: Order = (one, other) => other.reviewCount - one.reviewCount;
export const newFirst: Order = (one, other) => Number(other.badge === 'new') - Number(one.badge === 'new');

/** Products that compare equal keep their order; without `order` all do. */
export function inOrder(products: readonly MarketplaceProduct[], order?: Order): MarketplaceProduct[] {
  return order ? [...products].sort(order) : [...products];
}

/** The products of one category; of all without an id, or with "all". */
export function productsIn(categoryId?: string): readonly MarketplaceProduct[] {
  if (!categoryId || categoryId === 'all') return MARKETPLACE_PRODUCTS;
  return MARKETPLACE_PRODUCTS.filter(({ category }) => category === categoryId);
}

/** Products whose title, seller or category holds the text, typed blanks included. */
export function productsWith(query: string): MarketplaceProduct[] {
  if (!query.trim()) return [];
  const text = query.toLowerCase();
  return MARKETPLACE_PRODUCTS.filter(({ title, seller, category }) =>
    [title, seller.name, category].some((field) => field.toLowerCase().includes(text)),
  );
}

/** The latest searches first, each once. */
export function withSearch(searches: string[], term: string): string[] {
  const search = term.trim();
  return search ? [search, ...searches.filter((other) => other !== search)].slice(0, 6) : searches;
}
