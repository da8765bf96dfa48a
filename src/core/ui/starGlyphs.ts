import type { IconName } from './Icon';

const STARS = [1, 2, 3, 4, 5];

/** The icons of five stars. From .5 on there is half a star. */
export function starGlyphs(rating: number): IconName[] {
  return STARS.map((star) => {
    if (rating >= star) return 'star';
    return rating >= star - 0.5 ? 'star-half-full' : 'star-outline';
  });
}
