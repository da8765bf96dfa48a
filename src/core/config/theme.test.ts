import { fontSizesFor, normalizeHeight } from './theme';

test('type sizes follow the window width and the platform', () => {
  expect(fontSizesFor(360, 'android').base).toBeCloseTo(11.34);
  expect(fontSizesFor(360, 'android').sm).toBeCloseTo(10.044);
  expect(fontSizesFor(390, 'ios').base).toBeCloseTo(12.4215);
});

test.each([
  [0, 812, 2, 0],
  [100, 812, 2, 100],
  [10, 852, 2, 11],
])(
  'a design height of %d in a window of %d at ratio %d is %d on iOS, 4 more on Android',
  (design, height, pixelRatio, ios) => {
    expect(normalizeHeight(design, { height, pixelRatio }, 'ios')).toBe(ios);
    expect(normalizeHeight(design, { height, pixelRatio }, 'android')).toBe(ios + 4);
  },
);

test('an app that starts while the phone lies on its side has the sizes of an upright one', () => {
  Object.assign(window, { visualViewport: { width: 844, height: 390, scale: 1, addEventListener() {} } });
  jest.isolateModules(() => {
    expect(require('./theme')).toMatchObject({ SCREEN_WIDTH: 390, SCREEN_HEIGHT: 844 });
  });
});
