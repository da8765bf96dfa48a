import { hook } from '@/core/platform/sandboxHook';
import { storage } from '@/core/platform/storage';
import { isPromptDue, type RatingData, RatingService } from './RatingService';

const DAY = 86_400_000;
const now = Date.UTC(2025, 0, 31);
const due: RatingData = {
  launchCount: 5,
  installDate: now - 3 * DAY,
  firstLaunchDate: now - 3 * DAY,
  totalUsageTime: 10,
  hasRated: false,
  hasDeclinedPermanently: false,
  lastPromptDate: null,
  declineCount: 0,
  positiveActionsCount: 2,
  lastSessionStart: now,
};
const stored = () => storage.getValue<RatingData>('app_rating_data');

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.useFakeTimers({ now });
  Object.assign(hook, { calls: [], reviewError: null, cannotOpen: [] });
  await storage.setValue('app_rating_data', due);
});
afterEach(() => jest.useRealTimers());

test.each<[string, Partial<RatingData>, boolean]>([
  ['every threshold is reached', {}, true],
  ['already rated', { hasRated: true }, false],
  ['declined for good', { hasDeclinedPermanently: true }, false],
  ['declined three times', { declineCount: 3 }, false],
  ['few launches', { launchCount: 4 }, false],
  ['little use', { totalUsageTime: 9 }, false],
  ['installed lately', { installDate: now - 3 * DAY + 1 }, false],
  ['asked 30 days ago', { lastPromptDate: now - 30 * DAY }, true],
  ['asked a little later', { lastPromptDate: now - 30 * DAY + 1 }, false],
  ['one order', { positiveActionsCount: 1 }, false],
])('the rating prompt, %s', (_case, change, expected) => {
  expect(isPromptDue({ ...due, ...change }, now)).toBe(expected);
});

test('changes at the same time all count; the time in the foreground counts in whole minutes', async () => {
  jest.setSystemTime(now + 119_000);
  await Promise.all([
    RatingService.trackPositiveAction(),
    RatingService.updateUsageTime(),
    RatingService.trackPositiveAction(),
  ]);
  expect(await stored()).toEqual({ ...due, positiveActionsCount: 4, totalUsageTime: 11 });
  await RatingService.incrementLaunchCount();
  expect(await stored()).toMatchObject({ launchCount: 6, lastSessionStart: now + 119_000 });
});

test('the record starts with the first launch, is kept, and is never rebuilt when it cannot be read', async () => {
  expect(await RatingService.initializeRatingData()).toEqual(due);

  await storage.removeItem('app_rating_data');
  await RatingService.trackPositiveAction();
  expect(await stored()).toBeNull();
  expect(await RatingService.initializeRatingData()).toMatchObject({ launchCount: 1, installDate: now });

  localStorage.setItem('app_rating_data', '{');
  expect(await RatingService.initializeRatingData()).toBeNull();
  await RatingService.trackPositiveAction();
  expect(await RatingService.shouldShowRatingPrompt()).toBe(false);
  expect(localStorage.getItem('app_rating_data')).toBe('{');
});

test('a prompt is never repeated once it was shown; after a failure it waits', async () => {
  hook.reviewError = 'No store';
  expect(await RatingService.showRatingPrompt()).toEqual({ success: false, message: 'No store' });
  expect(await stored()).toEqual({ ...due, lastPromptDate: now });

  hook.reviewError = null;
  expect(await RatingService.showRatingPrompt()).toEqual({ success: true, message: 'Rating prompt shown' });
  await RatingService.updateLastPromptDate();
  expect(await stored()).toMatchObject({ hasRated: true });
});

test.each([
  ['ios', [], 'itms-apps:', 'Opened store listing'],
  ['android', [], 'market:', 'Opened store listing'],
  ['android', ['market:'], 'https://play.google.com/', 'Opened store listing via web fallback'],
  ['ios', ['itms-apps:'], 'https://apps.apple.com/', 'Opened store listing via web fallback'],
] as const)('on %s that cannot open %j the listing is %s', async (variant, cannotOpen, address, message) => {
  window.open = jest.fn();
  hook.cannotOpen = [...cannotOpen];
  expect(await RatingService.openStoreListing(variant)).toEqual({ success: true, message });
  expect(hook.calls.at(-1)).toEqual({ name: 'openLink', args: [expect.stringMatching(`^${address}`)] });
});
