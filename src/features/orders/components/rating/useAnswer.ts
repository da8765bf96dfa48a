import { useState } from 'react';
import type { Stars } from '@/core/ui/StarInput';
import { useStateOf } from '@/core/utils/useStateOf';
import type { RatingTag } from '../../ratingApi';
import { preselect, toggle } from './tagChoice';

/** Stars, tags and review for the one being rated, the rider or the restaurant. */
export function useAnswer(tags: RatingTag[]) {
  const [rating, setRating] = useState<Stars | 0>(0);
  const [review, setReview] = useState('');

  // The tags may load after stars were chosen.
  const [tagIds, setTagIds] = useStateOf<number[]>([tags, rating], (chosen = []) =>
    preselect(tags, rating, chosen),
  );

  return {
    rating,
    setRating,
    tagIds,
    toggleTag: (id: number) => setTagIds(toggle(tagIds, id)),
    review,
    setReview,
    clear() {
      setRating(0);
      setReview('');
    },
  };
}

export type Answer = ReturnType<typeof useAnswer>;
