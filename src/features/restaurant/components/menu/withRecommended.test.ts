/*
 * Checks that recommended dishes follow the ranking, that unknown ids are skipped, and that the
 * menu itself stays as it was.
 */
import { withRecommended } from './withRecommended';

const dish = (menuId: number, name: string) => ({ menuId, name, soldCount: 0, minMenuCommissionPrice: 5 });
/**
 * Id 11 occurs twice; the later dish is the one recommended.
 */
const menu = [
  { categoryId: 1, categoryName: 'Rice', data: [dish(11, 'Nasi lemak'), dish(12, 'Nasi goreng')] },
  { categoryId: 2, categoryName: 'Soon' },
  { categoryId: 3, categoryName: 'All', data: [dish(13, 'Teh tarik'), dish(11, 'Nasi lemak, again')] },
];

test.each([
  [
    [13, 99, 11, 98, 97],
    ['Teh tarik', 'Nasi lemak, again'],
  ],
  [[99], undefined],
  [[], undefined],
])('the ranking %j recommends %j', (ranking, names) => {
  const [first, ...others] = withRecommended(menu, ranking);
  // Without a match no category is added, so the parts together must equal the menu.
  if (!names) return expect([first, ...others]).toEqual(menu);
  expect(first.data?.map(({ name }) => name)).toEqual(names);
  expect(others).toEqual(menu);
});
