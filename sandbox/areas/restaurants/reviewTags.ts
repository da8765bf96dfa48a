/*
 * Holds the fixed tags that can be chosen when rating a rider, a restaurant or a dish. The records
 * are filled at load time, with `tag` building each row from its short form.
 */
import { Records } from '../../core/records';

/**
 * Names are not unique: "Spilled" exists for the restaurant and for the rider, so refer to a tag
 * by its id.
 */
export type ReviewTag = {
  id: number;
  about: 'rider' | 'restaurant' | 'menu_item';
  category: 'positive' | 'negative';
  name: string;
  icon: string;
};

/** Tags for ratings. */
export const reviewTags = new Records<ReviewTag>('reviewTags', [
  tag(1, 'menu_item', 'positive', 'Tasty', 'tasty'),
  tag(2, 'menu_item', 'positive', 'Fresh', 'fresh'),
  tag(3, 'menu_item', 'positive', 'Well spiced', 'well-spiced'),
  tag(4, 'menu_item', 'positive', 'Big portion', 'big-portion'),
  tag(5, 'menu_item', 'negative', 'Cold', 'cold'),
  tag(6, 'menu_item', 'negative', 'Too salty', 'salty'),
  tag(7, 'restaurant', 'positive', 'Good value', 'good-value'),
  tag(8, 'restaurant', 'positive', 'Well packed', 'well-packed'),
  tag(9, 'restaurant', 'negative', 'Spilled', 'spilled'),
  tag(10, 'restaurant', 'negative', 'Wrong item', 'wrong-item'),
  tag(11, 'rider', 'positive', 'Friendly', 'friendly'),
  tag(12, 'rider', 'positive', 'On time', 'on-time'),
  tag(13, 'rider', 'positive', 'Careful', 'careful'),
  tag(14, 'rider', 'positive', 'Fast', 'fast'),
  tag(15, 'rider', 'negative', 'Late', 'late'),
  tag(16, 'rider', 'negative', 'Unfriendly', 'unfriendly'),
  tag(17, 'rider', 'negative', 'Spilled', 'spilled'),
  tag(18, 'restaurant', 'positive', 'Friendly', 'friendly'),
  tag(19, 'restaurant', 'negative', 'Too late', 'late'),
]);

/**
 * Has to stay a function declaration: the list above calls it before this line is reached, which a
 * constant would not allow.
 */
function tag(
  id: number,
  about: ReviewTag['about'],
  category: ReviewTag['category'],
  name: string,
  picture: string,
): ReviewTag {
  // `picture` is only the file name, so "salty" becomes "/pictures/review-tags/salty.webp". Tags
  // may share one, as both "Friendly" tags do.
  return { id, about, category, name, icon: `/pictures/review-tags/${picture}.webp` };
}
