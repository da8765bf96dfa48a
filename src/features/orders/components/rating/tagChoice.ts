import type { RatingMenuItem, RatingTag } from '../../ratingApi';

/** Ids of the chosen tags, by the id of the dish. */
export type DishTags = Record<number, number[]>;

const LIKED_FROM = 4;
export const isLiked = (rating: number) => rating >= LIKED_FROM;

/** Praise for many stars, criticism for few. */
export function tagsFor(tags: RatingTag[], rating: number): RatingTag[] {
  const category = isLiked(rating) ? 'positive' : 'negative';
  return tags.filter((tag) => tag.category === category);
}

/** Picks tags at random, but keeps their order. */
export function getRandomTags(tags: RatingTag[], count = 2): number[] {
  const ids = tags.map(({ id }) => id);
  while (ids.length > count) ids.splice(Math.floor(Math.random() * ids.length), 1);
  return ids;
}

/** The tags to preselect after the stars have changed. If none fits, the choice stays. */
export function preselect(tags: RatingTag[], rating: number, chosen: number[]): number[] {
  if (rating === 0) return [];
  const fitting = tagsFor(tags, rating);
  return fitting.length > 0 ? getRandomTags(fitting) : chosen;
}

/** Preselects praise for each dish when the order was liked. */
export function preselectForDishes(dishes: RatingMenuItem[], tags: RatingTag[], rating: number): DishTags {
  const praise = tags.filter(({ category }) => category !== 'negative');
  if (!isLiked(rating) || praise.length === 0) return {};
  return Object.fromEntries(dishes.map(({ id }) => [id, getRandomTags(praise)]));
}

export function toggle(ids: number[] = [], id: number): number[] {
  return ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id];
}
