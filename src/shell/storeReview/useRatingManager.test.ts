import { renderHook } from '@testing-library/react';
import { hook } from '@/core/platform/sandboxHook';
import { storage } from '@/core/platform/storage';
import type { RatingData } from '@/core/utils/RatingService';
import { useRatingManager } from './useRatingManager';

const stored = () => storage.getValue<RatingData>('app_rating_data');
const wait = (minutes: number) => jest.advanceTimersByTimeAsync(minutes * 60_000);

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.useFakeTimers({ now: Date.UTC(2025, 0, 31) });
});
afterEach(() => jest.useRealTimers());

test('each return counts as a launch, and only time in the foreground as use', async () => {
  hook.setAppState('active');
  renderHook(useRatingManager);
  await wait(7.5);
  hook.setAppState('inactive');
  hook.setAppState('background');
  await wait(60);
  hook.setAppState('active');
  await wait(2);
  hook.setAppState('background');
  await wait(0);
  expect(await stored()).toMatchObject({ launchCount: 2, totalUsageTime: 9 });
});

test('the check asks for a rating after its delay, once it is due', async () => {
  const { result } = renderHook(useRatingManager);
  await wait(3 * 24 * 60);
  const data = (await stored()) as RatingData;
  const prompts = () => hook.calls.filter(({ name }) => name === 'askForReview').length;

  result.current.triggerRatingCheck(4000);
  await jest.advanceTimersByTimeAsync(4000);
  expect(prompts()).toBe(0);

  const use = { launchCount: 5, totalUsageTime: 10, positiveActionsCount: 2 };
  await storage.setValue('app_rating_data', { ...data, ...use });
  result.current.triggerRatingCheck(4000);
  await jest.advanceTimersByTimeAsync(3999);
  expect(prompts()).toBe(0);
  await jest.advanceTimersByTimeAsync(1);
  expect(prompts()).toBe(1);
});
