import { getDescription, toMenuItemParams } from './menuItems';

const dish = { name: 'Laksa', soldCount: 8, minMenuCommissionPrice: 9.5 };

test.each([
  [{ description: '<p>Spicy</p> ' }, 'Spicy'],
  [{ description: '', menuDescription: 'Sour' }, ''],
  [{ description: null, menuDescription: 'Sour' }, 'Sour'],
  [{ desc: 'Under <b class="x">5</b> minutes, 3 < 4' }, 'Under 5 minutes, 3 < 4'],
  [{ desc: 'Fish &amp; chips, &lt;b&gt; &#39;hot&#x27; &co;' }, "Fish & chips, <b> 'hot' &co;"],
  [{ desc: 5 }, ''],
  [{}, ''],
])('%j is described as "%s"', (texts, description) => {
  expect(getDescription(texts as object)).toBe(description);
});

test.each([
  [
    { menuId: 1, id: 2 },
    { id: 1, menuTags: [] },
  ],
  [
    { id: 2, ratingTags: '[{"name":"Hot","count":3}]' },
    { id: 2, menuTags: [{ name: 'Hot', count: 3 }] },
  ],
  [
    { id: 2, ratingTags: 'Hot' },
    { id: 2, menuTags: [] },
  ],
])('%j opens %j', (fields, params) => {
  expect(toMenuItemParams({ ...dish, ...fields })).toMatchObject(params);
});
