import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { forgetCourierRating, keepCourierRating } from '@/core/store/courierRatingsSlice';
import { useUserId } from '@/core/store/currentUser';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { ActivityModal } from '@/core/ui/ActivityModal';
import { Button } from '@/core/ui/Button';
import { CustomText } from '@/core/ui/CustomText';
import { CustomTextInput } from '@/core/ui/CustomTextInput';
import { cardFrame } from '@/core/ui/cardFrame';
import { Press } from '@/core/ui/Press';
import { SHEET_TITLE } from '@/core/ui/SheetHeader';
import { StarInput } from '@/core/ui/StarInput';
import { BottomSheetUtils } from '@/core/utils/bottomSheet';
import { useOneRun } from '@/core/utils/useOneRun';
import { useAddExpressRiderRating } from '../../parcelRatingApi';
import type { ParcelOrderSummary } from '../../types';
import { ParcelSummary } from './ParcelSummary';

export type RatedParcel = Pick<ParcelOrderSummary, 'id' | 'trackingNumber' | 'status' | 'dateAdded'> & {
  riderId: number;
};

const MOST_LETTERS = 100;
const NOT_RATED = { rating: 0, review: '' };

/** What was chosen and written stays until it is sent: the sheet closes when another screen comes to the front. */
export function OnDemandParcelRatingContent({ order }: { order: RatedParcel }) {
  const userId = useUserId();
  const dispatch = useAppDispatch();
  const { rating, review } = useAppSelector(({ courierRatings }) => courierRatings[order.id]) ?? NOT_RATED;
  const { mutateAsync: addRating } = useAddExpressRiderRating();
  const { isRunning, run } = useOneRun();

  const keep = (change: Partial<typeof NOT_RATED>) =>
    dispatch(keepCourierRating({ parcelId: order.id, rating, review, ...change }));

  async function submit() {
    const { id: orderId, riderId } = order;
    const answer = { riderId, review, orderId, rating, userId };
    try {
      await addRating(answer, { onSuccess: BottomSheetUtils.hide });
      dispatch(forgetCourierRating(orderId));
    } catch {
      // Failures are shown by the request itself.
    }
  }

  return (
    <View style={styles.content}>
      <View style={styles.stars}>
        <CustomText style={styles.title}>Share your rating with us</CustomText>
        <StarInput label="Your rating" rating={rating} onChange={(stars) => keep({ rating: stars })} />
      </View>
      <View>
        <CustomText style={[styles.title, styles.reviewTitle]}>Write Your Review</CustomText>
        <CustomTextInput
          aria-label="Write Your Review"
          placeholder="Write Review"
          multiline
          numberOfLines={4}
          maxLength={MOST_LETTERS}
          editable={rating > 0}
          inputColor={colors.card}
          value={review}
          onChangeText={(text) => keep({ review: text.slice(0, MOST_LETTERS) })}
        />
        <CustomText style={styles.count}>
          {review.length}/{MOST_LETTERS}
        </CustomText>
      </View>
      <View style={styles.parcel}>
        <ParcelSummary parcel={order} />
      </View>
      <Button label="Submit" disabled={rating === 0} onPress={() => run(submit)} />
      <ActivityModal isVisible={isRunning} onLeave={BottomSheetUtils.hide} />
    </View>
  );
}

export function RatingHeader() {
  return (
    <View style={styles.header}>
      <View style={styles.handle} />
      <View style={styles.headings}>
        <CustomText id={SHEET_TITLE} role="heading" style={styles.heading}>
          Write A Review
        </CustomText>
        <Press hitSlop={12} onPress={BottomSheetUtils.hide}>
          <CustomText style={styles.cancel}>Cancel</CustomText>
        </Press>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { padding: 16, gap: 16, borderBottomWidth: 1, borderColor: colors.mutedBorder },
  handle: {
    alignSelf: 'center',
    width: 30,
    height: 4,
    backgroundColor: colors.placeholder,
    borderRadius: 2,
  },
  headings: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  heading: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.xl },
  cancel: { color: colors.primary, fontFamily: fonts.medium, fontSize: fontSizes.base },
  content: { padding: 16, gap: 24 },
  stars: { alignItems: 'center', gap: 12 },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  reviewTitle: { marginBottom: 8 },
  count: { marginTop: -8, color: colors.textMuted, fontSize: fontSizes.sm, textAlign: 'right' },
  parcel: { ...cardFrame, padding: 16, gap: 16 },
});
