import type { UserSettings } from '@/core/store/records';
import { pointsRate, worthOfPoints } from './worthOfPoints';

test.each([
  [500, '1', 0.5],
  [500, '2.5', 1],
  [1234, '3', 3.7],
  [1005, '1', 1.01],
  [500, '', 0],
  [500, undefined, 0],
])('%d points at "%s" ringgit for 1000 are worth %d', (points, rate, worth) => {
  const settings = { settings: { RM_PER_THOUSAND_POINTS: rate } } as UserSettings;
  expect(worthOfPoints(points, pointsRate(settings))).toBe(worth);
});
