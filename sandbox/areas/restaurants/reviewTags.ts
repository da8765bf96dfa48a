import { Records } from '../../core/records';

type ReviewTag = {
  id: number;
  about: 'restaurant' | 'menu_item';
  category: 'positive' | 'negative';
  name: string;
  icon: string;
};

/** What customers can say with a tap when they rate an order. */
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
]);

function tag(
  id: number,
  about: ReviewTag['about'],
  category: ReviewTag['category'],
  name: string,
  picture: string,
): ReviewTag {
  return { id, about, category, name, icon: `/pictures/review-tags/${picture}.webp` };
}
