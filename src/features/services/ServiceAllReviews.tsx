/*
 * Shows the reviews of a service's provider as a list that loads page by page. The screen is
 * opened from a service that is already loaded, and uses it to find the provider's reviews.
 */
import { StyleSheet } from 'react-native';
import { EmptyState } from '@/core/ui/EmptyState';
import { HomeHeader } from '@/core/ui/HomeHeader';
import { PagedList } from '@/core/ui/PagedList';
import { PanelPage } from '@/core/ui/PanelPage';
import { useParams } from '@/core/utils/routes';
import { ServiceReviewCard, ServiceReviewCardSkeleton } from './components/ServiceReviewCard';
import { useGetProviderReviewsQuery } from './servicesApi';
import type { ProviderReview } from './types';

export function ServiceAllReviews() {
  // The parameter holds the whole page of a service, with the service itself one level deeper,
  // hence the new name. Callers must pass that page and not just an id.
  const { service: page } = useParams('ServiceAllReviews');
  const reviews = useGetProviderReviewsQuery(page.service);
  return (
    <PanelPage header={<HomeHeader title="All Reviews" />}>
      <PagedList
        query={reviews}
        keyExtractor={({ id }) => String(id)}
        renderItem={renderReview}
        skeleton={<ServiceReviewCardSkeleton />}
        firstSkeletons={4}
        empty={nothing}
        errorText="Failed to load reviews"
        retryText="Tap to retry"
        contentContainerStyle={styles.list}
      />
    </PanelPage>
  );
}

/**
 * A constant function, so rows aren't redrawn merely because the screen renders.
 */
const renderReview = ({ item }: { item: ProviderReview }) => <ServiceReviewCard item={item} />;

const nothing = (
  <EmptyState picture="package-variant" title="No reviews yet" text="Be the first to review this provider." />
);

const styles = StyleSheet.create({ list: { padding: 16 } });
