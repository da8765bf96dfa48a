import type { RatingMenuItem, RatingTag } from '../../ratingApi';

/** The tags chosen for each dish, by its id. */
export type DishTags = Record<number, number[]>;

const LIKED_FROM = 4;
export const isLiked = (rating: number) => rating >= LIKED_FROM;

/** Those that suit the stars. */
export function tagsFor(tags: RatingTag[], rating: number): RatingTag[] {
  const category = isLiked(rating) ? 'positive' : 'negative';
  return tags.filter((tag) => tag.category === category);
}

/** A few of the tags by chance, in their own order. */
export function getRandomTags(tags: RatingTag[], count = 2): number[] {
  const ids = tags.map(({ id }) => id);
  while (ids.length > count) ids.splice(Math.floor(Math.random() * ids.length), 1);
  return ids;
}

/** What new stars come with, for the customer to change. Where no tag suits them the choice stays. */
export function preselect(tags: RatingTag[], rating: number, chosen: number[]): number[] {
  if (rating === 0) return [];
  const fitting = tagsFor(tags, rating);
  return fitting.length > 0 ? getRandomTags(fitting) : chosen;
}

/** Praise for each dish of an order that was liked. */
export function preselectForDishes(dishes: RatingMenuItem[], tags: RatingTag[], rating: number): DishTags {
  const praise = tags.filter(({ category }) => category !== 'negative');
  if (!isLiked(rating) || praise.length === 0) return {};
  return Object.fromEntries(dishes.map(({ id }) => [id, getRandomTags(praise)]));
}

export function toggle(ids: number[] = [], id: number): number[] {
  return ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id];
}
