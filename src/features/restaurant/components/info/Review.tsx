import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import noReviews from '@/assets/visuals/noReviews.webp';
import { colors } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { commonStyles } from '@/core/ui/commonStyles';
import { EmptyState } from '@/core/ui/EmptyState';
import { ErrorState } from '@/core/ui/ErrorState';
import {
  type RatingFilter,
  useGetRestaurantRatingSummaryQuery,
  useGetRestaurantsRatingQuery,
} from '../../reviewsApi';
import { RatingSummary } from './RatingSummary';
import { ReviewCard } from './ReviewCard';

/** What customers say about a restaurant. */
export function Review({ id }: { id: number }) {
  const t = useTranslate();
  const { bottom } = useSafeAreaInsets();
  const [ratingFilter, setRatingFilter] = useState<RatingFilter>(null);
  const { data: summary } = useGetRestaurantRatingSummaryQuery({ restaurantId: id });
  const reviews = useGetRestaurantsRatingQuery({ ratingFilter, restaurantId: id });

  if (reviews.isError) {
    return (
      <ErrorState
        message={t('restaurantInfo.rating.failedToLoad')}
        retryText={t('restaurantInfo.rating.retry')}
        onRetry={reviews.refetch}
      />
    );
  }
  const isLoading = reviews.isLoading || reviews.isRefetching;
  return (
    <>
      <RatingSummary ratingSummary={summary} onFilterPress={setRatingFilter} activeFilter={ratingFilter} />
      {reviews.records.length > 0 && (
        <FlashList
          // Another filter starts from the top.
          key={ratingFilter}
          data={reviews.records}
          keyExtractor={(review) => String(review.id)}
          renderItem={({ item }) => <ReviewCard review={item} />}
          contentContainerStyle={{ paddingTop: 4, paddingBottom: 16 + bottom }}
          onEndReachedThreshold={0.3}
          onEndReached={reviews.loadMore}
        />
      )}
      {reviews.records.length === 0 && isLoading && (
        <ActivityIndicator size="large" color={colors.primary} style={commonStyles.loadingContainer} />
      )}
      {reviews.records.length === 0 && !isLoading && (
        <EmptyState picture={noReviews} title={t('restaurantInfo.rating.noRecords')} />
      )}
    </>
  );
}
