/*
 * Shows up to five reviews of a service as cards in a row that scrolls sideways, with two
 * placeholders during the first load.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useGetProviderReviewsQuery } from '../../servicesApi';
import type { ProviderService } from '../../types';
import { ServiceReviewCard, ServiceReviewCardSkeleton } from '../ServiceReviewCard';

/** The first reviews of a service. Without them the page is complete too, so a failure isn't shown. */
export function TopReviews({ service }: { service: ProviderService }) {
  // The query pages by ten, so the five cards come out of its first page and no further page is
  // asked for here.
  const { records, isLoading } = useGetProviderReviewsQuery(service);
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {isLoading && (
        <>
          <ServiceReviewCardSkeleton isHorizontal />
          <ServiceReviewCardSkeleton isHorizontal />
        </>
      )}
      {records.slice(0, 5).map((review) => (
        <ServiceReviewCard key={review.id} item={review} isHorizontal />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ row: { gap: 12, paddingHorizontal: 16, paddingBottom: 4 } });
