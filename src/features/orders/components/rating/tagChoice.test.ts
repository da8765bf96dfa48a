import type { RatingTag } from '../../ratingApi';
import { getRandomTags, preselect, preselectForDishes } from './tagChoice';

const tag = (id: number, category: RatingTag['category']): RatingTag => ({
  id,
  category,
  name: '',
  icon: '',
});
const praise = [tag(1, 'positive'), tag(2, 'positive'), tag(3, 'positive')];
const blame = [tag(4, 'negative')];

test('a few tags are picked by chance, each once', () => {
  const picks = Array.from({ length: 100 }, () => getRandomTags(praise).join());
  expect([...new Set(picks)].sort()).toEqual(['1,2', '1,3', '2,3']);
  expect(getRandomTags(praise, 3)).toEqual([1, 2, 3]);
});

test.each<[string, RatingTag[], number, unknown]>([
  ['none without stars', [...praise, ...blame], 0, []],
  ['of the kind that suits a bad order', [...praise, ...blame], 3, [4]],
  ['of the kind that suits a good one', [...praise.slice(1), ...blame], 4, [2, 3]],
  ['the same as before when there is none of the kind', praise, 3, [1]],
])('new stars come with tags: %s', (_which, tags, rating, expected) => {
  expect(preselect(tags, rating, [1])).toEqual(expected);
});

test('dishes are praised with a good order, and only praised', () => {
  const dishes = [8, 9].map((id) => ({ id, menuName: '', imgURL: '' }));
  const tags = [...blame, ...praise.slice(1)];
  expect(preselectForDishes(dishes, tags, 5)).toEqual({ 8: [2, 3], 9: [2, 3] });
  expect(preselectForDishes(dishes, tags, 3)).toEqual({});
});
