/*
 * Joins the rating summary and the paged reviews of one restaurant through a shared filter. A
 * press on a chip in RatingSummary sets the filter here, which changes the arguments of the
 * reviews query and the key of the list.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import noReviews from '@/assets/visuals/noReviews.webp';
import { useTranslate } from '@/core/i18n/useTranslate';
import { EmptyState } from '@/core/ui/EmptyState';
import { PagedList } from '@/core/ui/PagedList';
import {
  type RatingFilter,
  useGetRestaurantRatingSummaryQuery,
  useGetRestaurantsRatingQuery,
} from '../../reviewsApi';
import { RatingSummary } from './RatingSummary';
import { ReviewCard } from './ReviewCard';

/** The reviews of a restaurant. */
export function Review({ id }: { id: number }) {
  const t = useTranslate();
  // Starts at null, the value of the chip for all reviews.
  const [ratingFilter, setRatingFilter] = useState<RatingFilter>(null);
  // The filter is not an argument of this query, so the counts on the chips stay the same
  // whichever chip is active.
  const { data: summary } = useGetRestaurantRatingSummaryQuery({ restaurantId: id });
  const reviews = useGetRestaurantsRatingQuery({ ratingFilter, restaurantId: id });

  return (
    <>
      <RatingSummary ratingSummary={summary} onFilterPress={setRatingFilter} activeFilter={ratingFilter} />
      <PagedList
        // A new filter starts at the top of the list.
        key={ratingFilter}
        query={reviews}
        keyExtractor={(review) => String(review.id)}
        renderItem={({ item }) => <ReviewCard review={item} />}
        empty={<EmptyState picture={noReviews} title={t('restaurantInfo.rating.noRecords')} />}
        errorText={t('restaurantInfo.rating.failedToLoad')}
        retryText={t('restaurantInfo.rating.retry')}
        contentContainerStyle={styles.list}
      />
    </>
  );
}

const styles = StyleSheet.create({ list: { paddingTop: 4, paddingBottom: 16 } });
