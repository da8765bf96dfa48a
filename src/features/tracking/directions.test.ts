import { decodeLine } from './directions';

test.each([
  [
    '_p~iF~ps|U_ulLnnqC_mqNvxq`@',
    [
      [38.5, -120.2],
      [40.7, -120.95],
      [43.252, -126.453],
    ],
  ],
  ['', []],
])('the line "%s" leads through %j', (text, points) => {
  expect(decodeLine(text).map(({ latitude, longitude }) => [latitude, longitude])).toEqual(points);
});
