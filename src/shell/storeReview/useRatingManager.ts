import { print } from '@/core/utils/print';
import { useRating } from './useRating';

export function useRatingManager() {
  const { checkAndShowRating } = useRating();

  /** Asks for a store rating after the delay, if it is due. */
  function triggerRatingCheck(delayMs = 2000): void {
    setTimeout(async () => {
      const { success, message } = await checkAndShowRating();
      if (success) return;
      if (message === 'Conditions not met') print('Rating conditions not yet met');
      else print('Rating error:', message);
    }, delayMs);
  }

  return { triggerRatingCheck };
}
