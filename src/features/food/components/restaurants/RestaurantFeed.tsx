import type { ReactElement } from 'react';
import { useTranslate } from '@/core/i18n/useTranslate';
import { PagedList } from '@/core/ui/PagedList';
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
  const t = useTranslate();
  return (
    <PagedList
      query={nearby}
      keyExtractor={({ id }) => String(id)}
      renderItem={renderCard}
      header={header}
      skeleton={<NearRestaurantCardSkeleton />}
      empty={empty}
      failed={empty}
      errorText={t('explore.failedToLoad')}
      onRefresh={onRefresh}
      onEndReachedThreshold={0.1}
      showsVerticalScrollIndicator={false}
    />
  );
}

const renderCard = ({ item }: { item: RestaurantSummary }) => <NearRestaurantCard restaurant={item} />;
