import { SHARE_LINK_HOST } from '@/core/config/settings';
import { linkTarget } from './linkTarget';
import { passageOf } from './navigationRef';

test.each([
  ['/restaurant/42', 'RestaurantDetails', 42],
  ['/restaurant/42/reviews', 'RestaurantDetails', 42],
  ['/menu/7?from=share', 'MenuItemDetails', 7],
  ['/restaurant/abc', undefined, undefined],
  ['/restaurants/42', undefined, undefined],
  ['/menu/', undefined, undefined],
  ['/7', undefined, undefined],
])('the link %s opens %s %s', (path, name, id) => {
  const target = linkTarget(`https://${SHARE_LINK_HOST}${path}`);
  expect([target?.name, target?.params]).toEqual([name, id && { id }]);
});

test.each([
  [undefined, 'waiting'],
  [['NoInternet'], 'waiting'],
  [['Block'], 'closed'],
  [['AuthStack'], 'closed'],
  [['AuthStack', 'WebViewScreen'], 'closed'],
  [['Main'], 'open'],
  [['OrderRating'], 'open'],
  [['Main', 'AuthStack'], 'open'],
])('with %j on the stack, outside requests find it %s', (names, passage) => {
  const routes = names?.map((name) => ({ key: name, name }));
  expect(passageOf(routes && { routes })).toBe(passage);
});
