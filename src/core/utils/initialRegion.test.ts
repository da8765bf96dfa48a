import { getInitialRegion } from './initialRegion';

const at = (latitude: number, longitude: number) => ({ latitude, longitude });

test.each([
  ['nothing', [], [3.139, 101.6869, 0.01, 0.01]],
  ['one point', [at(3, 101)], [3, 101, 0.005, 0.005]],
  ['the same point twice', [at(3, 101), at(3, 101)], [3, 101, 0.005, 0.005]],
  ['points north of each other', [at(3, 101), at(3.1, 101)], [3.05, 101, 0.13, 0.005]],
  ['points all around', [at(3, 101), at(3.1, 101.2), at(3.2, 101.1)], [3.1, 101.1, 0.26, 0.26]],
])('a map of %s', (_, points, region) => {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = getInitialRegion(points);
  [latitude, longitude, latitudeDelta, longitudeDelta].forEach((value, index) => {
    expect(value).toBeCloseTo(region[index], 6);
  });
});
