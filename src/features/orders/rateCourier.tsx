import { BottomSheetUtils } from '@/core/utils/bottomSheet';
import { showError } from '@/core/utils/showError';
import {
  OnDemandParcelRatingContent,
  type RatedParcel,
  RatingHeader,
} from './components/parcel/OnDemandParcelRatingContent';

/** Opens the rating of a parcel's courier in the bottom sheet. */
export function rateCourier({
  riderId,
  ...parcel
}: Omit<RatedParcel, 'riderId'> & { riderId: number | null }): void {
  if (!riderId) {
    showError("This delivery can't be rated now.");
    return;
  }
  BottomSheetUtils.show({
    header: <RatingHeader />,
    content: <OnDemandParcelRatingContent order={{ ...parcel, riderId }} />,
    snapPoints: ['90%'],
  });
}
