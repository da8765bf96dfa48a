import { useEffect } from 'react';
import { getAppState, onAppStateChange } from '@/core/platform/appState';
import { type RatingResult, RatingService } from '@/core/utils/RatingService';

/** Counts launches and usage time, which decide when to ask for a store rating. */
export function useRating() {
  useEffect(() => {
    RatingService.initializeRatingData();

    let current = getAppState();
    return onAppStateChange((next) => {
      if (current !== 'active' && next === 'active') RatingService.incrementLaunchCount();
      if (current === 'active' && next !== 'active') RatingService.updateUsageTime();
      current = next;
    });
  }, []);

  return { checkAndShowRating };
}

async function checkAndShowRating(): Promise<RatingResult> {
  if (await RatingService.shouldShowRatingPrompt()) return RatingService.showRatingPrompt();
  return { success: false, message: 'Conditions not met' };
}
