import { FlashList } from '@shopify/flash-list';
import type { ReactElement } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RefreshControl } from '@/core/platform/RefreshControl';
import { useOneRun } from '@/core/utils/useOneRun';
import type { useGetNearbyRestaurants } from '../../restaurantsApi';
import type { RestaurantSummary } from '../../types';
import { NearRestaurantCard } from './NearRestaurantCard';
import { NearRestaurantCardSkeleton } from './NearRestaurantCardSkeleton';

type Props = {
  nearby: ReturnType<typeof useGetNearbyRestaurants>;
  /** All that lies above the restaurants and scrolls with them. */
  header: ReactElement;
  /** Shown when there are no restaurants. */
  empty?: ReactElement;
  /** Loads everything anew; the spinner turns until it has settled. */
  onRefresh: () => Promise<unknown>;
};

/** A page that ends in the nearby restaurants: one list, so that only the cards in sight are mounted. */
export function RestaurantFeed({ nearby, header, empty, onRefresh }: Props) {
  const { records, isLoading, isLoadingMore, loadMore } = nearby;
  const { isRunning, run } = useOneRun();
  const { bottom } = useSafeAreaInsets();

  return (
    <FlashList
      data={records}
      keyExtractor={({ id }) => String(id)}
      renderItem={renderCard}
      ListHeaderComponent={header}
      ListEmptyComponent={isLoading ? null : empty}
      ListFooterComponent={isLoading || isLoadingMore ? threeSkeletons : null}
      onEndReached={loadMore}
      onEndReachedThreshold={0.1}
      // Another filter brings another list, not more of the one in sight.
      maintainVisibleContentPosition={{ disabled: true }}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom: bottom }}
      refreshControl={
        <RefreshControl refreshing={isRunning || nearby.isRefetching} onRefresh={() => run(onRefresh)} />
      }
    />
  );
}

const renderCard = ({ item }: { item: RestaurantSummary }) => <NearRestaurantCard restaurant={item} />;

const threeSkeletons = (
  <>
    <NearRestaurantCardSkeleton />
    <NearRestaurantCardSkeleton />
    <NearRestaurantCardSkeleton />
  </>
);
