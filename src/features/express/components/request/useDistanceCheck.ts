/*
 * Guards the step after choosing the two points of a parcel: it measures the distance between them
 * and calls `onPassed` or shows an error.
 */
import { apiEndpoints } from '@/core/api/endpoints';
import { store } from '@/core/store/store';
import { useAppNavigation } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { useOneRun } from '@/core/utils/useOneRun';
import { type Trip, tripOf } from '../parcelPoints';

/** Goes on only when both points are chosen and close enough to each other. */
export function useDistanceCheck(onPassed: () => void) {
  const navigation = useAppNavigation();
  const { isRunning, run } = useOneRun();

  async function check() {
    // Read from the store at the moment of the press, so the check works on the latest points.
    const trip = tripOf(store.getState().onDemandParcel);
    if (!trip) return showError('Please add both pickup and receiver address.');
    // A failed request becomes 'failed' to keep it apart from null, an answer without a distance,
    // which passes below.
    const distance = await apiEndpoints.distance.getRestDistance(trip).catch(() => 'failed' as const);
    // The customer may have gone on to something else, or chosen another point.
    if (!navigation.isFocused() || !isStillAsked(trip)) return;
    if (distance === 'failed') return showError('Failed to check distance. Please try again.');
    const limit = store.getState().auth.settings?.settings.maximumParcelDeliveryRangeInKM ?? 0;
    // The limit itself still passes: with a limit of 20, a distance of 20 goes on and 20.5 is
    // refused.
    if (distance === null || distance <= limit) return onPassed();
    const tooFar = `Sorry, the distance between pickup and receiver locations (${distance.toFixed(1)} KM) exceeds our maximum delivery range of ${limit} KM.`;
    showError(tooFar, { visibleFor: 3000 });
  }

  return { isChecking: isRunning, goOn: () => run(check) };
}

/**
 * Compares the points by content, not by object identity.
 */
function isStillAsked(trip: Trip): boolean {
  return JSON.stringify(tripOf(store.getState().onDemandParcel)) === JSON.stringify(trip);
}
